namespace Kelmo.App;

/// <summary>
/// A sheet with lines to fill in, each under its own words, and a button below them. In a wide window many lines stand in two
/// columns. Hidden until somebody opens it.
/// </summary>
sealed class PaperForm : SceneObject
{
    /// <summary>More lines than these don't fit below each other in a wide window.</summary>
    const int MostBelow = 3;
    const float Edge = 44, Gap = 36, ButtonHeight = 88, Foot = 148;

    readonly VirtualKeyboardTranslationFocus focus;
    readonly SceneObject sheet;
    readonly List<InputField> fields = [];
    readonly float width, lineWidth, fieldHeight, lineHeight, head, foot;
    readonly int columns;

    /// <param name="count">Of the lines.</param>
    /// <param name="hasFoot">Leaves room for links or a sentence under the button.</param>
    public PaperForm(string name, string title, int count, Action close, bool hasFoot = false) : base(name, active: false)
    {
        IsRare = true;
        columns = !Camera.IsUpright && count > MostBelow ? 2 : 1;
        (lineWidth, fieldHeight) = SizeOf(isOneOfMany: columns == 2);
        lineHeight = fieldHeight + (columns == 2 ? 52 : Camera.IsUpright ? 50 : 58);
        width = columns * (lineWidth + Gap) - Gap + 2 * Edge;
        (head, foot) = columns == 2 ? (56, hasFoot ? 98 : 40) : (66, Foot + (hasFoot ? 84 : 0));
        float height = head + (columns == 2 ? count / 2 + 1 : count) * lineHeight + foot;
        var moved = new SceneObject("Form");
        focus = new VirtualKeyboardTranslationFocus { screenRect = moved };
        sheet = new SceneObject("Sheet") { new Panel(width, height, title, Clay), new PopIn(seconds: 0.3f) };
        Add(new SceneObject("Curtain") { Ui.Dimmed(), new TapBeside(() => { if (!IsBegun) close(); }) });      // a slip of the finger doesn't end the writing
        Add(moved);
        Add(focus);
        Add(new Cursor(() => FirstEmpty ?? fields[0]));
        moved.Add(sheet);
        sheet.Add(new SceneObject("Close", at: Place.TopLeft(24, 20)) { new RoundButton(Icon.Close, Pomegranate, close, radius: 42) { Key = Key.Escape } });
    }

    /// <summary>Somebody has written on it. What stood there before isn't lost.</summary>
    public bool IsBegun => fields.Any(line => line.HasWritten && line.Text != "");

    InputField? FirstEmpty => fields.Find(line => line.Text == "");

    /// <summary>E-mails and codes take no blanks: one that was copied along behind them keeps a parent out, and nobody sees it.</summary>
    /// <param name="isOneOfMany">On a form that has two columns in a wide window.</param>
    public static PaperField Field(Icon icon, bool isMasked = false, bool isOneOfMany = false)
    {
        var (width, height) = SizeOf(isOneOfMany);
        bool takesBlanks = icon is not (Icon.Mail or Icon.Gift);
        return new PaperField(width, icon: icon, height: height) { IsMasked = isMasked, MostLetters = 100, Accepts = letter => takesBlanks || !char.IsWhiteSpace(letter) };
    }

    public PaperForm Line(string name, string words, PaperField field)
    {
        Vector2 at = NextPlace;
        var place = new SceneObject(name, at: Place.Top(at.Y, at.X)) { field };
        fields.Add(field);
        field.OnSelected += focus.FocusScreenOnSelected;
        if (field.IsMasked) place.Add(Eye(place));
        var style = new TextStyle(Camera.IsUpright ? 30 : 34, Cocoa, Weight.SemiBold) { Width = lineWidth - 20, Lines = 1 };
        sheet.Add(new SceneObject("Words", at: Place.Top(at.Y - fieldHeight / 2 - 22, at.X))
        {
            new Label(words, style) { Touchable = true }, new Tap(field.Select),
        });
        sheet.Add(place);
        return this;
    }

    /// <summary>The large one, after all lines. Enter in the last line does the same.</summary>
    /// <param name="needsAll">An empty line gets the cursor first: a child who taps the button needs no message, and a parent sees what is missing.</param>
    public PaperForm Button(string name, string words, Action press, SKColor? colour = null, Icon? icon = null, bool needsAll = false)
    {
        void Send()
        {
            if (needsAll && FirstEmpty is InputField empty) empty.Select();
            else press();
        }
        fields[^1].OnSend = Send;
        Place place = columns == 2 ? Place.Top(NextPlace.Y - 10, NextPlace.X) : Place.Bottom(foot - 70);
        sheet.Add(new SceneObject(name, place) { new PillButton(words, colour ?? Olive, Send, icon, ButtonHeight, least: 360) });
        return this;
    }

    /// <summary>Smaller buttons in a row under the large one.</summary>
    public PaperForm Links(params ReadOnlySpan<(string Words, Action Open)> links)
    {
        const float Apart = 300;
        for (int i = 0; i < links.Length; i++)
        {
            var button = new PillButton(links[i].Words, Clay, links[i].Open, height: columns == 2 ? 54 : 62, least: Apart - 20, most: (width - 2 * Edge) / links.Length);
            sheet.Add(new SceneObject("Link", at: Place.Bottom(FootMiddle, x: (i - (links.Length - 1) / 2f) * Apart)) { button });
        }
        return this;
    }

    /// <summary>A sentence under the large button.</summary>
    public PaperForm Note(string words)
    {
        sheet.Add(new SceneObject("Note", at: Place.Bottom(FootMiddle)) { new Label(words, Ui.Reading(width - 2 * Edge, 28)) });
        return this;
    }

    float FootMiddle => columns == 2 ? 52 : 66;

    /// <summary>The middle of the next line, from the middle of the sheet's upper edge.</summary>
    Vector2 NextPlace => new(
        (fields.Count % columns - (columns - 1) / 2f) * (lineWidth + Gap),
        head + (fields.Count / columns + 1) * lineHeight - fieldHeight / 2);

    static (float Width, float Height) SizeOf(bool isOneOfMany) => Camera.IsUpright ? (584, 72) : isOneOfMany ? (556, 74) : (780, 84);

    SceneObject Eye(SceneObject field)
    {
        Action<bool> change = _ => { };
        var sign = new SignSwitch(Icon.Eye, Icon.EyeOff, Lake, on => change(on), isOn: false, radius: 27);
        var password = new Dravon.UI.PasswordField { toggle = sign };
        change = password.TogglePassword;
        field.Add(password);
        return new SceneObject("Eye", at: (lineWidth / 2 - 44, -2)) { sign };
    }

    /// <summary>Whoever opens the sheet can write at once.</summary>
    sealed class Cursor(Func<InputField> line) : Component
    {
        protected override void OnEnabled() => line().Select();
    }
}
