/*
 * Draws what covers the head, once for the front or side view and once for the view from behind.
 * DrawHeadwear and DrawHeadwearFromBehind each switch on Head, draw the cloths, the hood and the
 * helmets with outlines of their own, and leave the rest to DrawHat. DrawStripes and DrawPlume
 * serve both views, so a change there shows on both sides. HeadCloth gives the main colour of the
 * cloths, and HeadEdge that of their borders and stripes.
 */
namespace Art;

public sealed partial record Figure
{
    /// <summary>
    /// The headwear's own trim wins, then the trim of the clothes, and last a shade of the cloth,
    /// so there is an edge colour even when both trims are null.
    /// </summary>
    SKColor HeadEdge => HeadTrim ?? Trim ?? Shade(HeadCloth);

    /// <summary>
    /// slide moves the middle of the face opening, by half its value for veil and hood; aside
    /// widens the cloth on the left.
    /// </summary>
    void DrawHeadwear(Pen pen, float slide, float aside)
    {
        float back = aside * 14;                                      // seen from the side, a cloth covers more of the cheek
        switch (Head)
        {
            case Head.Cloth or Head.Striped:
                pen.Piece(() =>
                {
                    // The inner edge moves by all of back, the outer lower corner by 0.6 of it.
                    // With aside = 0.5, back is 7: the inner edge goes from -34 to -27 and the
                    // corner from -44 to -39.8, so the cloth grows wider over the cheek.
                    SKPath cloth = Shape.Svg($"""
                        M{-44 + back * 0.6f} 20C-53 -28 -30 -48 2 -47C32 -48 52 -28 45 16C42 18 38 10 37 -2C30 -20 {-28 + back} -20 {-34 + back} -2
                        C{-34 + back} 10 {-40 + back} 24 {-44 + back * 0.6f} 20Z
                        """);
                    pen.Fill(cloth, HeadCloth, 6);
                    if (Head == Head.Striped) DrawStripes(pen, cloth);
                    // Comes last, so that the band across the forehead lies over the stripes.
                    pen.Stroke(Shape.Curve(-44, -11, -24, -21, 2, -24, 28, -21, 44, -11), HeadEdge, 8);
                });
                break;
            case Head.Veil:
                pen.Piece(() =>
                {
                    pen.Fill(Shape.Svg($"""
                        M-45 34C-54 -26 -30 -49 2 -48C32 -49 53 -26 44 32C42 38 37 36 38 22C42 -8 32 -30 {3 + slide * 0.5f} -30
                        C{-28 + back} -31 {-37 + back} -8 {-34 + back} 20C{-33 + back} 38 -42 42 -45 34Z
                        """), HeadCloth, 6);
                    // Follows the face opening of the veil about 2 units further out, with the
                    // same back and slide. Change both paths together, or the border leaves the
                    // edge.
                    pen.Stroke(Shape.Svg($"M{-36 + back} 22C{-39 + back} -8 {-28 + back} -33 {3 + slide * 0.5f} -32C33 -32 43 -8 40 22"), HeadEdge, 4.6f);
                });
                break;
            case Head.Hood:
                pen.Fill(Shape.Svg($"""
                    M-44 42C-58 -20 -34 -44 -8 -58Q2 -60 10 -52C40 -44 56 -20 44 42C36 46 34 36 37 20C42 -10 30 -26 {3 + slide * 0.5f} -27
                    C{-28 + back} -27 {-38 + back} -10 {-34 + back} 20C-32 36 -36 46 -44 42Z
                    """), HeadCloth, 8);
                break;
            case Head.Helmet or Head.Plumed: DrawHelmet(pen, back); break;
            default: DrawHat(pen, slide); break;
        }
    }

    void DrawHelmet(Pen pen, float back)
    {
        SKColor crest = HeadTrim ?? Pomegranate;
        // Crest or plume goes first, so that the helmet covers its root. Just Helmet and Plumed
        // get here, so the else means Plumed.
        if (Head == Head.Helmet) pen.Fill(Shape.Svg($"M-34 -34C-44 -66 10 -82 42 -48C44 -40 36 -36 30 -40L-10 -38Z"), crest, 7);
        else DrawPlume(pen, crest);
        pen.Piece(() =>
        {
            // Only the left cheek piece and the brow beside it move with back; the right side is
            // fixed.
            pen.Fill(Shape.Svg($"""
                M-46 26C-50 -30 -30 -49 2 -48C32 -49 50 -30 46 22Q40 34 31 24C32 12 37 2 36 -8Q0 -22 {-32 + back} -8
                C{-34 + back} 4 {-30 + back} 12 {-28 + back} 24Q{-36 + back * 0.5f} 38 -46 26Z
                """), Straw, 7);
            pen.Stroke(Shape.Curve(-43, -11, -20, -19, 2, -21, 24, -19, 43, -11), Mix(Straw, Brick, 0.45f), 7);
        });
    }

