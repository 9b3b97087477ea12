/*
 * Draws the scenery, the furniture of the bench, the slot shapes and the icon of this game in
 * code. Most pictures are static fields filled once, built from a few shared colours and from
 * helpers for the wall, bench, curtain and curl. Within a drawing the order of calls is the
 * layering: what comes later covers what came before. Pen coordinates grow downwards, while the
 * scenes that place these pictures count upwards.
 */
namespace Kelmo.Games.MaiorNoReinoDoCeu;

/// <summary>What only this game draws.</summary>
static class Pictures
{
    /// <summary>
    /// These stand above the pictures because static fields are filled in textual order and the
    /// drawings below read them.
    /// </summary>
    static readonly SKColor wood = Mix(Clay, Straw, 0.3f), dark = Mix(Clay, Chestnut, 0.55f), iron = Mix(Heather, Linen, 0.35f), plaster = Mix(Olive, Milk, 0.48f);

    public static readonly Picture
        Room = Land.Wide(land =>
        {
            Pen pen = land.Pen;
            DrawWall(land);
            SKPath window = Shape.Svg($"M296 290V130C296 40 574 40 574 130V290Z");
            // The frame is stroked before the sky is filled, so the sky covers the inner half of
            // the 40 wide line and about 20 stay visible outside.
            pen.Stroke(window, Mix(wood, Chestnut, 0.35f), 40);
            pen.Gradient(window, 60, 300, Mix(Apricot, Sun, 0.4f), Mix(Sun, Milk, 0.55f), Mix(Rose, Milk, 0.3f));
            // Inside keeps the ovals within the window: the second one reaches from x 380 to 700,
            // while the opening ends at 574.
            pen.Inside(window, () =>
            {
                pen.Mark(Shape.Oval(350, 318, 150, 60), Mix(Lilac, Rose, 0.5f));
                pen.Mark(Shape.Oval(540, 326, 160, 76), Mix(Heather, Rose, 0.4f));
                pen.Mark(Shape.Oval(352, 176, 34, 34), Mix(Sun, Milk, 0.6f));
            });
            DrawBench(land, 322);
            // Comes after wall, window and bench, so that the light falls across all of them.
            pen.Gradient(Shape.Round(4, 310, 180, 560, 180, 1180, 730, 560, 730), 180, 730, Glow(0.28f), Glow(0.2f));      // afternoon sun
            land.Grain();
        }),
        /// <summary>The shelf as a stage, with curtains and flags, and a place of honour in its middle.</summary>
        Stage = Land.Wide(land =>
        {
            Pen pen = land.Pen;
            DrawWall(land);
            land.Glow(640, 300, 460, Sun, 0.7f);
            pen.Gradient(Shape.Round(4, 560, -10, 720, -10, 960, 600, 320, 600), 0, 600, Glow(0.55f), Glow(0.1f));
            DrawBench(land, 452);
            pen.Fill(Shape.Oval(640, 586, 560, 92), Mix(Coral, Pomegranate, 0.4f), 8);
            pen.Stroke(Shape.Oval(640, 586, 524, 74), Sun, 6);
            land.Grain();
            pen.Line = 5;
            // DrawCurtain knows only the left side, measured from the middle; the shift to 640
            // puts its outer edge at -20, and the flip makes the right one.
            foreach (int side in new[] { -1, 1 }) pen.At(640, 0, 1, () => DrawCurtain(pen), flip: side > 0);
            for (int i = 0; i < 13; i++)
            {
                // The flags hang along an arc: x runs from 208 to 1072, and y sinks from about 155
                // at the ends to 194 at the middle flag, i = 6.
                float x = 208 + i * 72, y = 150 + 44 * MathF.Sin((i + 0.5f) / 13 * MathF.PI);
                pen.Fill(Shape.Round(4, x - 24, y, x + 24, y, x, y + 50), new[] { Sun, Coral, Lake, Milk, Lilac }[i % 5], 4);
            }
            // The cord comes last, so that it runs over the upper edges of the flags.
            pen.Stroke(Shape.Curve(160, 140, 400, 186, 640, 200, 880, 186, 1120, 140), Cocoa, 5);
        }),
        Honour = Pen.Draw(pen =>
        {
            pen.Line = 5;
            pen.Shadow(0, 126, 160);
            pen.Fill(Shape.Svg($"M-118 4V100C-118 140 118 140 118 100V4Z"), Sun, 9);
            pen.Stroke(Shape.Svg($"M-116 70C-110 106 110 106 116 70"), Coral, 12);
            // The top face lies around the origin, because LastPicture puts this picture and the
            // child at the same point. It also covers the upper edge of the side.
            pen.Fill(Shape.Oval(0, 4, 118, 26), Mix(Sun, Milk, 0.45f), 5);
        }),
        Shelf = Pen.Draw(pen =>
        {
            pen.Line = 4;
            foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Box(side * 230 - 12, 8, 24, 38, 8), dark, 3);
            pen.Fill(Shape.Box(-386, 0, 726, 22, 7), wood, 5);
            // Seven marks, 91 apart, from x -270 to 276.
            for (int i = 0; i < 7; i++) pen.Mark(Shape.Oval(i * 91 - 270, 4, 30, 5), Clear(Chestnut, 0.35f));
            for (int i = 0; i < 6; i++) pen.Fill(Shape.Box(-378, 44 + i * 40, 50, 10, 4), dark, 3);                      // a rope ladder to climb up
            // Drawn after the rungs, which reach from x -378 to -328, so that both ropes pass over
            // their ends.
            foreach (float x in new[] { -372f, -334f }) pen.Stroke(Shape.Curve(x, 14, x - 2, 100, x + 2, 190, x, 262), Mix(Straw, Chestnut, 0.35f), 6);
        }),
        Turntable = Pen.Draw(pen =>
        {
            pen.Line = 5;
            pen.Shadow(0, 46, 170);
            pen.Fill(Shape.Svg($"M-136 4V26C-136 62 136 62 136 26V4Z"), dark, 8);
            pen.Fill(Shape.Oval(0, 4, 136, 28), wood, 5);
            // Both radii shrink by the same factor, which keeps the rings in the same perspective
            // as the top.
            foreach (float size in new[] { 0.82f, 0.56f }) pen.Stroke(Shape.Oval(0, 4, 136 * size, 28 * size), Clear(Chestnut, 0.35f), 3.5f);
        }),
        Tray = Pen.Draw(pen =>
        {
            pen.Line = 4;
            pen.Fill(Shape.Box(-75, -83, 150, 166, 22), Mix(Milk, Sky, 0.16f), 5);
        }),
        PlanPaper = Pen.Draw(pen =>
        {
            pen.Line = 4;
            pen.Fill(Shape.Round(10, -118, -166, 116, -170, 120, 164, -116, 168), Milk, 7);
            for (int i = -3; i <= 3; i++) pen.Stroke(Shape.Curve(i * 32, -150, i * 32, 100), Clear(Sky, 0.5f), 2.5f);
            for (int i = -4; i <= 3; i++) pen.Stroke(Shape.Curve(-108, i * 32, 108, i * 32), Clear(Sky, 0.5f), 2.5f);
            pen.Fill(Shape.Oval(0, -158, 10, 10), Coral, 3);
        }),

        /// <summary>Where a tick will stand. As long as another person's part lies there, it stays empty.</summary>
        Open = Pen.Draw(pen => { pen.Line = 4; pen.Fill(Shape.Oval(0, 0, 20, 20), Linen, 3); }),
        Tools = Pen.Draw(pen =>
        {
            pen.Line = 6;
            foreach (var (x, lean, colour) in new[] { (-42f, -14f, Coral), (0f, 2f, Sun), (40f, 16f, Lake) })
                pen.At(x, -120, 1, () =>
                {
                    pen.Fill(Shape.Box(-9, -50, 18, 70, 3), iron, 3);
                    pen.Fill(Shape.Box(-14, -8, 28, 80, 12), colour, 5);
                }, lean);
            // The holder is drawn over the tools and hides the lower part of their handles, so
            // they seem to stand in it.
            pen.Fill(Shape.Svg($"M-74 -92H74L62 20H-62Z"), dark, 9);
            pen.Stroke(Shape.Curve(-70, -58, 0, -52, 70, -58), Straw, 8);
        }),
        Shavings = Pen.Draw(pen =>
        {
            foreach (var (x, y, size, turn) in new[] { (-70f, -20f, 1f, 0f), (0f, -28f, 1.25f, 40f), (66f, -14f, 0.8f, -30f), (-20f, -4f, 0.7f, 120f) })
                pen.At(x, y, size, () => DrawCurl(pen), turn);
        }),
        Board = Pen.Draw(pen =>
        {
            pen.Gradient(Shape.Box(-390, -136, 780, 272, 0), -130, 130, Mix(Sun, Milk, 0.65f), Mix(Rose, Milk, 0.4f));
            pen.Mark(Shape.Box(-390, 66, 780, 80, 0), wood);
        }),
        GameIcon = Pen.Draw(pen => pen.At(0, 118, 1, () =>
        {
            Figurine king = MRC_PeopleSettings.Peoples[0].Figurine, child = MRC_PeopleSettings.Peoples[^1].Figurine;
            // Legs, then torso, then head: each part overlaps the one below it, as the cards do
            // through the Order set in SetItem.
            child.DrawLegs(pen);
            pen.At(0, -8, 1, () => child.DrawTorso(pen));
            pen.At(8, -22, 1, () => king.DrawHead(pen), 8);
        }));

    /// <summary>
    /// Enum.GetValues gives the parts in rising order, 1 to 3, so Slot finds a part at its value
    /// less one. A gap in the enum's values would break that.
    /// </summary>
    static readonly Picture[] slots = [.. Enum.GetValues<MRC_Item.BodyPart>().Select(DrawSlot)];

    /// <summary>The pale shape of what belongs there.</summary>
    public static Picture Slot(MRC_Item.BodyPart part) => slots[(int)part - 1];

    /// <summary>Around the middle of a head.</summary>
    public static void BakersHat(Pen pen) => pen.Piece(() =>
    {
        pen.Fill(Shape.Svg($"M-33 -26C-36 -40 -58 -42 -54 -62C-50 -80 -28 -80 -24 -72C-18 -92 18 -92 24 -72C28 -80 50 -80 54 -62C58 -42 36 -40 33 -26Z"), Milk, 6);
        // The band comes after the puffed top and covers its lower edge, which lies at -26, within
        // the band's -36 to -16.
        pen.Fill(Shape.Box(-36, -36, 72, 20, 7), Milk, 4);
        foreach (float x in new[] { -16f, 0f, 16f }) pen.Stroke(Shape.Curve(x, -42, x * 1.2f, -58), Mix(Linen, Straw, 0.4f), 3.5f);
    });

    /// <summary>A king with a baker's hat and the legs of a sheep; he is ashamed.</summary>
    public static SceneObject MixedUp()
    {
        // A changed copy, so the king on the bench keeps his crown and his mood.
        Figure king = MRC_PeopleSettings.Peoples[0].Figurine.Person with { Head = Head.None, OnHead = BakersHat, Mood = Mood.Sad };
        var mixed = new Figurine(king);
        return new Prop(Pen.Draw(pen =>
        {
            pen.Shadow(0, 0, 46);
            foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Round(4, side * 16 - 8, -34, side * 16 + 8, -34, side * 16 + 9, 0, side * 16 - 9, 0), Cocoa, 3);
            // The fleece hides the tops of the legs. The figurine's own legs are left out; only
            // its torso and head follow.
            pen.Fill(Shape.Fluff(0, -40, 36, 22, 11), Milk, 6);
            mixed.DrawTorso(pen);
            mixed.DrawHead(pen);
        }), at: (150, Why.Ground), scale: 0.92f);
    }

    static Picture DrawSlot(MRC_Item.BodyPart part)
    {
        // Any part other than head and torso gets the shape of the legs, so a new value in the
        // enum needs its own case here.
        SKPath shape = part switch
        {
            MRC_Item.BodyPart.Head => Shape.Oval(0, 0, 39, 37),
            MRC_Item.BodyPart.Torso => Shape.Svg($"M-17 -25C-34 -22 -56 -10 -58 8C-58 24 -42 24 -40 14L-31 6V24H31V6L40 14C42 24 58 24 58 8C56 -10 34 -22 17 -25Z"),
            _ => Shape.Svg($"M-31 -33H31L38 13H28V32H3V15H-3V32H-28V13H-38Z"),
        };
        // Drawn at Figurine.Scale, the same factor by which the tutorial spaces the figurine's
        // parts.
        return Pen.Draw(pen => pen.At(0, 0, Figurine.Scale, () =>
        {
            pen.Mark(shape, Clear(Milk, 0.92f));
            pen.Stroke(shape, Cocoa, 2.6f);
        }));
    }

    static void DrawWall(Land land)
    {
        land.Wall(plaster);                                           // all else is of wood
        land.Beams(dark, 30);
    }

    static void DrawBench(Land land, float top)
    {
        Pen pen = land.Pen;
        // Only the upper 12 of this shadow stay visible on the wall, as the boards drawn next
        // cover the rest.
        pen.Mark(Shape.Box(-10, top - 12, 1300, 24, 6), Clear(Plum, 0.25f));
        // The height is counted from top so that the bench ends at 740 wherever it begins.
        pen.Gradient(Shape.Box(-10, top, 1300, 740 - top, 0), top, 720, Mix(wood, Linen, 0.35f), Mix(wood, Straw, 0.3f));
        // The gaps between the boards widen towards the viewer. With top at 322 the lines come at
        // 392, 476 and about 573; the next would be past 660, and the loop ends.
        for (float y = top + 70, high = 84; y < 660; y += high, high *= 1.16f) pen.Stroke(Shape.Curve(-10, y, 400, y + 3, 860, y - 3, 1290, y), Clear(Chestnut, 0.28f), 4);
        foreach (var (x, y, width) in new[] { (90f, 0.18f, 200f), (760f, 0.34f, 260f), (350f, 0.55f, 230f), (980f, 0.72f, 210f), (60f, 0.8f, 180f) })
            pen.Stroke(Shape.Curve(x, top + y * 360, x + width / 2, top + y * 360 - 8, x + width, top + y * 360), Clear(Chestnut, 0.16f), 4);
        pen.Mark(Shape.Box(-10, top, 1300, 8, 0), Light(wood));
        // The dark front edge comes last and covers grain that reaches so low: with top at 452,
        // the mark at 0.72 would lie at about 711.
        pen.Mark(Shape.Box(-10, 690, 1300, 40, 0), dark);
    }

    /// <summary>Along the left edge, with the middle of the picture at 0.</summary>
    static void DrawCurtain(Pen pen)
    {
        pen.Fill(Shape.Svg($"M-660 -20H-410C-420 170 -490 300 -566 352C-540 440 -530 520 -540 620H-660Z"), Coral, 12);
        // The folds draw together towards the tie: 60 apart at the top, 36 apart at the bottom,
        // since x is multiplied by 0.6 there.
        foreach (float x in new[] { -470f, -530f, -590f }) pen.Stroke(Shape.Curve(x, -10, x - 10, 150, x * 0.6f - 240, 330), Clear(Pomegranate, 0.6f), 7);
        foreach (float x in new[] { -570f, -606f }) pen.Stroke(Shape.Curve(x - 8, 372, x, 480, x - 6, 612), Clear(Pomegranate, 0.6f), 7);
        // The tie fills the space between the upper folds, which end at 330, and the lower ones,
        // which begin at 372.
        pen.Fill(Shape.Box(-660, 334, 112, 30, 12), Sun, 5);
    }

    /// <summary>What the plane leaves behind.</summary>
    static void DrawCurl(Pen pen)
    {
        SKPath line = Shape.Curve(-34, 18, -10, 26, 22, 20, 30, -6, 8, -24, -16, -12, -10, 8, 8, 4);
        // Tube gives the line its breadth, and the pale stroke then follows the same line as a
        // shine along its middle.
        pen.Fill(Shape.Tube(line, 15), Mix(Straw, Sun, 0.3f), 4);
        pen.Stroke(line, Clear(Milk, 0.6f), 4);
    }
}
