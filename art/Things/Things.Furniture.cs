/*
 * Draws furniture in local coordinates, where y 0 is the floor and negative y goes up, so a caller
 * places a piece by its feet. Shapes are painted onto the given pen from back to front, and the
 * order of the statements alone decides what covers what. ChildInManger works through Manger,
 * whose callback runs between the hay and the front planks. FeastTable and Throne set smaller
 * drawings in place with pen.At.
 */
namespace Art;

public static partial class Things
{
    /// <summary>The crib in the stable, full of hay.</summary>
    public static void Manger(Pen pen) => Manger(pen, null);

    /// <param name="inside">Draws who lies on the hay, around (0, -80).</param>
    public static void Manger(Pen pen, Action? inside)
    {
        pen.Shadow(0, 0, 82);
        // The legs cross: side -1 runs from x -58 below to x 30 above, side 1 from 58 to -30.
        foreach (int side in new[] { -1, 1 }) Rod(pen, $"M{side * 58} -4L{side * -30} -60", Chestnut, 12);
        pen.Fill(Shape.Fluff(0, -72, 72, 17, 12), Sun, 5);
        // Runs after the hay and before the planks, so the figure lies on the hay and the trough's
        // front covers its lower part. With null only the hay is there.
        inside?.Invoke();
        pen.Piece(() => Planks(pen, Shape.Round(6, -84, -72, 84, -72, 64, -26, -64, -26), Clay, -50));
    }

    /// <summary>The child in the manger.</summary>
    public static void ChildInManger(Pen pen) => Manger(pen, () =>
    {
        pen.Glow(-22, -92, 74, Sun);
        pen.Fill(Shape.Blob(-16, -70, -12, -92, 20, -98, 52, -86, 58, -68), Milk, 6);
        // The face is laid out around this centre, x -24: the cheeks sit 10 to either side, so
        // head and face have to be moved together.
        pen.Fill(Shape.Oval(-24, -90, 21, 20), Honey, 5);
        pen.Cheek(-34, -84, 4.5f);
        pen.Cheek(-14, -84, 4.5f);
        pen.Eyes(-24, -91, 8, 4, Temper.Asleep, false);
        pen.Mouth(-24, -82, 9, Temper.Happy, 3.4f);
    });

    public static void Table(Pen pen)
    {
        pen.Shadow(0, 0, 100);
        foreach (float x in new[] { -78f, 64f }) pen.Fill(Shape.Box(x, -66, 14, 66, 5), Chestnut, 3);
        pen.Piece(() => Planks(pen, Shape.Box(-104, -82, 208, 22, 8), Clay));
    }

    /// <summary>A long table with a white cloth, set for a feast.</summary>
    public static void FeastTable(Pen pen)
    {
        pen.Shadow(0, 0, 170);
        // The food stands at y -84, 4 below the top edge of the cloth at -88. The cloth is drawn
        // afterwards and hides the feet.
        pen.At(-112, -84, 0.62f, () => Goblet(pen));
        pen.At(-58, -84, 0.8f, () => Loaf(pen));
        pen.At(6, -84, 0.56f, () => Cake(pen));
        pen.At(66, -84, 0.62f, () => Fruit(pen, Apricot));
        pen.At(114, -84, 0.62f, () => Goblet(pen));
        pen.Piece(() =>
        {
            // The hem goes back from x 166 to -166 in eight scallops, each about 41 wide.
            SKPath cloth = Shape.Svg($"M-160 -88H160L166 -6Q145 8 124 -6Q104 8 83 -6Q62 8 41 -6Q20 8 0 -6Q-20 8 -41 -6Q-62 8 -83 -6Q-104 8 -124 -6Q-145 8 -166 -6Z");
            pen.Fill(cloth, Milk, 8);
            pen.Stroke(Shape.Curve(-170, -26, 170, -26), Coral, 8, cloth);
        });
    }

    public static void Chair(Pen pen)
    {
        pen.Shadow(0, 0, 40);
        pen.Fill(Shape.Box(-34, -124, 14, 122, 6), Clay, 3);
        pen.Fill(Shape.Box(24, -52, 12, 52, 5), Clay, 3);
        pen.Piece(() =>
        {
            pen.Fill(Shape.Box(-38, -128, 22, 52, 8), Straw, 4);
            pen.Fill(Shape.Box(-40, -62, 82, 17, 7), Straw, 4);
        });
    }

    public static void Throne(Pen pen)
    {
        pen.Shadow(0, 0, 76);
        pen.Piece(() =>
        {
            SKPath back = Shape.Svg($"M-50 -40V-150Q-50 -186 0 -198Q50 -186 50 -150V-40Z");
            pen.Fill(back, Sun, 8);
            pen.Inlay(Shape.Svg($"M-34 -40V-144Q-34 -168 0 -176Q34 -168 34 -144V-40Z"), Pomegranate, back, 6);
        });
        pen.Fill(Shape.Star(0, -204, 20), Sun, 3);
        pen.Fill(Shape.Box(-56, -78, 112, 26, 10), Pomegranate, 5);
        pen.Fill(Shape.Box(-60, -56, 120, 56, 7), Sun, 7);
        foreach (int side in new[] { -1, 1 })
        {
            pen.Fill(Shape.Box(side * 62 - 12, -104, 24, 104, 8), Sun, 5);
            pen.At(side * 62, -110, 0.42f, () => Animals.Lion.DrawHead(pen));
        }
    }

    public static void Bed(Pen pen)
    {
        pen.Shadow(0, 0, 124);
        // The sign of x picks the height: the post at -116 is 92 tall for the head end, the one at
        // 102 only 64.
        foreach (float x in new[] { -116f, 102f }) pen.Fill(Shape.Box(x, x < 0 ? -92 : -64, 15, x < 0 ? 92 : 64, 6), Chestnut, 3);
        pen.Fill(Shape.Box(-106, -44, 212, 24, 6), Clay, 4);
        // Reaches to x -42, and the blanket starts at -52, so the blanket has to come later to lie
        // over the pillow.
        pen.Fill(Shape.Box(-100, -70, 58, 30, 13), Milk, 5);
        pen.Piece(() =>
        {
            SKPath blanket = Shape.Svg($"M-52 -64Q20 -76 104 -62V-24Q20 -16 -52 -24Z");
            pen.Fill(blanket, Denim, 7);
            foreach (float x in new[] { -26f, 14f, 54f }) pen.Stroke(Shape.Curve(x, -80, x + 4, -10), Sky, 8, blanket);
        });
    }
}
