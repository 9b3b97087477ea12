/*
 * Draws by code what the game shows, and keeps nearly all of it in static fields, so that a
 * picture is made once and shared. Small Draw methods paint a single thing around its own origin,
 * and larger pictures put them together with pen.At, which moves, scales and turns them. The wide
 * backgrounds are painted in coordinates of 1280 by 720 from the upper left corner instead. Box,
 * Pale and Of look finished pictures up for the board, while Letter draws on demand.
 */
namespace Kelmo.Games.PauloESilaoNaPrisao2;

/// <summary>The boxes and what stands on them, the prison wall with its cells, and the icon.</summary>
static class Pictures
{
    /// <summary>In the order in which they are drawn by lot.</summary>
    public static readonly IReadOnlyList<SignedColour> Colours = [SignedColour.Purple, SignedColour.Green, SignedColour.Yellow, SignedColour.Blue];

    /// <summary>
    /// Must stand below Colours, which it reads while the class is being set up. A colour added
    /// there gets its box here by itself.
    /// </summary>
    static readonly IReadOnlyDictionary<SignedColour, Picture> boxes = Colours.ToDictionary(colour => colour, colour => Pen.Draw(pen => DrawBox(pen, colour)));

    static readonly SKColor stone = Mix(Mix(Plum, Denim, 0.45f), Linen, 0.12f), dark = Mix(Night, Cocoa, 0.45f), iron = Mix(Night, Cocoa, 0.5f), floor = Mix(Mix(Lilac, Sky, 0.35f), Linen, 0.3f);

    /// <summary>
    /// The opening runs from x -106 to 66, so its middle is at -20 and not at 0. The T mirrors the
    /// first half of the arch. DrawCell and CellLight both use it, so the light keeps the shape of
    /// the opening.
    /// </summary>
    static readonly SKPath cell = Shape.Svg($"M-106 0V-120Q-106 -176 -20 -176T66 -120V0Z");

