/*
 * Draws tools, weapons and other gear as they lie in a hand, each with a static method that paints
 * at once and keeps nothing. The hand is at 0, up is negative, and a shaft that begins at 62
 * stands on the ground. Shafts are mostly a line thickened by Shape.Tube, and the part that does
 * the work is painted over the end of it. Spade, Hoe and Rake hand only a head and its colour to
 * Tool, and BlueShield picks a colour for Shield.
 */
namespace Art;

/// <summary>Things in a hand, which is at 0. Long ones reach the ground, 62 below a hand that hangs down.</summary>
public static partial class Held
{
    public static void Crook(Pen pen) => pen.Fill(Shape.Tube(Shape.Svg($"M0 62V-70C0 -98 34 -98 32 -72Q30 -62 20 -64"), 7.5f), Clay, 2.5f);

    public static void Staff(Pen pen) => pen.Fill(Shape.Limb(0, 62, 3, -20, 0, -92, 8, 12), Chestnut, 2.5f);

    public static void WalkingStick(Pen pen) => pen.Fill(Shape.Tube(Shape.Svg($"M2 62L0 -8Q0 -22 -16 -16"), 7.5f), Chestnut, 2.5f);

    public static void Spear(Pen pen) => pen.Piece(() =>
    {
        pen.Fill(Shape.Tube(Shape.Svg($"M0 88V-86"), 6.5f), Chestnut, 2);
        // The blade reaches down to -82 and the shaft up to -86, so those 4 units of overlap hide
        // the joint.
        pen.Fill(Shape.Round(3, 0, -122, 12, -96, 0, -82, -12, -96), Silver, 4);
    });

    public static void Sceptre(Pen pen) => pen.Piece(() =>
    {
        pen.Fill(Shape.Tube(Shape.Svg($"M0 30V-40"), 6), Straw, 2);
        pen.Fill(Shape.Star(0, -54, 17), Sun, 3);
    });

    public static void Oar(Pen pen) => pen.Piece(() =>
    {
        pen.Fill(Shape.Tube(Shape.Svg($"M0 60V-60"), 7), Clay, 2);
        // The blade starts at -52, below the shaft's end at -60, and has to come after it to cover
        // that end.
        pen.Fill(Shape.Blob(0, -52, -14, -72, -13, -100, 0, -110, 13, -100, 14, -72), Straw, 5);
        pen.Stroke(Shape.Curve(0, -66, 0, -96), Shade(Straw), 4);
    });

    public static void Spade(Pen pen) => Tool(pen, Shape.Svg($"M-14 -98Q0 -104 14 -98V-76Q12 -58 0 -54Q-12 -58 -14 -76Z"), Silver);

    public static void Hoe(Pen pen) => Tool(pen, Shape.Round(4, -6, -92, 34, -92, 40, -68, 24, -76, -6, -80), Silver);

    /// <summary>
    /// One closed outline: over the curved back, then from right to left around four prongs, each 8
    /// wide at its tip and rounded below -66. The line break within the string counts as a plain
    /// space in path data.
    /// </summary>
    public static void Rake(Pen pen) => Tool(pen, Shape.Svg($"""
        M-28 -90Q0 -98 28 -90L30 -66Q26 -62 22 -66L20 -79L8 -81V-66Q4 -62 0 -66V-81
        L-4 -82L-8 -81V-66Q-12 -62 -16 -66L-18 -79L-22 -66Q-28 -62 -30 -66Z
        """), Straw);

    public static void Sickle(Pen pen) => pen.Piece(() =>
    {
        pen.Fill(Shape.Svg($"M-3 -16C-12 -50 12 -72 40 -58C16 -58 6 -40 7 -16Z"), Silver, 4);
        // The handle reaches up to -20 and so covers the root of the blade at -16.
        pen.Fill(Shape.Box(-5, -20, 11, 34, 5), Chestnut, 2);
    });

    public static void Hammer(Pen pen) => pen.Piece(() =>
    {
        pen.Fill(Shape.Box(-4.5f, -44, 9, 62, 4), Clay, 2);
        pen.Fill(Shape.Round(4, -20, -58, 18, -58, 22, -38, -20, -38), Heather, 4);
    });

    public static void Saw(Pen pen) => pen.Piece(() =>
    {
        // After the corner radius come pairs of x and y. The back is straight; on the other edge x
        // jumps between 0 and -6 every 6 units, which gives a tooth every 12, with tips at -58,
        // -46, -34 and -22.
        pen.Fill(Shape.Round(2, -4, -12, 10, -12, 14, -70, 4, -72, 0, -64, -6, -58, 0, -52, -6, -46, 0, -40, -6, -34, 0, -28, -6, -22), Silver, 3);
        pen.Fill(Shape.Box(-10, -16, 24, 26, 9), Brick, 3);
    });

    public static void Knife(Pen pen) => pen.Piece(() =>                 // a pruning knife: short, bent and blunt
    {
        pen.Fill(Shape.Svg($"M-4 -12C-6 -30 6 -42 22 -36C12 -32 8 -24 7 -12Z"), Silver, 3);
        pen.Fill(Shape.Box(-5, -16, 12, 28, 5), Chestnut, 2);
    });

