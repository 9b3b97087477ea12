/*
 * Paints two tall backgrounds through Land.Tall, one method for each, layered from the sky down to
 * the foreground. One leads a winding road through hills, the other ends in banks of cloud at the
 * foot of the picture.
 */
namespace Art;

// Backgrounds for upright screens, 720 x 1280.
public static partial class Scenery
{
    public static readonly Picture
        TallHills = Land.Tall(DrawTallHills),
        TallHeaven = Land.Tall(DrawTallHeaven);

    static void DrawTallHills(Land land)
    {
        land.DaySky();
        land.Sun(530, 250, 62);
        land.Clouds(Milk, (190, 230, 1), (620, 440, 0.7f), (90, 420, 0.7f), (330, 560, 0.6f));
        land.Hill(FarBlue, 690, 640, 700, 660, 720);
        land.Hill(FarGreen, 750, 780, 740, 770, 730);
        land.Put(pen => Buildings.House(pen, Milk, Coral), (480, 752, 0.6f));
        land.Put(pen => Buildings.House(pen, Linen, Clay), (540, 756, 0.7f));
        land.Put(Growth.Cypress, Cypress, (430, 758, 0.55f), (594, 756, 0.6f));
        SKPath middle = land.Hill(Mix(Meadow, Mint, 0.45f), 830, 800, 850, 830, 800);
        float[] road = [540, 800, 16, 480, 850, 34, 330, 900, 60, 360, 980, 96, 460, 1060, 140, 380, 1160, 200, 300, 1330, 300];
        land.Road(middle, 0.15f, road);
        land.Put(Growth.Tree, Mix(Olive, Mint, 0.2f), (90, 860, 1.1f), (640, 850, 1));
        SKPath near = land.Hill(Meadow, 980, 950, 990, 970, 950);
        // The near hill hides the lower road, so the same points are drawn again on it. The last,
        // y 1330, lies below the canvas and shows no end.
        land.Road(near, 0, road);
        land.Put(Growth.Tree, Olive, (30, 1100, 2), (700, 1090, 1.9f));
        land.Grow(Mix(Meadow, Olive, 0.7f), pattern: 2);
        land.Grain();
    }

    static void DrawTallHeaven(Land land)
    {
        land.Sky(Mix(Sky, Pal.Lake, 0.15f), Sky, Mix(Sky, Milk, 0.45f), Mix(Rose, Milk, 0.6f), Milk);
        land.Rays(360, 230, 1100, 20, 160, 9);
        land.Sun(360, 230, 66);
        land.Clouds(Clear(Milk, 0.6f), (130, 440, 0.8f), (610, 480, 0.9f));
        land.Clouds(Mix(Milk, Rose, 0.12f), (60, 760, 1.5f), (680, 820, 1.5f));
        for (int row = 0; row < 3; row++)
        {
            SKColor white = Mix(Milk, Mix(Sky, Lilac, 0.25f), 0.42f - row * 0.19f);
            float y = 1070 + row * 84;
            // A remainder keeps its sign: index -1 lifts its puff by 16, while 1 and 3 lower
            // theirs. Squaring i avoids this for the last number, which is 70 for 0 and 3 and
            // otherwise 79.
            for (int i = -1; i < 5; i++) land.Pen.Mark(Shape.Oval(i * 190 + row * 80, y + i % 2 * 16, 130, 70 + i * i % 3 * 9), white);
            land.Pen.Mark(Shape.Box(-10, y, 740, 300, 0), white);
        }
        land.Grain();
    }
}