    public static readonly Picture
        Hole = Pen.Draw(pen =>
        {
            pen.Fill(Shape.Round(3, -74, -2, -50, -13, -34, -9, -14, -17, 12, -11, 34, -16, 72, -4, 56, 6, 66, 12, 20, 10, 2, 16, -26, 9, -58, 12), Mix(Night, Cocoa, 0.75f), 0);
            // Place and lean in degrees of each straw around the hole; the straw itself is drawn
            // upright.
            foreach (var (x, y, lean) in new[] { (-58f, 0f, -18f), (-30f, 8f, 10f), (30f, 9f, -8f), (60f, 2f, 20f) })
                pen.At(x, y, 1, () => pen.Fill(Shape.Round(2, -11, 4, -10, -34, -2, -26, 6, -42, 11, 4), Straw, 4), lean);
        }),
        /// <summary>A jug so full that it splashes.</summary>
        Hydrant = Pen.Draw(DrawJug),
        TrashCan = Pen.Draw(pen =>
        {
            DrawTub(pen);
            // The rim of the tub is at -76 and the lid reaches 8 below its own origin, so at -74
            // it overlaps the rim by 10.
            pen.At(0, -74, 1, () => DrawLid(pen));
        }),
        /// <summary>That of the trash can, as a hat.</summary>
        Lid = Pen.Draw(DrawLid),
        Splinter = Pen.Draw(pen => pen.Fill(Shape.Round(2, -4, 12, -3, -14, 5, -9, 4, 12), Straw, 2)),
        Cell = Pen.Draw(DrawCell),
        Breach = Pen.Draw(DrawBreach),
        /// <summary>The lamp of those who sing: it fills the cell and falls out on the yard.</summary>
        CellLight = Pen.Draw(pen =>
        {
            // Moved by 20, the opening runs from -86 to 86, with its middle at 0. The light on the
            // ground starts at the same width and height, so the two join without a step, then
            // widens to 128 on either side and fades out.
            pen.Gradient(cell.Move(20, -6), -170, 0, Mix(Sun, Apricot, 0.7f), Mix(Sun, Milk, 0.35f));
            pen.Gradient(Shape.Svg($"M-86 -6H86L128 34H-128Z"), -6, 34, Clear(Sun, 0.6f), Clear(Sun, 0));
        }),
        CellDoor = Pen.Draw(pen =>
        {
            // The leaf runs from x 0 to 92, not around its middle: the origin lies at the foot of
            // its left edge.
            foreach (float x in new[] { 6f, 32f, 58f, 84f }) pen.Mark(Shape.Box(x - 4, -150, 9, 150, 3), iron);
            foreach (float y in new[] { -146f, -84f, -12f }) pen.Mark(Shape.Box(0, y, 92, 10, 3), iron);
        }),
        Chain = Pen.Draw(pen =>
        {
            // Wide and narrow links take turns, as if seen from the front and from the side. They
            // are 22 high but only 17 apart, so each overlaps the next by 5.
            for (int i = 0; i < 4; i++) pen.Mark(Shape.Tube(Shape.Oval(0, 9 + i * 17, i % 2 == 0 ? 7 : 3, 11), 5), iron);
            // The large arc leaves the ring open at the top, between -12 and 12, where the chain
            // ends.
            pen.Mark(Shape.Tube(Shape.Svg($"M-12 76A15 15 0 1 0 12 76"), 7), iron);
        }),
        Note = Pen.Draw(pen => DrawNote(pen, Sun)),
        OtherNote = Pen.Draw(pen => DrawNote(pen, Mint)),
        Yard = Land.Wide(DrawYard),
        /// <summary>A spring has broken through its floor: who wants to cross it hops from box to box.</summary>
        Flood = Land.Wide(DrawFlood),
        Dungeon = Land.Wide(DrawDungeon),
        /// <summary>Hangs from above; the called box and the bar stand on it.</summary>
        Sign = Pen.Draw(pen =>
        {
            // The chains come before the board, so that it lies over them.
            foreach (int side in new[] { -1, 1 })
                for (int i = 0; i < 3; i++) pen.Fill(Shape.Tube(Shape.Oval(side * 110, -104 + i * 17, i % 2 == 0 ? 7 : 3, 11), 5), Heather, 2);
            Wood.Box(pen, 290, 152, 26, Milk, 7, gleam: false);
        }),
        /// <summary>The sign with the called box when its bar has run out: for who can't read why the game is over.</summary>
        EmptyBar = Pen.Draw(pen =>
        {
            Wood.Box(pen, 208, 158, 24, Milk, 7, gleam: false);
            pen.At(0, -28, 0.62f, () => DrawBox(pen, SignedColour.Green));
            pen.Fill(Shape.Box(-86, 38, 172, 28, 14), Mix(Plum, Night, 0.5f), 0);
            // The rest of the bar sits 6 inside its track at the left: -80 is -86 + 6, and a
            // height of 16 is 28 less 6 above and below.
            pen.Mark(Shape.Box(-80, 44, 14, 16, 7), Pomegranate);
        }),
        /// <summary>Behind the letters of the name, so that the missing ones are seen too.</summary>
        Ledge = Pen.Draw(pen => Wood.Box(pen, 400, 96, 26, Milk, 5, gleam: false)),
        Moon = Pen.Draw(DrawMoon),
        /// <summary>Two bars of the broken grille, so near that they are only a frame.</summary>
        Grille = Pen.Draw(pen => pen.Piece(() =>
        {
            foreach (float x in new[] { -26f, 34f })
                pen.Fill(Shape.Tube(Shape.Svg($"M{x} -380Q{x + 26} -150 {x - 6} 40T{x + 4} 380"), 24), Mix(Night, Cocoa, 0.6f), 7);
            pen.Fill(Shape.Tube(Shape.Svg($"M-90 -238Q20 -226 62 -262"), 22), Mix(Night, Cocoa, 0.6f), 6);
        })),
        Halo = Pen.Draw(pen =>
        {
            pen.Mark(Shape.Oval(0, 0, 66, 66), Clear(Milk, 0.35f));
            // Ten rays, 36 degrees apart, close the circle. Change the count and the angle
            // together.
            for (int i = 0; i < 10; i++) pen.At(0, 0, 1, () => pen.Mark(Shape.Svg($"M-5 -46H5L13 -78H-13Z"), Clear(Sun, 0.9f)), i * 36);
        }),
        Shine = Pen.Draw(pen =>
        {
            // Twelve rays at 30 degrees, again a full circle.
            for (int i = 0; i < 12; i++) pen.At(0, 0, 1, () => pen.Mark(Shape.Svg($"M-9 -60H9L34 -215H-34Z"), Clear(Sun, 0.6f)), i * 30);
        }),
        /// <summary>The lid is her hat, and a mouse sings on.</summary>
        NuvaInCan = Pen.Draw(pen =>
        {
            // Nuva is cut off at y -104. The tub, drawn next at 1.45, has its rim at about -110,
            // so it hides the cut; the order matters.
            pen.Inside(Shape.Box(-100, -280, 200, 176, 0), () => pen.At(0, -40, 1, () => (Cast.Nuva with { Mood = Mood.Surprised }).Draw(pen, Pose.Cheer)));
            pen.At(0, 0, 1.45f, () => DrawTub(pen));
            pen.At(4, -190, 1, () => DrawLid(pen), 9);
        }),
        GameIcon = Pen.Draw(pen =>
        {
            SKPath frame = Shape.Box(-100, -100, 200, 200, 26);
            // The frame cuts off what sticks out, such as the yellow box: its right edge is at 66
            // + 96 * 0.62, about 125, and the frame ends at 100.
            pen.Inside(frame, () =>
            {
                pen.Gradient(frame, -100, 100, Mix(Night, Denim, 0.25f), Mix(Denim, Lilac, 0.5f));
                pen.At(58, -54, 0.52f, () => DrawMoon(pen));
                foreach (float x in new[] { 20f, 58f, 96f }) pen.Mark(Shape.Box(x - 4, -110, 8, 130, 3), iron);
                pen.At(66, 34, 0.62f, () => DrawBox(pen, SignedColour.Yellow));
                pen.At(-34, 48, 0.72f, () => DrawBox(pen, SignedColour.Green));
                pen.At(-34, 50, 0.86f, () => Cast.Nuva.Draw(pen, Pose.Cheer));
            });
        }, SkiaSharp.SKRect.Create(-100, -100, 200, 200));

