/*
 * Paints seven wide backgrounds of towns, walls and a palace garden, one method for each, layered
 * from the sky to the nearest ground. Rows of houses come from loops that take place, colours and
 * sometimes the kind of house from remainders of the index, so a row looks mixed but follows a
 * fixed rule. Walls, towers and gates are painted in the order in which they hide one another. The
 * outline of a hill then serves as the ground that holds the road. A house takes a wall and a roof
 * colour and so is wrapped in a lambda.
 */
namespace Art;

public static partial class Scenery
{
    public static readonly Picture
        VillageStreet = Land.Wide(DrawVillageStreet),
        Market = Land.Wide(DrawMarket),
        /// <summary>The city on its hill, with walls and the temple.</summary>
        Jerusalem = Land.Wide(DrawJerusalem),
        /// <summary>The great walls from outside, with the gate shut.</summary>
        Jericho = Land.Wide(DrawJericho),
        /// <summary>The great city of the king, blue and gold.</summary>
        Nineveh = Land.Wide(DrawNineveh),
        /// <summary>The little town under the star.</summary>
        BethlehemNight = Land.Wide(DrawBethlehem),
        PalaceGarden = Land.Wide(DrawPalaceGarden);

    /// <summary>
    /// Depth comes from size growing with the y of the foot: 0.6 to 0.7 near 405, 1.2 and 1.5 at
    /// 470, then 2.6 and 2.1 near 558. A new house should fit that scale and be painted after those
    /// behind it.
    /// </summary>
    static void DrawVillageStreet(Land land)
    {
        land.DaySky();
        land.Clouds(Milk, (420, 150, 0.8f), (860, 120, 0.9f));
        land.Hill(FarBlue, 340, 310, 330, 350, 330, 300, 330);
        land.Hill(Mix(Mint, Sand, 0.35f), 392, 380, 396, 400, 390, 374, 384);
        land.Put(pen => Buildings.House(pen, Milk, Coral), (500, 410, 0.7f), (780, 406, 0.7f));
        land.Put(pen => Buildings.House(pen, Linen, Clay), (570, 404, 0.6f), (712, 402, 0.6f));
        SKPath ground = land.Hill(Mix(Sand, Linen, 0.35f), 420, 416, 414, 410, 414, 416, 420);
        land.Put(pen => Buildings.TallHouse(pen, Mix(Linen, Rose, 0.2f), Brick), (370, 470, 1.2f));
        land.Put(pen => Buildings.House(pen, Linen, Coral), (910, 470, 1.5f));
        land.Put(pen => Buildings.House(pen, Mix(Sand, Milk, 0.5f), Clay), (190, 556, 2.6f));
        land.Put(pen => Buildings.TallHouse(pen, Mix(Milk, Sand, 0.2f), Coral), (1090, 560, 2.1f));
        // The road follows the houses but comes before bushes, pots and stones, which have to lie
        // on top of it.
        land.Road(ground, 0.3f, 640, 410, 60, 640, 480, 150, 636, 580, 330, 640, 760, 640);
        land.Put(Growth.Bush, Olive, (20, 640, 1.3f), (1270, 646, 1.3f));
        land.Put(Growth.Tuft, Mix(Olive, Sand, 0.15f), (160, 650, 1), (300, 600, 0.8f), (990, 600, 0.8f), (1130, 670, 1.1f));
        land.Put(pen => Furniture.Pot(pen, Clay), (300, 560, 1), (976, 556, 0.9f));
        land.Stones(Sand, (470, 640, 1), (820, 690, 1.2f), (700, 560, 0.7f), (560, 700, 1.1f));
        land.Grain();
    }

