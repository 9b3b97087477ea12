/*
 * Draws the game's pictures in code and keeps them in static fields for the scenes to share. The
 * fields call a few drawing methods at the end of the class: DrawPillar serves whole, cracked and
 * broken pillars, and uses DrawCrack, which also makes the golden cracks; DrawRing serves both
 * rings. Because pillar and golden crack come from the same path, one fits over the other. Sizes
 * here are tied to numbers in Hall and PushButton.
 */
namespace Kelmo.Games.SansaoEDalila;

/// <summary>The feast hall, its pillars and what breaks off them, and the buttons with their rings.</summary>
static class Pictures
{
    /// <summary>
    /// Heights are counted upwards as negative y from the foot at 0, so the top is at -604.
    /// </summary>
    const float High = 604, Half = 92;                                // a pillar, and its shaft to each side

    /// <summary>
    /// Must stay above the pictures: static fields are filled from top to bottom, and a pillar
    /// drawn earlier would find no colour here.
    /// </summary>
    static readonly SKColor stone = Mix(Linen, Sand, 0.45f);

    /// <summary>
    /// Uses the game's own pillar and Samson, so a change to either shows in the painting too.
    /// </summary>
    static readonly Picture painting = Ui.Hazy(Pen.Draw(pen =>
    {
        foreach (int side in new[] { -1, 1 }) pen.At(side * 112, -16, 0.47f, () => DrawPillar(pen, 1), flip: side > 0);
        pen.At(0, -22, 1.2f, () => Cast.Samson.Draw(pen, Pushing.Hold.PoseOf(Cast.Samson, 0)));
    }), Mix(stone, Clay, 0.35f), 0.6f);                              // paint on stone: nobody stands there

