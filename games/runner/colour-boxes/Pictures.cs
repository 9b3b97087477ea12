namespace Kelmo.Games.PauloESilaoNaPrisao2;

/// <summary>The boxes and what stands on them, the prison wall with its cells, and the icon.</summary>
static class Pictures
{
    /// <summary>In the order in which they are drawn by lot.</summary>
    public static readonly IReadOnlyList<SignedColour> Colours = [SignedColour.Purple, SignedColour.Green, SignedColour.Yellow, SignedColour.Blue];

    static readonly IReadOnlyDictionary<SignedColour, Picture> boxes = Colours.ToDictionary(colour => colour, colour => Pen.Draw(pen => DrawBox(pen, colour)));

    static readonly SKColor stone = Mix(Mix(Heather, Denim, 0.25f), Linen, 0.2f), dark = Mix(Night, Cocoa, 0.55f), iron = Mix(Cocoa, Heather, 0.45f);

    public static readonly Picture
        Hole = Pen.Draw(pen =>
        {
            pen.Fill(Shape.Round(3, -74, -2, -50, -13, -34, -9, -14, -17, 12, -11, 34, -16, 72, -4, 56, 6, 66, 12, 20, 10, 2, 16, -26, 9, -58, 12), Mix(Night, Cocoa, 0.75f), 0);
            foreach (var (x, y, lean) in new[] { (-58f, 0f, -18f), (-30f, 8f, 10f), (30f, 9f, -8f), (60f, 2f, 20f) })
                pen.At(x, y, 1, () => pen.Fill(Shape.Round(2, -11, 4, -10, -34, -2, -26, 6, -42, 11, 4), Straw, 4), lean);
        }),
        Hydrant = Pen.Draw(pen => pen.At(0, 8, 0.92f, () => Things.Hydrant(pen))),
        TrashCan = Pen.Draw(pen => pen.At(0, 8, 0.95f, () => Things.TrashCan(pen, Silver))),
        /// <summary>That of the trash can, as a hat.</summary>
        Lid = Pen.Draw(pen => pen.At(0, 92, 1.15f, () => pen.Inside(Shape.Box(-60, -114, 120, 34, 0), () => Things.TrashCan(pen, Silver)))),
        Splinter = Pen.Draw(pen => pen.Fill(Shape.Round(2, -4, 12, -3, -14, 5, -9, 4, 12), Straw, 2)),
        Cell = Pen.Draw(DrawCell),
        Breach = Pen.Draw(DrawBreach),
        CellDoor = Pen.Draw(pen => pen.Piece(() =>
        {
            foreach (float x in new[] { 6f, 32f, 58f, 84f }) pen.Fill(Shape.Box(x - 4, -150, 9, 150, 3), iron, 3);
            foreach (float y in new[] { -146f, -84f, -12f }) pen.Fill(Shape.Box(0, y, 92, 10, 3), iron, 3);
        })),
        Chain = Pen.Draw(pen =>
        {
            for (int i = 0; i < 5; i++) pen.Fill(Shape.Tube(Shape.Oval(0, 9 + i * 17, i % 2 == 0 ? 7 : 3, 11), 5), Heather, 2);
            pen.Fill(Shape.Tube(Shape.Svg($"M-12 92A15 15 0 1 0 12 92"), 7), Heather, 2);
        }),
        Note = Pen.Draw(pen => DrawNote(pen, Sun)),
        OtherNote = Pen.Draw(pen => DrawNote(pen, Mint)),
        Yard = Land.Wide(DrawYard),
        /// <summary>Hangs from above; the called box and the bar stand on it.</summary>
        Sign = Pen.Draw(pen =>
        {
            foreach (int side in new[] { -1, 1 })
                for (int i = 0; i < 3; i++) pen.Fill(Shape.Tube(Shape.Oval(side * 110, -104 + i * 17, i % 2 == 0 ? 7 : 3, 11), 5), Heather, 2);
            Wood.Box(pen, 290, 152, 26, Milk, 7, gleam: false);
        }),
        /// <summary>Behind the letters of the name, so that the missing ones are seen too.</summary>
        Ledge = Pen.Draw(pen => pen.Mark(Shape.Box(-200, -48, 400, 100, 22), Clear(Night, 0.72f))),
        Moon = Pen.Draw(DrawMoon),
        /// <summary>Two bars of the broken grille, so near that they are only a frame.</summary>
        Grille = Pen.Draw(pen => pen.Piece(() =>
        {
            foreach (float x in new[] { -26f, 34f }) pen.Fill(Shape.Tube(Shape.Svg($"M{x} -380Q{x + 26} -150 {x - 6} 40T{x + 4} 380"), 24), Mix(Night, Cocoa, 0.6f), 7);
            pen.Fill(Shape.Tube(Shape.Svg($"M-90 -238Q20 -226 62 -262"), 22), Mix(Night, Cocoa, 0.6f), 6);
        })),
        Halo = Pen.Draw(pen =>
        {
            pen.Mark(Shape.Oval(0, 0, 66, 66), Clear(Milk, 0.35f));
            for (int i = 0; i < 10; i++) pen.At(0, 0, 1, () => pen.Mark(Shape.Svg($"M-5 -46H5L13 -78H-13Z"), Clear(Sun, 0.9f)), i * 36);
        }),
        Shine = Pen.Draw(pen =>
        {
            for (int i = 0; i < 12; i++) pen.At(0, 0, 1, () => pen.Mark(Shape.Svg($"M-9 -60H9L34 -215H-34Z"), Clear(Sun, 0.6f)), i * 30);
        }),
        /// <summary>The lid is her hat, and a mouse sings on.</summary>
        NuvaInCan = Pen.Draw(pen =>
        {
            pen.Inside(Shape.Box(-100, -280, 200, 176, 0), () => pen.At(0, -40, 1, () => (Cast.Nuva with { Mood = Mood.Surprised }).Draw(pen, Pose.Cheer)));
            pen.At(0, 0, 1.3f, () => pen.Inside(Shape.Box(-60, -84, 120, 100, 0), () => Things.TrashCan(pen, Silver)));
            pen.At(4, -178, 1, () => Lid.Draw(pen.Canvas), 9);
        }),
        /// <summary>She comes down on a green box.</summary>
        Hop = Pen.Draw(pen =>
        {
            DrawBox(pen, SignedColour.Green);
            pen.At(0, -34, 0.95f, () => Cast.Nuva.Draw(pen, Pose.Cheer));
        }),
        GameIcon = Pen.Draw(pen =>
        {
            SKPath frame = Shape.Box(-100, -100, 200, 200, 26);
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

    public static Picture Box(SignedColour colour) => boxes[colour];

    public static Picture Letter(char letter) => Pen.Draw(pen => Things.LetterStone(pen, $"{letter}"));

    /// <summary>Seen a little from above, with the middle of its lid at 0. Its signs stay free when somebody stands in front of it.</summary>
    static void DrawBox(Pen pen, SignedColour colour)
    {
        SKColor wood = colour.Colour, edge = Mix(wood, Cocoa, 0.22f);
        pen.Mark(Shape.Box(-108, 94, 216, 20, 10), Clear(Cocoa, 0.35f));
        pen.Piece(() =>
        {
            SKPath lid = Shape.Round(6, -88, -22, 88, -22, 102, 18, -102, 18), front = Shape.Box(-102, 14, 204, 90, 8);
            pen.Fill(front, wood, 8);
            pen.Fill(lid, Mix(wood, Milk, 0.32f), 0);
            foreach (float x in new[] { -34f, 34f }) pen.Stroke(Shape.Curve(x * 0.88f, -20, x, 16), Clear(edge, 0.5f), 4, lid);
            foreach (float y in new[] { 22f, 92f }) pen.Stroke(Shape.Curve(-100, y, 100, y), edge, 10, front);
            foreach (float x in new[] { -96f, 96f }) pen.Stroke(Shape.Curve(x, 16, x, 104), edge, 12, front);
        });
        foreach (int side in new[] { -1, 1 }) pen.Draw(colour.Sign, side * 62, 58, 26, colour.Ink);
    }

    /// <summary>A stretch of the wall, 330 wide, with its foot at 0. The quake has broken its upper edge.</summary>
    static void DrawCell(Pen pen)
    {
        SKPath wall = Shape.Svg($"M-166 10V-188L-140 -206L-96 -198L-70 -226L-10 -232L24 -214L70 -220L96 -196L130 -204L166 -188V10Z");
        pen.Gradient(wall, -230, 10, Mix(stone, Lilac, 0.25f), stone);
        foreach (var (x, y) in new[] { (-158f, -172f), (-120f, -60f), (96f, -150f), (110f, -66f), (-60f, -212f), (20f, -206f), (-158f, -116f) })
            pen.Mark(Shape.Box(x, y, 58, 28, 8), Clear(Light(stone), 0.3f), wall);
        SKPath opening = Shape.Svg($"M-106 0V-120Q-106 -176 -20 -176T66 -120V0Z");
        pen.Mark(Shape.Svg($"M-118 4V-122Q-118 -190 -20 -190T78 -122V4Z"), Mix(stone, Night, 0.45f));
        pen.Gradient(opening, -170, 0, dark, Mix(dark, Apricot, 0.35f));
        pen.Stroke(Shape.Svg($"M112 -196L98 -160L120 -136L104 -100L122 -70"), Clear(dark, 0.7f), 5);
        pen.Stroke(Shape.Svg($"M-60 -224L-48 -204L-62 -192"), Clear(dark, 0.7f), 5);
    }

    /// <summary>Here the wall has fallen down, and the moon looks in.</summary>
    static void DrawBreach(Pen pen)
    {
        SKPath wall = Shape.Svg($"M-170 10V-190L-138 -214L-104 -190L-112 -150L-84 -128L-92 -84L-60 -58H64L84 -96L74 -130L106 -160L98 -196L136 -212L170 -190V10Z");
        pen.At(0, -128, 1, () => DrawMoon(pen));
        pen.Gradient(wall, -220, 10, Mix(stone, Lilac, 0.25f), stone);
        foreach (var (x, y) in new[] { (-158f, -150f), (-150f, -60f), (112f, -110f), (60f, -40f), (-60f, -36f) }) pen.Mark(Shape.Box(x, y, 52, 26, 8), Clear(Light(stone), 0.35f), wall);
        foreach (var (x, size) in new[] { (-52f, 26f), (0f, 34f), (48f, 22f) }) pen.Mark(Shape.Blob(x - size, 0, x - size * 0.6f, -size, x + size * 0.5f, -size * 1.1f, x + size, 0), Mix(stone, Linen, 0.25f));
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
        land.NightSky();
        land.Stars(26, 200, pattern: 4);
        SKColor earth = Mix(Mix(Lilac, Denim, 0.35f), Linen, 0.3f);
        land.Pen.Gradient(Shape.Box(-10, 252, 1300, 480, 0), 252, 720, Mix(earth, Linen, 0.25f), Mix(earth, Denim, 0.25f));
        land.Put((pen, tone) => pen.Mark(Shape.Oval(0, 0, 90, 12), tone), Clear(Milk, 0.25f), (200, 290, 1), (640, 282, 1.3f), (1060, 296, 1.1f));
        land.Grain(0.5f);
    }
}
