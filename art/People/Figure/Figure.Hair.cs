/*
 * Shapes beard and hair for the front and back views of a head. For the front, DrawHairBehind
 * fills the mass meant to lie under the head and DrawHair the part over the skull;
 * DrawHairFromBehind does the whole job for the back. DrawBraids serves both views. Slide shifts
 * the parting with the face, and a growing aside brings hair further over the cheek.
 */
namespace Art;

public sealed partial record Figure
{
    SKColor HairShade => Shade(HairColour);

    void DrawBeard(Pen pen, float slide)
    {
        if (!HasBeard) return;
        float drop = Beard switch { Beard.Long => 72, Beard.Full => 52, _ => 40 }, wide = Beard == Beard.Short ? 38 : 41;
        // The notch round the mouth follows the whole slide but the tip only 0.4 of it: at slide
        // 10 they sit at 10 and 2 + 4 = 6, so the beard swings less at the bottom than at the
        // mouth.
        pen.Fill(Shape.Svg($"""
            M{-wide} 5C-36 16 {slide - 28} 27 {slide - 19} 19Q{slide} 9 {slide + 19} 19C{slide * 0.7f + 27} 27 36 16 {wide} 5
            C{wide + 5} 24 30 {drop} {2 + slide * 0.4f} {drop}C-28 {drop} {-wide - 5} 24 {-wide} 3Z
            """), Mix(HairColour, Linen, 0.1f), 6);
    }

    void DrawHairBehind(Pen pen)
    {
        switch (Hair)
        {
            case Hair.Long: pen.Fill(Shape.Svg($"M-44 -8C-50 16 -52 32 -44 44Q0 54 44 44C52 32 50 16 44 -8Z"), HairShade, 6); break;
            case Hair.Bob: pen.Fill(Shape.Svg($"M-40 -8C-46 16 -48 26 -42 36Q-24 44 0 40Q24 44 42 36C48 26 46 16 40 -8Z"), HairShade, 6); break;
            // The bun sticks out above the head, so headgear other than a band or wreath
            // suppresses it.
            case Hair.Bun when Head is Head.None or Head.Band or Head.Wreath: pen.Fill(Shape.Oval(-20, -42, 17, 15), HairShade); break;
            case Hair.Braids: DrawBraids(pen, 1); break;
            case Hair.Locks: DrawBraids(pen, 3); break;
            case Hair.Wild:
                pen.Fill(Shape.Blob(-42, 14, -54, 8, -55, -4, -48, -10, -55, -22, -47, -33, -37, -33, -34, -46, -20, -52, -10, -45, 0, -56, 14, -55,
                    19, -45, 33, -48, 42, -38, 39, -29, 52, -27, 56, -14, 47, -7, 54, 2, 51, 13, 42, 14), HairShade, 7);
                break;
        }
    }

    /// <summary>Braids hang down beside the head, each with a small band. Samson has three on each side and one behind.</summary>
    void DrawBraids(Pen pen, int onEachSide)
    {
        // Outermost first, so the inner braids overlap the outer. With three a side, braid 2 hangs
        // 54 from the middle and is turned by 19, braid 0 hangs at 38 and is turned by 5.
        for (int braid = onEachSide - 1; braid >= 0; braid--)
            foreach (int side in new[] { -1, 1 })
                pen.At(side * (38 + braid * 8), 12 - braid * 7, 1, () => pen.Piece(() =>
                {
                    // From the tip upward: each link covers the top of the one below, and they
                    // widen from 7.6 to 10.
                    for (int i = 3; i >= 0; i--) pen.Fill(Shape.Oval(0, 4 + i * 13, 10 - i * 0.8f, 9), HairColour, 3);
                    pen.Stroke(Shape.Curve(-6, 51, 6, 51), HeadTrim ?? Trim ?? Sun, 5);
                }), side * (-5 - braid * 7));
    }