    public static readonly Picture
        /// <summary>Open to all sides; its roof is a picture of its own.</summary>
        Room = Land.Wide(land =>
        {
            // Painted from far to near; each call covers what came before, so the order is the
            // depth.
            land.DaySky();
            land.Sun(640, 130, 60);
            land.Clouds(Milk, (150, 210, 1), (1130, 190, 1.1f), (640, 270, 0.7f));
            land.Hill(Mix(Lilac, Sky, 0.4f), 430, 400, 420, 392, 426, 404, 430);
            land.Put(pen => Buildings.House(pen, Mix(Linen, Milk, 0.3f), Mix(Coral, Linen, 0.25f)), (90, 470, 1), (1210, 470, 1.1f));
            land.Put(Growth.Cypress, Mix(Cypress, Mint, 0.35f), (186, 474, 1.1f), (1110, 474, 1.2f));
            land.Hill(Mix(Meadow, Mint, 0.35f), 480, 466, 474, 462, 470, 466, 480);
            land.Put(Growth.Palm, Mix(Olive, Mint, 0.3f), (560, 500, 0.9f), (740, 500, -0.8f));
            land.Slabs(590, Mix(Sand, Linen, 0.35f));
            land.Grain();
        }),
        /// <summary>Its left half, which ends in the middle where it breaks; the eaves are at 0.</summary>
        Roof = Pen.Draw(pen =>
        {
            // Eight pennants, 52 wide and 78 apart: the first from -66 to -14, the last from -612
            // to -560. The beam comes later and covers their upper edge.
            pen.Line = 6;
            foreach (var (colour, i) in new[] { Lake, Coral, Milk, Sun, Lake, Coral, Milk, Sun }.Select((colour, i) => (colour, i)))
                pen.Fill(Shape.Svg($"M{-66 - i * 78} -8H{-14 - i * 78}L{-40 - i * 78} 40Z"), colour, 4);
            // The broken edge has its deepest notch at -16. Hall moves each half 16 past the
            // middle (Joined), so the mirrored notches just meet when the roof is shut; a deeper
            // notch would leave a hole.
            SKPath beam = Shape.Svg($"M-900 -130H-8L14 -96L-16 -62L18 -30L0 0H-900Z");
            pen.Fill(beam, Mix(Clay, Apricot, 0.35f), 12);
            foreach (float x in new[] { -130f, -330, -530, -730 }) pen.Stroke(Shape.Curve(x, -120, x + 6, -60, x, -8), Mix(Clay, Brick, 0.4f), 6, beam);
        }),
        Ruins = Land.Wide(land =>
        {
            land.Sky(Mix(Sky, Lilac, 0.3f), Mix(Sky, Milk, 0.4f), Mix(Rose, Milk, 0.5f), Mix(Apricot, Milk, 0.5f));
            land.Sun(640, 300, 54);
            land.Clouds(Mix(Milk, Rose, 0.2f), (260, 150, 0.9f), (1010, 120, 1));
            land.Hill(Mix(Lilac, Sky, 0.4f), 400, 370, 392, 360, 396, 372, 400);
            land.Hill(Mix(Mint, Lilac, 0.25f), 450, 440, 430, 444, 430, 440, 450);
            land.Slabs(520, Mix(Sand, Rose, 0.3f));
            land.Put(Growth.Bush, Mix(Olive, Mint, 0.2f), (110, 524, 1.1f), (470, 520, 0.7f), (820, 520, 0.8f), (1180, 524, -1.1f));
            land.Put(Growth.Tuft, Mix(Olive, Meadow, 0.3f), (330, 600, 1.3f), (560, 690, 1.5f), (950, 610, 1.3f), (740, 694, 1.4f));
            land.Grain();
        }),
        Stump = Pen.Draw(pen => DrawPillar(pen, 2, isBroken: true)),
        /// <summary>What his people painted on a stone, with flowers before it.</summary>
        Memorial = Pen.Draw(pen =>
        {
            pen.Line = 6;
            pen.Shadow(0, 0, 170);
            SKPath slab = Shape.Svg($"M-150 0V-232Q-150 -330 0 -330Q150 -330 150 -232V0Z");
            pen.Fill(slab, Mix(stone, Milk, 0.25f), 14);
            SKPath field = Shape.Svg($"M-122 -24V-226Q-122 -302 0 -302Q122 -302 122 -226V-24Z");
            pen.Mark(field, Mix(stone, Clay, 0.25f));
            // The painting is wider than the field: its pillars reach 112 + 116 * 0.47, about 167
            // to each side, and the field only 122. Inside cuts off the rest.
            pen.Inside(field, () => painting.Draw(pen.Canvas));
            foreach (var (colour, x, size) in new[] { (Coral, -112f, 1f), (Sun, -66f, 0.8f), (Lilac, 70f, 0.85f), (Coral, 116f, 0.95f) }) pen.At(x, 14, size, () => Things.Flower(pen, colour));
        }),
        Snore = Pen.Draw(pen =>
        {
            foreach (var (x, y, size) in new[] { (0f, 0f, 0.7f), (42f, -46f, 1f), (94f, -104f, 1.35f) })
                pen.At(x, y, size, () =>
                {
                    SKPath letter = Shape.Svg($"M-14 -16H14L-14 16H14");
                    // The wide dark stroke goes first; the light one, 8 narrower, leaves a border
                    // of 4 on each side. The rings are outlined the same way.
                    pen.Stroke(letter, Cocoa, 17);
                    pen.Stroke(letter, Milk, 9);
                });
        }),
        Dust = Pen.Draw(Things.Smoke),
        /// <summary>A cup that was left there, and what grows in it now.</summary>
        FlowerCup = Pen.Draw(pen =>
        {
            // The flower goes first, so that the cup hides the end of its stem.
            pen.At(0, -40, 0.8f, () => Things.Flower(pen, Coral));
            Things.Goblet(pen);
        }),
        /// <summary>A hollow in the stone. It has no hand: nothing to tap here yet.</summary>
        Button = Pen.Draw(pen =>
        {
            pen.Fill(Shape.Oval(0, 0, 50, 50), Mix(stone, Mushroom, 0.3f), 8);
            pen.Mark(Shape.Oval(0, 0, 34, 34), Mix(stone, Mushroom, 0.6f));
            // Smaller and 4 lower than the oval beneath, so 8 of that stays visible at the top and
            // nothing at the bottom, which makes it look hollow.
            pen.Mark(Shape.Oval(0, 4, 31, 30), Mix(stone, Mushroom, 0.42f));
        }),
        /// <summary>Its ring closes: soon, but not yet.</summary>
        WaitButton = Pen.Draw(pen =>
        {
            pen.Fill(Shape.Oval(0, 0, 50, 50), Mix(stone, Milk, 0.35f), 8);
            pen.Mark(Shape.Oval(0, 0, 34, 34), Mix(stone, Mushroom, 0.3f));
        }),
        /// <summary>Now.</summary>
        LitButton = RoundButton.Look(Icon.Hand, Sun, radius: 52),
        PressedButton = RoundButton.Look(Icon.Hand, Heather, radius: 52, down: true),
        /// <summary>Small arrows say which way it goes: it closes.</summary>
        Ring = Pen.Draw(pen =>
        {
            DrawRing(pen, Milk);
            // Four arrows, a quarter turn apart. The tip at -52 is nearer the middle than the ends
            // at -63, so they point inwards.
            foreach (var (stroke, colour) in new[] { (15f, Cocoa), (7f, Milk) })
                for (int i = 0; i < 4; i++) pen.At(0, 0, 1, () => pen.Stroke(Shape.Svg($"M-12 -63L0 -52L12 -63"), colour, stroke), i * 90);
        }),
        ShiningRing = Pen.Draw(pen =>
        {
            pen.Glow(0, 0, 150, Clear(Sun, 0.75f));
            // Ten rays, 36 degrees apart, reach 122 and 110 by turns. An odd number would put two
            // long ones side by side.
            foreach (var (stroke, colour) in new[] { (18f, Cocoa), (10f, Sun) })
                for (int i = 0; i < 10; i++) pen.At(0, 0, 1, () => pen.Stroke(Shape.Svg($"M0 -100V-{(i % 2 == 0 ? 122 : 110)}"), colour, stroke), i * 36);
            DrawRing(pen, Sun);
        }),
        GameIcon = Pen.Draw(pen =>
        {
            foreach (int side in new[] { -1, 1 }) pen.At(side * 80, 100, 0.355f, () => DrawPillar(pen, 1), flip: side > 0);
            pen.At(0, 100, 0.86f, () => Cast.Samson.Draw(pen, Pushing.Hold.PoseOf(Cast.Samson, 0)));
        });

