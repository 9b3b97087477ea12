namespace Kelmo.App;

/// <summary>
/// A child in a window with its birthday candles along the top: who can't read finds itself by its size and by counting. The last
/// candle isn't lit, since "2 - 3" may be two or three.
/// </summary>
/// <param name="height">From its foot to the top of the window; the older the child, the higher.</param>
sealed class AgeCard(int age, string years, SKColor colour, Action onClick, float width, float height)
    : ToyButton(onClick, (pen, down) => Draw(pen, age, years, colour, width, height, down)), IReadable
{
    const float Foot = 66, Edge = 13, Lip = 9;

    /// <summary>Where the child's feet stand, above the foot of the card.</summary>
    public const float Floor = Foot + 8;

    public string Text => years;

    static void Draw(Pen pen, int age, string years, SKColor colour, float width, float height, bool down) => pen.At(0, down ? Lip * 0.75f : 0, 1, () =>
    {
        float radius = width / 2;
        DrawCandles(pen, age, height, radius);
        Wood.Block(pen, inner => Window(inner, inner, width, height), Milk, down ? Lip * 0.25f : Lip, gleam: false);
        SKPath field = Window(Edge, Foot, width, height);
        pen.Inlay(field, colour, field, 5);
        pen.Mark(Shape.Oval(0, -Foot, radius * 1.1f, 26), Mix(colour, Shade(colour), 0.6f), field);
        new TextBlock(years, new TextStyle(46, Cocoa, Weight.Bold)).Draw(pen.Canvas, 0, -Foot / 2 + 1);
    });

    /// <summary>Round at the top like an old window; its foot is at 0.</summary>
    static SKPath Window(float edge, float foot, float width, float height)
    {
        float half = width / 2 - edge, top = edge - height, bend = half * 0.55f, corner = MathF.Max(4, 24 - edge);
        return Shape.Svg($"""
            M{-half} {top + half}C{-half} {top + half - bend} {-bend} {top} 0 {top}C{bend} {top} {half} {top + half - bend} {half} {top + half}
            V{-foot - corner}Q{half} {-foot} {half - corner} {-foot}H{corner - half}Q{-half} {-foot} {-half} {-foot - corner}Z
            """);
    }

    static void DrawCandles(Pen pen, int age, float height, float radius)
    {
        int count = age + 1;
        float apart = MathF.Min(20, 80f / age);
        for (int i = 0; i < count; i++)
        {
            float degrees = (i - age / 2f) * apart, angle = degrees * MathF.PI / 180;
            bool isLit = i < age;
            SKColor wax = i % 2 == 0 ? Coral : Lake;
            pen.At(radius * MathF.Sin(angle), radius - height - radius * MathF.Cos(angle), 1, () =>
            {
                pen.Fill(Shape.Box(-5.5f, -24, 11, 40, 4), wax, 4);
                if (!isLit) return;
                pen.Mark(Shape.Oval(0, -37, 13, 15), Clear(Sun, 0.35f));
                pen.Fill(Shape.Drop(0, -37, 8), Sun, 3);
            }, degrees);
        }
    }
}