    /// <summary>Boxes and what is in the way, as they look from far off, through moonlit dust.</summary>
    static readonly IReadOnlyDictionary<Picture, Picture> pale =
        boxes.Values.Concat([Hole, Hydrant, TrashCan]).ToDictionary(it => it, it => Ui.Hazy(it, Mix(Sky, Lilac, 0.4f), 0.68f));

    /// <summary>
    /// Throws for a colour that isn't in Colours.
    /// </summary>
    public static Picture Box(SignedColour colour) => boxes[colour];

    /// <summary>
    /// Knows only the four boxes and the three obstacles; another picture, such as a letter,
    /// throws.
    /// </summary>
    public static Picture Pale(Picture picture) => pale[picture];

    /// <summary>What is in the way.</summary>
    public static Picture Of(Item item) => item switch { Item.Hole => Hole, Item.Hydrant => Hydrant, _ => TrashCan };

    /// <summary>Where they hang on the dungeon's wall, from its left edge.</summary>
    static readonly float[] Torches = [210, 1070];

    /// <summary>
    /// Torches counts from the left edge and the scene from the middle, hence less 640: 210 becomes
    /// -430 and 1070 becomes 430. The height 84 is 276 from the top, inside the bowls that
    /// DrawDungeon paints.
    /// </summary>
    public static SceneObject DungeonByTorchlight() => new("Dungeon")
    {
        new Prop(Dungeon), Torches.Select(x => new SceneObject("Torch", at: (x - 640, 84)) { new Flame() }),
    };

