/*
 * Paints the backgrounds of the desert lands, as a further part of Scenery and in the same way: a
 * field passes its method to Land.Wide, and the method paints from the sky forward to the stones
 * and tufts, with Grain last. Sand mixed with rose or linen makes the distance, and sand with more
 * straw the foreground. Large things such as the mountain, the pyramids and the tower are painted
 * before a hill that covers their feet, so their places and the heights of that hill belong
 * together.
 */
namespace Art;

public static partial class Scenery
{
    public static readonly Picture
        Desert = Land.Wide(DrawDesert),
        /// <summary>The camp of Israel among the dunes.</summary>
        DesertCamp = Land.Wide(DrawDesertCamp),
        /// <summary>The mountain of the ten commandments, with cloud and light around its top.</summary>
        Sinai = Land.Wide(DrawSinai),
        Egypt = Land.Wide(DrawEgypt),
        /// <summary>The tower that was to reach heaven, half built.</summary>
        Babel = Land.Wide(DrawBabel);

    static void DrawDesert(Land land)
    {
        land.Sky(Sky, Mix(Sky, Milk, 0.45f), Mix(Apricot, Milk, 0.72f), Linen);
        land.Sun(1010, 150, 60);
        land.Clouds(Milk, (260, 150, 0.8f));
        // The far ridges take turns: this one peaks at 300 where the next sinks to 400, and sinks
        // to 372 where the next rises to 352. Both stay visible that way.
        land.Hill(Mix(Lilac, Rose, 0.45f), 350, 300, 350, 372, 350, 320, 360);
        land.Hill(Mix(Sand, Rose, 0.3f), 380, 400, 380, 352, 380, 410, 390);
        land.Hill(Mix(Sand, Linen, 0.2f), 450, 410, 440, 470, 450, 400, 420);
        land.Put(Growth.Palm, Mix(Olive, Sand, 0.2f), (210, 446, 0.9f), (262, 452, -0.7f));
        land.Put(Growth.Acacia, Mix(Olive, Sand, 0.25f), (1080, 446, 0.9f));
        land.Hill(Mix(Sand, Straw, 0.25f), 520, 540, 570, 560, 510, 490, 530);
        land.Hill(Mix(Sand, Straw, 0.55f), 640, 650, 664, 640, 620, 600, 610);
        land.Put(Growth.Tuft, Mix(Olive, Sand, 0.35f), (90, 600, 1), (160, 690, 1.2f), (1150, 580, 1), (1210, 680, 1.3f));
        land.Stones(Mix(Sand, Clay, 0.2f), (280, 660, 1.1f), (60, 700, 1.4f), (960, 680, 1), (1080, 700, 1.5f), (520, 620, 0.8f));
        land.Grain();
    }

    static void DrawDesertCamp(Land land)
    {
        land.Sky(Mix(Sky, Lilac, 0.2f), Mix(Sky, Milk, 0.4f), Mix(Apricot, Milk, 0.66f), Linen);
        land.Sun(280, 150, 54);
        land.Clouds(Milk, (1000, 150, 0.9f));
        land.Hill(Mix(Lilac, Rose, 0.4f), 340, 360, 330, 300, 330, 360, 330);
        land.Hill(Mix(Sand, Linen, 0.3f), 400, 384, 396, 410, 400, 384, 392);
        // The small tents stand in two groups, up to x 320 and from x 1020, which leaves the
        // middle free. Those at the front, at y 560, are two and a half times as large.
        land.Put(Buildings.Tent, Mix(Coral, Linen, 0.5f), (90, 412, 0.6f), (1130, 408, 0.6f));
        land.Put(Buildings.Tent, Mix(Lake, Linen, 0.5f), (200, 414, 0.66f), (1020, 416, 0.66f));
        land.Put(Buildings.Tent, Mix(Plum, Linen, 0.55f), (320, 418, 0.6f), (1230, 412, 0.66f));
        land.Hill(Mix(Sand, Straw, 0.15f), 456, 440, 450, 466, 456, 440, 450);
        land.Put(Buildings.Tent, Mix(Straw, Clay, 0.25f), (120, 560, 1.5f));
        land.Put(Buildings.Tent, Mix(Denim, Linen, 0.3f), (1180, 560, 1.5f));
        land.Hill(Mix(Sand, Straw, 0.45f), 584, 576, 600, 614, 600, 576, 584);
        land.Stones(Mix(Sand, Clay, 0.2f), (260, 660, 1.1f), (430, 690, 0.9f), (960, 680, 1), (1080, 650, 1.2f));
        land.Put(Growth.Tuft, Mix(Olive, Sand, 0.35f), (60, 680, 1.2f), (340, 620, 0.9f), (1210, 690, 1.3f));
        land.Grain();
    }

