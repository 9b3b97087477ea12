/*
 * Paints the country backgrounds: each field hands a drawing method to Land.Wide and gets a
 * Picture for it. A method works from back to front: first the sky and its lights, then usually
 * hill after hill with trees and houses between them, and Grain at the end. What comes later
 * covers what came before, so the order of the calls is the depth of the picture. y grows
 * downwards, and what stands further down is nearer, so it is larger and less pale. The methods
 * share nothing but two colours for the distance; all else is in the Land they are given.
 */
namespace Art;

/// <summary>
/// Whole backgrounds, 1280 x 720, and upright ones that begin with "Tall". The middle stays calm: that is where the
/// game is. The upper corners stay free for buttons.
/// </summary>
public static partial class Scenery
{
    /// <summary>
    /// Hills and WildHills come from one method. Land.Wide takes a method with the Land as its only
    /// argument, so a lambda fixes the flag, and a change to the common hills shows in both
    /// pictures.
    /// </summary>
    public static readonly Picture
        /// <summary>Green hills with a road, a village far off, flowers in front.</summary>
        Hills = Land.Wide(land => DrawHills(land, isLivedIn: true)),
        /// <summary>Before anybody built a house or a road.</summary>
        WildHills = Land.Wide(land => DrawHills(land, isLivedIn: false)),
        WheatField = Land.Wide(DrawWheatField),
        Vineyard = Land.Wide(DrawVineyard),
        Forest = Land.Wide(DrawForest),
        /// <summary>The garden of Eden: a river, fruit trees and flowers.</summary>
        Eden = Land.Wide(DrawEden),
        /// <summary>A dusty road with a well.</summary>
        RoadWithWell = Land.Wide(DrawRoadWithWell),
        /// <summary>High up among the clouds.</summary>
        Heaven = Land.Wide(DrawHeaven),
        /// <summary>Hills in the dark, with a wide sky full of stars.</summary>
        StarryNight = Land.Wide(DrawStarryNight);

    /// <summary>Far hills, paler than what lies in front of them.</summary>
    static SKColor FarBlue => Mix(Lilac, Sky, 0.55f);

    /// <summary>
    /// Mixed anew at each read. A static field could depend on the order in which the fields of
    /// this partial class are set, and C# leaves that order open between files.
    /// </summary>
    static SKColor FarGreen => Mix(Mint, Lake, 0.2f);

    /// <summary>
    /// Without isLivedIn only the houses and the road are left out. Trees, cypresses and the stones
    /// along the road's course stay in the same places.
    /// </summary>
    static void DrawHills(Land land, bool isLivedIn)
    {
        land.DaySky();
        land.Sun(1010, 130, 56);
        land.Clouds(Milk, (230, 176, 1.1f), (470, 112, 0.7f), (1190, 236, 0.7f), (20, 262, 0.7f));
        // The numbers after the colour are the heights of the ridge from left to right, as y
        // values: 280 is its highest point and 350 its lowest.
        land.Hill(FarBlue, 330, 290, 340, 280, 330, 300, 350);
        land.Hill(FarGreen, 360, 400, 350, 390, 340, 370, 330);
        if (isLivedIn)
        {
            // House needs two colours, so a lambda wraps it; a shape with one colour, like Tree,
            // is passed as it is with the colour beside it. Each place is x, y and size.
            land.Put(pen => Buildings.House(pen, Milk, Coral), (880, 372, 0.5f), (976, 374, 0.5f));
            land.Put(pen => Buildings.House(pen, Linen, Clay), (926, 380, 0.62f));
        }
        land.Put(Growth.Cypress, Cypress, (840, 378, 0.45f), (1018, 376, 0.5f));
        SKPath middle = land.Hill(Mix(Meadow, Mint, 0.45f), 420, 380, 430, 440, 400, 430, 380);
        // Triples of x, y and width, from far to near: the road starts 12 wide at y 384 and leaves
        // the picture 320 wide at y 760, below the lower edge of 720.
        float[] road = [906, 384, 12, 900, 402, 18, 850, 424, 26, 760, 446, 36, 690, 474, 52, 720, 512, 84, 800, 560, 124, 780, 620, 176, 650, 690, 250, 560, 760, 320];
        if (isLivedIn) land.Road(middle, 0.15f, road);
        land.Put(Growth.Tree, Mix(Olive, Mint, 0.2f), (1120, 424, 0.85f), (150, 424, 0.8f), (226, 410, 0.6f));
        SKPath near = land.Hill(Meadow, 500, 470, 512, 520, 500, 476, 500);
        // The same road a second time, because the near hill has just covered the lower part of
        // the first one. Both calls need the same list, or the two halves would not meet at the
        // ridge.
        if (isLivedIn) land.Road(near, 0, road);
        land.Stones(Sand, (742, 536, 0.7f), (816, 590, 1), (706, 640, 1.2f), (622, 700, 1.5f), (770, 668, 0.9f));
        land.Put(Growth.Tree, Olive, (30, 560, 1.5f), (1256, 552, 1.4f));
        land.Grow(Mix(Meadow, Olive, 0.7f));
        land.Grain();
    }

