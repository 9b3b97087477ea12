/*
 * Draws the headgear that needs no separate front view, choosing by Head. DrawHeadwear and
 * DrawHeadwearFromBehind both end in DrawHat for the kinds they don't handle themselves, the
 * latter with a slide of 0. The shapes are laid out around the head's middle with y downwards, so
 * a hat has negative y. Within each case the order of calls is the order of layers: later shapes
 * cover earlier ones.
 */
namespace Art;

public sealed partial record Figure
{
    /// <summary>What sits on top of the head and looks much the same from all sides.</summary>
    void DrawHat(Pen pen, float slide)
    {
        // There is no default: a Head without a case here, and without one in the callers, draws
        // nothing.
        switch (Head)
        {
            case Head.Band: pen.Fill(Shape.Svg($"M-43 -10Q0 -32 43 -10V-20Q0 -42 -43 -20Z"), HeadCloth, 3); break;
            case Head.Cap:
                pen.Piece(() =>
                {
                    pen.Fill(Shape.Svg($"M-42 -12C-44 -40 -20 -54 2 -53C28 -54 46 -38 42 -12Q0 -30 -42 -12Z"), HeadCloth, 6);
                    pen.Fill(Shape.Svg($"M-46 -8Q0 -30 46 -8V-19Q0 -42 -46 -19Z"), HeadEdge, 3);
                });
                break;
            case Head.Turban:
                pen.Piece(() =>
                {
                    pen.Fill(Shape.Blob(-46, -14, -44, -38, -16, -56, 20, -55, 46, -36, 46, -14, 24, -22, -24, -22), HeadCloth, 7);
                    pen.Stroke(Shape.Curve(-42, -20, -10, -30, 34, -46), Shade(HeadCloth), 4);
                    pen.Stroke(Shape.Curve(-36, -42, 0, -40, 44, -20), Shade(HeadCloth), 4);
                    // Only the jewel follows slide; the wound cloth keeps its place.
                    pen.Fill(Shape.Oval(4 + slide, -33, 6.5f, 8), HeadTrim ?? Pomegranate, 3);
                });
                break;
            case Head.Crown:
                pen.Piece(() =>
                {
                    pen.Fill(Shape.Round(3, -34, -26, -42, -62, -22, -46, 0, -70, 22, -46, 42, -62, 34, -26, 0, -32), Sun, 6);
                    pen.Mark(Shape.Oval(-18, -38, 4.6f, 5), Pomegranate);
                    pen.Mark(Shape.Oval(2, -40, 4.6f, 5), Lake);
                    pen.Mark(Shape.Oval(20, -38, 4.6f, 5), Pomegranate);
                });
                break;
            case Head.Goggles:
                pen.Piece(() =>
                {
                    pen.Fill(Shape.Svg($"M-43 -14Q0 -34 43 -14V-22Q0 -44 -43 -22Z"), Chestnut, 2);
                    foreach (int side in new[] { -1, 1 })
                    {
                        // The lenses move with slide while the strap stays: with a slide of 5 they
                        // sit at -9 and 19.
                        float x = side * 14 + slide;
                        pen.Fill(Shape.Oval(x, -29, 13, 11.5f), Straw, 3);
                        pen.Mark(Shape.Oval(x, -29, 8.5f, 7.5f), Sky);
                        pen.Mark(Shape.Oval(x - 3, -32, 3, 2.4f), Milk);
                    }
                });
                break;
            case Head.StrawHat:
                pen.Piece(() =>
                {
                    pen.Fill(Shape.Svg($"M-34 -18C-36 -46 -20 -60 2 -60C24 -60 38 -46 36 -18Z"), HeadCloth, 7);
                    pen.Stroke(Shape.Curve(-38, -27, 0, -34, 40, -27), HeadEdge, 9);
                });
                // The brim comes after the crown, so that it covers the crown's lower edge at y =
                // -18.
                pen.Fill(Shape.Svg($"M-64 -10C-66 -20 -40 -28 0 -28C40 -28 68 -20 66 -10C62 -2 40 -17 0 -17C-40 -17 -60 -2 -64 -10Z"), HeadCloth, 4);
                break;
            case Head.Mitre:
                pen.Piece(() =>
                {
                    SKPath hat = Shape.Svg($"M-40 -14C-44 -40 -42 -68 -28 -74Q2 -86 32 -74C44 -68 46 -40 42 -14Q0 -30 -40 -14Z");
                    pen.Fill(hat, HeadCloth, 8);
                    // The band's ends at 46 lie beyond the hat's sides, so the hat is handed along
                    // to bound it.
                    pen.Stroke(Shape.Curve(-46, -19, 0, -35, 46, -19), HeadEdge, 9, hat);
                });
                break;
            case Head.Wreath: DrawWreath(pen); break;
        }
    }

    void DrawWreath(Pen pen)
    {
        pen.Piece(() =>
        {
            // Nine leaves follow a parabola and turn with it: i = 0 gives (0, -31) upright, i = 4
            // gives (39.2, -14.2) turned by 36. Odd negative i leaves a remainder of -1, which
            // still counts as Meadow.
            for (int i = -4; i <= 4; i++)
                pen.At(i * 9.8f, -31 + i * i * 1.05f, 1, () => pen.Fill(Shape.Svg($"M-10 2Q-4 -10 10 -4Q4 8 -10 2Z"), i % 2 == 0 ? Olive : Meadow, 2), i * 9);
        });
        if (HeadCloth == Olive) return;                               // laurel has no flowers
        for (int i = -1; i <= 1; i++)
        {
            // The flowers lie on the leaves at x = -22, 2 and 26, the outer two 6 lower than the
            // middle one.
            float x = i * 24 + 2, y = -31 + i * i * 6;
            pen.Fill(Shape.Fluff(x, y, 7, 7, 5), HeadCloth, 2);
            pen.Mark(Shape.Oval(x, y, 3.4f, 3.4f), Sun);
        }
    }
}
