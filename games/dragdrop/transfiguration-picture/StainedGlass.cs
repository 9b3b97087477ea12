using SkiaSharp;

namespace Kelmo.Games.TransfiguracaoJesus1;

/// <summary>
/// The picture in the window: Jesus shines between Moses and Elijah, and his light runs out in rays of coloured panes. No two
/// of its pieces look the same.
/// </summary>
static class StainedGlass
{
    public const float Width = 744, Height = 558;

    const int Rays = 14;

    static readonly SKRect frame = SKRect.Create(-Width / 2, -Height / 2, Width, Height);

    static readonly SKPoint sun = new(0, -92);

    static readonly SKColor lead = Mix(Cocoa, Night, 0.35f);

    static readonly float[] rings = [0, 112, 196, 300, 420, 620];

    /// <summary>From the light outwards.</summary>
    static readonly SKColor[][] colours =
    [
        [Mix(Sun, Milk, 0.75f)],
        [Sun, Mix(Sun, Milk, 0.4f), Straw, Mix(Apricot, Sun, 0.5f)],
        [Apricot, Coral, Sun, Rose],
        [Coral, Lilac, Pomegranate, Apricot, Rose],
        [Plum, Lake, Pomegranate, Denim, Lilac],
    ];

    public static readonly Picture Whole = Pen.Draw(Draw, frame);

    /// <summary>The light alone, without anybody in it.</summary>
    public static readonly Picture Panes = Pen.Draw(DrawPanes, frame);

    /// <summary>For drawings in which it is only a part.</summary>
    public static SKPath Edge => Shape.Box(frame.Left, frame.Top, frame.Width, frame.Height, 0);

    static void DrawPanes(Pen pen)
    {
        pen.Mark(Shape.Box(frame.Left, frame.Top, frame.Width, frame.Height, 0), lead);
        for (int ring = rings.Length - 2; ring >= 0; ring--)
            for (int ray = 0; ray < Rays; ray++)
                DrawPane(pen, colours[ring][(ray * 2 + ring + ray / 7) % colours[ring].Length], At(ray, ring), At(ray + 1, ring), At(ray + 1, ring + 1), At(ray, ring + 1));
    }

    static void Draw(Pen pen)
    {
        DrawPanes(pen);
        DrawMountain(pen);
        pen.Line = 4;
        foreach (int side in new[] { -1, 1 }) pen.At(side * 270, -190, 1.15f, () => Things.Cloud(pen), flip: side > 0);
        DrawPerson(pen, Cast.Moses, -212, 196, 1.5f, Pose.Hip);
        DrawPerson(pen, Cast.Elijah, 214, 196, 1.5f, Pose.Hold, flip: true);
        DrawPerson(pen, Cast.JesusShining, 0, 176, 1.8f, Pose.Welcome);
        DrawPerson(pen, Cast.Peter, -300, 296, 1.02f, Pose.Kneel);
        DrawPerson(pen, Cast.James, -96, 298, 1.02f, Pose.Kneel);
        DrawPerson(pen, Cast.John, 300, 296, 1.06f, Pose.Kneel, flip: true);
    }

    /// <summary>Where a ray and a ring cross, a little beside it: the panes were cut by hand.</summary>
    static SKPoint At(int ray, int ring)
    {
        ray %= Rays;
        float angle = (ray + 0.32f * MathF.Sin(ray * 2.4f + ring)) * MathF.Tau / Rays, reach = rings[ring] * (1 + 0.09f * MathF.Sin(ray * 3.7f + ring * 1.9f));
        return sun + new SKPoint(reach * MathF.Cos(angle), reach * MathF.Sin(angle));
    }

    /// <summary>One colour with the light in it, and lead around.</summary>
    static void DrawPane(Pen pen, SKColor colour, params SKPoint[] corners)
    {
        SKPath pane = Shape.Round(1, [.. corners.SelectMany(it => new[] { it.X, it.Y })]);
        SKRect room = pane.Bounds;
        pen.Gradient(pane, room.Top, room.Bottom, Mix(colour, Milk, 0.34f), colour, Mix(colour, Shade(colour), 0.35f));
        pen.Stroke(Shape.Svg($"M{room.MidX - 12} {room.MidY + 5}L{room.MidX + 2} {room.MidY - 13}"), Clear(Milk, 0.4f), 5, pane);
        pen.Stroke(pane, lead, 4.5f);
    }

    static void DrawMountain(Pen pen)
    {
        float[] tops = [206, 150, 172, 128, 118, 124, 166, 146, 198], feet = [252, 226, 240, 214, 226, 212, 236, 222, 250];
        SKColor[] upper = [Cypress, Meadow, Olive, Mint, Meadow, Mint, Olive, Lake], lower = [Olive, Clay, Cypress, Straw, Brick, Olive, Chestnut, Meadow];
        float X(int i) => (i - 4) * 94 + 12 * MathF.Sin(i * 2.1f);
        for (int i = 0; i < upper.Length; i++)
        {
            DrawPane(pen, upper[i], new(X(i), tops[i]), new(X(i + 1), tops[i + 1]), new(X(i + 1), feet[i + 1]), new(X(i), feet[i]));
            DrawPane(pen, lower[i], new(X(i), feet[i]), new(X(i + 1), feet[i + 1]), new(X(i + 1) + 20, 290), new(X(i) + 20, 290));
        }
    }

    static void DrawPerson(Pen pen, Figure who, float x, float y, float scale, Pose pose, bool flip = false) =>
        pen.At(x, y, scale, () => who.Draw(pen, pose, shadow: false), flip: flip);
}
