/*
 * Paints the backgrounds that have water in them, from lake and sea to a ship's deck and a
 * harbour. The fields hand a drawing method to Land.Wide, and the two pictures of the Jordan share
 * one method that takes a flag. A method works from back to front, from the sky or backdrop to the
 * things close by, and later calls paint over earlier ones, so the order of the lines decides what
 * hides what. y grows downwards. Heights such as the waterline come back in several calls and have
 * to be changed together.
 */
namespace Art;

public static partial class Scenery
{
    public static readonly Picture
        /// <summary>The lake of Galilee when the sun goes down.</summary>
        GalileeAtDusk = Land.Wide(DrawGalileeAtDusk),
        /// <summary>The lake of Galilee by day, with a beach for whoever stands in front.</summary>
        Galilee = Land.Wide(DrawLake),
        Sea = Land.Wide(DrawSea),
        StormySea = Land.Wide(DrawStorm),
        UnderWater = Land.Wide(DrawUnderWater),
        /// <summary>A river with reeds, seen from its bank.</summary>
        River = Land.Wide(DrawRiver),
        /// <summary>The Jordan, broad and shallow between willows, for baptisms.</summary>
        Jordan = Land.Wide(land => DrawJordan(land, hasBank: false)),
        /// <summary>The Jordan with a bank in front, for whoever stays dry.</summary>
        JordanBank = Land.Wide(land => DrawJordan(land, hasBank: true)),
        /// <summary>On board: planks, the rail, the sea behind it.</summary>
        ShipDeck = Land.Wide(DrawShipDeck),
        Harbour = Land.Wide(DrawHarbour);

    static void DrawGalileeAtDusk(Land land)
    {
        land.Sky(Night, Plum, Mix(Coral, Plum, 0.25f), Apricot, Sun);
        land.Stars(14, 150, pattern: 6);
        // The middle of the sun is only 36 above the waterline at 408. It has to come before the
        // hills and the water, which cover what reaches below their edges.
        land.Sun(760, 372, 66, Mix(Sun, Milk, 0.15f));
        land.Clouds(Mix(Coral, Rose, 0.5f), (360, 232, 1.1f), (1060, 206, 0.9f));
        land.Clouds(Mix(Plum, Rose, 0.5f), (620, 160, 0.6f));
        land.Hill(Mix(Plum, Rose, 0.35f), 360, 310, 350, 384, 400, 396, 350, 300, 330);
        // The ridge sinks to 430 in the middle, below the waterline at 408, so the water covers it
        // there and leaves a gap for the low sun.
        land.Hill(Mix(Plum, Night, 0.25f), 340, 372, 396, 420, 430, 430, 420, 386, 350);
        // A house needs two colours and a light, more than Put can pass on, so a lambda binds
        // them.
        land.Put(pen => Buildings.House(pen, Mix(Rose, Plum, 0.3f), Mix(Brick, Plum, 0.25f), lit: true), (1120, 398, 0.42f), (1200, 388, 0.42f), (1158, 394, 0.5f));
        land.Water(408, Mix(Apricot, Rose, 0.35f), Mix(Coral, Plum, 0.45f), Mix(Lake, Plum, 0.55f), Mix(Lake, Night, 0.45f));
        // Takes its 760 from the sun and its 408 from the water. If either of them moves, this has
        // to follow, or the reflection no longer lies below the sun.
        land.Glitter(760, 408, 620, Mix(Sun, Milk, 0.3f));
        land.Put(Buildings.Sail, Mix(Plum, Night, 0.35f), (330, 470, 0.62f));
        land.Beach(Mix(Sand, Rose, 0.35f), 640, 628, 600, 580, 600, 630, 640, 610, 580);
        land.Stones(Mix(Rose, Plum, 0.2f), (140, 694, 1), (520, 668, 0.8f), (930, 700, 1.1f), (1010, 690, 0.7f));
        land.Put(Growth.Reed, Mix(Olive, Night, 0.3f), (46, 726, 1.5f), (92, 732, 1.2f), (10, 730, 1.2f), (1228, 722, -1.5f), (1262, 728, 1.25f), (1186, 732, -1.1f));
        land.Grain();
    }

