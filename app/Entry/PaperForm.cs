using SkiaSharp;

namespace Kelmo.App;

/// <summary>A sheet with lines to fill in, each under its own words, and a button below them. Hidden until somebody opens it.</summary>
sealed class PaperForm : SceneObject
{
    const float Width = 672, LineWidth = 584, FieldHeight = 72, LineHeight = 122, Head = 66, ButtonHeight = 88, Foot = 148, LinksFoot = 84;

    readonly VirtualKeyboardTranslationFocus focus;
    readonly SceneObject sheet;
    readonly List<InputField> fields = [];
    readonly float foot;

    /// <param name="count">Of the lines.</param>
    /// <param name="links">Leaves room for them under the button.</param>
    public PaperForm(string name, string title, int count, Action close, bool links = false) : base(name, active: false)
    {
        foot = links ? LinksFoot : 0;
        var moved = new SceneObject("Form");
        focus = new VirtualKeyboardTranslationFocus { screenRect = moved };
        sheet = new SceneObject("Sheet") { new Panel(Width, Head + count * LineHeight + Foot + foot, title, Clay), new PopIn(seconds: 0.3f) };
        Add(new SceneObject("Curtain") { Ui.Dimmed(), new TapBeside(() => { if (fields.All(field => field.Text == "")) close(); }) });      // a slip of the finger doesn't end the writing
        Add(moved);
        Add(focus);
        moved.Add(sheet);
        sheet.Add(new SceneObject("Close", at: Place.TopLeft(24, 20)) { new RoundButton(Icon.Close, Pomegranate, close, radius: 42) { Key = Key.Escape } });
    }

    public static PaperField Field(Icon icon, bool isMasked = false) => new(LineWidth, icon: icon, height: FieldHeight) { IsMasked = isMasked, MostLetters = 100 };

    public PaperForm Line(string name, string words, PaperField field)
    {
        float top = Head + fields.Count * LineHeight;
        var place = new SceneObject(name, at: Place.Top(top + LineHeight - FieldHeight / 2)) { field };
        if (fields.Count == 0) Add(new FirstLine(field));
        fields.Add(field);
        field.OnSelected += focus.FocusScreenOnSelected;
        if (field.IsMasked) place.Add(Eye(place));
        var style = new TextStyle(30, Cocoa, Weight.SemiBold) { Width = LineWidth - 20, Lines = 1 };
        sheet.Add(new SceneObject("Words", at: Place.Top(top + 28)) { new Label(words, style) { Touchable = true }, new Tap(field.Select) });
        sheet.Add(place);
        return this;
    }

    /// <summary>The large one, after all lines. Enter in the last line does the same.</summary>
    /// <param name="needsAll">An empty line gets the cursor first: a child who taps the button needs no message, and a parent sees what is missing.</param>
    public PaperForm Button(string name, string words, Action press, SKColor? colour = null, Icon? icon = null, bool needsAll = false)
    {
        void Send()
        {
            if (needsAll && fields.Find(field => field.Text == "") is InputField empty) empty.Select();
            else press();
        }
        fields[^1].OnSend = Send;
        sheet.Add(new SceneObject(name, at: Place.Bottom(78 + foot)) { new PillButton(words, colour ?? Olive, Send, icon, ButtonHeight, least: 360) });
        return this;
    }

    /// <summary>Smaller buttons in a row under the large one.</summary>
    public PaperForm Links(params ReadOnlySpan<(string Words, Action Open)> links)
    {
        const float Apart = 300, Edge = 40;
        for (int i = 0; i < links.Length; i++)
        {
            var button = new PillButton(links[i].Words, Clay, links[i].Open, height: 62, least: Apart - 20, most: (Width - 2 * Edge) / links.Length);
            sheet.Add(new SceneObject("Link", at: Place.Bottom(66, x: (i - (links.Length - 1) / 2f) * Apart)) { button });
        }
        return this;
    }

    static SceneObject Eye(SceneObject field)
    {
        Action<bool> change = _ => { };
        var sign = new SignSwitch(Icon.Eye, Icon.EyeOff, Lake, on => change(on), isOn: false, radius: 27);
        var password = new Dravon.UI.PasswordField { toggle = sign };
        change = password.TogglePassword;
        field.Add(password);
        return new SceneObject("Eye", at: (LineWidth / 2 - 44, -2)) { sign };
    }

    /// <summary>Whoever opens the sheet can write at once, and comes back with Tab after a message.</summary>
    sealed class FirstLine(InputField field) : Component
    {
        protected override void OnEnabled() => field.Select();

        protected override void OnFrame()
        {
            if (Input.Pressed(Key.Tab) && !Dravon.UI.PopupModal._isOpen) field.Select();
        }
    }
}
