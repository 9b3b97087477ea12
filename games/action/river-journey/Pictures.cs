namespace Kelmo.Games.RessurreicaoDeJesus2;

/// <summary>What bars the way, and what the child takes in hand.</summary>
static class Pictures
{
    public const float CrateSize = 120, LogWidth = 104, LogHeight = 205, WheelRadius = 104, HalfBridgeLength = 240, BoardHeight = 366, BoardStep = 142;

    static readonly SKColor stone = Mix(Mushroom, Heather, 0.35f), wood = Mix(Clay, Straw, 0.25f), oak = Mix(Chestnut, Clay, 0.3f), iron = Mix(Heather, Night, 0.35f);

    static readonly SKPath
        roundStone = Shape.Svg($"M-60 -4H60V28H46C44 76 -44 76 -46 28H-60Z"),
        pointedStone = Shape.Svg($"M-60 -4H60V28H50L0 84L-50 28H-60Z");

    public static readonly Picture
        /// <summary>Somebody looks out of it: one sees why it should be opened.</summary>
        Crate = Pen.Draw(pen =>
        {
            pen.At(0, 0, CrateSize / 80, () => Things.Crate(pen));
            SKPath hole = Shape.Box(-34, -92, 68, 62, 16);
            pen.Fill(hole, Mix(Chestnut, Cocoa, 0.5f), 0);
            pen.Inside(hole, () => pen.At(2, -56, 1, () => Ui.Centred(Animals.Dove.Head, 62).Draw(pen.Canvas)));
        }),
        Splinter = Pen.Draw(pen => pen.Fill(Shape.Box(-20, -6, 40, 12, 3), Clay, 3)),
        Straws = Pen.Draw(pen => pen.Stroke(Shape.Curve(-14, 4, 0, -6, 16, 0), Sun, 6)),
        /// <summary>Its middle is at 0, as for all of the rock's pictures.</summary>
        Rock = Pen.Draw(pen =>
        {
            pen.Shadow(0, 96, 116);
            pen.Piece(() =>
            {
                SKPath rock = Shape.Round(26, -106, 98, -98, 6, -58, -78, 16, -100, 78, -64, 104, 20, 108, 98);
                pen.Fill(rock, stone, 16);
                pen.Mark(Shape.Round(10, -70, 6, -42, -58, 8, -74, -8, -30, -50, 22), Light(stone), rock);
                pen.Stroke(Shape.Svg($"M22 -96L6 -40L34 -10L14 40L30 70"), Shade(stone), 7, rock);
                pen.Mark(Shape.Blob(-110, 104, -90, 62, -40, 76, 0, 64, 40, 80, 90, 66, 112, 104), Mix(Olive, Meadow, 0.4f), rock);
            });
        }),
        Rubble = Pen.Draw(pen =>
        {
            foreach (var (x, y, size) in new[] { (-70f, 74f, 34f), (66f, 76f, 36f), (-4f, 60f, 42f), (-34f, 84f, 26f), (34f, 86f, 24f) })
                pen.Fill(Shape.Round(9, x - size, y + size * 0.6f, x - size * 0.5f, y - size * 0.7f, x + size * 0.6f, y - size * 0.5f, x + size, y + size * 0.6f), stone, 7);
        }),
        Pebble = Pen.Draw(pen => pen.Fill(Shape.Round(5, -14, 10, -6, -12, 12, -8, 15, 10), stone, 4)),
        Hammer = Pen.Draw(pen => DrawHammer(pen, iron)),
        ReadyHammer = Pen.Draw(pen =>
        {
            for (int i = 0; i < 10; i++) pen.At(0, 0, 1, () => pen.Fill(Shape.Round(3, -7, -66, 0, -92, 7, -66), Sun, 2), i * 36);
            DrawHammer(pen, Sun);
        }),
        RoundStone = Pen.Draw(pen => DrawStone(pen, roundStone, Coral)),
        PointedStone = Pen.Draw(pen => DrawStone(pen, pointedStone, Coral)),
        RoundGap = Pen.Draw(pen => DrawGap(pen, roundStone)),
        PointedGap = Pen.Draw(pen => DrawGap(pen, pointedStone)),
        /// <summary>On the right bank; two ropes hang from its arm. Drawn around the foot of the middle of the water.</summary>
        Crane = Pen.Draw(pen =>
        {
            foreach (float x in new[] { -90f, 110f }) pen.Stroke(Shape.Curve(x, -392, x, -280), Mix(Sand, Clay, 0.4f), 8);
            pen.Piece(() =>
            {
                pen.Fill(Shape.Box(282, -420, 36, 424, 6), wood, 8);
                pen.Fill(Shape.Box(-140, -416, 500, 30, 8), wood, 7);
                pen.Fill(Shape.Tube(Shape.Svg($"M292 -270L180 -396"), 20), wood, 5);
                pen.Fill(Shape.Box(254, -10, 92, 18, 6), oak, 4);
            });
            foreach (float x in new[] { -90f, 110f }) pen.Fill(Shape.Oval(x, -386, 20, 20), iron, 5);
        }),
        /// <summary>The frame in which the logs go up and down.</summary>
        Gate = Pen.Draw(pen =>
        {
            pen.Piece(() =>
            {
                foreach (float x in new[] { -286f, 246f }) pen.Fill(Shape.Box(x, -BoardHeight, 40, BoardHeight + 4, 6), oak, 9);
            });
        }),
        /// <summary>Hangs on it, in front of the logs that are up.</summary>
        OrderBoard = Pen.Draw(pen => DrawOrder(pen, -BoardHeight)),
        /// <summary>Half of a drawbridge, from its hinge to the right.</summary>
        HalfBridge = Pen.Draw(pen => pen.Piece(() =>
        {
            SKPath deck = Shape.Box(-8, -2, 258, 26, 6);
            for (int i = 0; i < 4; i++) pen.Fill(Shape.Box(14 + i * 70, -52, 12, 54, 4), oak, 3);
            pen.Fill(Shape.Box(4, -58, 244, 13, 6), wood, 4);
            pen.Fill(deck, wood, 6);
            for (int i = 1; i < 8; i++) pen.Stroke(Shape.Curve(i * 31, 0, i * 31, 24), Shade(wood), 4, deck);
        })),
        Winch = Pen.Draw(pen => pen.Piece(() =>
        {
            pen.Fill(Shape.Tube(Shape.Svg($"M-70 200L0 0L70 200"), 30), oak, 8);
            pen.Fill(Shape.Box(-78, 130, 156, 24, 6), oak, 5);
        })),
        Wheel = Pen.Draw(pen =>
        {
            pen.Piece(() =>
            {
                for (int i = 0; i < 3; i++) pen.At(0, 0, 1, () => pen.Fill(Shape.Box(-WheelRadius, -9, 2 * WheelRadius, 18, 6), wood, 4), i * 60 + 30);
                pen.Fill(Shape.Tube(Shape.Oval(0, 0, WheelRadius - 12, WheelRadius - 12), 24), wood, 7);
                pen.Fill(Shape.Oval(0, 0, 26, 26), iron, 5);
            });
            pen.Fill(Shape.Oval(0, 12 - WheelRadius, 33, 33), Coral, 8);
            pen.Mark(Shape.Oval(-10, 2 - WheelRadius, 9, 7), Light(Coral));
        }),
        /// <summary>Which way the wheel turns.</summary>
        TurnSign = Pen.Draw(pen =>
        {
            const float Radius = WheelRadius + 42;
            SKPath arc = Shape.Svg($"M{-Radius * 0.77f} {-Radius * 0.64f}A{Radius} {Radius} 0 0 1 {Radius * 0.94f} {-Radius * 0.34f}");
            pen.Piece(() =>
            {
                pen.Fill(Shape.Tube(arc, 16), Sun, 4);
                pen.At(Radius * 0.97f, -Radius * 0.22f, 1, () => pen.Fill(Shape.Round(5, -32, -18, 32, -18, 0, 30), Sun, 4), -16);
            });
        }),
        /// <summary>Not while the whale is here: hands off.</summary>
        WaitSign = Pen.Draw(pen =>
        {
            const int Corners = 8;
            pen.Line = 6;
            var corners = Enumerable.Range(0, Corners).Select(i => (i + 0.5f) * MathF.Tau / Corners).SelectMany(turn => new[] { 100 * MathF.Cos(turn), 100 * MathF.Sin(turn) });
            pen.Fill(Shape.Round(10, [.. corners]), Pomegranate, 8);
            pen.Piece(() =>
            {
                foreach (var (x, top) in new[] { (-30f, -46f), (-10f, -60f), (10f, -58f), (30f, -44f) }) pen.Fill(Shape.Box(x - 9, top, 18, 70, 9), Milk, 0);
                pen.Fill(Shape.Tube(Shape.Curve(-22, 42, -46, 20, -56, -2), 18), Milk, 0);
                pen.Fill(Shape.Box(-39, -4, 78, 64, 26), Milk, 5);
            });
        }),
        Foam = Pen.Draw(pen =>
        {
            foreach (var (x, y, size) in new[] { (-66f, 4f, 20f), (-32f, -8f, 27f), (8f, 0f, 32f), (46f, -6f, 25f), (76f, 6f, 17f) })
            {
                pen.Mark(Shape.Oval(x, y, size, size * 0.8f), Clear(Milk, 0.9f));
                pen.Mark(Shape.Oval(x + 3, y + 4, size * 0.7f, size * 0.5f), Clear(Sky, 0.7f));
            }
        }),
        Petal = Pen.Draw(pen => pen.Mark(Shape.Oval(0, 0, 9, 6), Mix(Rose, Milk, 0.35f))),
        /// <summary>From the upper right corner into the picture.</summary>
        Blossom = Pen.Draw(pen =>
        {
            SKColor bark = Mix(Chestnut, Plum, 0.35f), pink = Mix(Rose, Coral, 0.15f);
            pen.Line = 5;
            pen.Piece(() =>
            {
                pen.Fill(Shape.Limb(40, -40, -120, 30, -330, 20, 44, 10), bark, 7);
                pen.Fill(Shape.Limb(-110, 6, -170, 90, -250, 116, 20, 7), bark, 4);
                pen.Fill(Shape.Limb(-20, -10, -20, 90, -70, 170, 24, 8), bark, 4);
            });
            foreach (var (x, y, size) in new[] { (-330f, 18f, 1.1f), (-280f, 44f, 0.9f), (-250f, 116f, 1.2f), (-206f, 84f, 0.9f), (-220f, 8f, 1.2f), (-150f, 36f, 1f),
                (-70f, 170f, 1.2f), (-42f, 118f, 1f), (-94f, 112f, 0.8f), (-90f, 20f, 1.1f), (-18f, 60f, 1.2f), (-24f, 4f, 1.1f) })
                pen.At(x, y, size, () =>
                {
                    for (int i = 0; i < 5; i++) pen.At(0, 0, 1, () => pen.Fill(Shape.Oval(0, -17, 13, 16), pink, 4), i * 72 + x);
                    pen.Mark(Shape.Oval(0, 0, 8, 8), Sun);
                });
        }),
        CityGate = Pen.Draw(DrawCityGate),
        OpenGate = Pen.Draw(pen =>
        {
            DrawCityGate(pen);
            pen.At(0, 0, 1.75f, () =>
            {
                SKPath way = Shape.Svg($"M-48 0V-86Q-48 -140 0 -140Q48 -140 48 -86V0Z");
                pen.Fill(way, Mix(Sun, Milk, 0.6f), 0);
                pen.Inside(way, () =>
                {
                    pen.At(-16, -12, 0.75f, () => Buildings.House(pen, Linen, Coral));
                    pen.Mark(Shape.Box(-48, -14, 96, 16, 0), Mix(Sand, Linen, 0.4f));
                });
                foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Round(3, side * 48, 0, side * 48, -92, side * 66, -80, side * 66, 8), Clay, 5);
            });
        }),
        /// <summary>A clock like the one beside the time that is left, with wings: a present that comes, not a button to press.</summary>
        Clock = Pen.Draw(pen =>
        {
            foreach (int side in new[] { -1, 1 })
                pen.Piece(() =>
                {
                    foreach (var (tilt, length) in new[] { (34f, 46f), (8f, 58f), (-20f, 62f) })
                        pen.At(side * 34, -4, 1, () => pen.Fill(Shape.Oval(side * length / 2, 0, length / 2 + 6, 13), Milk, 5), side * tilt);
                });
            pen.Fill(Shape.Oval(0, 0, 44, 44), Sun, 7);
            pen.Stroke(Shape.Svg($"M0 -25V0L17 10"), Cocoa, 10);
        }),
        /// <summary>Frames the picture on the board that tells which log comes next.</summary>
        NextSign = Pen.Draw(pen => pen.Stroke(Shape.Box(-BoardStep / 2 + 10, -44, BoardStep - 20, 88, 20), Apricot, 9)),
        GameIcon = Pen.Draw(pen =>
        {
            foreach (bool atRight in new[] { false, true }) pen.At(atRight ? 100 : -100, 70, 0.5f, () => HalfBridge.Draw(pen.Canvas), atRight ? 56 : -56, flip: atRight);
            pen.At(2, 26, 0.62f, () => Animals.Whale.Draw(pen));
            pen.Fill(Shape.Blob(-104, 70, -60, 56, -30, 68, 0, 56, 30, 68, 60, 56, 104, 70, 92, 100, 0, 106, -92, 100), Mix(Sky, Lake, 0.4f), 7);
        });

    /// <summary>With one to four flowers, which say when it is its turn.</summary>
    public static Picture Log(int flowers) => Pen.Draw(pen =>
    {
        pen.Piece(() =>
        {
            SKPath trunk = Shape.Box(-LogWidth / 2, -LogHeight + 14, LogWidth, LogHeight - 14, 12);
            pen.Fill(trunk, wood, 12);
            foreach (float x in new[] { -30f, 34f }) pen.Stroke(Shape.Curve(x, -190, x + 6, -120, x - 4, -60, x, 0), Shade(wood), 5, trunk);
            pen.Fill(Shape.Oval(0, -LogHeight + 16, LogWidth / 2, 16), Mix(Linen, Straw, 0.45f), 5);
            pen.Stroke(Shape.Oval(0, -LogHeight + 16, 28, 8), Straw, 4);
        });
        pen.Fill(Shape.Box(-46, -162, 92, 104, 22), Milk, 5);
        DrawFlowers(pen, flowers, 0, -110, 1);
    });

    /// <summary>On a board: one, two, three, four. So the logs go up.</summary>
    static void DrawOrder(Pen pen, float y)
    {
        pen.Fill(Shape.Box(-2 * BoardStep - 8, y - 54, 4 * BoardStep + 16, 108, 30), Milk, 6);
        for (int i = 0; i < 4; i++)
        {
            float x = (i - 1.5f) * BoardStep;
            DrawFlowers(pen, i + 1, x, y, 0.86f);
            if (i < 3) pen.Mark(Shape.Round(3, x + BoardStep / 2 - 9, y - 13, x + BoardStep / 2 + 11, y, x + BoardStep / 2 - 9, y + 13), Olive);
        }
    }

    static void DrawFlowers(Pen pen, int count, float x, float y, float scale)
    {
        (float X, float Y)[] places = count switch
        {
            1 => [(0, 0)],
            2 => [(0, -24), (0, 24)],
            3 => [(0, -26), (-23, 18), (23, 18)],
            _ => [(-22, -24), (22, -24), (-22, 24), (22, 24)],
        };
        foreach (var (right, down) in places)
            pen.At(x + right * scale, y + down * scale, scale, () =>
            {
                for (int i = 0; i < 5; i++) pen.At(0, 0, 1, () => pen.Mark(Shape.Oval(0, -11, 8, 10), Pomegranate), i * 72);
                pen.Mark(Shape.Oval(0, 0, 7, 7), Sun);
            });
    }

    /// <summary>A bridge of stone between two banks, so wide to each side, with two gaps in it.</summary>
    public static Picture Bridge(float half, float gap) => Pen.Draw(pen =>
    {
        SKPath bridge = Shape.Box(-half - 14, -4, 2 * half + 28, 36, 6).Plus(Shape.Box(-30, 20, 60, 134, 8));
        foreach (int side in new[] { -1, 1 }) bridge = bridge.Minus(Shape.Box(side * gap - 61, -10, 122, 60, 0));
        pen.Piece(() =>
        {
            pen.Fill(bridge, Mix(Sand, Mushroom, 0.3f), 7);
            for (int i = 0; i < 4; i++) pen.Stroke(Shape.Curve(-40, 34 + i * 30, 40, 34 + i * 30), Shade(Sand), 4, bridge);
        });
    });

    static void DrawCityGate(Pen pen)
    {
        pen.At(290, 0, 2.1f, () => Things.Wall(pen));
        pen.At(620, 0, 2.1f, () => Things.Wall(pen));
        pen.At(0, 0, 1.75f, () => Things.CityGate(pen));
    }

    static void DrawHammer(Pen pen, SKColor head) => pen.At(0, 0, 1, () =>
    {
        pen.Fill(Shape.Box(-8, -4, 16, 92, 7), wood, 4);
        pen.Fill(Shape.Box(-46, -30, 92, 48, 11), head, 8);
    }, 24);

    static void DrawStone(Pen pen, SKPath shape, SKColor colour)
    {
        pen.Fill(shape, colour, 9);
        pen.Mark(Shape.Box(-44, 5, 52, 9, 4), Light(colour), shape);
    }

    static void DrawGap(Pen pen, SKPath shape)
    {
        pen.Mark(shape, Clear(Night, 0.42f));
        pen.Stroke(shape, Milk, 6);
    }
}
