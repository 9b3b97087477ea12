/*
 * Draws stones, boxes, holes, a well, planks and bridges seen from above, and keeps their pictures
 * in static fields. Solid things show a front: a darker body goes first, and a lighter top that
 * ends higher leaves a strip of it free. Hollow things work the other way round, with a shape
 * moved down inside its own outline to leave the far wall visible. The filled hole is built on
 * DrawHole, and a bridge on DrawPlank, DrawMissing and DrawRope.
 */
namespace Art;

public static partial class Above
{
    public static readonly Picture
        Rock = Draw(DrawRock), Crate = Draw(DrawCrate), Hole = Draw(DrawHole), FilledHole = Draw(DrawFilledHole),
        Plank = Draw(pen => DrawPlank(pen, 0)), Well = Draw(DrawWell), Barrel = Draw(DrawBarrel), Tent = Draw(DrawTent), Fountain = Draw(DrawFountain), Campfire = Draw(DrawCampfire);

    /// <summary>
    /// The index is the number of planks laid, from 0 to 3. Bridge looks it up directly, so any
    /// other number throws.
    /// </summary>
    static readonly Picture[] bridges = [.. Enumerable.Range(0, 4).Select(planks => Draw(pen => DrawBridge(pen, planks)))];

    /// <summary>A cell of a bridge that leads to the side, with as many of its three planks as lie there already.</summary>
    public static Picture Bridge(int planks = 3) => bridges[planks];

    static void DrawRock(Pen pen)
    {
        SKColor stone = Mix(Sand, Plum, 0.28f);
        Shadow(pen, 5, 26, 38, 13);
        pen.Piece(() =>
        {
            pen.Fill(Shape.Round(13, -35, 26, -36, -12, -14, -34, 18, -32, 36, -8, 34, 28), Mix(stone, Shade(stone), 0.9f), 0);
            // The top ends at 14 and the body at 28, which leaves the darker front of the stone
            // below it.
            pen.Fill(Shape.Round(12, -34, 6, -34, -16, -13, -34, 18, -32, 34, -10, 30, 9, 0, 14), stone, 6);
            pen.Mark(Shape.Round(5, -22, -8, -10, -25, 8, -24, 2, -10), Light(stone));
        });
    }

    /// <summary>A box to push.</summary>
    static void DrawCrate(Pen pen)
    {
        Shadow(pen, 6, 32, 40, 12);
        pen.Piece(() =>
        {
            pen.Fill(Shape.Box(-35, -39, 70, 75, 6), Mix(Clay, Chestnut, 0.25f), 0);
            // Boards are 19 wide and start 22 apart, so the dark box shows through as gaps of 3.
            // The lid ends at 13, just above them.
            foreach (float x in new[] { -31f, -9f, 13f }) pen.Mark(Shape.Box(x, 16, 19, 17, 3), Clay);
            SKPath lid = Shape.Box(-35, -39, 70, 52, 6);
            pen.Fill(lid, Straw, 4);
            pen.Stroke(Shape.Svg($"M-26 5L26 -31"), Clay, 10, lid);
            // The frame comes after the slanting board and covers its ends.
            pen.Inlay(Shape.Tube(Shape.Box(-30, -34, 60, 42, 3), 9), Mix(Clay, Straw, 0.25f), lid, 2);
        });
    }

    static void DrawHole(Pen pen)
    {
        pen.Mark(Shape.Blob(-38, 0, -28, -29, 2, -37, 30, -28, 38, 2, 28, 29, -2, 36, -30, 28), Mix(Clay, Straw, 0.4f));
        SKPath hole = Shape.Blob(-31, 1, -23, -22, 2, -29, 25, -22, 31, 2, 23, 23, -2, 29, -24, 22);
        pen.Mark(hole, Mix(Chestnut, Clay, 0.3f));
        // The floor is the hole moved down by 11 and cut by the hole itself. The band left free at
        // the top is the far wall.
        pen.Mark(hole.Move(0, 11), Mix(Cocoa, Chestnut, 0.2f), hole);
    }

