using SkiaSharp;

namespace Kelmo.Games.TransfiguracaoJesus1;

/// <summary>One person of the window, seen from close by, and the panes of glass that make him. His face is a single one.</summary>
sealed class GlassPanel
{
    public const float Side = 610;

    /// <summary>The number of the pane with the face.</summary>
    public const int Face = 5;

    const float Half = Side / 2, FaceHalf = 132;

    static readonly SKColor lead = Mix(Cocoa, Night, 0.35f);

    /// <summary>The leads that run across, and how they lean: the panes were cut by hand.</summary>
    static readonly float[] across = [-Half, -200, 66, 186, Half], lean = [0, 0.03f, -0.025f, 0.03f, 0];

    /// <summary>Together 47 panes.</summary>
    public static readonly GlassPanel[] All =
    [
        new(Cast.Moses, Pose.Hip, sun: new(420, -120), rows: [4, 3, 5, 3]),
        new(Cast.JesusShining, Pose.Welcome, sun: new(0, -90), rows: [4, 3, 5, 5]),
        new(Cast.Elijah, Pose.Hold, sun: new(-420, -120), rows: [4, 3, 5, 3]),
    ];

    GlassPanel(Figure who, Pose pose, SKPoint sun, int[] rows)
    {
        Whole = Pen.Draw(pen =>
        {
            pen.Inside(Shape.Box(-Half, -Half, Side, Side, 0), () =>
            {
                pen.At(sun.X, sun.Y + 140, 1.5f, () => StainedGlass.Panes.Draw(pen.Canvas));
                pen.Mark(Shape.Svg($"M-320 210Q0 130 320 210V320H-320Z"), Mix(Meadow, Olive, 0.35f));
                pen.At(0, 280, 2.4f, () => who.Draw(pen, pose, shadow: false));
            });
        }, SKRect.Create(-Half, -Half, Side, Side));
        Panes = [.. rows.SelectMany((count, row) => Enumerable.Range(0, count).Select(i => Cut(row, i, count)))];
        Dark = Pen.Draw(pen =>
        {
            Whole.Draw(pen.Canvas);
            pen.Mark(Shape.Box(-Half, -Half, Side, Side, 0), Clear(Mix(Denim, Lilac, 0.35f), 0.72f));
            foreach (Pane pane in Panes) pen.At(pane.Middle.X, -pane.Middle.Y, 1, () => pen.Stroke(pane.Edge, lead, 7));
        });
    }

    public Picture Whole { get; }

    /// <summary>What it looks like before any light comes in.</summary>
    public Picture Dark { get; }

    public Pane[] Panes { get; }

    Pane Cut(int row, int i, int count)
    {
        SKPoint[] corners = [At(i, row), At(i + 1, row), At(i + 1, row + 1), At(i, row + 1)];
        float x = (corners.Min(it => it.X) + corners.Max(it => it.X)) / 2, y = (corners.Min(it => it.Y) + corners.Max(it => it.Y)) / 2;
        SKPath edge = Shape.Round(2, [.. corners.SelectMany(it => new[] { it.X - x, it.Y - y })]);
        SKRect room = edge.Bounds;
        return new(new(x, -y), edge, Pen.Draw(pen =>
        {
            pen.Inside(edge, () => pen.At(-x, -y, 1, () => Whole.Draw(pen.Canvas)));
            pen.Stroke(Shape.Svg($"M{room.Left + 18} {room.Top + 34}L{room.Left + 40} {room.Top + 12}"), Clear(Milk, 0.6f), 7, edge);
            pen.Stroke(edge, lead, 7);
        }, SKRect.Inflate(room, 4, 4)));

        SKPoint At(int cut, int line)
        {
            float share = 2f * cut / count - 1;
            float x = cut == 0 || cut == count
                ? share * Half
                : count == 3 && row == 1 ? MathF.Sign(share) * FaceHalf
                : share * Half + 13 * MathF.Sin(cut * 2.3f + line * 1.7f + row);
            return new SKPoint(x, across[line] + lean[line] * x);
        }
    }

    /// <param name="Middle">Seen from that of its panel, upwards.</param>
    /// <param name="Edge">Around its own middle.</param>
    public sealed record Pane(Vector2 Middle, SKPath Edge, Picture Look);
}