    /// <summary>
    /// Draws on each call, so the caller should keep the result.
    /// </summary>
    public static Picture Letter(char letter) => Pen.Draw(pen => Things.LetterStone(pen, $"{letter}"));

    /// <summary>Seen a little from above, with the middle of its lid at 0: flat and free, so that one sees where to land.</summary>
    static void DrawBox(Pen pen, SignedColour colour)
    {
        SKColor wood = colour.Colour;
        pen.Mark(Shape.Oval(4, 96, 116, 16), Clear(Night, 0.22f));
        pen.Piece(() =>
        {
            // The lid reaches from -36 to 26, about evenly around 0, and covers the upper edge of
            // the front, which starts at 12. A figure placed at the box's own position therefore
            // stands on the lid.
            SKPath lid = Shape.Round(12, -76, -36, 76, -36, 96, 26, -96, 26);
            pen.Fill(Shape.Box(-96, 12, 192, 88, 14), wood, 9);
            pen.Fill(lid, Mix(wood, Milk, 0.42f), 0);
            pen.Stroke(Shape.Curve(-62, -27, 60, -27), Clear(Milk, 0.55f), 5, lid);
        });
        // 56 is the middle of the front, which runs from 12 to 100.
        pen.Draw(colour.Sign, 0, 56, 25, colour.Ink);
    }

    /// <summary>Of staves, for what nobody needs any more.</summary>
    static void DrawTub(Pen pen)
    {
        pen.Shadow(0, 4, 52);
        pen.Piece(() =>
        {
            SKPath tub = Shape.Round(9, -46, -76, 46, -76, 36, 6, -36, 6);
            pen.Fill(tub, Straw, 8);
            // The tub narrows from 46 to 36 on each side, so the joints lean inwards too, to 0.8
            // of their x at the foot.
            foreach (float x in new[] { -16f, 14f }) pen.Stroke(Shape.Curve(x, -76, x * 0.8f, 6), Clear(Chestnut, 0.35f), 5, tub);
            // The hoops are drawn wider than the tub, and the tub's outline cuts them to fit.
            foreach (float y in new[] { -56f, -12f }) pen.Stroke(Shape.Curve(-50, y, 0, y + 4, 50, y), Heather, 9, tub);
        });
    }

    static void DrawLid(Pen pen) => pen.Piece(() =>
    {
        // The knob goes first, so that the plate covers its foot.
        pen.Fill(Shape.Box(-11, -22, 22, 18, 8), Clay, 4);
        pen.Fill(Shape.Round(8, -42, -10, 42, -10, 54, 8, -54, 8), Clay, 5);
    });

