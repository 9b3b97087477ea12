namespace Kelmo.App;

/// <summary>Something that a parent can do, as a button with a sign and words.</summary>
/// <param name="Term">Of the words; it is the button's name as well.</param>
readonly record struct Choice(string Term, SKColor Colour, Icon Icon, Action Do)
{
    /// <summary>For what the same button takes back: what it says then. It is looked at whenever the sheet is shown.</summary>
    public (string Term, Func<bool> IsDone)? Undo { get; init; }
}

/// <summary>A sheet for parents with one button below the other, in a wide window in two columns. Hidden until somebody opens it.</summary>
sealed class ChoiceSheet : SceneObject
{
    const float Gap = 24, Edge = 45, Head = 82, Foot = 44;

    /// <param name="note">Stands above the buttons, as it was typed.</param>
    public ChoiceSheet(string name, Action close, Choice[] choices, string note = "") : base(name, active: false)
    {
        IsRare = true;
        bool isWide = !Camera.IsUpright;
        int columns = isWide ? 2 : 1, rows = (choices.Length + columns - 1) / columns;
        Vector2 button = isWide ? new(548, rows > 4 ? 70 : 90) : new(522, 92);
        float head = note == "" ? Head : Head + 50, width = columns * (button.X + Gap) - Gap + 2 * Edge;
        float height = head + rows * (button.Y + Gap) - Gap + Foot;
        Add(new SceneObject("Curtain") { Ui.Dimmed(), new TapBeside(close) });
        Add(new SceneObject("Sheet")
        {
            new Panel(width, height, Texts.Get("for-parents"), Clay),
            new PopIn(seconds: 0.3f),
            new SceneObject("Close", at: Place.TopLeft(24, 20)) { new RoundButton(Icon.Close, Pomegranate, close, radius: 42) { Key = Key.Escape } },
            new SceneObject("Note", at: Place.Top(94)) { new Label(note, new TextStyle(isWide ? 34 : 30, Cocoa) { Width = width - 90, Lines = 1, Plain = true }) },
            choices.Select((choice, i) => new SceneObject(choice.Term, PlaceOf(i)) { Buttons(choice) }),
        });

        SceneObject[] Buttons(Choice choice)
        {
            SceneObject first = Button(choice, choice.Term);
            if (choice.Undo is not var (term, isDone)) return [first];
            SceneObject undo = Button(choice, term);
            return [first, undo, new("Which") { new WhenShown(() => (first.Active, undo.Active) = (!isDone(), isDone())) }];
        }

        SceneObject Button(Choice choice, string term) => new(term)
        {
            new PillButton(Texts.Get(term), choice.Colour, choice.Do, choice.Icon, button.Y, least: button.X, most: button.X + 10),
        };

        Place PlaceOf(int number)
        {
            bool isAlone = number == choices.Length - 1 && number % columns == 0;
            float x = isAlone ? 0 : (number % columns - (columns - 1) / 2f) * (button.X + Gap);
            return Place.Top(head + button.Y / 2 + number / columns * (button.Y + Gap), x);
        }
    }
}