    /// <summary>The hole with a box in it: now one can walk over it.</summary>
    static void DrawFilledHole(Pen pen)
    {
        DrawHole(pen);
        // The lid is smaller than the hole, so some of the hole stays visible around it.
        SKPath lid = Shape.Box(-25, -24, 50, 48, 6);
        pen.Mark(lid, Mix(Clay, Chestnut, 0.5f));
        pen.Mark(Shape.Box(-23, -22, 46, 44, 5), Mix(Straw, Clay, 0.45f));
        foreach (float y in new[] { -8f, 8f }) pen.Stroke(Shape.Curve(-23, y, 23, y), Mix(Clay, Chestnut, 0.3f), 3.4f, lid);
    }

    static void DrawWell(Pen pen)
    {
        Shadow(pen, 6, 30, 42, 13);
        pen.Piece(() =>
        {
            pen.Fill(Shape.Box(-36, -38, 72, 74, 32), Mix(Sand, Clay, 0.45f), 0);
            foreach (float x in new[] { -28f, -8f, 12f }) pen.Mark(Shape.Box(x, 18, 17, 11, 4), Mix(Sand, Linen, 0.3f));
            pen.Fill(Shape.Oval(0, -9, 36, 29), Linen, 4);
        });
        SKPath shaft = Shape.Oval(0, -9, 23, 17);
        pen.Mark(shaft, Mix(Chestnut, Plum, 0.4f));
        // The water is the shaft moved down by 9 and cut by the shaft, so the inner wall shows
        // above it.
        pen.Mark(shaft.Move(0, 9), Lake, shaft);
        pen.Mark(Shape.Oval(-4, 0, 8, 2.4f), Clear(Milk, 0.7f), shaft);
    }

    /// <summary>A board that lies across the way, from upper to lower edge.</summary>
    static void DrawPlank(Pen pen, float x) => pen.Piece(() =>
    {
        pen.Fill(Shape.Box(x - 11, -36, 22, 74, 4), Mix(Clay, Chestnut, 0.3f), 0);
        // The top is 6 shorter than the board below it, which leaves a dark front edge. A board at
        // x = 0 is darker; the exact comparison works because the bridge's middle plank gets (1 -
        // 1) * Cell / 3, which is exactly 0.
        pen.Fill(Shape.Box(x - 11, -36, 22, 68, 4), Mix(Straw, Clay, x == 0 ? 0.35f : 0.15f), 3);
        foreach (float y in new[] { -28f, 24f }) pen.Mark(Shape.Oval(x, y, 2.4f, 2.4f), Chestnut);
        pen.Stroke(Shape.Curve(x - 3, -14, x - 2, 12), Mix(Clay, Straw, 0.3f), 3.4f);
    });

    static void DrawBridge(Pen pen, int planks)
    {
        // The clip must come before the drawing that it limits. The ropes run from -50 to 50 and
        // are cut at the cell's edges, so that they go on in the next cell without a visible end.
        pen.Canvas.ClipRect(new SKRect(-Edge, -60, Edge, 60));
        DrawRope(pen, -50, -30, 50, -30);
        DrawRope(pen, -50, 26, 50, 26);
        // Planks fill up from the left: with one laid, it lies at -Cell / 3, and the places at 0
        // and Cell / 3 are drawn as missing. Both kinds come after the ropes and lie over them.
        for (int i = planks; i < 3; i++) DrawMissing(pen, Shape.Box((i - 1) * Cell / 3 - 10, -38, 20, 74, 5));
        for (int i = 0; i < planks; i++) DrawPlank(pen, (i - 1) * Cell / 3);
    }

    /// <summary>A place where a plank is missing.</summary>
    static void DrawMissing(Pen pen, SKPath plank)
    {
        // A faint filling lets the ropes show through, and the stronger outline marks where the
        // plank belongs.
        pen.Mark(plank, Clear(Milk, 0.4f));
        pen.Stroke(plank, Clear(Milk, 0.95f), 3.6f);
    }

    static void DrawRope(Pen pen, float x, float y, float toX, float toY) => pen.Fill(Shape.Tube(Shape.Curve(x, y, toX, toY), 5), Sand, 1.5f);
}