    static void DrawMarket(Land land)
    {
        land.DaySky();
        land.Sun(640, 130, 50);
        land.Clouds(Milk, (250, 140, 0.8f), (1030, 150, 0.9f));
        for (int i = 0; i < 9; i++)
        {
            // Walls repeat after three and roofs after two. The remainder by two also picks the
            // kind of house, so tall ones get the Coral roof and low ones the Clay roof. Index 4,
            // for example, is a tall house with a Linen wall.
            SKColor wall = Mix(i % 3 == 0 ? Milk : i % 3 == 1 ? Linen : Mix(Linen, Rose, 0.3f), Sky, 0.12f), roof = Mix(i % 2 == 0 ? Coral : Clay, Linen, 0.35f);
            if (i % 2 == 0) land.Put(pen => Buildings.TallHouse(pen, wall, roof), (40 + i * 150, 430, 1.25f));
            else land.Put(pen => Buildings.House(pen, wall, roof), (40 + i * 150, 430, 1.5f));
        }
        land.Hill(Mix(Sand, Linen, 0.4f), 426, 424, 426, 428, 426, 424, 426);
        land.Put(Buildings.Stall, Mix(Coral, Linen, 0.1f), (140, 560, 1.35f));
        land.Put(Buildings.Stall, Mix(Lake, Linen, 0.2f), (1140, 560, 1.35f));
        land.Put(Buildings.Stall, Mix(Sun, Linen, 0.15f), (390, 486, 0.9f));
        land.Put(Buildings.Stall, Mix(Plum, Linen, 0.3f), (890, 486, 0.9f));
        land.Hill(Mix(Sand, Linen, 0.15f), 590, 584, 576, 572, 576, 584, 590);
        land.Put(pen => Furniture.Pot(pen, Clay), (60, 676, 1.1f), (1220, 680, 1.2f));
        land.Put(pen => Furniture.Pot(pen, Mix(Brick, Linen, 0.2f)), (120, 690, 0.9f));
        land.Stones(Sand, (330, 680, 1), (820, 690, 1.1f), (560, 640, 0.8f), (1040, 670, 1));
        land.Grain();
    }

    static void DrawJerusalem(Land land)
    {
        SKColor stone = Mix(Linen, Sand, 0.35f);
        land.Sky(Mix(Sky, Lake, 0.1f), Sky, Mix(Sky, Milk, 0.55f), Mix(Apricot, Milk, 0.75f));
        land.Sun(190, 150, 54);
        land.Clouds(Milk, (480, 140, 0.7f), (1080, 140, 0.9f));
        land.Hill(FarBlue, 360, 320, 350, 380, 360, 330, 350);
        land.Put(Buildings.Temple, Mix(Milk, Linen, 0.3f), (650, 330, 0.86f));
        for (int i = 0; i < 12; i++)
        {
            // Houses 5 and 6 would stand at x 610 and 672, right before the temple at 650. Leaving
            // them out keeps it in view.
            if (i is 5 or 6) continue;
            SKColor wall = Mix(i % 2 == 0 ? Milk : Linen, Sand, 0.15f), roof = Mix(i % 3 == 0 ? Coral : Clay, Linen, 0.25f);
            land.Put(pen => Buildings.House(pen, wall, roof), (300 + i * 62, 382 - (i % 2 * 22), 0.72f));
        }
        land.Put(Growth.Cypress, Mix(Cypress, Mint, 0.2f), (520, 392, 0.5f), (790, 392, 0.55f));
        // A length of 880 at size 0.98 makes about 862, so the wall runs from x 200 to 1062. The
        // towers at 200 and 1066 cover its ends; if length, size or start changes, the right tower
        // has to follow.
        land.Put(pen => Buildings.Wall(pen, stone, 880), (200, 440, 0.98f));
        land.Put(Buildings.Tower, stone, (200, 446, 0.85f), (1066, 446, 0.85f));
        land.Put(Buildings.Gate, stone, (640, 452, 0.85f));
        SKPath hill = land.Hill(Mix(Meadow, Sand, 0.45f), 470, 440, 432, 434, 432, 440, 470);
        float[] road = [640, 430, 50, 660, 470, 60, 590, 520, 84, 600, 590, 140, 720, 650, 220, 660, 760, 320];
        land.Road(hill, 0.1f, road);
        SKPath near = land.Hill(Mix(Meadow, Sand, 0.2f), 560, 556, 570, 576, 570, 550, 556);
        // The near hill has just covered the lower part of the road. The same points are drawn
        // again, now held to this hill, so the road runs on without a break. Both calls are
        // needed, and sharing the array keeps them in line.
        land.Road(near, 0, road);
        land.Put(Growth.Tree, Mix(Olive, Silver, 0.15f), (60, 590, 1.7f), (240, 560, 1.1f), (1060, 560, 1.1f), (1226, 590, 1.7f));
        land.Grow(Mix(Olive, Sand, 0.15f), pattern: 5);
        land.Grain();
    }