    /// <summary>A captain's: a brush of horsehair from ear to ear. Single feathers would look like a crown.</summary>
    static void DrawPlume(Pen pen, SKColor colour)
    {
        SKPath brush = Shape.Svg($"M-42 -26C-58 -66 -30 -84 0 -84C30 -84 58 -66 42 -26Q0 -50 -42 -26Z");
        pen.Fill(brush, colour, 7);
        // Seven hairs fan out, 9 apart at the root and 14 apart at the tip, with the brush handed
        // along to bound them.
        for (int i = -3; i <= 3; i++) pen.Stroke(Shape.Curve(i * 9, -46, i * 12, -64, i * 14, -80), Clear(Shade(colour), 0.8f), 4, brush);
    }

    void DrawStripes(Pen pen, SKPath cloth)
    {
        // The stripes spread from 9 apart at the top to 16 at the bottom. They run from -52 to 76,
        // past the hem of the front cloth and of the longer one behind, so they need cloth as
        // their bound.
        for (int i = -3; i <= 3; i++) pen.Stroke(Shape.Curve(i * 9, -52, i * 14, -26, i * 16, 76), HeadEdge, 6.5f, cloth);
    }

    void DrawHeadwearFromBehind(Pen pen)
    {
        switch (Head)
        {
            case Head.Cloth or Head.Striped or Head.Veil:
                SKPath cloth = Shape.Svg($"M-45 6C-50 -30 -30 -48 0 -48C30 -48 50 -30 45 6C50 30 56 44 50 62Q0 74 -50 62C-56 44 -50 30 -45 6Z");
                pen.Piece(() =>
                {
                    pen.Fill(cloth, HeadCloth, 9);
                    // Cloth without stripes gets three folds instead, which spread downwards: the
                    // right one goes from x = 19.2 at y = 16 to 28.8 at y = 62.
                    if (Head == Head.Striped) DrawStripes(pen, cloth);
                    else foreach (int x in new[] { -24, 0, 24 }) pen.Mark(Shape.Limb(x * 1.2f, 62, x, 40, x * 0.8f, 16, 7, 1.6f), Mix(HeadCloth, Shade(HeadCloth), 0.7f), cloth);
                    // One border is drawn, not both: across the head when WearsCloth holds,
                    // otherwise along the hem.
                    if (WearsCloth) pen.Stroke(Shape.Curve(-50, -14, 0, -8, 50, -14), HeadEdge, 8, cloth);
                    else pen.Stroke(Shape.Curve(-56, 58, 0, 66, 56, 58), HeadEdge, 5, cloth);
                });
                break;
            case Head.Hood: pen.Fill(Shape.Svg($"M-46 42C-58 -20 -34 -44 -8 -58Q2 -60 10 -52C40 -44 56 -20 46 42Q0 54 -46 42Z"), HeadCloth, 9); break;
            case Head.Helmet or Head.Plumed:
                // The plume stands behind the bowl and is drawn before it. The crest of a plain
                // helmet runs down the back to y = 18, so it must come after the bowl.
                if (Head == Head.Plumed) DrawPlume(pen, HeadTrim ?? Pomegranate);
                pen.Fill(Shape.Svg($"M-46 26C-50 -30 -30 -49 0 -48C30 -49 50 -30 46 26Q0 44 -46 26Z"), Straw, 8);
                if (Head == Head.Helmet) pen.Fill(Shape.Blob(-10, 12, -12, -30, -9, -62, 0, -70, 9, -62, 12, -30, 10, 12, 0, 18), HeadTrim ?? Pomegranate, 5);
                break;
            case Head.Band:
                pen.Piece(() => pen.Fill(Shape.Svg($"M-42 -10Q-30 12 0 14Q30 12 42 -10V0Q32 24 0 25Q-32 24 -42 0Z"), HeadCloth, 3));
                pen.Piece(() =>                                       // it comes down to the nape: straight across the head it looks like a blindfold
                {
                    // The two tails start at (0, 20), where the knot drawn next hides their ends.
                    foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Limb(0, 20, side * 7, 32, side * 11, 46, 7, 11), HeadCloth, 3);
                    pen.Fill(Shape.Oval(0, 20, 8, 8), HeadCloth, 2.5f);
                });
                break;
            // The strap sags in the middle here, while in DrawHat it arches upwards over the brow.
            case Head.Goggles: pen.Fill(Shape.Svg($"M-43 -18Q0 -8 43 -18V-9Q0 1 -43 -9Z"), Chestnut, 3); break;
            default: DrawHat(pen, 0); break;
        }
    }
}