    static void DrawSinai(Land land)
    {
        land.Sky(Mix(Denim, Lilac, 0.35f), Mix(Sky, Lilac, 0.3f), Mix(Apricot, Milk, 0.55f), Linen);
        land.Rays(640, 120, 700, -40, 220, 13, Mix(Sun, Milk, 0.5f));
        land.Hill(Mix(Lilac, Rose, 0.4f), 400, 330, 380, 400, 390, 340, 410);
        // The first number rounds the corners; the rest are points, from the left foot over the
        // top at (640, 104) to the right foot.
        SKPath mountain = Shape.Round(26, 190, 560, 360, 330, 440, 300, 560, 150, 640, 104, 716, 150, 800, 300, 900, 340, 1090, 560);
        SKColor rock = Mix(Clay, Rose, 0.35f);
        land.Pen.Gradient(mountain, 110, 560, Mix(rock, Sun, 0.4f), rock, Mix(rock, Sand, 0.4f));
        // The shaded side repeats the mountain's points from the top to the right foot, so a
        // change to one list needs the same change here. Its corners are rounded less, and cutting
        // it to the mountain keeps them from sticking out.
        land.Pen.Mark(Shape.Round(16, 640, 104, 716, 150, 800, 300, 900, 340, 1090, 560, 820, 560, 700, 380, 730, 250), Clear(Shade(rock), 0.4f), mountain);
        foreach (var (x, y, width) in new[] { (470f, 330f, 120f), (560f, 220f, 80f), (420f, 440f, 150f), (610f, 400f, 110f), (540f, 500f, 90f) })
            land.Pen.Mark(Shape.Box(x, y, width, 10, 5), Clear(Milk, 0.28f), mountain);
        // After the mountain, so that the clouds lie in front of its top while the rays stay
        // behind it.
        land.Clouds(Mix(Milk, Sun, 0.16f), (500, 190, 1.1f), (790, 180, 1.2f), (650, 150, 0.9f));
        // The lowest point of this ridge is 540, so it hides the mountain's straight foot at 560
        // all the way along.
        land.Hill(Mix(Sand, Rose, 0.2f), 500, 510, 530, 540, 530, 506, 496);
        land.Hill(Mix(Sand, Straw, 0.35f), 600, 610, 626, 630, 624, 606, 596);
        land.Put(Growth.Acacia, Mix(Olive, Sand, 0.2f), (110, 620, 1.5f), (1180, 616, -1.5f));
        land.Put(Growth.Tuft, Mix(Olive, Sand, 0.3f), (270, 660, 1), (60, 700, 1.2f), (1010, 670, 1), (1230, 700, 1.2f));
        land.Stones(Mix(Sand, Clay, 0.2f), (210, 690, 1.2f), (420, 690, 1), (900, 700, 1.2f), (1110, 690, 1));
        land.Grain();
    }

