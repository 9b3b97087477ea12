namespace Art;

/// <summary>
/// Rooms from close by: one large piece of furniture, and a window or door with any view. People stand in front of the room
/// and behind its <see cref="Counter"/>, which runs across the whole screen. Keep the pictures in static fields:
/// <c>static readonly Picture Room = Indoors.Barn(Scenery.WheatField), Table = Indoors.Counter(Clay);</c>
/// </summary>
public static partial class Indoors
{
    /// <summary>A table across the whole width, whose top begins at a height of 200. Things stand on it at 150.</summary>
    public static Picture Counter(SKColor wood, float height = 200) => Land.Wide(land =>
    {
        float top = land.Height - height;
        SKColor colour = Mix(wood, Linen, 0.12f);
        land.Pen.Mark(Shape.Box(-10, top - 10, land.Width + 20, 20, 8), Clear(Plum, 0.2f));
        SKPath board = Shape.Box(-10, top, land.Width + 20, height * 0.56f, 6);
        land.Pen.Gradient(board, top, top + height * 0.56f, Mix(colour, Light(colour), 0.7f), colour);
        foreach (var (y, bend) in new[] { (0.14f, 4f), (0.27f, -5f), (0.42f, 5f) })
            land.Pen.Stroke(Shape.Curve(-20, top + height * y, 420, top + height * y + bend, 860, top + height * y - bend, 1300, top + height * y), Clear(Shade(colour), 0.4f), 4);
        land.Pen.Gradient(Shape.Box(-10, top + height * 0.56f, land.Width + 20, height, 0), top + height * 0.56f, land.Height,
            Mix(colour, Shade(colour), 0.85f), Mix(colour, Shade(Shade(colour)), 0.9f));
        for (float x = 90; x < land.Width; x += 275) land.Pen.Stroke(Shape.Curve(x, top + height * 0.6f, x, land.Height + 10), Clear(Shade(Shade(colour)), 0.6f), 5);
        land.Pen.Inside(Shape.Box(0, top, land.Width, height, 0), () => land.Grain(0.8f));
    });

    /// <summary>A large window with a round or straight top, through which one sees a picture.</summary>
    static void Window(Land land, float x, float y, float width, float height, SKColor frame, Picture view, bool round = true, bool crossed = true)
    {
        SKPath opening = Opening(x, y, width, height, round);
        land.Solid(Opening(x - 18, y - 18, width + 36, height + 36, round), frame, 6);
        Look(land, opening, view);
        if (!crossed) return;
        SKColor bar = Mix(frame, Shade(frame), 0.3f);
        land.Pen.Mark(Shape.Box(x + width / 2 - 6, y, 12, height, 3), bar);
        land.Pen.Mark(Shape.Box(x, y + height * 0.52f, width, 11, 3), bar);
        land.Solid(Shape.Box(x - 36, y + height, width + 72, 30, 10), frame, 4);
    }

    static void Look(Land land, SKPath opening, Picture view) => land.Pen.Inside(opening, () =>
    {
        SKRect hole = opening.Bounds;
        float scale = MathF.Max(hole.Width / view.Bounds.Width, hole.Height / view.Bounds.Height) * 1.06f;
        land.Pen.At(hole.MidX - view.Bounds.MidX * scale, hole.MidY - view.Bounds.MidY * scale, scale, () => view.Draw(land.Pen.Canvas));
        land.Pen.Mark(opening.Minus(opening.Move(12, 14)), Clear(Plum, 0.26f));                          // the wall is thick
    });

    static SKPath Opening(float x, float y, float width, float height, bool round) =>
        Shape.Box(x, y, width, height, round ? width / 2 : 10).Plus(Shape.Box(x, y + height / 2, width, height / 2, 6));

    /// <summary>Light that falls in through a window and lies on what is there.</summary>
    static void Sunbeam(Land land, float x, float y, float width)
    {
        SKPath beam = Shape.Round(10, x, y, x + width, y, x + width * 2.1f, land.Height + 20, x + width * 0.7f, land.Height + 20);
        land.Pen.Gradient(beam, y, land.Height, Glow(0.3f), Glow(0.02f));
    }
}
