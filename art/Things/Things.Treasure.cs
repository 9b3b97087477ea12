/*
 * Draws treasure on a pen: jewels, coins, chests, shells and the gifts of the wise men. There is
 * no state between calls. Containers are built from back to front, so that the front wall, drawn
 * after the contents, hides their lower parts. The public coin and chest methods are thin calls to
 * a private Coin or Chest that takes the metal or whether the lid is open, so both variants change
 * together there. Loose coins lie around the origin; larger things stand on or near y 0.
 */
namespace Art;

public static partial class Things
{
    public static void Crown(Pen pen) => pen.Piece(() =>
    {
        SKPath crown = Shape.Round(4, -52, 0, -60, -56, -32, -34, 0, -74, 32, -34, 60, -56, 52, 0);
        pen.Fill(crown, Sun, 7);
        pen.Inlay(Shape.Box(-70, -17, 140, 30, 0), Straw, crown, 3);
        foreach (var (x, colour) in new[] { (-28f, Lake), (0f, Pomegranate), (28f, Lake) }) pen.Mark(Shape.Oval(x, -10, 6.5f, 5.5f), colour);
        // The balls sit 4 above the three points of the outline, at y -56, -74 and -56, and have
        // to follow if these move.
        foreach (var (x, y) in new[] { (-60f, -60f), (0f, -78f), (60f, -60f) }) pen.Fill(Shape.Oval(x, y, 7.5f, 7.5f), Coral, 2);
    });

    public static void Ring(Pen pen)
    {
        pen.Fill(Shape.Tube(Shape.Oval(0, -28, 26, 26), 10), Sun, 3);
        // The stone is drawn after the band and covers the top of its circle.
        pen.Fill(Shape.Round(4, -16, -72, 16, -72, 23, -60, 0, -44, -23, -60), Sky, 4);
        pen.Stroke(Shape.Svg($"M-9 -63H9"), Milk, 4);
    }

    public static void Coin(Pen pen) => Coin(pen, Sun);

    /// <summary>
    /// Rim and star take their colour from metal through Shade, so a new metal needs no more than a
    /// new argument.
    /// </summary>
    static void Coin(Pen pen, SKColor metal)
    {
        pen.Fill(Shape.Oval(0, 0, 32, 32), metal, 6);
        pen.Stroke(Shape.Oval(0, 0, 22, 22), Shade(metal), 4);
        pen.Mark(Shape.Star(0, 1, 13), Shade(metal));
        Gleam(pen, -17, -18, 6);
    }

    public static void SilverCoin(Pen pen) => Coin(pen, Silver);

    /// <summary>A coin with a letter, to collect a word.</summary>
    public static void LetterCoin(Pen pen, string letter)
    {
        pen.Fill(Shape.Oval(0, 0, 32, 32), Sun, 6);
        pen.Stroke(Shape.Oval(0, 0, 25, 25), Light(Sun), 4);
        // The text goes straight to the canvas at size 40, whatever its length, so the caller has
        // to keep it to about one letter for it to fit the coin, 64 across.
        new TextBlock(letter, new TextStyle(40, Brick, Weight.Bold)).Draw(pen.Canvas, 0, 0);
    }

    public static void PileOfCoins(Pen pen)
    {
        pen.Shadow(0, 0, 62);
        // The middle stack comes last, in front of the others. Coins rise by 11 and odd ones shift
        // right by 3: the sixth, i 5, lies at (3, -64) and, as the top one, gets the inner mark.
        // The lambda shares the loop's i, so it relies on pen.Piece running it before i moves on.
        foreach (var (x, count) in new[] { (-38f, 3), (38f, 4), (0f, 6) })
            for (int i = 0; i < count; i++)
                pen.Piece(() =>
                {
                    pen.Fill(Shape.Oval(x + i % 2 * 3, -9 - i * 11, 25, 10), Sun, 3);
                    if (i == count - 1) pen.Mark(Shape.Oval(x + i % 2 * 3, -11 - i * 11, 13, 4.5f), Straw);
                });
    }

    public static void MoneyBag(Pen pen)
    {
        pen.Shadow(0, 0, 44);
        pen.Piece(() =>
        {
            pen.Fill(Shape.Svg($"M-12 -66L-26 -90Q-12 -96 0 -90Q12 -96 26 -90L12 -66Z"), Clay, 4);
            pen.Fill(Shape.Svg($"M-14 -66C-52 -50 -54 0 -22 0H22C54 0 52 -50 14 -66Z"), Clay, 8);
            pen.Fill(Shape.Box(-20, -73, 40, 11, 5), Sun, 3);
        });
        // Half size makes the coin 32 across, centred on the belly of the bag.
        pen.At(0, -30, 0.5f, () => Coin(pen));
    }

    public static void TreasureChest(Pen pen) => Chest(pen, open: false);

    public static void OpenChest(Pen pen) => Chest(pen, open: true);