    static void DrawWheatField(Land land)
    {
        land.Sky(Mix(Sky, Lake, 0.08f), Sky, Mix(Sky, Milk, 0.6f), Linen);
        land.Sun(250, 150, 54);
        land.Clouds(Milk, (560, 150, 0.8f), (900, 110, 1), (1180, 220, 0.7f));
        land.Hill(FarBlue, 330, 310, 350, 320, 280, 300, 340);
        land.Hill(FarGreen, 380, 350, 380, 390, 360, 340, 370);
        land.Put(pen => Buildings.House(pen, Milk, Coral), (1010, 362, 0.55f));
        land.Put(Growth.Cypress, Mix(Cypress, Mint, 0.2f), (1052, 362, 0.5f), (960, 366, 0.4f));
        land.Hill(Mix(Sun, Linen, 0.5f), 420, 400, 415, 425, 405, 395, 410);
        for (int row = 0; row < 4; row++)
        {
            // The square term widens the gaps towards the front: the rows lie at y 452, 495, 556
            // and 635, with sizes from 0.44 to 1.04.
            float y = 452 + row * 34 + row * row * 9, size = 0.44f + row * 0.2f;
            // Linen pales the far rows and fades out towards the front, from 0.4 to 0.04 here and
            // from 0.3 to about 0 for the stalks. A fifth row would make both shares negative.
            land.Hill(Mix(Mix(Sun, Straw, 0.35f), Linen, 0.4f - row * 0.12f), y + 6, y - 4, y + 2, y + 8, y, y - 6, y + 4);
            // Each row starts 23 further right and its step grows with the size, from about 44 to
            // 78, so the stalks of different rows do not line up.
            for (float x = row * 23 - 10; x < 1300; x += 58 * size + 18) land.Put(Growth.Wheat, Mix(Mix(Sun, Straw, 0.5f), Linen, 0.3f - row * 0.1f), (x, y + 8, size));
        }
        land.Hill(Mix(Sun, Straw, 0.45f), 664, 654, 662, 668, 660, 650, 662);
        // Large stalks in both lower corners, rooted below the picture so that only their upper
        // parts show. They reach inwards to x 258 and 1026 and leave the middle free.
        for (int i = 0; i < 5; i++) land.Put(Growth.Wheat, Mix(Sun, Straw, 0.6f), (i * 66 - 6, 736 + i * 5, 1.8f), (1290 - i * 66, 736 + i * 5, -1.8f));
        land.Grain();
    }

    static void DrawVineyard(Land land)
    {
        land.Sky(Mix(Sky, Lilac, 0.25f), Sky, Mix(Sky, Milk, 0.6f), Mix(Linen, Rose, 0.25f));
        land.Sun(1030, 150, 50);
        land.Clouds(Milk, (300, 160, 1), (700, 120, 0.7f));
        land.Hill(FarBlue, 320, 290, 320, 350, 330, 290, 310);
        // Put before the green hill, whose ridge rises to 352, so that the hill hides the tower's
        // foot at 372.
        land.Put(Buildings.Tower, Mix(Linen, Sand, 0.4f), (250, 372, 0.72f));
        land.Hill(FarGreen, 380, 352, 370, 390, 380, 360, 380);
        land.Hill(Mix(Meadow, Mint, 0.4f), 420, 410, 426, 430, 420, 404, 418);
        for (int row = 0; row < 3; row++)
        {
            // Rows at y 478, 548 and 646, with sizes 0.62, 0.92 and 1.22.
            float y = 478 + row * 56 + row * row * 14, size = 0.62f + row * 0.3f;
            land.Hill(Mix(Mix(Sand, Clay, 0.35f), Mint, 0.34f - row * 0.12f), y - 12, y - 18, y - 10, y - 8, y - 12, y - 18, y - 12);
            // The far row runs right across. The others leave a gap around x 640, 250 to each side
            // in the second row and 310 in the third, where the tufts and stones go.
            for (float x = 30 + row * 40; x < 1290; x += 96 * size)
                if (row < 1 || MathF.Abs(x - 640) > 190 + row * 60) land.Put(Growth.Vine, Mix(Olive, Mint, 0.36f - row * 0.15f), (x, y, size));
        }
        land.Put(Growth.Tuft, Mix(Olive, Clay, 0.25f), (430, 690, 1), (820, 700, 1.1f), (600, 704, 0.8f));
        land.Stones(Sand, (520, 660, 1), (760, 650, 0.9f), (700, 704, 1.2f));
        land.Grain();
    }