    /// <summary>
    /// GoldenCracks and Pillars are indexed by level, 0 to 2. Pillars[n] has n cracks, and
    /// GoldenCracks[n] is the one that Pillars[n + 1] adds. Another level needs an entry in both
    /// and a start in DrawCrack.
    /// </summary>
    public static readonly Picture[]
        /// <summary>What runs up a pillar in each level.</summary>
        GoldenCracks = [.. Enumerable.Range(0, 3).Select(crack => Pen.Draw(pen => DrawCrack(pen, crack, isGolden: true)))],
        /// <summary>As each level finds them: whole, with the first crack, with both. The floor is at 0.</summary>
        Pillars = [.. Enumerable.Range(0, 3).Select(cracks => Pen.Draw(pen => DrawPillar(pen, cracks)))],
        Chips = [.. new[] { 0f, 50, 110 }.Select(turn => Pen.Draw(pen => pen.At(0, 0, 1, () => pen.Fill(Shape.Round(3, -12, -7, 9, -10, 12, 8, -5, 10), stone, 4), turn))), Bursts.Star],
        Stones = [.. Enumerable.Range(0, 3).Select(turn => Pen.Draw(pen => DrawStone(pen, turn)))];

    static void DrawPillar(Pen pen, int cracks, bool isBroken = false)
    {
        pen.Line = 6;
        SKPath shaft = Shape.Box(-Half, -High + 20, 2 * Half, High - 30, 8);
        // Cuts the shaft to a jagged stump before anything is drawn on it, so that grooves, bands
        // and cracks, which are all given the shaft, end at the break too.
        if (isBroken) shaft = shaft.And(Shape.Svg($"M-200 20V-250L-60 -330L-30 -270L20 -310L60 -220L200 -240V20Z"));
        pen.Shadow(0, 0, 150);
        pen.Fill(shaft, stone, 16);
        foreach (float x in new[] { -60f, -20, 20, 60 }) pen.Mark(Shape.Box(x - 6, -High + 60, 12, High - 110, 6), Mix(stone, Shade(stone), 0.45f), shaft);
        pen.Mark(Shape.Box(-Half, -110, 2 * Half, 16, 0), Mix(Pomegranate, stone, 0.2f), shaft);
        pen.Mark(Shape.Box(-Half, -88, 2 * Half, 16, 0), Mix(Lake, stone, 0.2f), shaft);
        // Draws all cracks up to the count, so a later pillar keeps the earlier ones in their
        // places.
        for (int i = 0; i < cracks; i++) DrawCrack(pen, i, shaft);
        // Foot and capital come last and cover the shaft's ends; a broken pillar has lost its
        // capital.
        pen.Fill(Shape.Box(-Half - 22, -50, 2 * Half + 44, 54, 10), Mix(stone, Sand, 0.4f), 9);
        if (!isBroken) pen.Fill(Shape.Box(-Half - 24, -High, 2 * Half + 48, 40, 10), Mix(stone, Sun, 0.25f), 9);
    }