    /// <summary>
    /// Built in the same order as the lake at dusk, with almost the same beach, so that a change to
    /// one layout usually needs a look at the other.
    /// </summary>
    static void DrawLake(Land land)
    {
        land.DaySky();
        land.Sun(270, 140, 54);
        land.Clouds(Milk, (620, 130, 0.9f), (930, 180, 0.7f), (1180, 120, 0.8f));
        land.Hill(FarBlue, 330, 290, 330, 370, 380, 360, 310, 290, 330);
        land.Hill(FarGreen, 370, 360, 390, 404, 410, 400, 380, 350, 360);
        land.Put(pen => Buildings.House(pen, Milk, Coral), (1090, 384, 0.42f), (1170, 376, 0.42f));
        land.Put(pen => Buildings.House(pen, Linen, Clay), (1130, 382, 0.52f));
        land.Water(400, Mix(Sky, Milk, 0.45f), Mix(Sky, Lake, 0.25f), Mix(Lake, Sky, 0.35f));
        // The boat that is higher up, at 430, is also the smaller one, 0.38 against 0.55, and so
        // it seems farther away.
        land.Put(Buildings.Sail, Mix(Clay, Linen, 0.2f), (420, 450, 0.55f), (860, 430, -0.38f));
        land.Beach(Sand, 624, 610, 590, 576, 580, 600, 622, 610, 590);
        land.Stones(Sand, (180, 690, 1), (540, 660, 0.8f), (920, 700, 1.1f), (1060, 676, 0.8f));
        land.Put(Growth.Reed, Olive, (36, 726, 1.4f), (80, 732, 1.1f), (1244, 726, -1.4f), (1204, 732, -1.1f));
        land.Grain();
    }

    static void DrawSea(Land land)
    {
        land.DaySky();
        land.Sun(1020, 140, 56);
        land.Clouds(Milk, (220, 160, 1.1f), (600, 130, 0.7f), (820, 230, 0.5f));
        land.Water(372, Mix(Sky, Milk, 0.4f), Mix(Sky, Lake, 0.3f));
        // The rows come from far to near, and a nearer one covers the foot of the one behind. The
        // gaps between them grow from 60 to 76 to 94, the second and third numbers grow too, and
        // the colour moves from Sky towards Lake. A new row has to fit into all of these steps.
        land.Waves(430, 9, 110, Mix(Sky, Lake, 0.35f), 20);
        land.Waves(490, 15, 150, Mix(Sky, Lake, 0.5f), 80);
        land.Waves(566, 22, 210, Mix(Sky, Lake, 0.68f), 10);
        land.Waves(660, 30, 280, Mix(Sky, Lake, 0.85f), 120);
        land.Grain();
    }

    static void DrawStorm(Land land)
    {
        land.Sky(Mix(Night, Cocoa, 0.2f), Mix(Night, Denim, 0.3f), Mix(Denim, Lilac, 0.4f), Mix(Lilac, Sky, 0.5f));
        land.Clouds(Mix(Night, Lilac, 0.45f), (150, 116, 1.5f), (520, 92, 1.3f), (860, 120, 1.4f), (1200, 96, 1.5f));
        // Lightning goes between two layers of clouds: the ones painted next lie over the upper
        // ends of the bolts, which then seem to come out of them.
        land.Put(pen => pen.Mark(Shape.Round(3, 0, 0, 34, 0, 14, 44, 40, 44, -14, 128, 4, 66, -22, 66), Mix(Sun, Milk, 0.4f)), (290, 176, 1), (1050, 166, -1.1f));
        land.Clouds(Mix(Lilac, Denim, 0.4f), (20, 196, 1.2f), (320, 186, 1.4f), (1040, 180, 1.3f), (1290, 204, 1.2f));
        // The fixed seed gives the same rain each time the picture is drawn. Another Next call in
        // between would shift all the drops after it.
        var chance = new Random(3);
        for (int i = 0; i < 46; i++)
        {
            // x is 0 to 1299 and y is 150 to 479. Drops that end below 400 are no trouble, because
            // the water is painted over them afterwards.
            float x = chance.Next(1300), y = 150 + chance.Next(330);
            land.Pen.Stroke(Shape.Curve(x, y, x - 9, y + 30), Clear(Sky, 0.4f), 3.6f);
        }
        land.Water(400, Mix(Denim, Lilac, 0.35f), Mix(Denim, Lake, 0.4f));
        land.Waves(450, 30, 180, Mix(Denim, Lake, 0.35f), 40);
        land.Waves(530, 44, 250, Mix(Denim, Lake, 0.45f), 130);
        // The two nearest rows are darkened with Night, at 0.18 and then 0.36, on top of the mix
        // that the rows behind them use.
        land.Waves(624, 56, 330, Mix(Mix(Denim, Lake, 0.5f), Night, 0.18f), 20);
        land.Waves(716, 50, 420, Mix(Mix(Denim, Lake, 0.5f), Night, 0.36f), 180);
        land.Grain(0.7f);
    }

