/*
 * Draws small things to be carried, such as a scroll, a purse, a harp or a toy, one static method
 * for each. The hand is at 0 and y grows downwards, so a negative y lies above the grip. Later
 * calls paint over earlier ones, so the order inside a method runs from back to front and hides
 * the joints. Where the shapes are laid out around another point, pen.At moves them as a whole to
 * suit the hand. No state is kept between calls.
 */
namespace Art;

public static partial class Held
{
    public static void Scroll(Pen pen) => pen.Piece(() =>
    {
        SKPath sheet = Shape.Box(-15, -34, 32, 50, 3);
        pen.Fill(sheet, Linen, 4);
        for (int i = 0; i < 3; i++) pen.Stroke(Shape.Curve(-8, -20 + i * 10, 10, -20 + i * 10), Clay, 3.6f, sheet);
        // The rollers are 5 wider than the sheet on both sides and come last, so they cover its
        // ends at -34 and 16.
        pen.Fill(Shape.Box(-20, -42, 42, 11, 5.5f), Sand, 3);
        pen.Fill(Shape.Box(-20, 12, 42, 11, 5.5f), Sand, 3);
    });

    public static void Tablets(Pen pen) => pen.At(6, -20, 1, () => pen.Piece(() =>
    {
        // Each x is the left edge of a tablet 26 wide: the first spans -22 to 4, the second 6 to
        // 32, with a gap of 2.
        foreach (float x in new[] { -22f, 6f })
        {
            // T mirrors the control point of the Q before it, so the right shoulder matches the
            // left.
            pen.Fill(Shape.Svg($"M{x} 26V-16Q{x} -32 {x + 13} -32T{x + 26} -16V26Z"), Mix(Linen, Sand, 0.5f), 5);
            for (int i = 0; i < 4; i++) pen.Stroke(Shape.Curve(x + 7, i * 10 - 14, x + 19, i * 10 - 14), Shade(Sand), 4);
        }
    }));

    public static void Purse(Pen pen) => pen.Piece(() =>
    {
        pen.Fill(Shape.Svg($"M-7 2C-26 10 -28 40 -8 42H10C30 40 26 10 9 2Z"), Brick, 6);
        pen.Fill(Shape.Box(-11, -2, 23, 8, 4), Sun, 2);
        pen.Mark(Shape.Oval(1, 25, 8, 8), Sun);
    });

    public static void Coins(Pen pen) => pen.Piece(() =>
    {
        foreach (var (x, y) in new[] { (-16f, -18f), (0f, -20f), (16f, -18f), (-8f, -30f), (9f, -31f) }) pen.Fill(Shape.Oval(x, y, 10, 9), Sun, 3);
        // The dish begins at -13 and hides the lower rims of the coins, which reach down to -9.
        pen.Fill(Shape.Box(-32, -13, 64, 12, 6), Clay, 3);
    });

    /// <summary>Beads on wires, for counting.</summary>
    public static void CountingBoard(Pen pen) => pen.At(4, -8, 1, () => pen.Piece(() =>
    {
        pen.Fill(Shape.Box(-26, -24, 52, 44, 6), Chestnut, 3);
        pen.Mark(Shape.Box(-20, -18, 40, 32, 3), Linen);
        SKColor[] beads = [Coral, Sun, Lake];
        // Beads with i above the row number are pushed 8 to the right. Row 0 has them at -13, 4
        // and 13, row 1 at -13, -4 and 13, row 2 at -13, -4 and 5, so one, two and three are
        // counted off. A further row needs a further colour in the array.
        for (int row = 0; row < 3; row++)
            for (int i = 0; i < 3; i++) pen.Mark(Shape.Oval(-13 + i * 9 + (i > row ? 8 : 0), -12 + row * 10, 4.4f, 4.4f), beads[row]);
    }));

    public static void Scales(Pen pen) => pen.Piece(() =>
    {
        pen.Fill(Shape.Tube(Shape.Svg($"M0 0V-16M-28 -12Q0 -22 28 -12M-28 -12L-38 16M-28 -12L-18 16M28 -12L18 16M28 -12L38 16"), 4.5f), Straw, 1);
        foreach (float x in new[] { -28f, 28f }) pen.Fill(Shape.Svg($"M{x - 15} 14H{x + 15}Q{x + 10} 28 {x} 28Q{x - 10} 28 {x - 15} 14Z"), Sun, 3);
    });

    public static void Pearl(Pen pen)
    {
        pen.Fill(Shape.Oval(0, -20, 17, 17), Silver, 6);
        pen.Mark(Shape.Oval(-6, -26, 4.5f, 4), Milk);
    }

