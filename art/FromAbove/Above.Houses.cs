using System.Collections.Concurrent;

namespace Art;

public static partial class Above
{
    static readonly ConcurrentDictionary<(SKColor, int, int), Picture> houses = [];

    /// <summary>A house below a tiled roof, by which a child knows it. The picture's middle is that of all its cells; its door is in the middle of the front.</summary>
    /// <param name="colour">That of the door, the shutters and the roof.</param>
    public static Picture House(SKColor colour, int columns = 3, int rows = 2) => houses.GetOrAdd((colour, columns, rows), _ => Draw(pen =>
    {
        const float High = 50;
        float right = columns * Cell / 2 - 4, foot = rows * Cell / 2 - 4, eaves = foot - High, back = -rows * Cell / 2 + 4 - High;
        SKColor wall = Mix(Linen, Sand, 0.3f);
        pen.Mark(Shape.Box(-right + 7, foot - 24, 2 * right, 32, 10), Clear(Plum, 0.28f));
        pen.Piece(() =>
        {
            SKPath front = Shape.Box(-right + 5, eaves - 10, 2 * right - 10, foot - eaves + 10, 5);
            pen.Fill(front, wall, 0);
            foreach (var (x, y) in new[] { (-right + 14, eaves + 34), (right - 36, eaves + 18), (right * 0.4f, foot - 11) }) pen.Mark(Shape.Box(x, y, 20, 6, 3), Mix(wall, Sand, 0.6f), front);
            pen.Mark(Shape.Box(-right, eaves, 2 * right, 13, 0), Clear(Plum, 0.25f), front);              // below the eaves
            for (float x = 62; x < right - 16; x += 56)
                foreach (int side in new[] { -1, 1 }) DrawWindow(pen, colour, side * x, eaves + 15);
            DrawRoof(pen, colour, right, back, eaves + 5);
        });
        pen.Piece(() =>
        {
            pen.Fill(Shape.Svg($"M-17 {foot}V{foot - 23}Q-17 {foot - 38} 0 {foot - 38}Q17 {foot - 38} 17 {foot - 23}V{foot}Z"), colour, 3);
            pen.Mark(Shape.Oval(10, foot - 17, 2.6f, 2.6f), Sun);
        });
    }));

    static void DrawWindow(Pen pen, SKColor colour, float x, float top)
    {
        pen.Mark(Shape.Box(x - 9, top, 18, 20, 5), Mix(Night, Plum, 0.3f));
        foreach (int side in new[] { -1, 1 }) pen.Mark(Shape.Box(x + side * 14 - 5, top - 1, 10, 22, 3), colour);
    }

    /// <summary>It slopes down to the front, row by row, from its ridge.</summary>
    static void DrawRoof(Pen pen, SKColor colour, float right, float back, float eaves)
    {
        const float Slant = 13, Tile = 26, Row = 19;
        SKPath roof = Shape.Round(7, -right + Slant, back, right - Slant, back, right + 3, eaves, -right - 3, eaves);
        pen.Fill(roof, colour, 6);
        SKColor groove = Mix(colour, Shade(colour), 0.85f);
        int number = 0;
        for (float y = eaves - Row; y > back + 14; y -= Row, number++)
            for (float x = -right - number % 2 * Tile / 2; x < right + Tile; x += Tile) pen.Stroke(Shape.Arc(x, y, x + Tile / 2, y + 8, x + Tile, y), groove, 3.6f, roof);
        pen.Mark(Shape.Box(-right, back, 2 * right, 11, 0), Mix(colour, Milk, 0.35f), roof);
    }
}