    static void DrawJug(Pen pen)
    {
        pen.Shadow(0, 4, 46);
        // Before the belly, which hides where the handles begin.
        foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Tube(Shape.Curve(side * 26, -70, side * 56, -62, side * 40, -34), 10), Coral, 4);
        pen.Piece(() =>
        {
            SKPath belly = Shape.Svg($"M-24 -74C-60 -52 -48 4 -24 6H24C48 4 60 -52 24 -74Z");
            pen.Fill(belly, Coral, 9);
            pen.Stroke(Shape.Curve(-56, -38, -28, -28, 0, -38, 28, -28, 56, -38), Milk, 8, belly);
            pen.Fill(Shape.Box(-32, -88, 64, 18, 9), Coral, 4);
        });
        pen.Piece(() =>
        {
            // The water starts at -84, a little below the upper edge of the neck at -88, and is
            // drawn over it, so that it seems to spill.
            pen.Fill(Shape.Blob(-28, -84, -18, -98, -4, -90, 8, -104, 20, -92, 30, -84), Sky, 4);
            pen.Fill(Shape.Drop(-34, -112, 9), Sky, 2);
            pen.Fill(Shape.Drop(30, -118, 11), Sky, 2);
        });
    }

    /// <summary>A stretch of the wall, 330 wide, with its foot at 0. The quake has broken its upper edge.</summary>
    static void DrawCell(Pen pen)
    {
        // From -166 to 166 it is 2 wider than its stretch of 330, so that no gap shows between
        // neighbours.
        SKPath wall = Shape.Svg($"M-166 10V-188L-140 -206L-96 -198L-70 -226L-10 -232L24 -214L70 -220L96 -196L130 -204L166 -188V10Z");
        DrawMasonry(pen, wall, (-158, -172), (96, -150), (110, -66), (-60, -212));
        // The frame stands out 12 on each side of the opening (-118 to 78 around -106 to 66), so a
        // change to cell needs one here too.
        pen.Mark(Shape.Svg($"M-118 4V-122Q-118 -190 -20 -190T78 -122V4Z"), Mix(stone, Linen, 0.26f));
        pen.Gradient(cell, -170, 0, dark, Mix(dark, Plum, 0.6f));
        pen.Stroke(Shape.Svg($"M112 -196L98 -160L120 -136L104 -100L122 -70"), Clear(dark, 0.55f), 5);
    }

    /// <summary>Here the wall has fallen down, and the moon looks in.</summary>
    static void DrawBreach(Pen pen)
    {
        SKPath wall = Shape.Svg($"M-170 10V-190L-138 -214L-104 -190L-112 -150L-84 -128L-92 -84L-60 -58H64L84 -96L74 -130L106 -160L98 -196L136 -212L170 -190V10Z");
        // Behind the wall: the masonry is painted over it and leaves the moon only in the gap.
        pen.At(0, -128, 1, () => DrawMoon(pen));
        DrawMasonry(pen, wall, (-158, -150), (112, -110), (-60, -36));
        foreach (var (x, size) in new[] { (-52f, 26f), (0f, 34f), (48f, 22f) })
            pen.Mark(Shape.Blob(x - size, 0, x - size * 0.6f, -size, x + size * 0.5f, -size * 1.1f, x + size, 0), Mix(stone, Linen, 0.35f));
    }

    /// <summary>The moon lies along its upper edge.</summary>
    static void DrawMasonry(Pen pen, SKPath wall, params (float X, float Y)[] blocks)
    {
        pen.Gradient(wall, -230, 10, Mix(stone, Lilac, 0.45f), stone);
        // The darker wall lies 9 lower but is kept inside the same outline, so the lighter one
        // stays visible as a strip along the top. That strip is the moonlight.
        pen.Inside(wall, () => pen.Gradient(wall.Move(0, 9), -230, 10, Mix(stone, Lilac, 0.18f), Mix(stone, Night, 0.2f)));
        foreach (var (x, y) in blocks) pen.Mark(Shape.Box(x, y, 54, 26, 9), Clear(Lilac, 0.16f), wall);
    }

    static void DrawMoon(Pen pen)
    {
        pen.Mark(Shape.Oval(0, 0, 84, 84), Clear(Milk, 0.14f));
        pen.Mark(Shape.Oval(0, 0, 60, 60), Mix(Linen, Milk, 0.5f));
        foreach (var (x, y, size) in new[] { (20f, -18f, 12f), (-20f, 16f, 15f), (22f, 24f, 8f) }) pen.Mark(Shape.Oval(x, y, size, size), Clear(Straw, 0.35f));
    }

    static void DrawNote(Pen pen, SKColor colour)
    {
        pen.Line = 3;
        pen.Piece(() =>
        {
            pen.Fill(Shape.Tube(Shape.Svg($"M9 0V-34Q24 -30 22 -14"), 5), colour, 0);
            pen.Fill(Shape.Oval(0, 0, 11, 8), colour, 0);
        });
    }

    static void DrawYard(Land land)
    {
        const float Top = 252;
        land.NightSky();
        land.Stars(26, 200, pattern: 4);
        SKPath yard = Shape.Box(-10, Top, 1300, 480, 0);
        // Reaches beyond the picture, from -10 to 1290 and down to 732, so that no edge of the
        // ground shows.
        land.Pen.Gradient(yard, Top, 720, Mix(floor, Denim, 0.25f), floor, Mix(floor, Lilac, 0.4f));
        land.Grain(0.5f);
    }

    static void DrawFlood(Land land)
    {
        const float Bank = 296;
        // The yard comes first and the water over it; of its ground only the strip between 252 and
        // about 296 stays dry.
        DrawYard(land);
        SKPath water = Shape.Svg($"M-10 {Bank}L150 {Bank - 8}L330 {Bank + 8}L520 {Bank - 6}L760 {Bank + 6}L980 {Bank - 8}L1290 {Bank + 4}V730H-10Z");
        // The same outline, 10 higher and darker, shows above the water as the edge of the broken
        // floor.
        land.Pen.Mark(water.Move(0, -10), Mix(floor, Plum, 0.45f));
        land.Pen.Gradient(water, Bank, 720, Mix(Sky, Denim, 0.45f), Mix(Sky, Lilac, 0.35f));
        land.Ripples(Bank + 20, 710, Clear(Milk, 0.5f), count: 40);
    }

    /// <summary>Inside, by the light of two torches: the wall is violet, the straw is golden.</summary>
    static void DrawDungeon(Land land)
    {
        const float Floor = 540;
        SKColor wall = Mix(stone, Plum, 0.35f), straw = Mix(Straw, Apricot, 0.35f);
        land.StoneWall(wall, pattern: 8);
        SKPath window = Shape.Svg($"M566 490V398Q566 330 640 330T714 398V490Z");
        land.Pen.Mark(Shape.Svg($"M548 504V396Q548 310 640 310T732 396V504Z"), Mix(wall, Linen, 0.25f));
        // The bars run from 300 to 550, longer than the window, and are cut to its shape.
        land.Pen.Inside(window, () =>
        {
            land.Pen.Gradient(window, 310, 490, Night, Denim);
            land.Pen.At(656, 410, 0.6f, () => DrawMoon(land.Pen));
            foreach (float x in new[] { 592f, 640, 688 }) land.Pen.Mark(Shape.Box(x - 6, 300, 12, 250, 4), iron);
        });
        // Hides the colour field of the same name for the whole method; here floor is a shape.
        SKPath floor = Shape.Box(-10, Floor, 1300, 200, 0);
        land.Pen.Gradient(floor, Floor, 720, Mix(straw, wall, 0.45f), Mix(straw, wall, 0.15f));
        // A fixed seed, so that the straw lies the same way at each drawing. Every blade takes
        // three numbers in the order x, y, lean; one more or less would shift all that follow.
        var chance = new Random(5);
        for (int i = 0; i < 90; i++)
        {
            float x = chance.NextSingle() * 1280, y = Floor + 20 + chance.NextSingle() * 160, lean = chance.NextSingle() * 16 - 8;
            land.Pen.Stroke(Shape.Curve(x, y, x + 22, y + lean / 2, x + 46, y + lean), Clear(i % 2 == 0 ? Sun : Chestnut, 0.28f), 5);
        }
        foreach (float x in Torches)
        {
            // The glow goes down before the holder, or it would tint the iron.
            land.Glow(x, 250, 430, Apricot, 0.7f);
            land.Put(pen =>
            {
                pen.Mark(Shape.Round(4, -13, 0, 13, 0, 7, 74, -7, 74), iron);
                pen.Mark(Shape.Box(-19, -6, 38, 14, 5), Mix(iron, Heather, 0.4f));
            }, (x, 280, 1));
        }
        land.Grain(0.4f);
    }
}