    void DrawHair(Pen pen, SKPath skull, float slide, float aside)
    {
        // The veil is settled before Hair is looked at, so this strip is drawn even for Hair.None.
        if (Head == Head.Veil)                                       // only a strip of it looks out
        {
            pen.Inlay(Shape.Svg($"""
                M-44 6V-40H44V2C38 -8 34 -16 22 -20C12 -21 {8 + slide} -23 {2 + slide} -29
                C{slide - 6} -22 -18 -20 -28 -14C-34 -10 -36 -4 -44 6Z
                """), HairColour, skull, 3);
            return;
        }
        // The "or" joins patterns, not conditions, so aside > 0 is required for all four styles.
        // The nape goes first, and the cap then covers its upper edge.
        if (aside > 0 && Hair is Hair.Short or Hair.Curly or Hair.Bun or Hair.Wild) DrawNape(pen, aside);
        // With aside 1 this is 15, which moves the bob's inner edge from -33 to -18.
        float back = aside * 15;                                      // seen from the side, long hair covers more of the cheek
        // Braids and locks share the bob's cap, since DrawBraids adds what hangs. Styles not
        // listed, Fringe among them, give null and leave the crown bare.
        SKPath? hair = Hair switch
        {
            Hair.Short => Shape.Svg($"M-40 2C-46 -30 -24 -46 2 -44C28 -45 45 -28 40 2C36 -4 36 -12 30 -17C14 -14 -2 -16 -12 -22C-18 -14 -30 -12 -34 -8Z"),
            Hair.Curly => Shape.Bumps(0.58f, -41, 8, -46, -11, -39, -29, -22, -41, 1, -45, 23, -41,
                40, -28, 46, -10, 40, 8, 33, -8, 19, -16, 3, -19, -13, -17, -29, -10),
            Hair.Long => Shape.Svg($"""
                M-42 43C-56 34 -46 16 -46 0C-46 -32 -26 -45 0 -45C28 -45 47 -32 47 0C47 16 56 34 43 43C34 46 33 34 36 22
                C40 6 38 -14 {18 + slide * 0.6f} -27C{10 + slide * 0.6f} -31 {4 + slide} -32 {1 + slide} -34C{slide - 6} -27 {back - 32} -21 {back - 36} -2
                C{back - 39} 12 {back - 33} 20 {back - 33} 30C{back - 32} 40 -36 45 -42 43Z
                """),
            Hair.Bob or Hair.Braids or Hair.Locks => Shape.Svg($"""
                M-41 14C-48 -28 -26 -46 0 -44C28 -46 48 -28 41 14C35 6 33 -8 24 -18C14 -24 {6 + slide} -28 {2 + slide} -31
                C{slide - 6} -24 {back - 28} -16 {back - 33} -2C{back - 34} 6 {back - 33} 14 {back * 0.4f - 37} 18Z
                """),
            Hair.Bun => Shape.Svg($"M-40 6C-46 -30 -24 -46 2 -44C28 -45 45 -28 40 4C34 -6 28 -18 12 -24C-8 -18 -30 -10 -40 6Z"),
            Hair.Wild => Shape.Blob(-40, 2, -44, -18, -28, -38, 0, -44, 28, -38, 44, -18, 40, 2, 34, -14, 20, -24, 2, -20, -14, -25, -30, -14),
            _ => null,
        };
        if (hair is not null)
        {
            pen.Fill(hair, HairColour, 6);
            // Shine is only for an uncovered crown; a wreath leaves enough of it open.
            if (Head is Head.None or Head.Wreath) pen.Stroke(Shape.Arc(-31, -17, -27, -32, -10, -36), Clear(Light(HairColour), 0.45f), 5.5f, hair);
        }
        // Fringe is two tufts beside a bare crown, painted here because the switch gave it no cap.
        if (Hair != Hair.Fringe) return;
        pen.Fill(Shape.Blob(-38, 10, -46, 2, -44, -12, -36, -16, -32, -4), HairColour, 4);
        pen.Fill(Shape.Blob(38, 10, 46, 2, 44, -12, 37, -16, 34, -4), HairColour, 4);
    }

    /// <summary>Seen from the side, hair covers the head behind the ear.</summary>
    void DrawNape(Pen pen, float aside)
    {
        // The edge moves right as the head turns: -36 at aside 0, -27 at 0.5, -18 at 1, and the
        // hair reaches 4 beyond it.
        float ear = 18 * aside - 36;
        pen.Fill(Shape.Blob(-41, -8, ear, -14, ear + 4, 4, ear, 14, -30, 22, -39, 12), HairColour, 3);
    }