    public static void Shield(Pen pen, SKColor colour) => pen.Piece(() =>
    {
        SKPath shield = Shape.Oval(4, -2, 31, 34);
        pen.Fill(shield, colour, 7);
        // Both radii are 8 less than those of the shield, so the ring keeps an even distance from
        // the rim.
        pen.Stroke(Shape.Oval(4, -2, 23, 26), Light(colour), 5);
        pen.Fill(Shape.Oval(4, -2, 9, 9), Straw, 2.5f);
    });

    public static void BlueShield(Pen pen) => Shield(pen, Denim);

    public static void Sling(Pen pen) => pen.Piece(() =>
    {
        pen.Fill(Shape.Tube(Shape.Svg($"M-3 0C-14 20 -12 40 -4 50M3 0C18 18 18 38 8 50"), 4.5f), Chestnut, 1);
        pen.Fill(Shape.Svg($"M-12 44Q2 52 16 44Q14 62 2 62Q-10 62 -12 44Z"), Clay, 3);
        // The stone comes last because it lies in the pouch, which in turn hides the ends of the
        // cords.
        pen.Fill(Shape.Oval(2, 46, 8.5f, 7.5f), Heather, 3);
    });

    public static void Torch(Pen pen) => pen.Piece(() =>
    {
        pen.Fill(Shape.Limb(0, 28, 0, 0, 0, -34, 7, 12), Chestnut, 2);
        pen.Fill(Shape.Drop(0, -50, 17), Apricot, 4);
        pen.Mark(Shape.Drop(0, -46, 9), Sun);
    });

    public static void Rope(Pen pen) => pen.Piece(() =>
    {
        pen.Fill(Shape.Tube(Shape.Oval(0, 18, 17, 20), 8), Straw, 2);
        pen.Fill(Shape.Tube(Shape.Oval(6, 20, 17, 20), 8), Sand, 2);
        // The binding spans -6 to 6 and holds both coils together where their tops, at -2 and 0,
        // lie side by side.
        pen.Fill(Shape.Box(-10, -6, 22, 12, 5), Straw, 2);
    });

    public static void Keys(Pen pen) => pen.Piece(() =>
    {
        pen.Fill(Shape.Tube(Shape.Oval(0, 10, 14, 14), 5.5f), Straw, 1.5f);
        // Both keys turn around 22, near the lowest point of the ring, so they seem to hang from
        // it. The sign of the turn also picks the colour.
        foreach (float turn in new[] { 24f, -14f })
            pen.At(0, 22, 1, () => pen.Fill(Shape.Svg($"M-8 0A8 8 0 1 1 5 7V32H14V40H-4V7A8 8 0 0 1 -8 0Z"), turn > 0 ? Sun : Clay, 2.5f), turn);
    });

    public static void Net(Pen pen) => pen.Piece(() =>
    {
        SKPath net = Shape.Svg($"M-6 -4C-34 14 -36 46 -18 62Q2 70 22 62C38 44 34 14 8 -4Z");
        pen.Fill(net, Sand, 5);
        // Seven lines each way, 15 apart. For i = 0 they cross from -34 to 34 and back; the outer
        // ones leave the net, whose path cuts them off.
        for (int i = -3; i <= 3; i++)
        {
            pen.Stroke(Shape.Curve(i * 15 - 34, 0, i * 15 + 34, 66), Clay, 3.4f, net);
            pen.Stroke(Shape.Curve(i * 15 + 34, 0, i * 15 - 34, 66), Clay, 3.4f, net);
        }
    });

    public static void Ladder(Pen pen) => pen.Piece(() =>
    {
        // Rungs sit at -96, -70, -44, -18, 8 and 34. They end exactly at the middle of the rails,
        // which are painted afterwards and cover the ends.
        for (int i = 0; i < 6; i++) pen.Fill(Shape.Box(-12, -96 + i * 26, 26, 6, 3), Straw, 1.5f);
        foreach (float x in new[] { -12f, 14 }) pen.Fill(Shape.Tube(Shape.Svg($"M{x} 60V-104"), 6.5f), Clay, 2);
    });

    public static void RedCord(Pen pen) => pen.Piece(() =>
    {
        pen.Fill(Shape.Tube(Shape.Svg($"M0 -4C-16 12 16 22 0 38C-8 46 -4 54 4 58"), 7), Pomegranate, 2);
        pen.Fill(Shape.Tube(Shape.Oval(0, -2, 9, 9), 6), Pomegranate, 2);
    });

    /// <summary>
    /// The shaft runs from the ground at 62 up to -78. A head must therefore be laid out in the
    /// hand's measure, around that upper end, not around its own middle.
    /// </summary>
    static void Tool(Pen pen, SKPath head, SKColor colour) => pen.Piece(() =>
    {
        pen.Fill(Shape.Tube(Shape.Svg($"M0 62V-78"), 7), Clay, 2);
        pen.Fill(head, colour, 4);
    });
}