    static void DrawUnderWater(Land land)
    {
        land.Backdrop(Mix(Sky, Mint, 0.35f), Mix(Sky, Lake, 0.35f), Mix(Lake, Sky, 0.2f), Mix(Lake, Denim, 0.45f));
        land.Rays(560, -160, 900, 54, 124, 6);
        // Distance is shown by the share of Lake in a colour: 0.5 for the reefs and weeds at the
        // back, about 0.1 for those in front. Something new needs a share that suits its place,
        // and a line between the hills that it stands among.
        land.Hill(Mix(Lake, Denim, 0.3f), 520, 430, 540, 580, 560, 450, 500);
        land.Put(Growth.Reef, Mix(Coral, Lake, 0.5f), (180, 540, 0.9f), (1050, 540, 0.9f));
        land.Put(Growth.Seaweed, Mix(Olive, Lake, 0.5f), (270, 560, 0.9f), (980, 560, 0.9f), (1140, 510, 0.9f));
        land.Hill(Mix(Sand, Lake, 0.5f), 600, 590, 610, 620, 612, 590, 596);
        land.Hill(Mix(Sand, Lake, 0.24f), 662, 650, 668, 676, 668, 650, 656);
        land.Put(Growth.Seaweed, Mix(Olive, Lake, 0.12f), (60, 700, 1.7f), (1226, 704, -1.8f));
        land.Put(Growth.Reef, Mix(Coral, Lake, 0.12f), (160, 716, 1.2f));
        land.Put(Growth.Reef, Mix(Lilac, Lake, 0.1f), (1110, 716, -1.2f));
        land.Stones(Mix(Sand, Lake, 0.2f), (300, 690, 1.2f), (980, 696, 1.1f), (560, 704, 0.9f));
        foreach (var (x, y, size) in new[] { (210f, 300f, 12f), (232f, 250f, 8f), (204f, 214f, 6f), (1080f, 330f, 11f), (1100f, 280f, 7f), (1076f, 240f, 9f), (420f, 420f, 7f), (870f, 440f, 6f) })
        {
            land.Pen.Mark(Shape.Oval(x, y, size, size), Clear(Milk, 0.35f));
            // The gleam sits up and to the left of the bubble's middle and scales with it. For the
            // bubble of size 12 at (210, 300) it lies at (206.4, 295.8) with size 3.6.
            land.Pen.Mark(Shape.Oval(x - size * 0.3f, y - size * 0.35f, size * 0.3f, size * 0.3f), Clear(Milk, 0.8f));
        }
        land.Grain();
    }

    static void DrawRiver(Land land)
    {
        land.DaySky();
        land.Sun(980, 140, 54);
        land.Clouds(Milk, (260, 150, 0.9f), (680, 120, 0.7f));
        land.Hill(Mix(Sand, Rose, 0.35f), 340, 320, 336, 310, 330, 320, 336);
        land.Put(pen => Buildings.Pyramid(pen, Mix(Sand, Rose, 0.2f)), (420, 350, 0.42f), (500, 352, 0.3f));
        land.Hill(Mix(Meadow, Mint, 0.55f), 372, 364, 372, 376, 370, 360, 366);
        land.Put(Growth.Palm, Mix(Olive, Mint, 0.35f), (130, 380, 0.6f), (180, 384, -0.5f), (1100, 378, 0.6f), (1160, 380, -0.7f));
        land.Water(384, Mix(Sky, Milk, 0.4f), Mix(Sky, Lake, 0.3f), Mix(Lake, Sky, 0.3f));
        land.Put(Growth.Reed, Mix(Olive, Mint, 0.35f), (60, 470, 0.7f), (90, 474, 0.6f), (1200, 470, -0.7f), (1230, 476, -0.8f));
        land.Put(Growth.WaterLily, Rose, (330, 540, 0.8f), (930, 500, 0.7f), (1010, 580, 0.9f));
        // The near bank comes after the water and the lilies, and covers the river from about 600
        // down.
        land.Hill(Mix(Meadow, Olive, 0.15f), 590, 600, 608, 612, 608, 600, 588);
        // Plants pairs of reeds from both sides inwards. The x values of a pair add up to 1280,
        // and the sizes differ only in sign: i = 0 gives 4 and 1276 at 1.7 and -1.7, i = 5 gives
        // 224 and 1056 at 1.0 and -1.0. The shade runs through 0, 0.15 and 0.3, then starts again.
        for (int i = 0; i < 6; i++) land.Put(Growth.Reed, Mix(Olive, Meadow, i % 3 * 0.15f), (i * 44 + 4, 722 + i * 5, 1.7f - i * 0.14f), (1276 - i * 44, 722 + i * 5, i * 0.14f - 1.7f));
        land.Grain();
    }