    void DrawHairFromBehind(Pen pen)
    {
        // Bun and braids go before the main shape, which then covers the places where they are
        // attached.
        if (Hair == Hair.Bun && Head is Head.None or Head.Band) pen.Fill(Shape.Oval(0, -42, 18, 14), HairShade);
        if (Hair == Hair.Braids) DrawBraids(pen, 1);
        if (Hair == Hair.Locks) DrawBraids(pen, 3);
        // Braids and locks reach the last arm. None is the one style that yields null and stops
        // below.
        SKPath? hair = Hair switch
        {
            Hair.None => null,
            Hair.Long => Shape.Svg($"M-46 0C-46 -32 -26 -45 0 -45C28 -45 47 -32 47 0C48 20 54 40 44 50Q0 62 -44 50C-54 40 -48 20 -46 0Z"),
            Hair.Bob => Shape.Svg($"M-42 0C-44 -30 -26 -45 0 -45C28 -45 44 -30 42 0C42 16 48 28 42 36Q0 46 -42 36C-48 28 -42 16 -42 0Z"),
            Hair.Curly => Shape.Bumps(0.58f, -32, 18, -41, 3, -47, -11, -39, -29, -22, -41, 1, -45, 23, -41,
                40, -28, 47, -10, 41, 3, 32, 18, 17, 25, 0, 27, -17, 25),
            Hair.Wild => Shape.Blob(-42, 14, -54, 8, -48, -10, -55, -22, -37, -33, -34, -46, -20, -52, -10, -45, 0, -56, 14, -55,
                19, -45, 42, -38, 39, -29, 56, -14, 47, -7, 51, 13, 36, 26, 0, 32, -34, 26),
            Hair.Fringe => Shape.Blob(-35, -27, -45, -8, -43, 8, -34, 22, -23, 27, -12, 24, 0, 29, 12, 24, 23, 27, 34, 22, 43, 8, 45, -8, 35, -27, 22, -17, 0, -14, -22, -17),
            Hair.Short or Hair.Bun => Shape.Svg($"M-41 0C-46 -30 -24 -45 0 -44C24 -45 46 -30 41 0Q42 12 38 20Q36 34 25 31Q19 42 10 36Q1 44 -7 36Q-16 43 -24 31Q-35 34 -38 20Q-42 12 -41 0Z"),
            _ => Shape.Svg($"M-41 2C-46 -30 -24 -45 0 -44C24 -45 46 -30 41 2C41 20 32 32 18 33Q0 29 -18 33C-32 32 -41 20 -41 2Z"),
        };
        if (hair is null) return;
        pen.Fill(hair, HairColour, 7);
        // DrawWhorl puts pale translucent lines on Cocoa hair and shaded ones on other colours.
        if (Hair is Hair.Short or Hair.Bun or Hair.Fringe) DrawWhorl(pen);
        // Strands fan out downward: x = -22 starts at -15.4 and ends at -24.2, with the hair shape
        // passed along as their bound.
        if (Hair is Hair.Long or Hair.Bob or Hair.Locks or Hair.Braids)
            foreach (int x in new[] { -22, -2, 19 }) pen.Stroke(Shape.Curve(x * 0.7f, 6, x, 24, x * 1.1f, 56), Mix(HairColour, HairShade, 0.8f), 4, hair);
        if (Hair != Hair.Fringe) pen.Stroke(Shape.Arc(-31, -13, -27, -30, -10, -34), Clear(Light(HairColour), 0.4f), 5.5f, hair);
    }

    /// <summary>Short hair runs down from the crown to the nape.</summary>
    void DrawWhorl(Pen pen) => pen.Stroke(Shape.Svg($"M-8 -28Q-22 -14 -26 8M-3 -28Q-9 -8 -9 16M3 -28Q8 -8 8 16M8 -28Q22 -14 25 8"),
        HairColour == Cocoa ? Clear(Light(HairColour), 0.3f) : Mix(HairColour, HairShade, 0.8f), 4);
}
