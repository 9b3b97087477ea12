namespace Art;

/// <summary>
/// A line of paper to write on. A sign before it leaves as much room at the other end, for a button that shows a password.
/// It gets a golden rim while it is written into.
/// </summary>
public sealed class PaperField : InputField
{
    readonly Picture resting, written;

    public PaperField(float width = 460, string hint = "", Icon? icon = null, float height = 68)
        : base(new TextStyle(MathF.Round(height * 0.41f), Cocoa, Weight.Medium), width - height * (icon is null ? 0.8f : 1.8f))
    {
        Hint = hint;
        resting = Pen.Draw(pen => DrawPaper(pen, width, height, icon, Straw));
        written = Pen.Draw(pen => DrawPaper(pen, width, height, icon, Sun));
    }

    public override IEnumerable<Picture> Pictures => [resting, written];

    public override SKRect Bounds => resting.Bounds;

    public override void Draw(Painter painter) => painter.Draw(IsSelected ? written : resting, Object, RestScale);

    static void DrawPaper(Pen pen, float width, float height, Icon? icon, SKColor rim)
    {
        Wood.Box(pen, width, height, height * 0.34f, rim, 4, gleam: false);
        SKPath paper = Shape.Box(6 - width / 2, 6 - height / 2, width - 12, height - 12, height * 0.26f);
        pen.Mark(paper, Milk);
        pen.Mark(paper.Minus(paper.Move(0, 5)), Clear(Clay, 0.3f));
        if (icon is Icon sign) pen.At(height * 0.55f - width / 2, 0, height / 120, () => Icons.Draw(pen, sign, Clay, Clear(Clay, 0)));
    }
}