    static void DrawForest(Land land)
    {
        land.Sky(Mix(Mint, Sky, 0.4f), Mix(Mint, Milk, 0.35f), Mix(Linen, Mint, 0.35f));
        land.Rays(700, -160, 820, 62, 128, 6);
        // Trees at even steps, nudged by remainders of x instead of chance, so the wood is the
        // same at each painting. For x = 78 the tree moves 17 right and 13 down and grows by 0.1.
        // The gap is tested before the nudge, so a tree may stand up to 22 nearer to it.
        void Row(float y, float size, SKColor colour, int step, float free)
        {
            for (float x = -10; x < 1300; x += step)
                if (MathF.Abs(x - 640) > free) land.Put(Growth.Tree, colour, (x + x * 7 % 23, y + x * 3 % 17, size + x * 5 % 11 * 0.02f));
        }
        // Each row comes before the hill that overlaps its feet. The gap widens from 60 to 190 to
        // 380 towards the front, which opens the view along the road.
        Row(378, 1.5f, Mix(Mix(Olive, Lake, 0.2f), Mint, 0.72f), 88, 60);
        land.Hill(Mix(Mint, Olive, 0.12f), 370, 366, 376, 380, 374, 364, 372);
        Row(436, 2, Mix(Olive, Mint, 0.48f), 128, 190);
        land.Hill(Mix(Meadow, Mint, 0.5f), 436, 430, 446, 452, 446, 430, 436);
        Row(520, 2.6f, Mix(Olive, Mint, 0.2f), 168, 380);
        SKPath near = land.Hill(Mix(Meadow, Olive, 0.14f), 540, 520, 540, 548, 540, 522, 536);
        land.Road(near, 0.1f, 640, 520, 60, 620, 570, 100, 660, 630, 170, 620, 760, 300);
        land.Put(Growth.Tree, Mix(Olive, Cypress, 0.3f), (20, 690, 3.6f), (1262, 690, -3.6f));
        land.Grow(Olive, pattern: 4);
        land.Put(Growth.Bush, Mix(Olive, Cypress, 0.15f), (210, 724, 1), (1070, 726, 1.1f));
        land.Grain();
    }

    static void DrawEden(Land land)
    {
        land.Sky(Mix(Sky, Mint, 0.2f), Mix(Sky, Milk, 0.35f), Mix(Rose, Milk, 0.55f), Linen);
        land.Sun(640, 190, 62);
        land.Clouds(Mix(Milk, Rose, 0.18f), (260, 170, 0.9f), (1040, 150, 1));
        land.Hill(Mix(Lilac, Rose, 0.35f), 330, 280, 330, 350, 330, 276, 320);
        land.Hill(Mix(Mint, Sky, 0.25f), 372, 360, 386, 392, 386, 356, 370);
        land.Put(pen => Growth.FruitTree(pen, Mix(Olive, Mint, 0.45f), Mix(Coral, Milk, 0.2f)), (120, 404, 0.9f), (270, 410, 0.75f), (1010, 408, 0.8f), (1170, 402, 0.95f));
        SKPath meadow = land.Hill(Mix(Meadow, Mint, 0.4f), 410, 400, 420, 426, 420, 400, 410);
        // Cut to the meadow, as the ribbon would otherwise run up over the hills behind it.
        SKPath river = Land.Ribbon(600, 416, 24, 650, 446, 44, 600, 490, 80, 700, 550, 130, 660, 630, 210, 760, 760, 330).And(meadow);
        // The bank is the river moved up and left, painted first so that only a pale edge stays
        // beside the water. The move pushes it past the ridge, so it is cut again.
        land.Pen.Mark(river.Move(-6, -5).And(meadow), Mix(Sand, Milk, 0.4f));
        land.Pen.Gradient(river, 420, 720, Mix(Sky, Milk, 0.4f), Mix(Sky, Lake, 0.35f));
        land.Pen.Inside(river, () => land.Ripples(440, 710, Clear(Milk, 0.5f), 40));
        land.Put(pen => Growth.FruitTree(pen, Olive, Coral), (70, 560, 1.7f));
        land.Put(pen => Growth.FruitTree(pen, Mix(Olive, Cypress, 0.2f), Sun), (1210, 556, 1.7f));
        land.Put(Growth.Palm, Olive, (260, 520, 1), (1040, 514, -1));
        // Not clipped to the river: these places follow its course and have to move with it.
        land.Put(Growth.WaterLily, Rose, (690, 640, 0.9f), (640, 560, 0.55f));
        land.Grow(Mix(Meadow, Olive, 0.6f), pattern: 8);
        land.Put(Growth.Bush, Mix(Olive, Meadow, 0.3f), (170, 724, 0.9f), (1130, 726, 0.9f));
        land.Grain();
    }

