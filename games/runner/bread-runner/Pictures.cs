/*
 * Draws the game's still pictures once, as static fields: backgrounds, shore, breads, and the
 * parts of the path. Ground and Hole both start from DrawEarth, so they match where they meet;
 * FalseTile stacks Hole, Rubble, CrackedLid and Plank on one origin. Fields are set from top to
 * bottom, and some drawings use earlier ones, so their order matters. In these drawings y grows
 * downwards.
 */
namespace Kelmo.Games.MultiplicacaoDosPaes;

/// <summary>The hill by the lake, the ground and its holes, the breads.</summary>
static class Pictures
{
    /// <summary>Of the bank above the water, and half the width of a hole in it.</summary>
    const float Depth = 196, Half = Track.TileWidth / 2, Pit = Half - 9;

    /// <summary>
    /// These have to stay above the pictures, whose initialisers mix their colours from them.
    /// </summary>
    static readonly SKColor earth = Mix(Sand, Rose, 0.4f), crust = Mix(Linen, Sun, 0.25f), lake = Mix(Lake, Sky, 0.35f);

    public static readonly Picture
        Day = Land.Tall(land =>
        {
            land.Sky(Mix(Sky, Denim, 0.2f), Sky, Mix(Sky, Milk, 0.5f), Mix(Sun, Milk, 0.6f));
            land.Clouds(Milk, (90, 226, 1), (650, 196, 1.2f));
            land.Hill(Mix(Sky, Denim, 0.4f), 350, 310, 336, 330, 300, 340);
            land.Glow(360, 270, 300, Sun, 0.75f);
            land.Sun(360, 262, 84);                                   // behind him who gives the bread
            land.Hill(Mix(Mix(Meadow, Sun, 0.3f), Linen, 0.3f), 440, 410, 366, 326, 366, 410, 440);
            land.Grain();
        }),
        /// <summary>The hill, the path and the lake, with some of those who wait.</summary>
        Beside = Land.Around(land =>
        {
            land.Sky(Mix(Sky, Denim, 0.2f), Sky, Mix(Sky, Milk, 0.5f), Mix(Sun, Milk, 0.6f));
            land.Clouds(Milk, (200, 200, 1.3f), (620, 280, 0.8f), (1700, 240, 1), (2090, 170, 1.3f));
            land.Hill(Mix(Sky, Denim, 0.4f), 330, 300, 350, 310, 340, 300, 350, 320);
            // From the farthest row to the nearest, so that the nearer hills cover the feet of
            // those behind.
            for (int row = HillRow.All.Length - 1; row >= 0; row--)
            {
                var (scale, _, y) = HillRow.All[row];
                // Turns the row's height, which counts upwards, into a picture height, which
                // counts downwards: row 0 at -196 stands at 836, row 5 at 264 stands at 376.
                float foot = 640 - y;
                land.Hill(Mix(Terrace.Shade(row), Mix(Meadow, Linen, 0.3f), 0.4f), foot - 60 * scale, foot - 72 * scale, foot - 56 * scale, foot - 70 * scale, foot - 60 * scale);
                for (int i = 0; i < 12; i++)
                {
                    // Each row starts 40 further right than the one below it, so people don't sit
                    // in straight columns.
                    float x = 90 + i * 196 + row * 40;
                    Figure who = Cast.Crowd[(i * 3 + row) % Cast.Crowd.Count];
                    // Every third place is a bush. Twelve places give 8 people and 4 bushes in
                    // each row, and adding the row number shifts the bushes from row to row.
                    if ((i + row) % 3 != 0) land.Put(pen => who.Draw(pen, Pose.Sit), (x, foot, scale * 0.86f));
                    else land.Put(Growth.Bush, Mix(Terrace.Shade(row), Cypress, 0.3f), (x, foot, scale * 0.9f));
                }
            }
            // Path, bank and lake are painted over one another: the earth from 986 covers the
            // lower part of the crust, and the water from 1151 covers the lower part of the earth.
            land.Hill(Mix(crust, Milk, 0.1f), 944, 944, 944);
            land.Pen.Mark(Shape.Box(-10, 986, land.Width + 20, 300, 0), earth);
            land.Pen.Gradient(Shape.Box(-10, 1151, land.Width + 20, 140, 0), 1151, 1280, Mix(lake, Sky, 0.3f), lake, Mix(lake, Denim, 0.4f));
            land.Ripples(1170, 1280, Clear(Milk, 0.6f), count: 30, pattern: 3);
            land.Grain();
        }),
        /// <summary>The lake in front of the path. Its ends fit each other.</summary>
        Shore = Land.Strip(land =>
        {
            // Drawn 2 beyond both sides, so that no soft edge is left where one strip follows
            // another.
            land.Pen.Gradient(Shape.Box(-2, 0, land.Width + 4, land.Height, 0), 0, land.Height, Mix(lake, Sky, 0.3f), lake, Mix(lake, Denim, 0.4f));
            land.Pen.Mark(Shape.Box(-2, 0, land.Width + 4, 9, 0), Clear(Milk, 0.6f));
            land.Ripples(22, land.Height, Clear(Milk, 0.6f), count: 16, pattern: 3);
            land.Put(Growth.WaterLily, Rose, (150, 70, 1.1f), (640, 92, 1.3f), (880, 50, 0.9f));
        }, 1024, 130),
        Bread = Pen.Draw(pen => pen.At(0, 30, 2, () => Things.Loaf(pen))),
        RoundBread = Pen.Draw(pen =>
        {
            pen.Line = 5;
            SKPath loaf = Shape.Oval(0, 0, 58, 54);
            pen.Fill(loaf, Mix(Apricot, Clay, 0.55f), 9);
            foreach (int side in new[] { -1, 0, 1 })                  // cut like the long one: a cross would say "not this"
                pen.Stroke(Shape.Curve(side * 27 - 10, 24, side * 27 - 6, -4, side * 27 + 10, -24), Mix(Linen, Straw, 0.3f), 9, loaf);
        }),
        Halo = Pen.Draw(pen =>
        {
            // The smaller disc lies on the larger one, so the light is denser within 76 and thins
            // out towards 92.
            pen.Mark(Shape.Oval(0, 0, 92, 92), Clear(Milk, 0.35f));
            pen.Mark(Shape.Oval(0, 0, 76, 76), Clear(Milk, 0.55f));
        }),
        Crumb = Pen.Draw(pen => pen.Mark(Shape.Oval(0, 0, 9, 7), Mix(Apricot, Clay, 0.3f))),
        Ground = Pen.Draw(DrawEarth),
        /// <summary>The bank is gone, down to the lake behind it.</summary>
        Hole = Pen.Draw(pen =>
        {
            // The earth comes first and the gap is painted onto it. Pit is 55.2 - 9 = 46.2, so
            // about 9 of earth remain on either side and join the next tile.
            DrawEarth(pen);
            // Starts at -17, one above the crust, so no line of path is left across the hole, and
            // ends at 180, where the earth ends too.
            SKPath gap = Shape.Svg($"M{-Pit} -17L{4 - Pit} 40L{-Pit} 96L{3 - Pit} {Depth - 16}H{Pit - 3}L{Pit} 110L{Pit - 4} 56L{Pit} -17Z");
            pen.Gradient(gap, -20, Depth - 16, Mix(Sky, Milk, 0.35f), Mix(lake, Denim, 0.25f));
            pen.Stroke(Shape.Curve(14 - Pit, 150, -8, 143, 8, 156, Pit - 14, 149), Clear(Milk, 0.7f), 5, gap);
        }),
        /// <summary>Red earth that has sunk already; its first crumbs fall.</summary>
        CrackedLid = Pen.Draw(pen =>
        {
            pen.Line = 5;
            // The crumbs lie below the crack, in the open hole, and are separate from the two
            // halves of the lid.
            foreach (var (x, y, size) in new[] { (-10f, 42f, 7f), (12, 60, 6), (-3, 84, 5) }) pen.Mark(Shape.Oval(x, y, size, size * 0.9f), Coral);
            // The left half, up to x = -3; the next one begins at x = 3. The jagged crack between
            // them stays unpainted, so the hole beneath shows through. Outwards they reach 54.2,
            // past the gap's 46.2, and so cover its sides.
            pen.Fill(Shape.Svg($"M{-Half + 1} -20L{-Pit + 6} -19L-6 -6L-3 10L-15 7L-22 17L{-Half + 1} 8Z"), Coral, 4);
            pen.Fill(Shape.Svg($"M{Half - 1} -20L{Pit - 6} -19L7 -9L3 6L13 14L20 8L{Half - 1} 8Z"), Coral, 4);
            pen.Stroke(Shape.Svg($"M-32 -18L-27 -8L-33 4M30 -18L25 -7L32 3"), Cocoa, 4);
        }),
        Rubble = Pen.Draw(pen =>
        {
            pen.Line = 4;
            // Four lumps around the origin, where the lid was, so they seem to come from it when
            // FalseTile swaps the two and lets them sink.
            foreach (var (x, y, size) in new[] { (-26f, 0f, 15f), (2, 16, 18), (26, -2, 14), (-8, -12, 10) })
                pen.Fill(Shape.Blob(x - size, y, x, y - size * 0.8f, x + size, y + 3, x, y + size * 0.7f), Coral, 4);
        }),
        /// <summary>Friends have laid it over a hole, on firm props: here one can walk.</summary>
        Plank = Pen.Draw(pen =>
        {
            // Hole has to be declared above this field. Its picture is included here, so the plank
            // is complete even where no hole lies beneath it.
            Hole!.Draw(pen.Canvas);
            pen.Line = 5;
            // Each prop starts at side * 24 on top and ends at side * -18 below, so the two cross
            // under the plank.
            foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Limb(side * 24, -8, side * 4, 50, side * -18, 108, 13, 13), Clay, 3);
            pen.Piece(() =>
            {
                // The plank is 106.4 wide and the gap 92.4, so it rests on 7 of earth at either
                // end.
                pen.Fill(Shape.Box(2 - Half, -26, 2 * Half - 4, 28, 8), Straw, 5);
                foreach (int side in new[] { -1, 1 }) pen.Mark(Shape.Oval(side * (Half - 16), -12, 4, 4), Chestnut);
                pen.Stroke(Shape.Curve(-16, -14, 0, -10, 18, -14), Clear(Chestnut, 0.5f), 3);
            });
        }),
        GameIcon = Pen.Draw(pen =>
        {
            // One circle serves as sky, as the limit for what is drawn inside, and as the frame.
            // The frame comes last and covers the cut edges.
            SKPath window = Shape.Oval(0, 0, 100, 100);
            pen.Gradient(window, -100, 60, Sky, Mix(Sun, Milk, 0.5f));
            pen.Inside(window, () =>
            {
                pen.Mark(Shape.Box(-110, 62, 220, 60, 0), Meadow);
                pen.Mark(Shape.Box(-110, 54, 220, 16, 0), crust);
                pen.At(-18, 52, 0.95f, () => Cast.Kiro.Draw(pen, Pose.Rise));
                // Reuses the finished picture, so Bread has to be set before this field.
                pen.At(50, -28, 0.62f, () => Bread.Draw(pen.Canvas));
            });
            pen.Stroke(window, Cocoa, 6);
        });

    /// <summary>A stretch of the path, with the bank below it and grass that hangs over its edge.</summary>
    static void DrawEarth(Pen pen)
    {
        // One wider than the tile on both sides: 112.4 against a spacing of 110.4, so neighbours
        // overlap by 2 and no gap shows between them.
        pen.Gradient(Shape.Box(-Half - 1, -16, 2 * Half + 2, Depth, 0), -16, Depth - 20, Mix(earth, Linen, 0.3f), earth, Mix(earth, Lilac, 0.45f));
        foreach (var (x, y, width) in new[] { (-30f, 52f, 34f), (10, 86, 30), (-26, 124, 40), (16, 158, 26) })
            pen.Mark(Shape.Box(x, y, width, 16, 8), Clear(Milk, 0.35f));
        // The lower edge swings down and up in turn, as each T mirrors the curve before it. It is
        // at 24 on both ends, so the grass runs on evenly into the next tile.
        pen.Mark(Shape.Svg($"M{-Half - 1} 6V24Q{-Half * 0.75f} 42 {-Half * 0.5f} 26T0 24T{Half * 0.5f} 26T{Half + 1} 24V6Z"), Mix(Meadow, Olive, 0.3f));
        // Comes after the grass and reaches down to 10, so it hides the straight upper edge of the
        // grass at 6.
        pen.Mark(Shape.Box(-Half - 1, -16, 2 * Half + 2, 26, 0), crust);
        pen.Mark(Shape.Box(-Half - 1, -16, 2 * Half + 2, 7, 0), Light(crust));
    }
}
