/*
 * Shows a found pair's picture, name and sentence and reads them aloud. Show fills and opens the
 * box, and both ways out only make it inactive. JPP_UIController stops the clock before Show and
 * waits for Active to become false before it goes on.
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
        Add(new Panel(860, 440));
        Add(new PopIn(seconds: 0.3f));
        Add(voice);
        Add(new SceneObject("Picture", at: (-255, 0), scale: 1.8f) { card });
        Add(new SceneObject("Name", at: (150, 106)) { title });
        Add(new SceneObject("Text", at: (150, -20)) { text });
        Add(new SceneObject("Say again", at: (-372, -168)) { voice.Button(44) });
        Add(new WayOn(Close, at: (370, -200), radius: 60));
        Add(TopRow.Close(Close));
    }

    /// <summary>
    /// Needs a card with a name and a description. Special cards have neither, and they never come
    /// here because they are not collected as pairs.
    /// </summary>
    public void Show(JPP_Cards told)
    {
        card.Picture = told.Face;
        (title.Text, text.Text) = (told.objectName!.Now, told.description!.Now);
        Active = true;
        voice.Text = $"{title.Text}. {text.Text}";
    }
    void Close() => Active = false;
}
