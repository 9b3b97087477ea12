/*
 * Draws jars, a vase, baskets, a sack, a barrel and a goblet, standing on y = 0. Whatever is seen
 * through an opening or behind a wall is painted before the front that hides its lower part. The
 * filled baskets only differ in the action they hand to FullBasket, which draws it between the
 * handle and DrawBasketFront. Turned mirrors half an outline for vessels with equal sides.
 */
namespace Art;

public static partial class Things
{
    /// <summary>A jar of clay, from the outline of its right half: any jar, vase or bottle is such a line.</summary>
    static SKPath Turned(params ReadOnlySpan<float> half)
    {
        // Numbers in half are x, y pairs from the foot up, so their count must be even; an odd
        // count runs past the end of the span.
        var points = new float[half.Length * 2];
        for (int i = 0; i < half.Length; i += 2)
        {
            points[i] = half[i];
            points[i + 1] = half[i + 1];
            // The mirrored point is written from the back, so the outline climbs the right side
            // and comes down the left in one loop. In StoneJar, (20, 0) fills places 0 and 1, and
            // (-20, 0) places 14 and 15 of 16.
            points[^(i + 2)] = -half[i];
            points[^(i + 1)] = half[i + 1];
        }
        return Shape.Blob(points);
    }

    public static void Jar(Pen pen, SKColor colour)
    {
        pen.Shadow(0, 0, 46);
        pen.Piece(() =>
        {
            SKPath jar = Shape.Svg($"M-16 -82C-14 -70 -40 -62 -40 -34C-40 -10 -24 -2 -16 0H16C24 -2 40 -10 40 -34C40 -62 14 -70 16 -82Z");
            pen.Fill(jar, colour, 8);
            pen.Stroke(Shape.Curve(-44, -46, 0, -38, 44, -46), Linen, 8, jar);
            pen.Stroke(Shape.Curve(-44, -32, 0, -24, 44, -32), Shade(colour), 5, jar);
            pen.Fill(Shape.Box(-21, -92, 42, 13, 6), colour, 4);
        });
    }

    /// <summary>One of the six large stone jars of Cana.</summary>
    public static void StoneJar(Pen pen)
    {
        pen.Shadow(0, 0, 58);
        pen.Piece(() =>
        {
            SKPath jar = Turned(20, 0, 50, -38, 48, -84, 28, -112);
            pen.Fill(jar, rock, 9);
            pen.Stroke(Shape.Curve(-60, -74, 0, -62, 60, -74), Light(rock), 7, jar);
            pen.Fill(Shape.Oval(0, -116, 37, 13), rock, 4);
        });
        // The dark opening is 9 units narrower than the rim on each side, and has to come after it
        // to leave a ring of stone.
        pen.Mark(Shape.Oval(0, -117, 28, 8), Mix(Cocoa, Clay, 0.3f));
    }

    public static void Vase(Pen pen, SKColor colour)
    {
        pen.Shadow(0, 0, 34);
        // One path serves both handles, since side flips each x. They come before the vase, which
        // covers their lower ends at x = 28 and -28.
        foreach (int side in new[] { -1, 1 }) Rod(pen, $"M{side * 14} -88C{side * 42} -92 {side * 42} -62 {side * 28} -54", colour, 7);
        pen.Piece(() =>
        {
            SKPath vase = Shape.Svg($"M-14 -104C-12 -84 -34 -74 -34 -48C-34 -22 -16 -16 -14 0H14C16 -16 34 -22 34 -48C34 -74 12 -84 14 -104Z");
            pen.Fill(vase, colour, 7);
            pen.Stroke(Shape.Svg($"M-40 -50L-24 -38L-8 -50L8 -38L24 -50L40 -38"), Linen, 6, vase);
            pen.Fill(Shape.Box(-19, -112, 38, 11, 5), colour, 3);
        });
    }

    public static void Basket(Pen pen)
    {
        // Shadow and handle have the same numbers as in FullBasket; change both together, or empty
        // and full baskets no longer match.
        pen.Shadow(0, 0, 78);
        Rod(pen, $"M-62 -56C-60 -150 60 -150 62 -56", Clay, 11);
        DrawBasketFront(pen);
    }

    public static void BreadBasket(Pen pen) => FullBasket(pen, () =>
    {
        // Loaves are listed from back to front, so the last one lies on top.
        foreach (var (x, y, turn) in new[] { (-8f, -86f, 8f), (-36f, -66f, -20f), (34f, -68f, 18f), (0f, -60f, -3f) }) pen.At(x, y + 15, 1, () => Loaf(pen), turn);
    });

    public static void FishBasket(Pen pen) => FullBasket(pen, () =>
    {
        foreach (var (x, turn, fish) in new[] { (-38f, 60f, Animals.BlueFish), (38f, 120f, Animals.OrangeFish), (0f, 90f, Animals.GreenFish) })
            pen.At(x, -82, 0.62f, () => fish.Draw(pen), turn);        // by their tails small children know them
    });

