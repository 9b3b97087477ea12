/*
 * Holds the drawings for the climb as shared static pictures, each around its own origin with y
 * pointing down. Short ones are drawn in place, longer ones in a method of their own. What is
 * marked later covers what came before, so the order of the strokes matters throughout.
 */
namespace Kelmo.Games.GraoMostarda1;

/// <summary>What moves on the tree, and what is on its icon.</summary>
static class Pictures
{
    public static readonly Grumo Climber = Animals.Grumo with { Mischief = Mischief.Lift, Temper = Temper.Angry };

    /// <summary>
    /// One snake lends its head to both the body on the branch and the warning sign, so a change of
    /// colour or temper shows in both.
    /// </summary>
    static readonly Snake snake = new(Coral) { Temper = Temper.Sly };

    public static readonly Picture
        Snake = Pen.Draw(DrawSnake),
        Shield = Pen.Draw(pen =>
        {
            // Two faint discs, the smaller on the larger, add up to a light that grows stronger
            // towards the shield.
            pen.Mark(Shape.Oval(0, 0, 84, 84), Clear(Sun, 0.22f));
            pen.Mark(Shape.Oval(0, 0, 66, 66), Clear(Sun, 0.3f));
            pen.At(0, 58, 1.02f, () => Things.Shield(pen, Denim));
        }),
        /// <summary>A snake is about to come down here: the point says where.</summary>
        Warning = Pen.Draw(pen =>
        {
            // The point is at (0, 66). The round part has a radius of 46 and its centre almost at
            // the origin, since from y = 40 it lies √(46² - 22²) = 40.4 further up; so the head
            // drawn near 0 sits in its middle.
            SKPath sign = Shape.Svg($"M0 66L22 40A46 46 0 1 0 -22 40Z");
            pen.Fill(sign, Milk, 18);                                 // not golden: that is what seeds and shields are
            pen.Stroke(sign, Pomegranate, 9);
            pen.At(-4, 0, 0.95f, () => snake.DrawHead(pen));
        }),
        Glow = Pen.Draw(pen => { foreach (int radius in new[] { 84, 62, 44 }) pen.Mark(Shape.Oval(0, 0, radius, radius), Clear(Sun, 0.25f)); }),
        /// <summary>A round grain in its heap of earth. It has just begun to grow.</summary>
        Seed = Pen.Draw(DrawSeed),
        MustardTree = Pen.Draw(Things.MustardTree),
        /// <summary>Behind the branch that she holds.</summary>
        Held = Pen.Draw(pen =>
        {
            // A pale band with a narrower, brighter one on it, both see-through, so that the tree
            // still shows.
            pen.Mark(Shape.Box(-46, -380, 92, 760, 0), Clear(Mix(Mint, Milk, 0.5f), 0.35f));
            pen.Mark(Shape.Box(-30, -380, 60, 760, 0), Clear(Milk, 0.5f));
        }),
        Track = Pen.Draw(pen => DrawHand(pen, Sun)),
        /// <summary>Upwards!</summary>
        Speed = Pen.Draw(pen =>
        {
            // The tail fades from 0.85 at the arrow to nothing at its lower end.
            pen.Gradient(Shape.Svg($"M-9 -50H9L4 90H-4Z"), -50, 90, Clear(Milk, 0.85f), Clear(Milk, 0));
            pen.Mark(Shape.Round(4, 0, -92, 30, -46, -30, -46), Clear(Milk, 0.85f));
        }),
        GameIcon = Pen.Draw(pen =>
        {
            SKPath window = Shape.Oval(0, 0, 100, 100);
            pen.Gradient(window, -100, 100, Night, Plum, Apricot);
            pen.Inside(window, () =>
            {
                foreach (var (x, y, size) in new[] { (-64f, -46f, 11f), (60, -62, 13), (-30, -82, 9) }) pen.Mark(Shape.Star(x, y, size, 0.4f, 4, 0.1f), Sun);
                pen.Fill(Shape.Tube(Shape.Curve(-4, -76, 4, -30, -6, 30, 2, 76), 42), Clay, 7);
                foreach (var (x, y, turn) in new[] { (50f, 50f, 50f), (-50, 40, -50), (48, -8, 34) }) pen.At(x, y, 0.7f, () => Growing.Leaf(pen, Meadow), turn);
            });
            pen.Stroke(window, Cocoa, 6);
            // Drawn outside the clipped window and after its edge, so that Nuva may reach over the
            // rim, while trunk and leaves are cut off by it.
            pen.At(0, 92, 1.05f, () => Cast.Nuva.Draw(pen, Pose.Climb(0.2f), shadow: false));
        });

    /// <summary>Head down, wound around its branch.</summary>
    static void DrawSnake(Pen pen)
    {
        pen.Piece(() =>
        {
            // The line ends at (-6, 50), and the head is put at (-6, 62) after it, so it covers
            // the end of the tube. Whoever bends the body has to move the head along.
            SKPath body = Shape.Tube(Shape.Svg($"M6 -92C40 -84 46 -58 8 -50S-46 -28 -6 -16S46 4 10 22S-16 40 -6 50"), 25);
            pen.Fill(body, Coral, 7);
            foreach (var (x, y) in new[] { (34f, -70f), (4, -49), (-30, -33), (2, -14), (34, 5), (6, 24) }) pen.Mark(Shape.Oval(x, y, 6.5f, 6.5f), Sun, body);
        });
        pen.At(-6, 62, 1.25f, () => snake.DrawHead(pen), 68);
    }

    static void DrawSeed(Pen pen)
    {
        pen.Piece(() =>
        {
            SKPath earth = Shape.Svg($"M-78 46C-62 14 -34 4 0 4S62 14 78 46Z");
            pen.Fill(earth, Chestnut, 7);
            foreach (var (x, y) in new[] { (-44f, 34f), (-20, 24), (26, 26), (48, 36) }) pen.Mark(Shape.Oval(x, y, 6, 4), Clear(Sand, 0.5f), earth);
        });
        SKPath stalk = Shape.Curve(0, -30, -3, -44, 2, -58);
        // The darker stroke of 13 under the green one of 6 leaves an outline of 3.5 on either
        // side.
        pen.Stroke(stalk, Pal.Line(Meadow), 13);
        pen.Stroke(stalk, Meadow, 6);
        foreach (int side in new[] { -1, 1 }) pen.At(2, -56, 0.55f, () => Growing.Leaf(pen, Meadow), side * 62);
        pen.Piece(() =>
        {
            // Comes after the stalk to hide its foot: the grain reaches up to -33, and the stalk
            // begins at -30.
            pen.Fill(Shape.Oval(0, -8, 27, 25), Sun, 7);
            pen.Mark(Shape.Oval(-9, -17, 7, 5), Clear(Milk, 0.8f));
        });
    }

    /// <summary>Nuva's hand has been here.</summary>
    static void DrawHand(Pen pen, SKColor colour)
    {
        // Palm and four fingers lie evenly around x = 0, so one print does for either hand.
        pen.Mark(Shape.Oval(0, 6, 12, 11), colour);
        foreach (var (x, y) in new[] { (-14f, -5f), (-5, -13), (5, -13), (14, -5) }) pen.Mark(Shape.Oval(x, y, 4.5f, 6.5f), colour);
    }
}