    static void DrawJericho(Land land)
    {
        SKColor stone = Mix(Sand, Clay, 0.22f);
        land.Sky(Sky, Mix(Sky, Milk, 0.5f), Mix(Apricot, Milk, 0.7f));
        land.Sun(1060, 130, 50);
        land.Clouds(Milk, (250, 130, 0.9f), (640, 110, 0.7f));
        land.Hill(Mix(Lilac, Rose, 0.45f), 340, 300, 340, 360, 350, 310, 340);
        // Painted before the wall, so only what rises above it stays visible. The eight houses run
        // from x 130 to 1152 in steps of 146.
        for (int i = 0; i < 8; i++)
        {
            SKColor wall = Mix(Linen, Sand, i % 3 * 0.25f);
            land.Put(pen => Buildings.TallHouse(pen, wall, Mix(Clay, Linen, 0.3f)), (130 + i * 146, 330, 0.72f));
        }
        // Length 700 at size 2 makes 1400, so the wall runs from x -40 to 1360 and shows no end at
        // either edge.
        land.Put(pen => Buildings.Wall(pen, stone, 700), (-40, 486, 2));
        land.Put(Buildings.Tower, Mix(stone, Linen, 0.1f), (90, 492, 1.5f), (370, 492, 1.4f), (910, 492, 1.4f), (1190, 492, 1.5f));
        land.Put(Buildings.Gate, Mix(stone, Linen, 0.2f), (640, 498, 1.55f));
        // In the middle the edge of the ground is at y 486 while the gate is set at 498, so the
        // earth covers its lowest part and the gate does not seem to float.
        SKPath ground = land.Hill(Mix(Sand, Linen, 0.2f), 494, 490, 488, 486, 488, 490, 494);
        land.Road(ground, 0.2f, 640, 480, 100, 640, 560, 180, 650, 640, 280, 640, 760, 420);
        land.Put(Growth.Palm, Olive, (30, 620, 1.6f), (1252, 620, -1.6f));
        land.Put(Growth.Tuft, Mix(Olive, Sand, 0.2f), (200, 640, 1), (330, 700, 1.2f), (980, 690, 1.2f), (1110, 630, 1));
        land.Stones(Mix(Sand, Clay, 0.2f), (130, 700, 1.3f), (420, 620, 0.9f), (880, 630, 1), (1180, 700, 1.3f));
        land.Grain();
    }