    static void Chest(Pen pen, bool open)
    {
        pen.Shadow(0, 0, 78);
        // An open lid stands behind the gold and the box, so it is drawn before both. The closed
        // lid lies in front and therefore waits until the planks are done.
        if (open)
        {
            pen.Fill(Shape.Svg($"M-66 -62L-74 -110Q-70 -136 -40 -136H40Q70 -136 74 -110L66 -62Z"), Chestnut, 7);
            foreach (var (x, y) in new[] { (-44f, -70f), (-18f, -78f), (10f, -74f), (38f, -72f), (-4f, -90f), (24f, -90f) }) pen.Fill(Shape.Oval(x, y, 17, 15), Sun, 4);
            pen.Fill(Shape.Oval(-32, -86, 9, 9), Pomegranate, 2);
        }
        pen.Piece(() =>
        {
            Planks(pen, Shape.Box(-72, -64, 144, 64, 7), Clay, -32);
            if (!open) pen.Fill(Shape.Svg($"M-76 -58V-76Q-76 -108 -40 -108H40Q76 -108 76 -76V-58Z"), Clay, 7);
        });
        // The straps run from top down to 0, so their height is -top: 64 on the open box, 108 when
        // they also cross the closed lid. x is their left edge; with a width of 14, -52 and 38 lie
        // evenly around the middle.
        float top = open ? -64 : -108;
        foreach (float x in new[] { -52f, 38f }) pen.Fill(Shape.Box(x, top, 14, -top, 4), Straw, 3);
        pen.Fill(Shape.Box(-15, -70, 30, 30, 7), Sun, 4);
        pen.Mark(Shape.Oval(0, -58, 4.6f, 4.6f).Plus(Shape.Box(-2.4f, -57, 4.8f, 11, 2)), Cocoa);
    }

    public static void Pearl(Pen pen)
    {
        pen.Piece(() =>
        {
            pen.Fill(Shape.Svg($"M-58 -30C-66 -80 -30 -104 0 -104C30 -104 66 -80 58 -30Z"), Rose, 7);
            foreach (float x in new[] { -30f, -11f, 11f, 30f }) pen.Stroke(Shape.Curve(x * 0.5f, -34, x * 1.1f, -90), Light(Rose), 5);
        });
        // The pearl lies between the two halves of the shell: the back is drawn before it, the
        // front after it. Its lowest point, -21, just meets the front edge.
        pen.Fill(Shape.Oval(0, -40, 19, 19), Milk, 6);
        pen.Piece(() =>
        {
            pen.Fill(Shape.Svg($"M-58 -30Q0 -12 58 -30C50 -4 26 2 0 2C-26 2 -50 -4 -58 -28Z"), Rose, 7);
            foreach (float x in new[] { -24f, 0f, 24f }) pen.Stroke(Shape.Curve(x, -24, x * 0.7f, -8), Light(Rose), 5);
        });
        Gleam(pen, -6, -45, 5);
    }

    public static void Shell(Pen pen) => pen.Piece(() =>
    {
        SKPath shell = Shape.Svg($"M-16 0L-12 -16C-56 -20 -62 -70 -34 -76C-30 -92 -8 -96 0 -84C8 -96 30 -92 34 -76C62 -70 56 -20 12 -16L16 0Z");
        pen.Fill(shell, Apricot, 7);
        // One x makes a whole rib: its parts at 0.2, 0.8 and 1.1 of x spread like a fan, so 32
        // goes through 6.4, 25.6 and 35.2, and 0 stays straight.
        foreach (float x in new[] { -32f, -15f, 0f, 15f, 32f }) pen.Stroke(Shape.Curve(x * 0.2f, -14, x * 0.8f, -44, x * 1.1f, -68), Light(Apricot), 4.5f, shell);
    });

    /// <summary>The first gift of the wise men: a casket of gold.</summary>
    public static void Gold(Pen pen) => pen.Piece(() =>
    {
        // The gold reaches down to about -43, and the box, whose top is at -52, covers its lower
        // part so that it seems to lie inside.
        foreach (var (x, y) in new[] { (-22f, -56f), (0f, -62f), (22f, -56f) }) pen.Fill(Shape.Oval(x, y, 15, 13), Sun, 4);
        SKPath box = Shape.Round(5, -46, -52, 46, -52, 38, 0, -38, 0);
        pen.Fill(box, Pomegranate, 7);
        pen.Stroke(Shape.Curve(-50, -40, 50, -40), Sun, 8, box);
        pen.Fill(Shape.Round(3, 0, -32, 11, -20, 0, -8, -11, -20), Sun, 2);
    });

    /// <summary>The second gift: a bowl from which sweet smoke rises.</summary>
    public static void Frankincense(Pen pen)
    {
        pen.Stroke(Shape.Svg($"M0 -62C-22 -78 20 -92 0 -110C-12 -122 2 -130 6 -138"), Clear(Milk, 0.9f), 10);
        pen.Piece(() =>
        {
            foreach (float x in new[] { -17f, 0f, 17f }) pen.Fill(Shape.Oval(x, -52, 12, 11), Straw, 3);
            pen.Fill(Shape.Svg($"M-9 -22H9L24 0H-24Z"), Lake, 4);
            // The bowl comes after grains and foot, since it hides the bottoms of the grains and
            // the foot's top, from -22 to -14.
            SKPath bowl = Shape.Svg($"M-44 -52Q0 -40 44 -52C42 -26 22 -14 0 -14C-22 -14 -42 -26 -44 -52Z");
            pen.Fill(bowl, Lake, 6);
            pen.Stroke(Shape.Curve(-46, -44, 0, -33, 46, -44), Sun, 6, bowl);
        });
    }

    /// <summary>The third gift: a slim jar of balm.</summary>
    public static void Myrrh(Pen pen) => pen.Piece(() =>
    {
        SKPath jar = Shape.Svg($"M-12 -70C-12 -58 -32 -50 -32 -28C-32 -10 -20 0 -12 0H12C20 0 32 -10 32 -28C32 -50 12 -58 12 -70Z");
        pen.Fill(jar, Plum, 7);
        // The zigzag runs to 36 on both sides, beyond the jar's 32, so that it has no loose ends;
        // passing jar holds it inside.
        pen.Stroke(Shape.Svg($"M-36 -28L-24 -38L-12 -28L0 -38L12 -28L24 -38L36 -28"), Lilac, 5.5f, jar);
        pen.Fill(Shape.Box(-17, -80, 34, 12, 5), Sun, 3);
        pen.Fill(Shape.Oval(0, -86, 8, 8), Sun, 2);
    });
}