    /// <summary>
    /// The flag only adds the bank in front. All the rest is the same in both pictures, so they can
    /// replace each other without a jump.
    /// </summary>
    static void DrawJordan(Land land, bool hasBank)
    {
        land.Sky(Mix(Sky, Lake, 0.08f), Mix(Sky, Milk, 0.2f), Mix(Sky, Milk, 0.65f), Linen);
        land.Rays(640, -60, 560, 50, 130, 6);
        land.Clouds(Milk, (250, 170, 1), (1040, 160, 1));
        land.Hill(Mix(Sand, Lilac, 0.4f), 330, 300, 330, 350, 330, 296, 326);
        land.Hill(Mix(Mint, Sand, 0.35f), 372, 360, 384, 392, 384, 358, 368);
        land.Put(Growth.Tree, Mix(Olive, Mint, 0.4f), (90, 404, 1), (190, 408, 0.8f), (1090, 408, 0.85f), (1200, 402, 1.05f));
        land.Water(402, Mix(Sky, Milk, 0.5f), Mix(Sky, Mint, 0.3f), Mix(Sky, Lake, 0.4f));
        land.Glitter(640, 404, 600, Mix(Milk, Sky, 0.15f));
        // Two side banks, roughly but not exactly mirrored. Their corner points leave the river
        // open from 330 to 960 at the bottom.
        SKPath left = Shape.Blob(-60, 470, 90, 486, 220, 560, 250, 640, 330, 760, -60, 780), right = Shape.Blob(1340, 470, 1200, 484, 1080, 550, 1030, 640, 960, 760, 1340, 780);
        foreach (SKPath bank in new[] { left, right })
        {
            // A pale copy, shifted 10 towards the river and 4 up, goes below the green bank, so
            // that only a thin sandy rim shows at the water's edge.
            land.Pen.Mark(bank.Move(bank == left ? 10 : -10, -4), Mix(Sand, Milk, 0.35f));
            land.Pen.Gradient(bank, 470, 720, Mix(Meadow, Mint, 0.3f), Mix(Meadow, Olive, 0.2f));
        }
        if (hasBank)
        {
            // The green ridge below follows this one 8 to 13 lower, and the strip left between
            // them is the sandy edge. Both need the same number of points to stay parallel.
            land.Hill(Mix(Sand, Milk, 0.35f), 560, 574, 586, 590, 592, 590, 586, 574, 560);
            land.Hill(Mix(Meadow, Olive, 0.12f), 568, 584, 598, 603, 605, 603, 598, 584, 568);
        }
        land.Put(Growth.Tree, Olive, (40, 590, 1.9f), (1242, 590, 1.9f));
        land.Put(Growth.Reed, Mix(Olive, Meadow, 0.2f), (210, 650, 1), (250, 690, 1.2f), (1060, 650, -1), (1020, 690, -1.2f));
        land.Put(Growth.Flower, Milk, (110, 680, 1), (1180, 690, 1));
        land.Put(Growth.Flower, Lilac, (146, 700, 0.9f), (1140, 704, 0.9f));
        land.Grain();
    }