    static void DrawNineveh(Land land)
    {
        SKColor tile = Mix(Denim, Linen, 0.42f), stone = Mix(Sand, Linen, 0.35f), gold = Mix(Sun, Linen, 0.2f);
        land.Sky(Mix(Sky, Lilac, 0.3f), Mix(Sky, Milk, 0.4f), Mix(Apricot, Milk, 0.6f), Linen);
        land.Sun(640, 140, 50);
        land.Clouds(Mix(Milk, Rose, 0.15f), (210, 150, 0.8f), (1060, 140, 0.9f));
        land.Put(pen => Buildings.StepTower(pen, Mix(stone, Lilac, 0.25f), floors: 4), (640, 440, 0.95f));
        land.Put(Buildings.Tower, Mix(stone, Lilac, 0.15f), (380, 430, 1.1f), (900, 430, 1.1f));
        // The shift by 8 widens the middle: house 3 stands at x 548 and house 4 at 726, 178 apart
        // where the others are 162. The lambda reads i as it runs, so it has to run within its own
        // turn.
        for (int i = 0; i < 8; i++) land.Put(pen => Buildings.TallHouse(pen, Mix(stone, i % 2 == 0 ? Milk : Rose, 0.25f), tile), (70 + i * 162 + (i > 3 ? 8 : -8), 446, 1));
        // Each half is 560 long at size 1.2, which makes 672. The left one ends at x 632 and the
        // right one starts at 700, so the gate at 640, painted later, has to cover the opening
        // between them.
        land.Put(pen => Buildings.Wall(pen, tile, 560), (-40, 500, 1.2f));
        land.Put(pen => Buildings.Wall(pen, tile, 560), (700, 500, 1.2f));
        // Gate and ornaments form one drawing in the gate's own coordinates, so place and size
        // apply to both. The star at 62, -78 with size 1.5 ends up at x 733, y 389.
        land.Put(pen =>
        {
            Buildings.Gate(pen, tile);
            foreach (float x in new[] { -62f, 62f }) pen.Mark(Shape.Star(x, -78, 13, 0.5f, 8), gold);
            pen.Mark(Shape.Box(-44, -104, 88, 9, 4), gold);
        }, (640, 506, 1.5f));
        SKPath ground = land.Hill(Mix(Sand, Linen, 0.35f), 504, 500, 498, 496, 498, 500, 504);
        land.Road(ground, 0.35f, 640, 490, 96, 640, 560, 190, 640, 640, 310, 640, 760, 470);
        land.Put(Growth.Palm, Olive, (80, 640, 1.9f), (1200, 640, -1.9f));
        land.Put(Growth.Bush, Mix(Olive, Meadow, 0.2f), (200, 716, 0.9f), (1090, 716, 0.9f));
        land.Stones(Sand, (360, 680, 1), (940, 690, 1.1f));
        land.Grain();
    }

    static void DrawBethlehem(Land land)
    {
        land.NightSky();
        land.Stars(52, 330, pattern: 9);
        land.Glow(640, 126, 230, Mix(Sun, Milk, 0.5f), 0.5f);
        // A single narrow ray around 90 degrees, straight down from the centre of the star. It
        // would end near y 546, but hills and houses are painted over it, so it seems to come down
        // behind the town.
        land.Rays(640, 126, 420, 84, 96, 1, Mix(Sun, Milk, 0.6f));
        land.Pen.Mark(Shape.Star(640, 126, 60, 0.24f, 4, 0.05f).Plus(Shape.Star(640, 126, 30, 0.4f, 8, 0.05f)), Mix(Sun, Milk, 0.55f));
        land.InLight(Denim, 0.7f, () =>
        {
            land.Hill(FarBlue, 400, 366, 400, 420, 400, 360, 390);
            land.Hill(FarGreen, 450, 430, 430, 420, 430, 430, 450);
        });
        SKColor wall = Mix(Denim, Linen, 0.36f), roof = Mix(Plum, Brick, 0.4f);
        // These are drawn lit and kept out of InLight, whose tint would fall on their light as
        // well. Denim is mixed into the wall colour instead.
        land.Put(pen => Buildings.House(pen, wall, roof, lit: true), (440, 436, 0.8f), (560, 426, 0.75f), (730, 426, 0.75f), (850, 436, 0.85f));
        land.Put(pen => Buildings.TallHouse(pen, Mix(wall, Lilac, 0.2f), roof, lit: true), (500, 434, 0.66f), (790, 434, 0.7f), (640, 424, 0.66f));
        // The x values repeat those of the four low houses and the tall one at 640. A house that
        // moves needs its glow moved here.
        foreach (float x in new[] { 440f, 560f, 640f, 730f, 850f }) land.Glow(x, 420, 60, strength: 0.28f);
        land.InLight(Denim, 0.66f, () =>
        {
            land.Put(Growth.Cypress, Cypress, (370, 440, 0.8f), (920, 442, 0.85f), (340, 446, 0.6f));
            SKPath near = land.Hill(Mix(Olive, Meadow, 0.5f), 520, 480, 470, 466, 470, 480, 516);
            land.Road(near, 0.1f, 650, 460, 24, 660, 500, 50, 600, 550, 90, 620, 620, 170, 700, 760, 300);
            land.Put(Growth.Tree, Olive, (60, 620, 1.7f), (1226, 616, 1.7f));
            land.Grow(Olive, pattern: 12);
        });
        land.Grain(0.5f);
    }