    public static void Gift(Pen pen) => pen.Piece(() =>
    {
        pen.Fill(Shape.Box(-19, -26, 38, 30, 5), Sun, 5);
        pen.Fill(Shape.Svg($"M-22 -24Q-22 -40 0 -40Q22 -40 22 -24Z"), Apricot, 4);
        pen.Fill(Shape.Oval(0, -22, 6, 7), Pomegranate, 2);
    });

    public static void Harp(Pen pen) => pen.At(8, -14, 1, () => pen.Piece(() =>
    {
        // The strings get shorter to the right, from 54 down to 39, and come before the frame so
        // that it can cover their ends.
        for (int i = 0; i < 4; i++) pen.Stroke(Shape.Curve(-14 + i * 9, -28 + i * 2, -14 + i * 9, 26 - i * 3), Milk, 3.4f);
        pen.Fill(Shape.Tube(Shape.Svg($"M-20 28C-26 0 -26 -18 -18 -34C-4 -24 10 -30 20 -40C30 -6 18 20 -20 28Z"), 8), Straw, 2.5f);
    }));

    /// <summary>
    /// The move by 0 changes nothing; pen.At is needed here for its last argument, the turn of 24.
    /// </summary>
    public static void Flute(Pen pen) => pen.At(0, 0, 1, () => pen.Piece(() =>
    {
        pen.Fill(Shape.Box(-4, -40, 10, 58, 5), Clay, 2.5f);
        for (int i = 0; i < 3; i++) pen.Mark(Shape.Oval(1, -30 + i * 9, 2.4f, 2.4f), Cocoa);
    }), 24);

    public static void Drum(Pen pen) => pen.At(0, 14, 1, () => pen.Piece(() =>
    {
        SKPath drum = Shape.Svg($"M-24 -12Q0 -2 24 -12V18Q0 30 -24 18Z");
        pen.Fill(drum, Coral, 5);
        pen.Stroke(Shape.Svg($"M-24 -6L-12 22L0 0L12 22L24 -6"), Sun, 4, drum);
        // The skin is as wide as the body and comes last, because it has to cover the hollow upper
        // edge and the start of the zigzag.
        pen.Fill(Shape.Oval(0, -12, 24, 8), Linen, 2);
    }));

    /// <summary>A ram's horn to blow.</summary>
    public static void Horn(Pen pen) => pen.Piece(() =>
    {
        SKPath horn = Shape.Limb(-16, 14, 20, 22, 26, -34, 8, 27);
        pen.Fill(horn, Sand, 5);
        pen.Stroke(Shape.Curve(2, 6, 12, 24), Clay, 5, horn);
        pen.Mark(Shape.Oval(26, -39, 10, 6), Shade(Clay));
    });

    public static void Fish(Pen pen) => pen.At(0, 34, 1, () => pen.Piece(() =>
    {
        SKPath fish = Shape.Blob(0, -24, 15, -6, 15, 14, 0, 32, -15, 14, -15, -6);
        // The fish hangs head down. Its tail ends at -38, which the move by 34 brings to -4, right
        // at the hand.
        pen.Fill(Shape.Round(4, 0, -18, 15, -38, 0, -33, -15, -38), Lake, 3);
        pen.Fill(fish, Lake, 5);
        // The stripes run from -20 to 20 but the body is only 15 wide to each side; passing the
        // body as the last argument keeps them inside it.
        pen.Stroke(Shape.Curve(-20, -8, 0, -2, 20, -8), Sky, 4, fish);
        pen.Stroke(Shape.Curve(-20, 3, 0, 9, 20, 3), Sky, 4, fish);
        pen.Mark(Shape.Oval(6, 18, 3.8f, 4.4f), Cocoa);
        pen.Mark(Shape.Oval(5, 16.5f, 1.4f, 1.6f), Milk);
    }), -8);

    public static void Flower(Pen pen) => Flower(pen, Coral);

    public static void Lotus(Pen pen) => Flower(pen, Lilac);

    public static void FigBranch(Pen pen) => pen.Piece(() =>
    {
        pen.Fill(Shape.Tube(Shape.Svg($"M0 18C2 -10 -2 -30 8 -56"), 6), Chestnut, 1.5f);
        // Each leaf starts at its own 0, so after the move to a point on the branch it turns
        // around its stalk.
        foreach (var (x, y, turn) in new[] { (4f, -52f, -30f), (0f, -30f, -130f), (2f, -34f, 20f) })
            pen.At(x, y, 1, () => pen.Fill(Shape.Svg($"M0 0C6 -18 24 -18 34 0C24 14 8 14 0 0Z"), Olive, 4), turn);
        pen.Fill(Shape.Drop(-9, -8, 9), Plum, 3);
    });

