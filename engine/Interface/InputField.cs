using SkiaSharp;

namespace Engine;

/// <summary>
/// A line that is written into, with the computer's own keyboard. Subclasses draw its box; words, selection and caret
/// come by themselves. A press on it begins, Tab leads to the next one, Enter sends, Escape leaves.
/// </summary>
/// <param name="width">Room for the words. Longer texts move so that the caret stays in sight.</param>
public abstract partial class InputField(TextStyle style, float width) : Visual, IWriter, IPressable, IDraggable
{
    const float CaretWidth = 3, BlinkSeconds = 0.5f;

    readonly TextStyle style = style with { Plain = true, Align = SKTextAlign.Center };
    readonly Label words = new("", style with { Plain = true }), hint = new("", style with { Plain = true, Colour = style.Colour.WithAlpha(110) });
    readonly Bar caret = new(CaretWidth, style.Size * 1.1f, style.Colour), selection = new(0, style.Size * 1.2f, new SKColor(70, 140, 220, 110));
    string text = "";
    int at, from;                                                     // the caret, and where the selection began
    float blink, scrolled;
    bool isMasked, hasWritten;

    /// <summary>What was written. A change is told, whoever makes it.</summary>
    public string Text
    {
        get => text;
        set
        {
            if (text == value) return;
            SetQuietly(value);
            OnChange?.Invoke(text);
        }
    }

    /// <summary>Stands there as long as nothing is written.</summary>
    public string Hint { get => hint.Text; set => hint.Text = value; }

    /// <summary>For passwords: shows dots, and gives nothing to other programs.</summary>
    public bool IsMasked
    {
        get => isMasked;
        set
        {
            isMasked = value;
            Refresh();
        }
    }

    public int MostLetters { get; set; } = 200;

    /// <summary>Which letters can be written: <c>char.IsDigit</c> for numbers.</summary>
    public Func<char, bool> Accepts { get; set; } = _ => true;

    public Action<string>? OnChange { get; set; }

    /// <summary>Enter was pressed. Without it, Enter leads to the next field.</summary>
    public Action? OnSend { get; set; }

    /// <summary>Told with true when writing begins here, with false when it ends.</summary>
    public Action<bool>? OnSelected { get; set; }

    /// <summary>Somebody has typed here since it was shown or filled in.</summary>
    public bool HasWritten => hasWritten;

    public bool IsSelected => World.Current.Input.Writer == this;

    /// <summary>From now on letters go here.</summary>
    public void Select() => World.Current.Input.Writer = this;

    public void SetQuietly(string value)
    {
        text = value;
        hasWritten = false;
        at = from = text.Length;
        Refresh();
    }

    public void OnFocus(bool isWriter)
    {
        from = at;
        Refresh();
        OnSelected?.Invoke(isWriter);
    }

    public void OnPress(Pointer pointer)
    {
        Select();
        at = from = LetterAt(pointer);
        Refresh();
    }

    public void OnDrag(Pointer pointer)
    {
        at = LetterAt(pointer);
        Refresh();
    }

    protected override void OnCreated()
    {
        Touchable = true;
        Object.Add(new SceneObject("Words")
        {
            new Clip(width + 2 * CaretWidth, style.Size * 1.6f),
            new SceneObject("Hint") { hint }, new SceneObject("Selection") { selection }, new SceneObject("Text") { words }, new SceneObject("Caret") { caret },
        });
        Refresh();
    }

    protected override void OnDisabled()
    {
        hasWritten = false;
        if (World.Current.Input.Writer == this) World.Current.Input.Writer = null;
    }

    protected override void OnFrame()
    {
        blink = (blink + Time.RealDelta) % (2 * BlinkSeconds);
        caret.Object.Active = IsSelected && blink < BlinkSeconds;
    }

    string Shown => isMasked ? new string('●', text.Length) : text;

    /// <summary>Width of the first letters.</summary>
    float Along(int letters) => TextBlock.Along(Shown[..letters], style);

    int LetterAt(Pointer pointer)
    {
        float x = Object.ToOwn(pointer.Position).X + width / 2 + scrolled;
        int letter = 0;
        while (letter < text.Length && (Along(letter) + Along(After(letter))) / 2 < x) letter = After(letter);
        return letter;
    }

    void Refresh()
    {
        if (words.Object is null) return;                             // not on the screen yet
        blink = 0;
        float caretX = Along(at), fromX = Along(from), all = Along(text.Length);
        scrolled = Math.Clamp(scrolled, caretX - width, caretX);
        scrolled = Math.Clamp(scrolled, 0, MathF.Max(0, all - width));
        float left = -width / 2 - scrolled;
        words.Text = Shown;
        words.Object.X = left + new TextBlock(Shown, style).Width / 2;
        hint.Object.Active = text == "";
        hint.Object.X = new TextBlock(Hint, style).Width / 2 - width / 2;
        caret.Object.X = left + caretX;
        selection.Object.Active = IsSelected && at != from;
        selection.Width = MathF.Abs(caretX - fromX);
        selection.Object.X = left + (caretX + fromX) / 2;
    }
}