    static void DrawEgypt(Land land)
    {
        land.Sky(Sky, Mix(Sky, Milk, 0.5f), Mix(Apricot, Milk, 0.7f), Mix(Sun, Milk, 0.7f));
        land.Sun(640, 170, 58);
        land.Hill(Mix(Sand, Rose, 0.45f), 380, 372, 384, 390, 384, 370, 380);
        land.Put(Buildings.Pyramid, Mix(Sand, Rose, 0.25f), (1060, 396, 1.05f));
        land.Put(Buildings.Pyramid, Mix(Sand, Straw, 0.3f), (210, 420, 1.6f), (420, 410, 0.8f), (890, 404, 0.6f));
        land.Hill(Mix(Sand, Linen, 0.25f), 410, 406, 424, 430, 420, 400, 410);
        // Ridge only gives the outline, which the gradient then fills. The water reaches down
        // behind the next hill, and that hill's ridge makes the near bank.
        SKPath river = land.Ridge(470, 466, 480, 490, 482, 466, 470);
        land.Pen.Gradient(river, 460, 560, Mix(Sky, Milk, 0.3f), Mix(Sky, Lake, 0.4f));
        // These limits replace a clip: 490 is the lowest point of the far shore and 540 the
        // highest of the near bank, so ripples between them stay on the water. If either ridge
        // changes, these have to follow.
        land.Ripples(490, 540, Clear(Milk, 0.5f), 16);
        land.Hill(Mix(Meadow, Mint, 0.3f), 544, 540, 552, 556, 552, 540, 546);
        land.Hill(Mix(Sand, Straw, 0.4f), 580, 576, 590, 596, 590, 576, 582);
        land.Put(Growth.Palm, Olive, (80, 620, 2), (1200, 620, -2), (190, 600, 1.3f));
        land.Put(Growth.Reed, Mix(Olive, Meadow, 0.2f), (330, 570, 0.7f), (360, 572, 0.6f), (1010, 568, -0.7f));
        land.Stones(Mix(Sand, Clay, 0.2f), (280, 680, 1.1f), (960, 690, 1.2f), (520, 660, 0.8f));
        land.Put(Growth.Tuft, Mix(Olive, Sand, 0.2f), (60, 700, 1.2f), (1110, 690, 1.1f));
        land.Grain();
    }

    static void DrawBabel(Land land)
    {
        SKColor wood = Mix(Clay, Sand, 0.3f);
        land.Sky(Sky, Mix(Sky, Milk, 0.45f), Mix(Rose, Milk, 0.5f), Linen);
        land.Sun(230, 140, 52);
        land.Hill(Mix(Lilac, Rose, 0.4f), 390, 370, 400, 410, 396, 370, 384);
        land.Put(pen => Buildings.StepTower(pen, Mix(Brick, Sand, 0.5f)), (900, 500, 1.12f));
        // Both scaffolds are placed by eye of the tower at (900, 500) and have to move with it.
        // The first stands above its middle, the second at its right side.
        land.Put(Buildings.Scaffold, wood, (900, 154, 0.75f), (1030, 360, 0.9f));
        land.Clouds(Milk, (560, 170, 0.8f), (1090, 190, 1), (740, 120, 0.7f));
        land.Hill(Mix(Sand, Linen, 0.1f), 480, 486, 500, 508, 500, 480, 484);
        land.Hill(Mix(Sand, Straw, 0.4f), 580, 590, 606, 610, 600, 580, 584);
        land.Put(pen =>
        {
            // Whole-number division gives the layer: bricks 0 to 3 lie at the bottom, 4 to 7 above
            // them moved by half a brick, and 8 alone on top at x -36, y -66. Steps of 36 and 22
            // leave joints of 3 between bricks of 33 by 19.
            for (int i = 0; i < 9; i++)
                pen.Mark(Shape.Box(i % 4 * 36 - 72 + i / 4 * 18, -22 - i / 4 * 22, 33, 19, 4), Mix(Brick, Sand, 0.25f + i % 3 * 0.12f));
        }, (130, 640, 1.4f), (1180, 650, 1.3f));
        land.Put(Growth.Palm, Mix(Olive, Sand, 0.15f), (250, 540, 1.2f), (60, 530, 1));
        land.Stones(Mix(Sand, Clay, 0.2f), (330, 690, 1.1f), (960, 690, 1.2f), (520, 660, 0.8f));
        land.Grain();
    }
}
