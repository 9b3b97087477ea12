/*
 * Holds the colours and drawings that the scenes share. Most pictures are drawn around their own
 * origin, with y growing downwards, so that scenes can place and scale them as props. A jar is
 * made in layers: Jar is the empty vessel, and Wish, JarWater and JarWine lie over it at matching
 * coordinates. Changing the rim or the sign in one of them means changing the others.
 */
namespace TransformaAguaEmVinho;

/// <summary>The sunny courtyard, its jars, and the wall on which pipes are laid.</summary>
static class Pictures
{
    /// <summary>The child's pipes, and those that stay.</summary>
    public static readonly SKColor Copper = Mix(Apricot, Straw, 0.35f), Lead = Mix(Silver, Heather, 0.3f);

    /// <summary>
    /// Static fields are set in the order they stand, so these colours must stay above the
    /// pictures: a drawing that ran at once would otherwise find them unset.
    /// </summary>
    static readonly SKColor wall = Mix(Mix(Sand, Sun, 0.35f), Milk, 0.3f), wood = Mix(Clay, Sand, 0.25f);

    public static readonly Picture
        Courtyard = Land.Wide(land =>
        {
            land.StoneWall(wall);
            Pen pen = land.Pen;
            // Each arch is 670 wide, so the second, at 640, begins where the first, at -30, ends.
            foreach (float x in new[] { -30f, 640f })
                pen.Mark(Shape.Svg($"""
                    M{x} 720V280C{x} 60 {x + 140} -20 {x + 335} -20S{x + 670} 60 {x + 670} 280V720
                    H{x + 630}V290C{x + 630} 110 {x + 520} 30 {x + 335} 30S{x + 40} 110 {x + 40} 290V720Z
                    """), Mix(wall, Linen, 0.3f));
            // A beam that widens from 470 at the top to 830 at the bottom while it fades to
            // nothing.
            pen.Gradient(Shape.Svg($"M370 110H840L1010 640H180Z"), 100, 640, Clear(Milk, 0.26f), Clear(Milk, 0));
            land.Earth(668, Mix(Meadow, Olive, 0.25f));
            land.Glow(320, 90, 190, Sun, 0.55f);
            land.Grain(0.8f);
        }),
        /// <summary>A part of the wall, for windows.</summary>
        Bricks = Pen.Draw(pen =>
        {
            pen.Gradient(Shape.Box(-400, -140, 800, 290, 0), -140, 150, Mix(wall, Milk, 0.25f), wall);
            // The remainders scatter the stones without chance, so each drawing looks the same: i
            // = 5 gives x = 785 % 760 - 390 = -365 and y = 305 % 260 - 130 = -85.
            for (int i = 0; i < 14; i++) pen.Mark(Shape.Box(i * 157 % 760 - 390, i * 61 % 260 - 130, 96, 34, 10), Clear(Milk, 0.12f));
            pen.Mark(Shape.Box(-400, 112, 800, 60, 0), Mix(Meadow, Olive, 0.25f));
        }),
        Yard = Pen.Draw(pen =>
        {
            pen.Gradient(Shape.Box(-250, -60, 500, 120, 0), -50, 50, Mix(Sun, Milk, 0.7f), Mix(Sand, Apricot, 0.3f));
            pen.Mark(Shape.Box(-250, 30, 500, 40, 0), Mix(Sand, Clay, 0.35f));
        }),
        Beam = Pen.Draw(pen => pen.Gradient(Shape.Svg($"M-150 0H120L190 420H-190Z"), 0, 420, Clear(Sun, 0.34f), Clear(Sun, 0))),
        /// <summary>One looks into it from a little above: it is empty.</summary>
        Jar = Pen.Draw(pen =>
        {
            Things.StoneJar(pen);
            pen.Piece(() =>
            {
                // The dark oval within the light one makes the opening. Its middle, 118 above the
                // origin, is also that of the surface drawn by Full, which therefore covers it.
                pen.Fill(Shape.Oval(0, -118, 38, 14), Mix(Sand, Milk, 0.3f), 4);
                pen.Mark(Shape.Oval(0, -118, 30, 9), Cocoa);
            });
        }),
        /// <summary>The sign on a jar that is to be filled: here the drop is missing.</summary>
        Wish = Pen.Draw(pen =>
        {
            // Same middle and radius as the sign in Full, so a filled picture laid on top hides
            // the wish.
            pen.Mark(Shape.Oval(0, -48, 33, 33), Clear(Milk, 0.75f));
            pen.Stroke(Shape.Drop(0, -44, 19), Mix(Sky, Lake, 0.3f), 5);
        }),
        JarWater = Full(Mix(Sky, Lake, 0.3f), pen => pen.Fill(Shape.Drop(0, -44, 22), Mix(Sky, Lake, 0.3f), 4)),
        JarWine = Full(Pomegranate, pen => pen.At(4, -24, 0.44f, () => Things.Grapes(pen, Plum))),
        RedCup = Pen.Draw(pen =>
        {
            pen.Glow(0, -34, 60, Clear(Sun, 0.6f));
            pen.At(0, 0, 0.62f, () =>
            {
                Things.Goblet(pen);
                pen.Mark(Shape.Oval(0, -82, 26, 8), Pomegranate);
            });
        }),
        Place = Pen.Draw(pen =>
        {
            pen.Mark(Shape.Box(-76, -76, 152, 152, 16), Mix(Clay, Brick, 0.3f));
            // The inner box sits 10 below the upper edge but 6 from the other three, and the wider
            // dark strip at the top makes the place look sunken.
            pen.Mark(Shape.Box(-70, -66, 140, 136, 12), Mix(Milk, Linen, 0.4f));
        }),
        Crate = Pen.Draw(pen =>
        {
            Wood.Box(pen, 150, 150, 22, wood, 9, gleam: false);
            pen.Mark(Shape.Box(-64, -64, 128, 128, 14), Mix(Night, Denim, 0.35f));
        }),
        Tag = Pen.Draw(pen => Wood.Box(pen, 52, 42, 19, Milk, 5, gleam: false)),
        QuestionCrate = Pen.Draw(pen =>
        {
            // What is in it looks out at the top.
            pen.At(-74, -140, 0.8f, () => Things.Pipe(pen, Sides.Up | Sides.Down, Copper));
            // Both pipes are drawn before the box, which then hides their lower ends.
            pen.At(62, -150, 0.8f, () => Things.Pipe(pen, Sides.Left | Sides.Down, Copper));
            Wood.Box(pen, 270, 250, 22, wood, 14);
            foreach (float y in new[] { -78f, 78f }) pen.Fill(Shape.Box(-128, y - 19, 256, 38, 8), Mix(wood, Chestnut, 0.3f), 5);
            pen.Fill(Shape.Oval(0, 0, 78, 78), Sun, 8);
            pen.At(0, 0, 1, () => Icons.Draw(pen, Icon.Help, Cocoa, Clear(Sun, 0)));
        }),
        OpenCrate = Pen.Draw(pen =>
        {
            // The dark inside comes first, so the front of the crate covers its lower part.
            pen.Fill(Shape.Box(-122, -92, 244, 60, 10), Cocoa, 8);
            Wood.Box(pen, 270, 150, 22, wood, 14);
        }),
        Sample = Pen.Draw(pen => Things.Pipe(pen, Sides.Left | Sides.Right, Copper)),
        GameIcon = Pen.Draw(pen =>
        {
            pen.At(-20, -46, 0.7f, () => Things.Pipe(pen, Sides.Left | Sides.Down, Copper, water: 1));
            pen.At(4, 96, 1.15f, () =>
            {
                // The water has no vessel of its own and must follow the jar.
                Jar.Draw(pen.Canvas);
                JarWater.Draw(pen.Canvas);
            });
        });

    /// <summary>Stands up to the rim of a jar, and a sign on its belly tells from afar what it is.</summary>
    static Picture Full(SKColor colour, Action<Pen> sign) => Pen.Draw(pen =>
    {
        // Draws the surface and the sign but no jar, so the result must be laid over Jar at the
        // same position and scale. The sign is drawn last, on top of its pale disc.
        pen.Piece(() =>
        {
            pen.Fill(Shape.Blob(-33, -118, -18, -127, 0, -123, 18, -128, 33, -118, 18, -109, 0, -107, -18, -109), colour, 4);
            pen.Mark(Shape.Oval(-10, -118, 11, 3), Clear(Milk, 0.7f));
        });
        pen.Mark(Shape.Oval(0, -48, 33, 33), Mix(Milk, Linen, 0.5f));
        sign(pen);
    });
}