    static void DrawRoadWithWell(Land land)
    {
        land.DaySky();
        land.Sun(300, 140, 54);
        land.Clouds(Milk, (820, 150, 0.9f), (1120, 210, 0.7f));
        land.Hill(FarBlue, 340, 310, 330, 300, 320, 350, 330);
        land.Hill(Mix(Sand, Mint, 0.45f), 380, 370, 350, 380, 390, 370, 360);
        land.Put(pen => Buildings.House(pen, Linen, Clay), (380, 372, 0.5f), (434, 376, 0.6f));
        land.Put(Growth.Cypress, Mix(Cypress, Mint, 0.3f), (340, 374, 0.45f));
        SKPath middle = land.Hill(Mix(Sand, Meadow, 0.35f), 420, 412, 420, 440, 430, 410, 400);
        // Triples of x, y and width, laid on both hills with the near hill painted in between, as
        // in DrawHills.
        float[] road = [420, 410, 14, 470, 440, 30, 620, 480, 56, 560, 540, 100, 620, 620, 180, 560, 760, 320];
        land.Road(middle, 0.15f, road);
        SKPath near = land.Hill(Mix(Sand, Meadow, 0.2f), 520, 510, 520, 530, 510, 490, 500);
        land.Road(near, 0, road);
        land.Put(Buildings.Well, Mix(Sand, Linen, 0.3f), (1030, 560, 1.5f));
        land.Put(Growth.Acacia, Mix(Olive, Sand, 0.15f), (140, 560, 1.8f));
        land.Put(Growth.Tuft, Mix(Olive, Sand, 0.2f), (80, 660, 1.2f), (260, 610, 0.9f), (900, 640, 1), (1190, 660, 1.2f), (1120, 706, 1.3f), (330, 706, 1.2f));
        land.Stones(Sand, (500, 600, 1), (640, 560, 0.8f), (560, 690, 1.4f), (860, 690, 1.1f), (190, 700, 1.2f));
        land.Grain();
    }

    static void DrawHeaven(Land land)
    {
        land.Sky(Mix(Sky, Lake, 0.15f), Sky, Mix(Sky, Milk, 0.45f), Mix(Rose, Milk, 0.6f), Milk);
        // The rays start at the sun's own middle and come first, so the sun covers the point where
        // they meet.
        land.Rays(640, 150, 760, 10, 170, 9);
        land.Sun(640, 150, 60);
        land.Clouds(Clear(Milk, 0.55f), (230, 260, 0.8f), (1040, 240, 0.9f), (80, 170, 0.6f), (1210, 150, 0.6f));
        land.Clouds(Mix(Milk, Rose, 0.12f), (120, 420, 1.5f), (1160, 410, 1.6f));
        for (int row = 0; row < 3; row++)
        {
            // The blue share falls from 0.42 to 0.23 to 0.04, so the nearest bank is the whitest.
            SKColor white = Mix(Milk, Mix(Sky, Lilac, 0.25f), 0.42f - row * 0.19f);
            float y = 590 + row * 60;
            // Ovals 260 wide every 190 overlap into one bank. Starting at -1 closes the left edge:
            // in the last row the oval for 0 begins only at x 30. The height varies, as i * i % 3
            // is 0 or 1.
            for (int i = -1; i < 8; i++) land.Pen.Mark(Shape.Oval(i * 190 + row * 80, y + i % 2 * 16, 130, 62 + i * i % 3 * 9), white);
            land.Pen.Mark(Shape.Box(-10, y, 1300, 200, 0), white);
        }
        land.Grain();
    }

    static void DrawStarryNight(Land land)
    {
        land.NightSky();
        land.Stars(60, 380, pattern: 4);
        land.Moon(1040, 150, 48);
        land.Clouds(Clear(Mix(Lilac, Denim, 0.5f), 0.5f), (330, 250, 0.9f), (860, 290, 0.7f));
        // Only the land is dimmed, so it can keep its daytime colours. Sky, stars, moon and clouds
        // are painted outside and stay as bright as they are.
        land.InLight(Denim, 0.72f, () =>
        {
            land.Hill(FarBlue, 400, 370, 410, 380, 400, 360, 400);
            land.Hill(FarGreen, 450, 430, 450, 470, 440, 420, 430);
            land.Put(Growth.Cypress, Cypress, (210, 470, 0.7f), (250, 474, 0.55f), (1080, 460, 0.7f));
            land.Hill(Mix(Olive, Meadow, 0.5f), 540, 516, 540, 556, 540, 510, 530);
            land.Put(Growth.Tree, Olive, (70, 600, 1.6f), (1220, 590, 1.6f));
            land.Grow(Olive, pattern: 3);
        });
        land.Grain(0.5f);
    }
}