    public static void BlossomingRod(Pen pen) => pen.Piece(() =>
    {
        pen.Fill(Shape.Limb(0, 62, 2, -10, 0, -84, 8, 8), Chestnut, 2);
        // The last blossom, at -92, sits over the tip of the rod at -84 and hides it.
        foreach (var (x, y) in new[] { (-11f, -58f), (10f, -72f), (0f, -92f) })
        {
            pen.Fill(Shape.Fluff(x, y, 9, 9, 5), Rose, 2.5f);
            pen.Mark(Shape.Oval(x, y, 3.4f, 3.4f), Sun);
        }
    });

    public static void Hay(Pen pen) => pen.At(4, -12, 1, () => pen.Piece(() =>
    {
        pen.Fill(Shape.Svg($"M-26 -34L-12 -40L0 -36L12 -42L26 -34L12 0L26 34L0 38L-26 34L-12 0Z"), Sun, 6);
        // The band is 30 wide where the sheaf narrows to 24, so it sticks out a little like a tied
        // cord.
        pen.Fill(Shape.Box(-15, -6, 30, 11, 5), Brick, 2);
    }));

    public static void Stone(Pen pen) => pen.Fill(Shape.Round(9, -24, -2, -20, -30, 6, -38, 26, -24, 24, -2), Mix(Sand, Plum, 0.28f), 6);

    /// <summary>A toy animal on wheels.</summary>
    public static void ToyLamb(Pen pen) => pen.Piece(() =>
    {
        foreach (float x in new[] { -13f, 13f }) pen.Fill(Shape.Oval(x, 4, 7, 7), Coral, 2);
        pen.Fill(Shape.Fluff(0, -13, 21, 14, 8), Milk, 4);
        pen.Fill(Shape.Oval(19, -22, 10, 10), Honey, 3);
        pen.Mark(Shape.Oval(21, -23, 2.4f, 3.2f), Cocoa);
    });

    /// <summary>
    /// The move by 32 puts the hand on the neck: 0 is -32 in the flask's own measure, and the neck
    /// runs from -44 to -24.
    /// </summary>
    public static void Flask(Pen pen) => pen.At(0, 32, 1, () => pen.Piece(() =>
    {
        SKPath flask = Shape.Svg($"M-7 -44H7V-24L22 2Q26 12 14 12H-14Q-26 12 -22 2L-7 -24Z");
        pen.Fill(flask, Mint, 0);
        // The liquid is drawn far too wide, from -40 to 40, and cut to the flask, so only its wavy
        // top has to be right.
        pen.Inlay(Shape.Svg($"M-40 -10Q-10 -17 0 -10T40 -10V30H-40Z"), Meadow, flask, 5);
        pen.Mark(Shape.Oval(-4, 0, 3.5f, 3.5f), Mint, flask);
        pen.Mark(Shape.Oval(7, -5, 2.6f, 2.6f), Mint, flask);
        pen.Fill(Shape.Box(-10, -49, 20, 8, 4), Milk, 2);
    }));

    public static void DroopingFlower(Pen pen) => pen.Piece(() =>
    {
        pen.Fill(Shape.Tube(Shape.Svg($"M0 16Q-2 -34 16 -34Q26 -32 26 -20"), 5), Olive, 1);
        // The bloom covers the end of the stem at -20. Its heart sits 4 below the middle, which
        // makes the flower look down.
        pen.Fill(Shape.Fluff(27, -10, 12, 12, 6), Rose, 4);
        pen.Mark(Shape.Oval(27, -6, 5, 5), Straw);
    });

    public static void ToyBoat(Pen pen) => pen.Piece(() =>
    {
        pen.Fill(Shape.Box(-2.5f, -50, 6, 40, 2), Chestnut, 1);
        pen.Fill(Shape.Svg($"M4 -48Q26 -34 24 -18H4Z"), Milk, 4);
        // The hull begins at -14 and hides the foot of the mast, which ends at -10.
        pen.Fill(Shape.Svg($"M-26 -14H28Q24 8 12 8H-12Q-22 8 -26 -14Z"), Coral, 4);
    });

    /// <summary>
    /// Shared by Flower and Lotus, which differ only in the colour of the petals. The stem ends at
    /// -34, under the petals around -42, so the bloom must be painted after it.
    /// </summary>
    static void Flower(Pen pen, SKColor colour) => pen.Piece(() =>
    {
        pen.Fill(Shape.Tube(Shape.Svg($"M0 16Q4 -10 0 -34"), 5), Olive, 1);
        pen.Fill(Shape.Svg($"M1 -6Q16 -20 22 -8Q12 2 1 -2Z"), Olive, 2);
        pen.Fill(Shape.Fluff(0, -42, 14, 14, 6), colour, 4);
        pen.Mark(Shape.Oval(0, -42, 6, 6), Sun);
    });
}
