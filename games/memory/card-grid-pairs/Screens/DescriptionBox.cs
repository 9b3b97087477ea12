/*
 * Shows a card's face, name and description on a sheet and passes the words to a voice. It is
 * built once and hidden; Show fills it and turns it on, and both closing buttons only turn it off
 * again.
 */
namespace Kelmo.Games.CardGridPairs;

/// <summary>Tells who or what a pair shows. The clock stands still meanwhile.</summary>
public sealed class DescriptionBox : SceneObject
{
    readonly Label title = new("", Ui.Title(54) with { Width = 440, Lines = 2 }), text = new("", Ui.Reading(420, 36));
    readonly Image card = new();
    readonly SpokenText voice = new();

    public DescriptionBox() : base("Description", active: false)
    {
        Add(Ui.Dimmed(0.45f));
        Add(voice);
        Add(new SceneObject("Sheet")
        {
            new Panel(860, 440), new PopIn(seconds: 0.3f),
            new SceneObject("Picture", at: (-240, 8), scale: 1.75f) { card },
            new SceneObject("Name", at: (150, 106)) { title },
            new SceneObject("Text", at: (150, -20)) { text },
            new SceneObject("Say again", at: (-400, -190)) { voice.Button(48) },
            new WayOn(Close, at: (370, -200), radius: 60),
        });
        Add(TopRow.Close(Close));
    }

    public void Show(JPP_Cards told)
    {
        // Name and description must be there: the exclamation marks only quiet the compiler, and a
        // card without them fails here with a null reference.
        card.Picture = told.Face;
        (title.Text, text.Text) = (told.objectName!.Now, told.description!.Now);
        Active = true;
        // Reads the labels just filled, so the spoken words are those on the sheet.
        voice.Text = $"{title.Text}. {text.Text}";
    }

    void Close() => Active = false;
}
