namespace Kelmo.Games.OBomPastor2;

/// <summary>
/// Hats, coats and legs for all figures. They are put together as the game likes, so each must be told by its mere outline.
/// A figure is 200 high and stands on 0; head and chest rise and sink with its breath.
/// </summary>
static class Costumes
{
    const int BreathFrames = 24, BreathHeight = 3, BlinkFrames = 2;
    const float HeadHeight = -140;

    static readonly SKColor skin = Almond;

    public static readonly OBP2_BodyPart[]
        Heads =
        [
            Head(new Figure { Skin = skin, Hair = Hair.Short, HairColour = Chestnut, Head = Art.Head.StrawHat, HeadCloth = Straw, HeadTrim = Brick }, blinkAt: 6),
            Head(new Figure { Skin = skin, Beard = Beard.Full, HairColour = Chestnut, Head = Art.Head.Hood, HeadCloth = Plum }, blinkAt: 17),
            Head(new Figure { Skin = skin, Beard = Beard.Moustache, HairColour = Cocoa, Head = Art.Head.Turban, HeadCloth = Coral, HeadTrim = Sun }, blinkAt: 29),
            Head(new Figure { Skin = skin, Hair = Hair.Wild, HairColour = Silver, Beard = Beard.Long, Old = true }, blinkAt: 38),
            Head(new Figure { Skin = skin, Beard = Beard.Short, HairColour = Chestnut, Head = Art.Head.Cloth, HeadCloth = Milk, HeadTrim = Lake }, blinkAt: 11),
            Head(new Figure { Skin = skin, Hair = Hair.None, HairColour = Cocoa, Beard = Beard.Full }, blinkAt: 23),
            Head(new Figure { Skin = skin, Hair = Hair.Locks, HairColour = Cocoa, Head = Art.Head.Wreath }, blinkAt: 33),
        ],
        Torsos = [Torso(DrawWithCrook), Torso(DrawPoncho), Torso(DrawFleece), Torso(DrawWithBag), Torso(DrawWithLamb), Torso(DrawWithBundle)],
        Legs =
        [
            Part(OBP2_BodyPart.BodyPartType.Legs, DrawSkirt),
            Part(OBP2_BodyPart.BodyPartType.Legs, DrawBareLegs),
            Part(OBP2_BodyPart.BodyPartType.Legs, DrawWideTrousers),
        ];

    /// <summary>Somebody who stands still, for panels and pictures.</summary>
    public static Picture Whole((int Head, int Torso, int Legs) clothes) => Pen.Draw(pen =>
    {
        pen.Shadow(0, 0, 48);
        foreach (OBP2_BodyPart part in new[] { Legs[clothes.Legs], Torsos[clothes.Torso], Heads[clothes.Head] }) part.Sprites[0].Draw(pen.Canvas);
    });

    static OBP2_BodyPart Head(Figure figure, int blinkAt)
    {
        Picture[] open = Breathing(pen => pen.At(1, HeadHeight, 1, () => figure.DrawPortrait(pen)));
        Picture[] blinking = Breathing(pen => pen.At(1, HeadHeight, 1, () => figure.DrawPortrait(pen, Look.Blink)));
        return new OBP2_BodyPart(OBP2_BodyPart.BodyPartType.Head,
            [.. Enumerable.Range(0, 2 * BreathFrames).Select(i => (i >= blinkAt && i < blinkAt + BlinkFrames ? blinking : open)[BreathAt(i)])]);
    }

    static OBP2_BodyPart Torso(Action<Pen> draw)
    {
        Picture[] breath = Breathing(draw);
        return new OBP2_BodyPart(OBP2_BodyPart.BodyPartType.Torso, [.. Enumerable.Range(0, BreathFrames).Select(i => breath[BreathAt(i)])]);
    }

    static OBP2_BodyPart Part(OBP2_BodyPart.BodyPartType type, Action<Pen> draw) => new(type, [Pen.Draw(draw)]);

    static Picture[] Breathing(Action<Pen> draw) => [.. Enumerable.Range(0, BreathHeight + 1).Select(high => Pen.Draw(pen => pen.At(0, -high, 1, () => draw(pen))))];