    /// <summary>What the boy shared.</summary>
    public static void BreadAndFish(Pen pen) => FullBasket(pen, () =>
    {
        // Fish before bread: the loaves in front cover part of them.
        foreach (var (x, turn) in new[] { (-44f, 70f), (44f, 110f) }) pen.At(x, -86, 0.66f, () => Animals.OrangeFish.Draw(pen), turn);
        foreach (var (x, y, turn) in new[] { (0f, -76f, 0f), (-24f, -52f, -14f), (24f, -52f, 14f) }) pen.At(x, y, 1, () => Loaf(pen), turn);
    });

    public static void FruitBasket(Pen pen) => FullBasket(pen, () =>
    {
        pen.At(0, -62, 1, () => Fruit(pen, Apricot));
        pen.At(-40, -52, 0.9f, () => Pomegranates(pen));
        pen.At(40, -52, 0.95f, () => Fig(pen));
    });

    /// <summary>A basket with something that looks out of it.</summary>
    public static void FullBasket(Pen pen, Action content)
    {
        pen.Shadow(0, 0, 78);
        Rod(pen, $"M-62 -56C-60 -150 60 -150 62 -56", Clay, 11);
        // The origin isn't moved, so content uses the basket's own coordinates: what should look
        // out must rise above the rim, whose top is at -64. An action is required here, unlike the
        // driver of a Car.
        content();
        DrawBasketFront(pen);
    }

    /// <summary>
    /// The rim comes last, from -64 to -47. It covers the upper edge of the weave and the feet of
    /// the handle at -56.
    /// </summary>
    static void DrawBasketFront(Pen pen) => pen.Piece(() =>
    {
        SKPath basket = Shape.Svg($"M-78 -58H78C78 -26 66 -2 54 0H-54C-66 -2 -78 -26 -78 -58Z");
        pen.Fill(basket, Clay, 9);
        Weave(pen, basket, Straw);
        pen.Fill(Shape.Box(-84, -64, 168, 17, 8.5f), Straw, 4);
    });

    /// <summary>A sack that stands open, full of grain, flour or seeds.</summary>
    public static void Sack(Pen pen, SKColor content)
    {
        pen.Shadow(0, 0, 48);
        // The filling is a whole oval from -95 to -69. The sack's front edge dips to -76 in the
        // middle and hides the rest, so the filling seems to lie inside.
        pen.Fill(Shape.Oval(0, -82, 30, 13), content, 4);
        pen.Piece(() =>
        {
            SKPath sack = Shape.Svg($"M-36 -84Q0 -68 36 -84C32 -64 50 -44 48 -18C47 -2 36 0 24 0H-24C-36 0 -47 -2 -48 -18C-50 -44 -32 -64 -36 -84Z");
            pen.Fill(sack, Sand, 8);
            foreach (float x in new[] { -16f, 14f }) pen.Stroke(Shape.Curve(x, -62, x * 1.3f, -40), Shade(Sand), 4, sack);
            pen.Fill(Shape.Tube(Shape.Curve(-37, -84, 0, -71, 37, -84), 11), Linen, 3);
        });
    }

    public static void Barrel(Pen pen)
    {
        pen.Shadow(0, 0, 46);
        pen.Piece(() =>
        {
            SKPath barrel = Shape.Svg($"M-36 -98Q0 -106 36 -98Q52 -50 36 -2Q0 6 -36 -2Q-52 -50 -36 -98Z");
            pen.Fill(barrel, Clay, 8);
            foreach (float x in new[] { -17f, 17f }) pen.Stroke(Shape.Curve(x, -106, x * 1.4f, -50, x, 6), Shade(Clay), 4, barrel);
            // Hoops come after the staves, so that they run across them.
            foreach (float y in new[] { -78f, -24f }) pen.Stroke(Shape.Curve(-54, y - 3, 0, y + 4, 54, y - 3), Heather, 9, barrel);
        });
    }

    /// <summary>A drinking cup of gold.</summary>
    public static void Goblet(Pen pen) => pen.Piece(() =>
    {
        // The stem reaches up to -34 and the cup down to -30; this overlap of 4 joins them without
        // a gap.
        pen.Fill(Shape.Svg($"M-6 -34H6V-12C8 -6 22 -8 22 0H-22C-22 -8 -8 -6 -6 -12Z"), Sun, 3);
        pen.Fill(Shape.Svg($"M-30 -78H30C32 -46 18 -30 0 -30C-18 -30 -32 -46 -30 -78Z"), Sun, 7);
        foreach (var (x, colour) in new[] { (-14f, Pomegranate), (6f, Lake) }) pen.Mark(Shape.Oval(x, -56, 5.5f, 6.5f), colour);
    });
}
