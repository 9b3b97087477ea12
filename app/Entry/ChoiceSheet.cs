namespace Kelmo.App;

/// <summary>Something that a parent can do, as a button with a sign and words.</summary>
/// <param name="Term">Of the words; it is the button's name as well.</param>
readonly record struct Choice(string Term, SKColor Colour, Icon Icon, Action Do);

/// <summary>A sheet for parents with one button below the other. Hidden until somebody opens it.</summary>
sealed class ChoiceSheet : SceneObject
{
    const float ButtonHeight = 92, Gap = 24, Width = 612, Head = 82, Foot = 44;

    /// <param name="note">Stands above the buttons, as it was typed.</param>
    public ChoiceSheet(string name, Action close, Choice[] choices, string note = "") : base(name, active: false)
    {
        float head = note == "" ? Head : Head + 50;
        float height = head + choices.Length * (ButtonHeight + Gap) - Gap + Foot;
        Add(new SceneObject("Curtain") { Ui.Dimmed(), new TapBeside(close) });
        Add(new SceneObject("Sheet")
        {
            new Panel(Width, height, Texts.Get("for-parents"), Clay),
            new PopIn(seconds: 0.3f),
            new SceneObject("Close", at: Place.TopLeft(24, 20)) { new RoundButton(Icon.Close, Pomegranate, close, radius: 42) { Key = Key.Escape } },
            new SceneObject("Note", at: Place.Top(94)) { new Label(note, new TextStyle(30, Cocoa) { Width = Width - 90, Lines = 1, Plain = true }) },
            choices.Select((choice, i) => new SceneObject(choice.Term, at: Place.Top(head + ButtonHeight / 2 + i * (ButtonHeight + Gap)))
            {
                new PillButton(Texts.Get(choice.Term), choice.Colour, choice.Do, choice.Icon, ButtonHeight, least: Width - 90, most: Width - 80),
            }),
        });
    }
}
