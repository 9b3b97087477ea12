/*
 * Draws household goods, tools and toys, mostly standing on y 0 with negative y going up. Methods
 * keep nothing between calls: they paint onto the given pen, and where a colour is passed in,
 * lighter and darker parts are derived from it with Light and Shade. Handles, spouts and stems are
 * drawn before the body that hides their ends, while buckles, screws and knobs come last. Repeated
 * parts are placed by loops whose offsets are tied to the size of the larger shape.
 */
namespace Art;

public static partial class Things
{
    public static void FlowerPot(Pen pen, SKColor colour)
    {
        pen.Shadow(0, 0, 38);
        pen.Piece(() =>
        {
            pen.Fill(Shape.Round(6, -32, -52, 32, -52, 24, 0, -24, 0), colour, 6);
            pen.Fill(Shape.Box(-38, -64, 76, 18, 7), colour, 4);
        });
        // The soil is narrower than the rim, 28 against 38 to each side, and comes last so that it
        // lies within the rim.
        pen.Mark(Shape.Oval(0, -62, 28, 4), Chestnut);
    }

    /// <summary>Flowers tied with a ribbon, held at 0.</summary>
    public static void Bouquet(Pen pen)
    {
        // The factor 0.3 draws the stems together while the turn spreads the blossoms: x -14
        // becomes -4.2 with a turn of -30. The wrapping, drawn next, covers the stems where they
        // meet.
        foreach (var (x, turn, colour) in new[] { (-14f, -30f, Coral), (14f, 30f, Lilac), (-6f, -10f, Sun), (8f, 12f, Rose) }) pen.At(x * 0.3f, 8, 0.86f, () => Flower(pen, colour), turn);
        pen.Fill(Shape.Round(5, -26, -40, 26, -40, 8, 22, -8, 22), Mix(Sky, Milk, 0.4f), 5);
        foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Blob(0, -8, side * 14, -20, side * 26, -12, side * 22, 2), Pomegranate, 3);
    }

    /// <summary>A needle with its thread: no camel gets through.</summary>
    public static void Needle(Pen pen) => pen.At(0, 0, 1, () =>
    {
        // The eye is cut out of the outline rather than painted on, so the background shows
        // through it. The thread starts at the eye's centre, (0, -122), and has to move with it.
        pen.Fill(Shape.Round(4, 0, 4, -9, -110, -8, -136, 0, -144, 8, -136, 9, -110).Minus(Shape.Oval(0, -122, 3.4f, 10)), Silver, 3);
        pen.Stroke(Shape.Svg($"M0 -122C30 -140 50 -100 34 -76C18 -50 60 -40 52 -10"), Pomegranate, 5);
    }, 18);

    public static void Cradle(Pen pen)
    {
        pen.Shadow(0, 0, 74);
        pen.Fill(Shape.Tube(Shape.Arc(-70, -12, 0, 12, 70, -12), 12), Chestnut, 3);
        // The bedding reaches from y -90 to -58. The cradle's side, drawn later with its edge at
        // -76, leaves only the upper part in sight.
        pen.Fill(Shape.Fluff(0, -74, 60, 16, 10), Milk, 5);
        pen.Piece(() =>
        {
            SKPath cradle = Shape.Svg($"M-84 -116Q-72 -126 -62 -112L-56 -76H78L62 -12H-62Z");
            pen.Fill(cradle, Straw, 7);
            pen.Mark(Shape.Heart(4, -42, 15), Coral, cradle);
        });
    }

    /// <summary>A roll of linen for wounds.</summary>
    public static void Bandage(Pen pen) => pen.Piece(() =>
    {
        // The loose strip starts at x 0, under the roll, which is drawn over it and hides where it
        // begins.
        pen.Fill(Shape.Round(4, 0, -16, 78, -16, 84, 0, 0, 0), Linen, 3);
        pen.Fill(Shape.Oval(0, -34, 36, 34), Milk, 6);
        pen.Stroke(Shape.Svg($"M0 -34C8 -44 18 -34 12 -24C2 -10 -22 -18 -20 -38C-18 -58 14 -62 22 -42"), Sand, 4.5f);
    });

    /// <summary>Flowers on a string, for a feast.</summary>
    public static void Garland(Pen pen)
    {
        pen.Stroke(Shape.Arc(-120, 0, 0, 70, 120, 0), Olive, 7);
        SKColor[] colours = [Coral, Sun, Lilac];
        for (int i = 0; i <= 8; i++)
        {
            float t = i / 8f;
            // The height is that of a quadratic curve whose control point is (0, 70), the middle
            // point given to the string: 2 * 70 * t * (1 - t). The flower at t 0.5 hangs at y 35.
            // If the string changes, this has to change with it.
            pen.At(-120 + 240 * t, 140 * t * (1 - t), 1, () => pen.Piece(() =>
            {
                // The callback captures i itself and not a copy, so the colour is right only if it
                // runs before the loop moves on.
                pen.Fill(Shape.Fluff(0, 0, 13, 13, 6), colours[i % colours.Length], 4);
                pen.Mark(Shape.Oval(0, 0, 5, 5), Milk);
            }));
        }
    }

    public static void LifeBuoy(Pen pen) => pen.Piece(() =>
    {
        SKPath ring = Shape.Tube(Shape.Oval(0, 0, 46, 46), 32);
        pen.Fill(ring, Milk, 7);
        // The same wedge is turned to 45, 135, 225 and 315 degrees. It reaches beyond the ring on
        // both sides, from 20 to 70 off the centre, and the ring bounds it.
        for (int i = 0; i < 4; i++) pen.At(0, 0, 1, () => pen.Mark(Shape.Svg($"M20 -70H-20L-10 -20H10Z"), Coral, ring), i * 90 + 45);
    });

    public static void Hydrant(Pen pen)
    {
        pen.Shadow(0, 0, 40);
        // The side caps reach 4 into the body, which is drawn over them and hides the seam.
        foreach (float x in new[] { -40f, 22f }) pen.Fill(Shape.Box(x, -70, 18, 26, 6), Sun, 3);
        pen.Fill(Shape.Svg($"M-26 -8V-84Q-26 -112 0 -112Q26 -112 26 -84V-8Z"), Coral, 7);
        pen.Fill(Shape.Box(-33, -90, 66, 13, 6), Coral, 3);
        pen.Fill(Shape.Oval(0, -56, 13, 13), Sun, 3);
        pen.Fill(Shape.Box(-36, -14, 72, 14, 6), Coral, 4);
    }

    /// <summary>A die that shows one to six, white with red pips, or in a colour with white ones.</summary>
    public static void Die(Pen pen, int number, SKColor? colour = null)
    {
        // One null decides both colours: without a colour the die is Milk with Pomegranate pips,
        // with one the pips are Milk.
        SKColor pips = colour is null ? Pomegranate : Milk;
        pen.Fill(Shape.Box(-36, -72, 72, 72, 15), colour ?? Milk, 7);
        // These flags go with the places below by index: left then right, from the top row down.
        // For 3, entries 1 and 4 are true, which gives the diagonal from top right to bottom left,
        // and the odd number adds the middle pip. The number isn't checked: 0 shows no pips, and 7
        // looks like 5.
        bool[] shown = [number > 3, number > 1, number == 6, number == 6, number > 1, number > 3];
        var places = new[] { (-17f, -53f), (17f, -53f), (-17f, -36f), (17f, -36f), (-17f, -19f), (17f, -19f) };
        for (int i = 0; i < places.Length; i++)
            if (shown[i]) pen.Mark(Shape.Oval(places[i].Item1, places[i].Item2, 7, 7), pips);
        if (number % 2 == 1) pen.Mark(Shape.Oval(0, -36, 7, 7), pips);
    }

    public static void WateringCan(Pen pen, SKColor colour)
    {
        pen.Shadow(0, 0, 50);
        // Handle and spout both end inside the can's body, which is drawn after them and hides the
        // joints.
        Rod(pen, $"M-30 -66C-76 -80 -76 -10 -32 -14", colour, 10);
        pen.Piece(() =>
        {
            pen.Fill(Shape.Limb(26, -18, 54, -24, 74, -74, 18, 11), colour, 4);
            pen.Fill(Shape.Round(4, 58, -72, 84, -92, 92, -72, 78, -62), Light(colour), 3);
            pen.Fill(Shape.Box(-36, -72, 72, 72, 12), colour, 7);
        });
        pen.Mark(Shape.Heart(0, -34, 13), Light(colour));
    }

    public static void Backpack(Pen pen, SKColor colour)
    {
        pen.Shadow(0, 0, 50);
        Rod(pen, $"M-14 -104Q-14 -122 0 -122Q14 -122 14 -104", Shade(colour), 8);
        pen.Fill(Shape.Svg($"M-44 -8V-64Q-44 -108 0 -108Q44 -108 44 -64V-8Q44 0 34 0H-34Q-44 0 -44 -8Z"), colour, 8);
        pen.Fill(Shape.Box(-30, -46, 60, 38, 9), Light(colour), 5);
        pen.Fill(Shape.Svg($"M-44 -62Q-44 -108 0 -108Q44 -108 44 -62Q0 -48 -44 -62Z"), Shade(colour), 4);
        // The buckle spans y -64 to -45, so it bridges the flap's lower edge and the top of the
        // pocket. It has to follow both.
        pen.Fill(Shape.Box(-7, -64, 14, 19, 5), Sun, 3);
    }

    public static void Scissors(Pen pen)
    {
        // Both halves are the same blade, turned by 20 either way about the screw at (0, -56). The
        // ring is shifted by 7 to the side to which the turn swings it, so the two rings spread
        // apart.
        foreach (int side in new[] { -1, 1 })
            pen.At(0, -56, 1, () => pen.Piece(() =>
            {
                pen.Fill(Shape.Round(4, -8, 14, -4, -66, 8, 14), Silver, 4);
                pen.Fill(Shape.Tube(Shape.Oval(side * -7, 32, 13, 18), 10), Coral, 3);
            }), side * 20);
        pen.Mark(Shape.Oval(0, -56, 4.5f, 4.5f), Chestnut);
    }

    /// <summary>Chains that lie open on the floor.</summary>
    public static void OpenChains(Pen pen)
    {
        // The large arc runs round the bottom and leaves a gap of 20 at the top, which makes the
        // shackle open.
        foreach (float x in new[] { -66f, 66f }) pen.Fill(Shape.Tube(Shape.Svg($"M{x - 10} -40A19 19 0 1 0 {x + 10} -40"), 10), Heather, 3);
        // The remainder keeps the sign of i, so the links lie at y -8, -5, -8, -11 and -8. Their
        // tilt alternates between 14 and -14, which keeps the chain from looking straight.
        for (int i = -2; i <= 2; i++) pen.At(i * 18, -8 - i % 2 * 3, 1, () => pen.Fill(Shape.Tube(Shape.Oval(0, 0, 12, 7), 7), Heather, 2), i % 2 == 0 ? 14 : -14);
    }

    /// <summary>A sundial: the clock of the vineyard.</summary>
    public static void Sundial(Pen pen)
    {
        pen.Shadow(0, 0, 50);
        pen.Fill(Shape.Round(6, -34, 0, -16, -60, 16, -60, 34, 0), Linen, 5);
        pen.Fill(Shape.Oval(0, -94, 54, 54), Sand, 7);
        // Seven hour marks, from -90 to 90 degrees in steps of 30, fill only the upper half of the
        // dial.
        for (int i = 0; i < 7; i++) pen.At(0, -94, 1, () => pen.Mark(Shape.Box(-2.5f, -44, 5, 13, 2), Brick), i * 30 - 90);
        pen.Stroke(Shape.Svg($"M0 -88L24 -74"), Clear(Plum, 0.45f), 9);
        pen.Fill(Shape.Round(3, -20, -84, 6, -126, 8, -84), Straw, 4);
    }

    public static void Feather(Pen pen, SKColor colour) => pen.Piece(() =>
    {
        SKPath feather = Shape.Svg($"M0 0C-4 -24 -36 -50 -20 -96C-10 -116 12 -128 26 -126C36 -90 30 -40 4 -18Z");
        pen.Fill(feather, colour, 6);
        pen.Stroke(Shape.Curve(0, 4, 0, -50, 18, -110), Light(colour), 4.5f);
    });

    /// <summary>Twisted of strands, or it is a pile of rings.</summary>
    public static void Rope(Pen pen) => pen.Piece(() =>
    {
        // The coils go from the bottom up and get narrower, so each lies on the one before. The y
        // also picks the colour: the coil at -24 is Sand, and a new height needs a new comparison.
        foreach (var (y, w) in new[] { (-10f, 46f), (-24f, 43f), (-38f, 39f) }) pen.Fill(Shape.Tube(Shape.Oval(0, y, w, 12), 12), y == -24 ? Sand : Straw, 2.5f);
        pen.Fill(Shape.Tube(Shape.Svg($"M40 -8Q64 -2 76 -12"), 11), Straw, 2.5f);
        // One row of slanting ticks for each coil, starting near y -3, -17 and -31 and bent like
        // its front. The coil heights are written into the path, so a moved coil needs its row
        // moved too.
        pen.Stroke(Shape.Svg($"""
            M-35 -3l4 5M-21 0l4 5M-6 1l4 5M9 1l4 5M24 -1l4 5M49 -9l3 6M62 -9l3 6
            M-32 -17l4 5M-18 -14l4 5M-3 -13l4 5M12 -14l4 5M27 -16l4 5 M-31 -31l4 5M-17 -28l4 5M-2 -27l4 5M13 -28l4 5M26 -31l4 5
            """), Clay, 3.4f);
    });

    public static void Cushion(Pen pen, SKColor colour)
    {
        pen.Piece(() =>
        {
            SKPath cushion = Shape.Svg($"M-50 -46Q0 -58 50 -46Q58 -24 50 0Q0 10 -50 0Q-58 -24 -50 -46Z");
            pen.Fill(cushion, colour, 8);
            pen.Stroke(Shape.Curve(-60, -22, 60, -22), Light(colour), 9, cushion);
        });
        foreach (var (x, y) in new[] { (-52f, -48f), (52f, -48f), (-52f, 2f), (52f, 2f) }) pen.Fill(Shape.Oval(x, y, 6.5f, 6.5f), Sun, 2);
    }

    /// <summary>Folded, with one end hanging down in front: its fringe and stripes tell it from boards and bricks.</summary>
    public static void Blanket(Pen pen, SKColor colour)
    {
        SKPath cloth = Shape.Svg($"M-44 -76Q0 -84 44 -76Q52 -44 47 -12Q0 -4 -47 -12Q-52 -44 -44 -76Z"), corner = Shape.Svg($"M47 -44Q26 -42 12 -28Q4 -18 2 -8Q26 -8 47 -12Q50 -28 47 -44Z");
        pen.Piece(() =>
        {
            // The fringe comes before the cloth, which covers its upper part. Nine strands in
            // steps of 10.6 go from x -46 to 45.8, about the width of the cloth's lower edge.
            for (int i = 0; i < 9; i++) pen.Fill(Shape.Box(-46 + i * 10.6f, -16, 7, 18, 3), Linen, 1.5f);
            pen.Fill(cloth, colour, 4);
            for (int i = 0; i < 3; i++)
            {
                // Each pass lays one upright and one level band, both half transparent. Where they
                // cross, the two coats add up to a lighter square, as in a woven check.
                pen.Mark(Shape.Box(-37 + i * 28, -90, 12, 90, 0), Clear(Milk, 0.5f), cloth);
                pen.Mark(Shape.Box(-60, -70 + i * 23, 120, 10, 0), Clear(Milk, 0.5f), cloth);
            }
        });
        pen.Fill(corner, Light(colour), 3);
    }

    /// <summary>A pair of scales on a foot.</summary>
    public static void Balance(Pen pen)
    {
        pen.Shadow(0, 0, 44);
        pen.Piece(() =>
        {
            pen.Fill(Shape.Tube(Shape.Svg($"M0 -8V-130M-66 -118Q0 -142 66 -118"), 9), Straw, 2.5f);
            pen.Fill(Shape.Svg($"M-38 0Q0 -30 38 0Z"), Straw, 4);
        });
        foreach (int side in new[] { -1, 1 })
        {
            // Strings and pan hang from the beam's end at x 66 or -66. On the left the strings
            // reach x -94 and -38, inside the pan's rim from -100 to -32.
            pen.Stroke(Shape.Svg($"M{side * 66} -118L{side * 66 - 28} -58M{side * 66} -118L{side * 66 + 28} -58"), Cocoa, 3.6f);
            pen.Fill(Shape.Svg($"M{side * 66 - 34} -60H{side * 66 + 34}Q{side * 66 + 22} -34 {side * 66} -34Q{side * 66 - 22} -34 {side * 66 - 34} -60Z"), Sun, 5);
        }
    }

    public static void Ladder(Pen pen) => pen.Piece(() =>
    {
        // The rungs rise in steps of 31, from y -24 to -179. The rails are drawn after them and
        // overlap their ends by 4 or 5.
        for (int i = 0; i < 6; i++) pen.Fill(Shape.Box(-24, -24 - i * 31, 48, 9, 3), Straw, 2);
        foreach (float x in new[] { -30f, 20f }) pen.Fill(Shape.Box(x, -200, 11, 200, 5), Clay, 3);
    });

    /// <summary>A sleeping mat, as the man had whom four friends carried.</summary>
    public static void Mat(Pen pen) => pen.Piece(() =>
    {
        SKPath mat = Shape.Round(6, -104, -4, -76, -38, 104, -38, 84, -4);
        pen.Fill(mat, Straw, 5);
        // Index supplies the running number, so the stripes alternate from Clay to Coral and back.
        // They lean to the right and reach past both long edges of the mat, which bounds them.
        foreach (var (i, x) in new[] { -70f, -34f, 2f, 38f, 74f }.Index()) pen.Stroke(Shape.Curve(x - 8, 0, x + 14, -42), i % 2 == 1 ? Coral : Clay, 7, mat);
        pen.Fill(Shape.Tube(Shape.Curve(80, -2, 106, -38), 15), Sand, 4);
    });
}
