namespace Art;

/// <summary>Where the speaker is, seen from the bubble.</summary>
public enum Tail { None, DownLeft, Down, DownRight, Left, Right, UpLeft, UpRight }

/// <summary>What somebody says. It is as large as its words need, and changes with them.</summary>
public sealed class SpeechBubble : SceneObject
{
    const float Margin = 34, FaceSize = 92;

    readonly string name;
    readonly Picture? face;
    readonly float width;
    readonly Image paper = new() { Touchable = false };

    /// <param name="width">Longer texts go on in the next line.</param>
    /// <param name="name">Stands on a small ribbon on top.</param>
    /// <param name="face">The speaker's head, for bubbles far from him.</param>
    public SpeechBubble(string text, Place at = default, Tail tail = Tail.DownLeft, float width = 420, string name = "", Picture? face = null, bool active = true)
        : base("Speech", at, active: active)
    {
        (this.width, this.name, this.face) = (width, name, face);
        Add(paper);
        Say(text);
        Tail = tail;
    }

    /// <summary>Where the speaker is; he can move.</summary>
    public Tail Tail
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            paper.Picture = Pen.Draw(pen => DrawPaper(pen, Size));
        }
    }

    /// <summary>How much of its paper is there, from 0 to 1: it can unroll before somebody speaks.</summary>
    public float Fill { get => paper.Fill; set => paper.Fill = value; }

    /// <summary>The words, for whoever types or reads them. Each <see cref="Say"/> makes new ones.</summary>
    public SceneObject Words { get; private set; } = new("Words");

    public void Say(string text)
    {
        TextStyle style = Ui.Reading(width) with { Align = SKTextAlign.Left, Weight = Weight.SemiBold };
        var block = new TextBlock(text, style with { Width = width });
        float wide = MathF.Min(width, block.Width + 2), room = face is null ? 0 : FaceSize + 18;
        Vector2 size = new(MathF.Max(150, wide + room + 2 * Margin), MathF.Max(face is null ? 84 : FaceSize + 30, block.Height + 2 * Margin * 0.72f));
        Size = size;
        paper.Picture = Pen.Draw(pen => DrawPaper(pen, size));
        Words.Destroy();
        Add(Words = new SceneObject("Words", at: new Vector2(room / 2, block.Height / 2))
        {
            new Label(text, style with { Width = wide, Hanging = true }),                        // its first lines stay while it is typed
        });
    }

    void DrawPaper(Pen pen, Vector2 size)
    {
        float x = size.X / 2, y = size.Y / 2;
        SKPath bubble = Shape.Box(-x, -y, size.X, size.Y, MathF.Min(34, y));
        if (Point(x, y) is SKPath point) bubble = bubble.Plus(point);
        pen.Line = 5;
        pen.Mark(bubble.Move(4, 9), Clear(Plum, 0.22f));
        pen.Fill(bubble, Milk, 0);
        if (face is not null)
        {
            SKPath window = Shape.Oval(Margin * 0.6f + FaceSize / 2 - x, 0, FaceSize / 2, FaceSize / 2);
            SKRect drawn = face.Bounds;
            float scale = FaceSize * 0.92f / MathF.Max(drawn.Width, drawn.Height);
            pen.Mark(window, Mix(Pal.Sky, Milk, 0.4f));
            pen.Inside(window, () => pen.At(window.Bounds.MidX - drawn.MidX * scale, 4 - drawn.MidY * scale, scale, () => face.Draw(pen.Canvas)));
        }
        if (name != "") Wood.Ribbon(pen, Wood.RibbonWidth(name, 24) / 2 - x + 6, -y - 20, name, Lake, 24);
    }

    SKPath? Point(float x, float y)
    {
        float side = MathF.Max(46 - x, -x * 0.55f);
        return Tail switch
        {
            Tail.DownLeft => Shape.Round(4, side - 24, y - 8, side - 14, y + 44, side + 24, y - 8),
            Tail.Down => Shape.Round(4, -24, y - 8, 0, y + 44, 24, y - 8),
            Tail.DownRight => Shape.Round(4, -side - 24, y - 8, -side + 14, y + 44, -side + 24, y - 8),
            Tail.Left => Shape.Round(4, 8 - x, -20, -x - 40, 12, 8 - x, 22),
            Tail.Right => Shape.Round(4, x - 8, -20, x + 40, 12, x - 8, 22),
            Tail.UpLeft => Shape.Round(4, side - 24, 8 - y, side - 14, -y - 44, side + 24, 8 - y),
            Tail.UpRight => Shape.Round(4, -side - 24, 8 - y, -side + 14, -y - 44, -side + 24, 8 - y),
            _ => null,
        };
    }
}
