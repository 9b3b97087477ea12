/*
 * Draws what is seen in the sky, and a globe, as fixed shapes around the origin of the pen,
 * without state between calls. DrawCloud gives one outline to the plain, rain and thunder clouds
 * and to the feet of the rainbow, so a change to it reaches all of these. Whatever comes out from
 * behind a cloud or disc is drawn before it.
 */
namespace Art;

public static partial class Things
{
    public static void SunWithRays(Pen pen)
    {
        pen.Piece(() =>
        {
            // Twelve rays, 30 degrees apart, reach 82 for even i and 70 for odd. The lambda shares
            // the loop's single i, so it relies on pen.At running it before i moves on; run after
            // the loop, it would see 12 for all rays.
            for (int i = 0; i < 12; i++) pen.At(0, 0, 1, () => pen.Fill(Shape.Round(3, -9, -50, 0, i % 2 == 0 ? -82 : -70, 9, -50), Apricot, 2), i * 30);
            pen.Fill(Shape.Oval(0, 0, 50, 50), Sun, 8);
        });
        pen.Cheek(-26, 10, 9);
        pen.Cheek(26, 10, 9);
        pen.Eyes(0, -4, 16, 6.5f, Temper.Happy, false);
        pen.Mouth(0, 12, 22, Temper.Happy, 4.4f);
    }

    public static void Moon(Pen pen) => pen.Piece(() =>
    {
        SKPath moon = Shape.Svg($"M16 -58C-20 -60 -54 -34 -54 4C-54 40 -24 62 10 60C30 58 44 46 52 32C14 38 -14 16 -14 -14C-14 -34 -2 -50 16 -58Z");
        pen.Fill(moon, Mix(Sun, Milk, 0.45f), 8);
        foreach (var (x, y, r) in new[] { (-34f, -2f, 6f), (-18f, 32f, 7f), (10f, 46f, 4.5f) }) pen.Mark(Shape.Oval(x, y, r, r), Sand, moon);
    });

    public static void Star(Pen pen)
    {
        pen.Fill(Shape.Star(0, 0, 46), Sun, 7);
        Gleam(pen, -10, -13, 8);
    }

    /// <summary>The star that showed the way to Bethlehem.</summary>
    public static void GuidingStar(Pen pen) => pen.Piece(() =>
    {
        pen.Fill(Shape.Svg($"M12 14L118 92L96 58L140 74L44 -8Z"), Mix(Sun, Apricot, 0.5f), 5);
        pen.Fill(Shape.Star(0, 0, 58, inner: 0.52f, tips: 8, round: 0.05f), Sun, 7);
        pen.Mark(Shape.Oval(0, 0, 14, 14), Milk);
    });

    public static void Cloud(Pen pen) => DrawCloud(pen, Milk);

    public static void RainCloud(Pen pen)
    {
        foreach (var (x, y) in new[] { (-46f, 46f), (-16f, 58f), (14f, 46f), (44f, 58f) }) pen.Fill(Shape.Drop(x, y, 9), Sky, 2);
        DrawCloud(pen, Mix(Heather, Sky, 0.45f));
    }

    public static void ThunderCloud(Pen pen)
    {
        // The lightning goes first so that the cloud covers its upper end. Scaled by 0.9 and moved
        // down by 52 it spans y 10.6 to 95.2, and the cloud's foot is at 30.
        pen.At(4, 52, 0.9f, () => Lightning(pen));
        DrawCloud(pen, Mix(Heather, Night, 0.25f));
    }

    public static void Lightning(Pen pen) => pen.Fill(Shape.Round(3, -2, -46, 26, -46, 12, -10, 30, -10, -14, 48, -2, 6, -20, 6), Sun, 5);

    public static void Rainbow(Pen pen)
    {
        pen.Piece(() =>
        {
            SKColor[] bands = [Coral, Apricot, Sun, Meadow, Sky, Lilac];
            for (int i = 0; i < bands.Length; i++)
            {
                // A band reaches 7 to both sides of r while r shrinks by 13, so neighbours overlap
                // by 1 and no gap shows between them: the first covers 125 to 139, the second 112
                // to 126.
                float r = 132 - i * 13;
                pen.Fill(Shape.Svg($"M{-r - 7} 0A{r + 7} {r + 7} 0 0 1 {r + 7} 0H{r - 7}A{r - 7} {r - 7} 0 0 0 {7 - r} 0Z"), bands[i], 0);
            }
        });
        foreach (int side in new[] { -1, 1 }) pen.At(side * 98, -2, 0.62f, () => DrawCloud(pen, Milk));
    }

    public static void Raindrop(Pen pen)
    {
        pen.Fill(Shape.Drop(0, 0, 34), Sky, 7);
        Gleam(pen, -12, 4, 7);
    }

    /// <summary>The whirlwind that took Elijah up.</summary>
    public static void Whirlwind(Pen pen) => pen.Piece(() =>
    {
        // From the ground up, the ovals widen from 14 to 76 to each side. They are 38 high and
        // their middles lie 28, 32, 36 and 38 apart, so the column holds together; a step above 38
        // would tear it.
        foreach (var (x, y, half) in new[] { (2f, -12f, 14f), (-6f, -40f, 28f), (4f, -72f, 44f), (-6f, -108f, 60f), (2f, -146f, 76f) })
            pen.Fill(Shape.Oval(x, y, half, 19), half % 8 == 4 ? Sky : Mix(Sky, Milk, 0.55f), 5);
    });

    public static void Globe(Pen pen)
    {
        pen.Piece(() =>
        {
            SKPath globe = Shape.Oval(0, 0, 60, 60);
            pen.Fill(globe, Sky, 9);
            // The land runs over the edge on purpose, as (-58, -34) lies outside the radius of 60;
            // passing globe keeps it on the disc.
            pen.Mark(Shape.Blob(-58, -34, -26, -52, -8, -34, -20, -14, -12, 8, -26, 36, -44, 10), Meadow, globe);
            pen.Mark(Shape.Blob(10, -40, 40, -46, 66, -16, 50, 8, 34, 34, 18, 8), Meadow, globe);
        });
        Gleam(pen, -30, -38, 9);
    }

    static void DrawCloud(Pen pen, SKColor colour) =>
        pen.Fill(Shape.Svg($"M-66 30C-96 28 -98 -10 -66 -14C-64 -44 -22 -54 -4 -32C14 -52 56 -42 56 -12C92 -14 94 28 64 30Z"), colour, 9);
}