    static int BreathAt(int frame) => (int)MathF.Round(BreathHeight * (0.5f - 0.5f * MathF.Cos(frame * MathF.Tau / BreathFrames)));

    static void DrawWithCrook(Pen pen)
    {
        pen.At(60, -62, 1.05f, () => Held.Crook(pen));
        DrawArm(pen, 1, (46, -84), (58, -70), Lake);
        DrawTunic(pen, Lake, Sun);
        DrawArm(pen, -1, (-38, -78), (-42, -56), Lake);
        pen.Fill(Shape.Oval(59, -69, 9.5f, 9), skin, 2.5f);
    }

    /// <summary>A blanket with a hole for the head: as wide as his arms.</summary>
    static void DrawPoncho(Pen pen)
    {
        foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Oval(side * 46, -50, 9.5f, 9), skin, 2.5f);
        pen.Piece(() =>
        {
            SKPath blanket = Shape.Round(9, -20, -114, 20, -114, 74, -58, 0, -34, -74, -58);
            pen.Fill(blanket, Brick, 9);
            pen.Stroke(Shape.Svg($"M-80 -66L0 -42L80 -66"), Sun, 7, blanket);
            pen.Stroke(Shape.Svg($"M-66 -80L-48 -66L-34 -78L-18 -58L0 -72L18 -58L34 -78L48 -66L66 -80"), Linen, 6, blanket);
        });
    }

    /// <summary>A whole sheepskin, as round as the sheep was.</summary>
    static void DrawFleece(Pen pen)
    {
        foreach (int side in new[] { -1, 1 }) DrawArm(pen, side, (side * 52, -82), (side * 56, -58), Chestnut);
        pen.Piece(() =>
        {
            SKPath wool = Shape.Fluff(0, -76, 46, 40, 13);
            pen.Fill(wool, Milk, 9);
            foreach (var (x, y) in new[] { (-24f, -92f), (22f, -88f), (-8f, -66f), (28f, -60f), (-30f, -60f) }) pen.Stroke(Shape.Arc(x - 7, y, x, y + 8, x + 7, y), Shade(Milk), 4, wool);
            pen.Inlay(Shape.Box(-60, -70, 120, 11, 3), Chestnut, wool, 3);
        });
    }

    /// <summary>Hands on his hips: one sees through between arm and body. A bag hangs at his side.</summary>
    static void DrawWithBag(Pen pen)
    {
        foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Tube(Shape.Svg($"M{side * 20} -102L{side * 62} -82L{side * 28} -62"), 17), Olive, 5);
        DrawTunic(pen, Olive, Linen);
        pen.Stroke(Shape.Svg($"M-20 -112L34 -52"), Chestnut, 7);
        foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Oval(side * 30, -62, 9, 8.5f), skin, 2.5f);
        pen.Piece(() =>
        {
            pen.Fill(Shape.Box(26, -56, 42, 38, 12), Clay, 6);
            pen.Fill(Shape.Svg($"M25 -50Q47 -62 69 -50L64 -34Q47 -26 30 -34Z"), Chestnut, 4);
        });
    }

    /// <summary>A lamb lies on his arms and looks out at one side.</summary>
    static void DrawWithLamb(Pen pen)
    {
        DrawTunic(pen, Heather, Linen);
        foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Limb(side * 20, -99, side * 38, -84, side * 40, -62, 21, 23), Heather, 6);
        pen.Inside(Shape.Box(-90, -160, 180, 108, 0), () => pen.At(2, -34, 0.95f, () => Animals.Lamb.Standing.Draw(pen.Canvas)));
        pen.Fill(Shape.Tube(Shape.Curve(-40, -58, 0, -48, 40, -58), 20), Heather, 5);
        pen.Fill(Shape.Oval(-4, -51, 9.5f, 9), skin, 2.5f);
    }

    /// <summary>All that he has hangs from a stick over his shoulder.</summary>
    static void DrawWithBundle(Pen pen)
    {
        pen.Fill(Shape.Tube(Shape.Svg($"M44 -62L-74 -116"), 8), Clay, 2.5f);
        pen.Piece(() =>
        {
            SKPath bundle = Shape.Blob(-66, -108, -94, -92, -100, -62, -74, -48, -46, -62, -48, -92);
            pen.Fill(bundle, Denim, 7);
            foreach (int i in new[] { -1, 0, 1 })
            {
                pen.Stroke(Shape.Curve(-104, -74 + i * 19, -74, -66 + i * 19, -42, -74 + i * 19), Sky, 5, bundle);
                pen.Stroke(Shape.Curve(-68 + i * 5, -112, -74 + i * 19, -78, -74 + i * 17, -44), Sky, 5, bundle);
            }
            foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Round(5, -68, -106, -68 + side * 26, -126, -68 + side * 26, -102), Denim, 4);
        });
        DrawTunic(pen, Straw, Brick);
        DrawArm(pen, -1, (-38, -78), (-40, -56), Straw);
        pen.Fill(Shape.Limb(20, -99, 46, -84, 42, -68, 21, 22), Straw, 6);
        pen.Fill(Shape.Oval(40, -63, 9.5f, 9), skin, 2.5f);
    }

    static void DrawTunic(Pen pen, SKColor cloth, SKColor trim) => pen.Piece(() =>
    {
        SKPath tunic = Shape.Svg($"M-17 -115C-27 -111 -29 -93 -30 -75C-31 -62 -35 -54 -38 -48Q-38 -40 -28 -40Q0 -35 28 -40Q38 -40 38 -48C35 -54 31 -62 30 -75C29 -93 27 -111 17 -115Z");
        pen.Fill(tunic, cloth, 9);
        pen.Stroke(Shape.Curve(-42, -46, 0, -41, 42, -46), trim, 8, tunic);
        pen.Inlay(Shape.Svg($"M-50 -72Q0 -63 50 -72V-62Q0 -53 -50 -62Z"), Chestnut, tunic, 3);
    });

    static void DrawArm(Pen pen, int side, (float X, float Y) elbow, (float X, float Y) hand, SKColor sleeve)
    {
        pen.Fill(Shape.Oval(hand.X, hand.Y, 9.5f, 9), skin, 2.5f);
        pen.Fill(Shape.Limb(side * 20, -99, elbow.X, elbow.Y, hand.X - side * 2, hand.Y - 11, 21, 25), sleeve, 6);
    }

    static void DrawSkirt(Pen pen)
    {
        foreach (int side in new[] { -1, 1 }) DrawSandal(pen, side * 16);
        pen.Piece(() =>
        {
            SKPath skirt = Shape.Svg($"M-28 -72C-32 -50 -48 -34 -54 -18Q-54 -9 -44 -10Q0 -3 44 -10Q54 -9 54 -18C48 -34 32 -50 28 -72Z");
            pen.Fill(skirt, Linen, 8);
            pen.Stroke(Shape.Curve(-58, -17, 0, -11, 58, -17), Lilac, 8, skirt);
        });
    }

    static void DrawBareLegs(Pen pen)
    {
        foreach (int side in new[] { -1, 1 })
        {
            pen.Fill(Shape.Limb(side * 15, -56, side * 16, -30, side * 16, -8, 16, 13), skin, 4);
            DrawSandal(pen, side * 16);
        }
    }

    /// <summary>Like two balloons, with pointed shoes.</summary>
    static void DrawWideTrousers(Pen pen)
    {
        foreach (int side in new[] { -1, 1 })
        {
            pen.Fill(Shape.Svg($"M{side * 18} -14Q{side * 40} -16 {side * 62} -22Q{side * 58} 0 {side * 34} 1H{side * 16}Z"), Chestnut, 4);
            pen.Fill(Shape.Blob(side * 2, -62, side * 32, -58, side * 46, -34, side * 36, -12, side * 16, -10, side * 3, -24), Denim, 7);
        }
    }

    static void DrawSandal(Pen pen, float x)
    {
        pen.Fill(Shape.Blob(x - 11, -3, x - 10, -12, x + 2, -14, x + 13, -9, x + 15, -2, x + 2, 1), skin, 3);
        pen.Stroke(Shape.Curve(x - 10, -1.5f, x + 13, -1.5f), Chestnut, 4.5f);
    }
}
