namespace Kelmo.Games.Generics;

/// <summary>A strip along the upper edge with what is said now, and a button that says it again. It comes with the first words.</summary>
public sealed class SpokenSign : SceneObject
{
    const float Width = 840, Height = 82;

    static readonly Picture board = Pen.Draw(pen => Wood.Box(pen, Width, Height, 40, Milk, 7, gleam: false));

    readonly SpokenText voice = new();

    /// <summary>One line, or two where a long sentence would become too small to read.</summary>
    readonly Label words = new("", new TextStyle(36, Cocoa, Weight.Bold) { Width = Width - 150, Height = Height - 16, Lines = 2 });

    /// <summary>On an upright screen it lies below the buttons, as wide as there is room.</summary>
    public SpokenSign() : base("Sign", Place.Top(Camera.IsUpright ? 150 : 50), scale: Camera.IsUpright ? (Camera.ScreenSize.X - 24) / Width : 1, active: false)
    {
        SceneObject paper = new("Paper") { new Prop(board), new SceneObject("Words", at: (36, 0)) { words } };
        Add(voice);
        Add(paper);
        Add(new EachFrame(() => paper.Alpha = Smooth.Towards(paper.Alpha, Stays || IsSpeaking ? 1 : 0, Time.Delta * 3)));
        Add(new SceneObject("Say again", at: (50 - Width / 2, 0)) { voice.Button(44) });
    }

    /// <summary>Off, only the button is left when all has been said, and what lies behind can be seen.</summary>
    public bool Stays { get; init; } = true;

    public bool IsSpeaking => voice.IsSpeaking;

    /// <summary>What was shown last takes so long to say.</summary>
    public float Seconds => voice.Seconds;

    /// <summary>Something else is said now; the words stay.</summary>
    public void Hush() => voice.Hush();

    public void Show(string text)
    {
        words.Text = text;
        Active = true;
        voice.Text = text;
    }

    /// <summary>For words that come again and again: who has heard them reads them, or asks.</summary>
    public void ShowSilently(string text)
    {
        words.Text = text;
        voice.Prepare(text);
    }
}
