/*
 * Draws a barrel, a tent, a fountain and a campfire as seen from above at a slant, for pictures
 * that are made once as static fields of this class. The origin is near the middle of the thing
 * and y grows downwards. A shadow or glow goes down first and the parts follow from back to front,
 * since later ones cover earlier ones. Passing an outline as the last argument keeps boards, hoops
 * and ripples within it.
 */
namespace Art;

// What people have put there: in yards, camps and gardens.
public static partial class Above
{
    static void DrawBarrel(Pen pen)
    {
        SKColor wood = Mix(Clay, Chestnut, 0.25f);
        Shadow(pen, 5, 28, 33, 11);
        pen.Piece(() =>
        {
            SKPath barrel = Shape.Svg($"M-28 -22C-34 0 -32 18 -25 30Q0 40 25 30C32 18 34 0 28 -22Z");
            pen.Fill(barrel, wood, 6);
            // The hoops reach to 36, past the barrel's sides, and are cut by its outline. The lid
            // comes later and covers the barrel's upper edge.
            foreach (float y in new[] { -2f, 22f }) pen.Stroke(Shape.Curve(-36, y - 4, 0, y + 6, 36, y - 4), Heather, 6, barrel);
            SKPath lid = Shape.Oval(0, -22, 28, 18);
            pen.Fill(lid, Mix(Straw, Clay, 0.25f), 3);
            foreach (float x in new[] { -10f, 8f }) pen.Stroke(Shape.Curve(x, -44, x, 0), Clay, 3.4f, lid);
        });
    }

    static void DrawTent(Pen pen)
    {
        Shadow(pen, 5, 32, 46, 12);
        pen.Piece(() =>
        {
            SKPath tent = Shape.Round(5, -42, 34, -34, -20, 0, -56, 34, -20, 42, 34);
            pen.Fill(tent, Mix(Linen, Sand, 0.4f), 6);
            foreach (int side in new[] { -1, 1 }) pen.Mark(Shape.Round(2, 0, -56, side * 17, 36, side * 33, 36), Mix(Coral, Brick, 0.3f), tent);
            pen.Mark(Shape.Round(3, 0, -14, 13, 38, -13, 38), Mix(Chestnut, Plum, 0.4f), tent);
        });
        // The knob comes after the tent and outside its piece, to sit over the peak at -56.
        pen.Fill(Shape.Oval(0, -55, 5, 5), Sun, 1);
    }

    static void DrawFountain(Pen pen)
    {
        SKColor stone = Mix(Linen, Lilac, 0.2f);
        Shadow(pen, 5, 32, 43, 12);
        pen.Piece(() =>
        {
            pen.Fill(Shape.Box(-39, -36, 78, 72, 34), Mix(stone, Shade(stone), 0.7f), 0);
            // The rim ends at 23 and the basin below it at 36, so a darker strip remains as the
            // front wall.
            pen.Fill(Shape.Oval(0, -7, 39, 30), stone, 4);
        });
        SKPath pool = Shape.Oval(0, -7, 30, 21);
        pen.Mark(pool, Mix(Lake, Pal.Sky, 0.5f));
        pen.Stroke(Shape.Oval(0, -3, 18, 11), Mix(Pal.Sky, Milk, 0.5f), 3.4f, pool);
        // The column follows the water so that it stands in the pool. The jets come last and fall
        // at (21, -12) and its mirror point, inside the pool.
        pen.Piece(() =>
        {
            pen.Fill(Shape.Box(-5, -34, 10, 30, 4), stone, 2);
            pen.Fill(Shape.Oval(0, -34, 15, 8), stone, 2);
        });
        foreach (int side in new[] { -1, 1 }) pen.Stroke(Shape.Arc(side * 2, -40, side * 22, -52, side * 21, -12), Mix(Pal.Sky, Milk, 0.45f), 5);
    }

    static void DrawCampfire(Pen pen)
    {
        pen.Mark(Shape.Oval(0, 8, 38, 26), Clear(Sun, 0.3f));
        for (int i = 0; i < 8; i++)
        {
            float angle = i * MathF.PI / 4;
            // Eight stones, 45 degrees apart, on an oval 29 wide and 20 high to either side of its
            // middle, which makes the ring look flat on the ground. Their tone alternates.
            pen.Fill(Shape.Oval(29 * MathF.Cos(angle), 8 + 20 * MathF.Sin(angle), 9, 7.5f), Mix(Mushroom, Linen, i % 2 * 0.3f), 2.5f);
        }
        foreach (int turn in new[] { 24, -24 }) pen.At(0, 8, 1, () => pen.Fill(Shape.Box(-20, -5, 40, 10, 5), Chestnut, 2), turn);
        pen.Piece(() =>
        {
            pen.Fill(Shape.Drop(0, -8, 18), Coral, 3);
            pen.Mark(Shape.Drop(1, -3, 10), Sun);
        });
    }
}
