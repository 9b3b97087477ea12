/*
 * Lays a sheet between two rods and moves all three with one value, open, which runs from Closed
 * to 1. Opening starts that run each time it is enabled. Only the sheet is stretched, so things
 * added to the roll keep their size.
 */
namespace Art;

/// <summary>A roll of papyrus that opens whenever it is shown. What is added lies on it, and is there at once.</summary>
public sealed class PaperRoll : SceneObject
{
    public const float Width = 820, Height = 180;

    /// <summary>
    /// At 0.05 a sheet of 180 is 9 high and disappears behind the rods, which are 44 thick.
    /// </summary>
    const float Seconds = 0.8f, Closed = 0.05f;

    static readonly Picture paper = Pen.Draw(pen =>
    {
        pen.Mark(Shape.Box(-Width / 2 - 10, -Height / 2 + 10, Width + 20, Height + 10, 20), Clear(Plum, 0.28f));
        pen.Line = 5;
        pen.Fill(Shape.Box(-Width / 2, -Height / 2, Width, Height, 6), Mix(Linen, Milk, 0.4f), 0);
        foreach (float y in new[] { -50f, 0, 50 }) pen.Stroke(Shape.Curve(20 - Width / 2, y, 0, y + 5, Width / 2 - 20, y), Clear(Straw, 0.28f), 4);
    });

    static readonly Picture rod = Pen.Draw(pen =>
    {
        pen.Line = 5;
        pen.Fill(Shape.Box(-Width / 2 - 40, -12, Width + 80, 24, 12), Chestnut, 4);
        pen.Fill(Shape.Box(-Width / 2 - 14, -22, Width + 28, 44, 18), Sand, 9);
    });

    /// <param name="height">Of the open sheet.</param>
    public PaperRoll(Place at, float scale = 1, float height = Height) : base("Roll", at, scale)
    {
        SceneObject sheet = new Prop(paper), upper = new Prop(rod), lower = new Prop(rod);
        Add(sheet);
        Add(upper);
        Add(lower);
        Add(new Opening(open =>
        {
            // The paper is drawn 180 high: for a height of 90 it ends at scale 0.5, with the rods
            // at 45 and -45.
            sheet.Scale = new Vector2(1, open * height / Height);
            upper.Y = height / 2 * open;
            lower.Y = -height / 2 * open;
        }));
    }

    sealed class Opening(Action<float> unroll) : Component
    {
        protected override void OnEnabled()
        {
            // Closes the roll at once, so that it does not show its last state before the change
            // begins.
            unroll(Closed);
            Object.Change(Closed, 1, Seconds, unroll, Ease.OutCubic);
        }
    }
}