    /// <summary>From the foot to the roof with small side ways, each somewhere else.</summary>
    static void DrawCrack(Pen pen, int number, SKPath? stone = null, bool isGolden = false)
    {
        // Read with the same index, so both lists need the same length. Every rise is above 0, or
        // the loop might not end.
        float[] steps = [14, -20, -4, 16, 10, -24, 8, 12, -18, 6, 15, -13, -9, 20], rises = [30, 46, 24, 38, 52, 28, 44, 34, 20, 50, 36, 26, 42, 30];
        // Only numbers 0 to 2 have a start. It lies just above the foot, whose upper edge is at
        // -50.
        float x = new[] { -70f, 66, -40 }[number], y = -52;
        SKPath crack = Shape.Build(path =>
        {
            path.MoveTo(x, y);
            for (int i = 0; y > -High + 44; i++)
            {
                // Each crack enters the lists 5 places later, which gives it a shape of its own.
                // Crack 0 goes from (-70, -52) by 14 and 30 to (-56, -82), then by -20 and 46 to
                // (-76, -128).
                int step = (i + 5 * number) % steps.Length;
                (x, y) = (x + steps[step], MathF.Max(y - rises[step], -High + 40));
                path.LineTo(x, y);
                if (i % 3 != 1) continue;
                // At every third step, from the second on, a twig runs 17 further the same way:
                // from (-76, -128) to (-93, -144). MoveTo then returns to the main line.
                path.LineTo(x - MathF.Sign(steps[step]) * 3 + MathF.Sign(steps[step]) * 20, y - 16);
                path.MoveTo(x, y);
            }
        });
        if (isGolden)
        {
            // From wide to narrow, so each stroke leaves a rim of the one below: glow, dark
            // border, gold and a bright core.
            pen.Stroke(crack, Clear(Sun, 0.45f), 34);
            pen.Stroke(crack, Cocoa, 17);
            pen.Stroke(crack, Sun, 11);
            pen.Stroke(crack, Milk, 4);
            return;
        }
        // A light copy, moved a little, goes under the dark line and looks like the lit edge of
        // the gap.
        pen.Stroke(crack.Move(3, 2), Clear(Milk, 0.7f), 6, stone);
        pen.Stroke(crack, Mix(Cocoa, Chestnut, 0.3f), 6, stone);
    }

    static void DrawRing(Pen pen, SKColor colour)
    {
        // The outer edge is at 77 + 9 = 86, just within half of PushButton's Reach of 180. Shrunk
        // to Closed, the inner edge is at 68 * 0.78, about 53, where the lit button with its
        // radius of 52 ends.
        pen.Stroke(Shape.Oval(0, 0, 77, 77), Cocoa, 18);
        pen.Stroke(Shape.Oval(0, 0, 77, 77), colour, 10);
    }

    static void DrawStone(Pen pen, int turn)
    {
        pen.Line = 6;
        SKColor colour = Mix(stone, new[] { Clay, Mushroom, Sand }[turn], 0.3f);
        // One outline makes three stones, turned by 0, 64 and 128 degrees; the line across it
        // isn't turned. The colours allow only turns 0 to 2.
        pen.At(0, 0, 1, () => pen.Fill(Shape.Round(22, -150, -70, -40, -116, 120, -96, 156, 20, 96, 108, -90, 112, -158, 40), colour, 18), turn * 64);
        pen.Stroke(Shape.Curve(-50, -40, -10, -20, 0, 20, 40, 40), Mix(colour, Shade(colour), 0.8f), 8);
    }
}
