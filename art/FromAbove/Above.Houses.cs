using System.Collections.Concurrent;

namespace Art;

public static partial class Above
{
    static readonly ConcurrentDictionary<(SKColor, int, int), Picture> houses = [];

    /// <summary>A house with a flat roof on which people live too. The picture's middle is that of all its cells; its door is in the middle of the front.</summary>
    /// <param name="colour">That of the door and the carpet on the roof.</param>
    public static Picture House(SKColor colour, int columns = 3, int rows = 2) => houses.GetOrAdd((colour, columns, rows), _ => Draw(pen =>
    {
        const float High = 50, Parapet = 13;
        float right = columns * Cell / 2 - 4, foot = rows * Cell / 2 - 4, eaves = foot - High, back = -rows * Cell / 2 + 4 - High;
        SKColor wall = Mix(Linen, Sand, 0.45f), floor = Mix(Sand, Clay, 0.22f);
        pen.Mark(Shape.Box(-right + 7, foot - 24, 2 * right, 32, 10), Clear(Plum, 0.28f));
        pen.Piece(() =>
        {
            SKPath house = Shape.Box(-right, back, 2 * right, foot - back, 8);
            pen.Fill(house, Mix(wall, Shade(wall), 0.55f), 0);
            foreach (var (x, y) in new[] { (-right + 14, eaves + 32), (right - 40, eaves + 14), (right * 0.4f, foot - 12) }) pen.Mark(Shape.Box(x, y, 22, 7, 3.5f), wall, house);
            pen.Inlay(Shape.Box(-right, back, 2 * right, eaves - back, 8), Mix(wall, Milk, 0.5f), house, 3);
            SKPath inside = Shape.Box(-right + Parapet, back + Parapet, 2 * (right - Parapet), eaves - back - 2 * Parapet, 5);
            pen.Mark(inside, Mix(floor, Shade(floor), 0.75f));
            pen.Mark(inside.Move(7, 9), floor, inside);
        });
        pen.Piece(() =>
        {
            pen.Fill(Shape.Svg($"M-17 {foot}V{foot - 26}Q-17 {foot - 42} 0 {foot - 42}Q17 {foot - 42} 17 {foot - 26}V{foot}Z"), colour, 3);
            pen.Mark(Shape.Oval(10, foot - 18, 2.6f, 2.6f), Sun);
        });
        for (float x = 62; x < right - 16; x += 56)
            foreach (int side in new[] { -1, 1 }) pen.Mark(Shape.Box(side * x - 9, eaves + 12, 18, 19, 6), Mix(Night, Plum, 0.3f));
        DrawRoofLife(pen, colour, -right + Parapet + 14, back + Parapet + 15, right - Parapet - 14, eaves - Parapet - 8);
    }));

    /// <summary>A carpet to sit on, jars, and bread that dries in the sun.</summary>
    static void DrawRoofLife(Pen pen, SKColor colour, float left, float top, float right, float bottom)
    {
        pen.Piece(() =>
        {
            SKPath carpet = Shape.Box(left, top, MathF.Min(78, right - left), MathF.Min(46, bottom - top), 4);
            pen.Fill(carpet, colour, 2);
            foreach (float x in new[] { 10f, 68f }) pen.Stroke(Shape.Curve(left + x, top, left + x, top + 50), Light(colour), 6, carpet);
            pen.Mark(Shape.Round(3, left + 39, top + 9, left + 54, top + 23, left + 39, top + 37, left + 24, top + 23), Light(colour), carpet);
        });
        if (right - left < 120) return;
        foreach (var (x, size) in new[] { (right - 10, 1f), (right - 34, 0.8f) })
            pen.At(x, top + 20, size, () => pen.Piece(() =>
            {
                pen.Fill(Shape.Oval(0, 0, 13, 14), Clay, 4);
                pen.Fill(Shape.Oval(0, -11, 8, 5), Mix(Clay, Sand, 0.5f), 1);
                pen.Mark(Shape.Oval(0, -11, 4.5f, 2.4f), Chestnut);
            }));
    }
}
