/*
 * Draws wooden tiles and the hollows for them, both with corners of a fifth of their size, so that
 * a square tile matches its place.
 */
namespace Art;

/// <summary>Wooden squares with a letter or a number.</summary>
public static class Tiles
{
    public static Picture Of(string text, SKColor colour, float size = 84) => Pen.Draw(pen => Draw(pen, text, colour, size, size * 0.1f));

    /// <summary>An empty place for a tile.</summary>
    public static Picture Place(float size = 84) => Pen.Draw(pen =>
    {
        SKPath hollow = Shape.Box(-size / 2, -size / 2, size, size, size * 0.2f);
        pen.Mark(hollow, Clear(Plum, 0.24f));
        // Without its copy moved 7 down, only a strip along the hollow's upper edge is left: the
        // shadow that makes it look sunk.
        pen.Mark(hollow.Minus(hollow.Move(0, 7)), Clear(Plum, 0.3f));
        pen.Stroke(hollow, Clear(Cocoa, 0.5f), 4);
    });

    internal static void Draw(Pen pen, string text, SKColor colour, float size, float lip)
    {
        var style = new TextStyle(size * 0.6f, On(colour), Weight.Bold);
        // Short texts keep the square; at size 84 the tile widens once the text is wider than
        // 53.76.
        float width = MathF.Max(size, new TextBlock(text, style).Width + size * 0.36f);
        Wood.Box(pen, width, size, size * 0.2f, colour, lip);
        new TextBlock(text, style).Draw(pen.Canvas, 0, 0);
    }
}