    static void DrawPalaceGarden(Land land)
    {
        SKColor stone = Mix(Milk, Rose, 0.16f);
        land.Sky(Mix(Sky, Lilac, 0.15f), Mix(Sky, Milk, 0.35f), Mix(Rose, Milk, 0.65f), Linen);
        land.Sun(1010, 130, 48);
        land.Clouds(Milk, (300, 130, 0.8f), (640, 100, 0.6f));
        land.Hill(FarBlue, 350, 320, 350, 366, 350, 320, 340);
        land.Put(Growth.Cypress, Mix(Cypress, Mint, 0.35f), (430, 420, 1.1f), (500, 420, 0.9f), (780, 420, 0.9f), (850, 420, 1.1f));
        land.Put(pen => Growth.FruitTree(pen, Mix(Olive, Mint, 0.35f), Mix(Coral, Milk, 0.2f)), (570, 420, 0.9f), (710, 420, 0.9f));
        // The railing is made in order: top rail, balusters, foot rail. The balusters run from y
        // 404 to 452, overlapping the top rail that ends at 406, and the foot rail from 448 covers
        // their lower ends.
        land.Pen.Mark(Shape.Box(330, 392, 620, 14, 5), Light(stone));
        // Fifteen balusters, from x 344 to 904; the next would be 944 and fails the test.
        for (float x = 344; x < 940; x += 40)
            land.Pen.Mark(Shape.Svg($"M{x} 404C{x - 8} 424 {x + 2} 430 {x - 2} 452H{x + 16}C{x + 12} 430 {x + 22} 424 {x + 14} 404Z"), Mix(stone, Shade(stone), 0.25f));
        land.Pen.Mark(Shape.Box(330, 448, 620, 14, 5), stone);
        SKPath lawn = land.Hill(Mix(Meadow, Mint, 0.25f), 462, 460, 458, 456, 458, 460, 462);
        land.Road(lawn, 0.5f, 640, 458, 120, 640, 540, 200, 640, 640, 320, 640, 760, 460);
        foreach (float x in new[] { 90f, 268f, 1012f, 1190f }) land.Put(pen => Furniture.Pillar(pen, stone, 620), (x, 590, 0.9f));
        land.Put(Growth.Bush, Mix(Olive, Meadow, 0.3f), (180, 600, 0.9f), (1100, 600, 0.9f));
        // Put takes one colour for a whole call, so each flower gets its own. They gather around
        // the bushes at 180 and 1100 and are painted later to stand in front.
        foreach (var (x, colour) in new[] { (130f, Coral), (180f, Milk), (226f, Sun), (1056f, Milk), (1104f, Coral), (1150f, Lilac) }) land.Put(Growth.Flower, colour, (x, 604, 0.8f));
        land.Put(pen => Furniture.Pot(pen, Mix(Lake, Linen, 0.25f)), (400, 620, 1.2f), (880, 620, 1.2f));
        land.Put(Growth.Bush, Olive, (20, 726, 1.2f), (1262, 726, 1.2f));
        land.Grain();
    }
}