    static void DrawShipDeck(Land land)
    {
        SKColor wood = Mix(Clay, Sand, 0.35f);
        land.DaySky();
        land.Clouds(Milk, (240, 150, 1), (720, 120, 0.7f), (1120, 190, 0.9f));
        land.Water(330, Mix(Sky, Milk, 0.4f), Mix(Sky, Lake, 0.4f));
        land.Waves(380, 9, 120, Mix(Sky, Lake, 0.4f));
        land.Waves(432, 14, 170, Mix(Sky, Lake, 0.6f), 60);
        land.Pen.Mark(Shape.Box(150, -20, 40, 640, 8), Mix(wood, Shade(wood), 0.6f));
        // Covers the left 27 of the 40 that the dark box is wide; the remaining 13 are the mast's
        // shaded side.
        land.Pen.Mark(Shape.Box(150, -20, 27, 640, 8), wood);
        // The sail starts at 190, which is the right edge of the mast, 150 + 40.
        land.Pen.Mark(Shape.Svg($"M190 20Q520 60 560 -10H190Z"), Mix(Linen, Milk, 0.4f));
        SKColor rope = Mix(Straw, wood, 0.4f);
        // Four ropes run together towards the top: they are 76 apart at the rail and 26 apart at
        // -20.
        for (int i = 0; i < 4; i++) land.Pen.Stroke(Shape.Curve(1030 + i * 76, 408, 1230 + i * 26, -20), rope, 5.5f);
        // The rungs end on the outer ropes. Over a rise of 428 the left rope moves 200 and the
        // right one 50, which makes about 28 and 7 for each step of 60. Whoever changes the ropes
        // has to work these out again.
        for (int i = 1; i < 7; i++) land.Pen.Stroke(Shape.Curve(1030 + i * 28, 408 - i * 60, 1258 + i * 7, 408 - i * 60), rope, 4.5f);
        // Eleven posts, from x = 40 to 1240. They reach from 424 to 520, so the rail painted next
        // hides their tops, and the deck, from 516, their feet.
        for (float x = 40; x < 1280; x += 120) land.Pen.Mark(Shape.Box(x, 424, 20, 96, 6), Mix(wood, Shade(wood), 0.45f));
        land.Pen.Mark(Shape.Box(-10, 406, 1300, 28, 12), Mix(wood, Linen, 0.2f));
        land.Pen.Mark(Shape.Box(-10, 426, 1300, 9, 4), Mix(wood, Shade(wood), 0.7f));
        land.Floor(516, wood);
        land.Put(pen => Furniture.Barrel(pen, wood), (60, 620, 1.1f), (1210, 626, 1.2f));
        land.Grain();
    }

    static void DrawHarbour(Land land)
    {
        land.Sky(Sky, Mix(Sky, Milk, 0.4f), Mix(Apricot, Milk, 0.7f), Linen);
        land.Sun(620, 210, 52);
        land.Clouds(Mix(Milk, Rose, 0.15f), (300, 150, 0.9f), (930, 130, 0.8f));
        land.Hill(Mix(Lilac, Rose, 0.4f), 350, 330, 360, 372, 366, 330, 340);
        for (int i = 0; i < 6; i++)
        {
            // The wall is a new variable in each round, but i is one variable for the whole loop.
            // The roof colour in the lambda is therefore right only while Put runs it within the
            // round; after the loop i is 6, and all roofs would be Coral.
            SKColor wall = i % 2 == 0 ? Mix(Milk, Rose, 0.1f) : Linen;
            land.Put(pen => Buildings.House(pen, wall, Mix(i % 2 == 0 ? Coral : Clay, Linen, 0.15f)), (60 + i * 62, 404 - i % 2 * 8, 0.85f));
        }
        land.Put(Buildings.Tower, Linen, (470, 402, 0.75f));
        land.Water(396, Mix(Apricot, Milk, 0.6f), Mix(Sky, Milk, 0.2f), Mix(Sky, Lake, 0.45f));
        land.Put(Buildings.Sail, Mix(Clay, Linen, 0.1f), (900, 470, 1), (1120, 440, -0.7f), (690, 430, 0.5f));
        SKColor stone = Mix(Sand, Linen, 0.2f);
        land.Pen.Gradient(Shape.Box(-10, 576, 1300, 160, 0), 576, 720, Light(stone), stone, Mix(stone, Shade(stone), 0.4f));
        land.Pen.Mark(Shape.Box(-10, 566, 1300, 18, 6), Light(stone));
        // Scatters the stones without chance, so they stay where they are. For i = 3, x is 366 -
        // 30 + 20 = 356, and y is 600 + 111 % 96 = 615. The remainder keeps y below 696, on the
        // quay.
        for (int i = 0; i < 12; i++) land.Pen.Mark(Shape.Box(i * 122 - 30 + i % 2 * 20, 600 + i * 37 % 96, 62, 20, 9), Clear(Shade(stone), 0.16f));
        land.Put(pen => Furniture.Barrel(pen, Mix(Clay, Sand, 0.3f)), (70, 660, 1.1f), (1130, 650, 0.9f), (1200, 676, 1.1f));
        land.Grain();
    }
}
