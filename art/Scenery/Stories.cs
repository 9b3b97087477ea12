/*
 * Paints ten wide backgrounds, one private method for each, which Land.Wide turns into a Picture.
 * A method works like a painter: backdrop and light first, then what lies far away, then what is
 * near, and grain last over the whole, so a later call covers an earlier one. Places are numbers
 * on a canvas of 1280 by 720, with y growing downwards. Hill returns its outline, and later calls
 * use it to keep roads, bands and water on that ground. The methods share colours and drawing
 * helpers but no state.
 */
namespace Art;

// Places that belong to one story or to a few.
public static partial class Scenery
{
    public static readonly Picture
        /// <summary>High over lake and roads: the transfiguration, and the way into all the world.</summary>
        MountainTop = Land.Wide(DrawMountainTop),
        /// <summary>The garden on Easter morning, the tomb open and full of light.</summary>
        EasterGarden = Land.Wide(DrawEasterGarden),
        /// <summary>Old olive trees before sunrise.</summary>
        OliveGarden = Land.Wide(DrawOliveGarden),
        /// <summary>A yard with arches, for weddings, courts and the forecourt of the temple.</summary>
        Courtyard = Land.Wide(DrawCourtyard),
        Farm = Land.Wide(DrawFarm),
        GalileeAtNight = Land.Wide(DrawGalileeAtNight),
        /// <summary>A brook between rocks: two camps, a robber's road, a sheep that is lost.</summary>
        RockyValley = Land.Wide(DrawRockyValley),
        Athens = Land.Wide(DrawAthens),
        PharaohsHall = Land.Wide(DrawPharaohsHall),
        /// <summary>A pit in the rock with light from above.</summary>
        LionsDen = Land.Wide(DrawLionsDen);

    static void DrawMountainTop(Land land)
    {
        land.Sky(Sky, Mix(Sky, Milk, 0.4f), Mix(Rose, Milk, 0.6f), Milk);
        // Rays and sun have the same centre, 640, 120, and must move together. The rays go first
        // so that the disc covers the point where they meet.
        land.Rays(640, 120, 760, 0, 180, 13);
        land.Sun(640, 120, 58);
        land.Clouds(Milk, (160, 250, 0.9f), (1120, 240, 1), (330, 420, 0.7f), (1000, 410, 0.7f));
        land.Hill(Mix(Lilac, Milk, 0.5f), 430, 400, 430, 446, 430, 396, 424);
        land.Hill(Mix(Mint, Sky, 0.45f), 476, 460, 480, 490, 480, 456, 470);
        land.Pen.Mark(Shape.Oval(640, 500, 200, 16), Mix(Sky, Lake, 0.25f));
        land.Hill(Mix(Sand, Lilac, 0.25f), 610, 580, 556, 548, 556, 580, 610);
        SKPath top = land.Hill(Mix(Sand, Clay, 0.22f), 680, 640, 606, 598, 606, 640, 680);
        // Four flat bands, 9 high, break up the bare ground. Passing top as the last argument
        // holds them to the outline of the summit.
        foreach (var (x, y, width) in new[] { (250f, 680f, 130f), (900f, 672f, 160f), (560f, 690f, 110f), (1090f, 706f, 90f) })
            land.Pen.Mark(Shape.Box(x, y, width, 9, 4), Clear(Shade(Sand), 0.35f), top);
        land.Put(Growth.Tuft, Mix(Olive, Sand, 0.2f), (150, 690, 1), (390, 640, 0.9f), (880, 640, 0.9f), (1130, 688, 1.1f));
        land.Stones(Sand, (300, 660, 1.2f), (980, 660, 1.2f), (1200, 712, 1.3f), (70, 712, 1.3f));
        land.Grain();
    }

    static void DrawEasterGarden(Land land)
    {
        land.Sky(Mix(Sky, Lilac, 0.3f), Mix(Rose, Milk, 0.45f), Mix(Apricot, Milk, 0.6f), Mix(Sun, Milk, 0.7f));
        land.Sun(340, 260, 60);
        land.Clouds(Mix(Milk, Rose, 0.3f), (640, 150, 0.9f), (120, 130, 0.8f), (1130, 120, 0.7f));
        land.Hill(Mix(Lilac, Rose, 0.4f), 360, 330, 350, 372, 350, 320, 350);
        land.Hill(Mix(Mint, Linen, 0.3f), 410, 400, 410, 420, 410, 390, 400);
        land.Put(Growth.Cypress, Mix(Cypress, Mint, 0.3f), (540, 420, 0.8f), (590, 424, 0.6f), (1240, 420, 0.9f));
        land.Hill(Mix(Meadow, Mint, 0.35f), 470, 460, 470, 480, 470, 450, 460);
        land.Glow(950, 500, 230, Mix(Sun, Milk, 0.4f), 0.5f);
        land.Put(Buildings.Tomb, Mix(Mushroom, Linen, 0.45f), (960, 560, 1.3f));
        SKPath near = land.Hill(Mix(Meadow, Olive, 0.1f), 560, 556, 566, 570, 566, 556, 560);
        // The numbers after the first two arguments are threes of x, y and width. The road leaves
        // the tomb at 940, 552 with width 90 and ends at 640, 760 with width 320; the last point
        // lies below the canvas, so no blunt end shows.
        land.Road(near, 0.1f, 940, 552, 90, 880, 600, 120, 700, 650, 190, 640, 760, 320);
        // A fruit tree takes two colours, so a lambda supplies them and Put gets only the places.
        // Drawings with a single colour are passed by name with that colour beside them.
        land.Put(pen => Growth.FruitTree(pen, Olive, Milk), (80, 590, 1.8f), (290, 566, 1.1f));
        land.Put(Growth.Lily, Milk, (200, 690, 1.1f), (240, 704, 0.9f), (1130, 690, 1.1f), (1170, 706, 0.9f));
        land.Put(Growth.Flower, Coral, (360, 680, 0.9f), (1050, 700, 0.9f), (60, 700, 1));
        land.Put(Growth.Tuft, Mix(Meadow, Olive, 0.7f), (130, 660, 1), (450, 640, 0.9f), (1230, 660, 1.2f));
        land.Grain();
    }

    static void DrawOliveGarden(Land land)
    {
        land.Sky(Mix(Night, Denim, 0.4f), Mix(Denim, Lilac, 0.5f), Mix(Lilac, Rose, 0.5f), Mix(Apricot, Rose, 0.4f));
        land.Stars(30, 190, pattern: 11);
        land.Moon(1010, 140, 42);
        // One tint falls on hills, trees and stones together because they are drawn inside this
        // block. Sky, stars and moon stay outside and keep their own colours, so a new thing on
        // the ground belongs in here.
        land.InLight(Mix(Lilac, Milk, 0.2f), 0.75f, () =>
        {
            land.Hill(Mix(Lilac, Rose, 0.35f), 390, 360, 390, 400, 380, 350, 380);
            land.Hill(Mix(Mint, Sand, 0.3f), 440, 430, 444, 450, 440, 430, 440);
            land.Put(Growth.OliveTree, Mix(Olive, Silver, 0.4f), (360, 470, 0.8f), (890, 470, 0.85f), (180, 476, 0.9f), (1110, 478, 0.9f));
            land.Hill(Mix(Meadow, Silver, 0.25f), 500, 490, 506, 512, 506, 490, 500);
            land.Put(Growth.OliveTree, Mix(Olive, Silver, 0.2f), (70, 620, 1.9f), (1206, 616, -1.9f));
            land.Stones(Sand, (300, 640, 1.5f), (950, 650, 1.6f), (420, 690, 1));
            land.Grow(Olive, pattern: 5);
        });
        land.Grain(0.7f);
    }

    static void DrawCourtyard(Land land)
    {
        SKColor stone = Mix(Linen, Sand, 0.3f);
        land.DaySky();
        land.Clouds(Milk, (330, 130, 0.8f), (930, 110, 0.9f));
        land.Put(Growth.Cypress, Mix(Cypress, Mint, 0.25f), (250, 300, 1), (1030, 300, 1.1f), (640, 290, 0.9f));
        // The back wall runs from y 300 to 550. It hides what the cypresses have below 300, and
        // the slabs from 520 on cover its lowest 30, so no gap opens between wall and floor.
        land.Pen.Mark(Shape.Box(0, 300, 1280, 250, 0), Mix(stone, Shade(stone), 1));
        land.Put(pen => Buildings.Arcade(pen, stone, 8), (24, 520, 1));
        land.Slabs(520, Mix(stone, Milk, 0.2f));
        // A pillar is drawn upwards from its foot: 560 high at size 1.1 makes 616, so from y 640
        // it rises to y 24.
        land.Put(pen => Furniture.Pillar(pen, Mix(stone, Milk, 0.4f), 560), (60, 640, 1.1f), (1220, 640, 1.1f));
        land.Put(pen => Furniture.Pot(pen, Clay), (190, 610, 1.4f), (1090, 610, 1.4f));
        land.Grain();
    }

    static void DrawFarm(Land land)
    {
        SKColor wood = Mix(Clay, Linen, 0.3f);
        land.DaySky();
        land.Sun(640, 140, 52);
        land.Clouds(Milk, (250, 150, 0.9f), (1030, 130, 0.8f));
        land.Hill(FarBlue, 340, 310, 330, 350, 320, 300, 330);
        land.Hill(Mix(Sun, Linen, 0.45f), 400, 390, 400, 410, 400, 386, 396);
        land.Hill(Mix(Meadow, Mint, 0.45f), 440, 430, 444, 450, 444, 430, 440);
        land.Put(Buildings.Barn, Mix(Brick, Linen, 0.3f), (1060, 500, 1.25f));
        land.Put(pen => Buildings.House(pen, Milk, Coral), (210, 486, 1.4f));
        land.Put(Growth.Tree, Mix(Olive, Mint, 0.15f), (60, 500, 1.2f), (860, 480, 0.9f));
        SKPath near = land.Hill(Meadow, 520, 510, 526, 530, 526, 510, 520);
        land.Road(near, 0.1f, 640, 516, 70, 620, 570, 120, 680, 640, 200, 640, 760, 330);
        // Two lengths of fence on each side, 266 apart. The wider step from 246 to 820 leaves the
        // opening for the road near x 640.
        land.Put(Buildings.Fence, wood, (-20, 610, 1.1f), (246, 606, 1.1f), (820, 606, 1.1f), (1086, 610, 1.1f));
        land.Put(Furniture.Hay, Mix(Straw, Sun, 0.3f), (1200, 700, 0.9f));
        land.Put(Growth.Bush, Olive, (60, 726, 1));
        land.Put(Growth.Flower, Coral, (240, 690, 1), (1010, 690, 0.9f));
        land.Put(Growth.Tuft, Mix(Meadow, Olive, 0.7f), (340, 700, 1.1f), (920, 670, 1), (180, 670, 1));
        land.Grain();
    }

    static void DrawGalileeAtNight(Land land)
    {
        land.NightSky();
        land.Stars(56, 330, pattern: 13);
        land.Moon(640, 170, 52);
        // The land is lit in two blocks with the water between them, since the order has to be
        // hills, lake, shore. The water has its night colours mixed in directly.
        land.InLight(Denim, 0.7f, () =>
        {
            land.Hill(FarBlue, 370, 300, 360, 410, 420, 410, 370, 300, 350);
            land.Hill(FarGreen, 400, 380, 410, 430, 436, 430, 410, 380, 400);
        });
        // The lake begins at y 416. In the middle the hills dip to 420 and 436, so they vanish
        // under it there and the water meets the sky.
        land.Water(416, Mix(Denim, Lilac, 0.25f), Mix(Night, Denim, 0.7f), Mix(Night, Lake, 0.3f));
        land.Glitter(640, 418, 620, Mix(Linen, Milk, 0.5f));
        land.InLight(Denim, 0.6f, () =>
        {
            land.Put(Buildings.Sail, Mix(Clay, Linen, 0.2f), (300, 476, 0.6f));
            land.Beach(Sand, 650, 640, 666, 690, 696, 690, 664, 640, 650);
            land.Put(Growth.Reed, Olive, (30, 726, 1.6f), (80, 732, 1.3f), (1250, 726, -1.6f), (1204, 732, -1.3f));
        });
        land.Grain(0.5f);
    }

    static void DrawRockyValley(Land land)
    {
        SKColor rock = Mix(Clay, Linen, 0.4f);
        land.Sky(Sky, Mix(Sky, Milk, 0.45f), Mix(Apricot, Milk, 0.75f));
        land.Sun(640, 150, 52);
        land.Clouds(Milk, (380, 130, 0.7f), (930, 140, 0.7f));
        land.Hill(Mix(Lilac, Rose, 0.4f), 300, 340, 390, 400, 390, 340, 290);
        land.Hill(Mix(rock, Linen, 0.35f), 250, 360, 430, 440, 430, 350, 240);
        land.Hill(Mix(rock, Linen, 0.15f), 280, 440, 480, 486, 480, 430, 270);
        SKPath floor = land.Hill(Mix(Meadow, Sand, 0.45f), 540, 510, 494, 490, 494, 510, 540);
        // The brook starts at y 488, just above the crest of the floor at 490. Keeping only what
        // it shares with the floor trims that start to the ground.
        SKPath brook = Land.Ribbon(650, 488, 26, 690, 520, 40, 610, 570, 66, 600, 620, 100, 720, 680, 150, 700, 760, 210).And(floor);
        // The bank is the brook moved 6 left and 5 up and painted first, so a pale rim is left
        // along it. It is cut by the floor again because the move can push it over the edge.
        land.Pen.Mark(brook.Move(-6, -5).And(floor), Mix(Sand, Milk, 0.35f));
        land.Pen.Gradient(brook, 490, 720, Mix(Sky, Milk, 0.35f), Mix(Sky, Lake, 0.4f));
        land.Pen.Inside(brook, () => land.Ripples(500, 715, Clear(Milk, 0.55f), 40));
        land.Put(Furniture.Boulder, rock, (90, 640, 1.6f), (1190, 640, -1.7f), (290, 580, 0.9f), (1010, 576, -0.9f), (330, 712, 0.9f));
        land.Put(Growth.Acacia, Mix(Olive, Sand, 0.15f), (220, 500, 1.1f), (1080, 500, -1.1f));
        land.Put(Growth.Tuft, Mix(Olive, Sand, 0.2f), (420, 640, 1), (880, 660, 1.1f), (240, 690, 1.1f), (1050, 700, 1.2f));
        land.Grain();
    }

    static void DrawAthens(Land land)
    {
        SKColor marble = Mix(Milk, Linen, 0.4f);
        land.Sky(Mix(Sky, Lake, 0.12f), Sky, Mix(Sky, Milk, 0.6f), Linen);
        land.Sun(230, 140, 52);
        land.Clouds(Milk, (480, 170, 0.7f), (1120, 160, 0.9f));
        land.Hill(FarBlue, 380, 340, 370, 390, 370, 340, 370);
        // The flat top lies at y 306 from x 560 to 850, with its middle at 705. The temple is
        // therefore set at 706, 312, slightly inside the rock, so that it does not hover.
        SKPath rock = Shape.Round(30, 420, 470, 500, 330, 560, 306, 850, 306, 910, 340, 990, 470);
        land.Pen.Gradient(rock, 300, 470, Mix(Sand, Linen, 0.4f), Mix(Sand, Clay, 0.2f));
        land.Put(Buildings.GreekTemple, marble, (706, 312, 0.95f));
        land.Put(Growth.Cypress, Mix(Cypress, Mint, 0.2f), (450, 440, 0.6f), (960, 440, 0.6f), (990, 450, 0.5f));
        for (int i = 0; i < 9; i++)
        {
            SKColor wall = i % 2 == 0 ? Milk : Linen;
            // Feet alternate between y 462 and 470 and the roof weight goes 0, 0.4, 0.8, so the
            // same house returns after six. The lambda reads i, which a for loop shares between
            // its turns, and so relies on running within its own turn; wall is new each time.
            land.Put(pen => Buildings.House(pen, wall, Mix(Coral, Clay, i % 3 * 0.4f)), (60 + i * 146, 462 + i % 2 * 8, 0.85f));
        }
        SKPath ground = land.Hill(Mix(Sand, Mint, 0.35f), 480, 474, 470, 468, 470, 474, 480);
        land.Road(ground, 0.25f, 640, 466, 80, 640, 540, 170, 640, 630, 280, 640, 760, 440);
        land.Put(pen => Furniture.Pillar(pen, marble, 520), (80, 640, 0.9f), (1200, 640, 0.9f));
        land.Put(Growth.OliveTree, Mix(Olive, Silver, 0.2f), (260, 600, 1.3f), (1010, 600, -1.3f));
        land.Put(Growth.Tuft, Mix(Olive, Sand, 0.2f), (180, 690, 1.1f), (360, 660, 0.9f), (930, 670, 1), (1110, 700, 1.2f));
        land.Grain();
    }

    static void DrawPharaohsHall(Land land)
    {
        SKColor stone = Mix(Sand, Linen, 0.4f), gold = Mix(Sun, Linen, 0.15f);
        land.Wall(Mix(Sand, Apricot, 0.2f));
        // The second row of flowers is moved by 75, half the step of 150, and lies 58 lower, so
        // they stand below the gaps: 40 and 190 above, 115 between them. Its last flower lands at
        // x 1315, beyond the right edge.
        for (int row = 0; row < 2; row++)
            for (int i = 0; i < 9; i++)
                land.Put(pen => pen.Mark(Shape.Svg($"""
                    M0 0C-14 -12 -12 -28 0 -38C12 -28 14 -12 0 0Z
                    M-5 -2C-24 -6 -32 -18 -32 -28C-18 -28 -8 -18 -5 -2Z
                    M5 -2C24 -6 32 -18 32 -28C18 -28 8 -18 5 -2Z
                    """), Mix(row == 0 ? Lake : Coral, stone, 0.4f)), (40 + i * 150 + row * 75, 132 + row * 58, 0.9f));
        land.Pen.Mark(Shape.Box(-10, -10, 1300, 70, 0), Mix(Lake, Linen, 0.25f));
        for (int i = 0; i < 22; i++) land.Pen.Mark(Shape.Box(i * 60, -10, 26, 70, 0), i % 2 == 0 ? gold : Mix(Coral, Linen, 0.2f));
        land.Pen.Mark(Shape.Box(-10, 52, 1300, 14, 0), gold);
        land.Put(pen => Furniture.Opening(pen, stone, Mix(Sky, Milk, 0.3f)), (640, 360, 1.7f));
        // Ground for the view through the opening, from x 572 to 722 and down from y 428. The
        // small pyramid at 646, 434 stands near its middle, so opening, ground and pyramid move
        // together.
        land.Pen.Mark(Shape.Box(572, 428, 150, 24, 0), Mix(Sand, Rose, 0.2f));
        land.Put(Buildings.Pyramid, Mix(Sand, Straw, 0.4f), (646, 434, 0.36f));
        land.Slabs(556, Mix(Sand, Linen, 0.5f));
        // The places mirror each other around 640. The outer pair is nearer, with its foot at 640
        // and size 1.1, the inner pair at 590 and 0.95. The tests compare x with the literals of
        // this list, so an outer x has to be changed there too or it is drawn as an inner pillar.
        foreach (float x in new[] { 110f, 330f, 950f, 1170f })
            land.Put(pen =>
            {
                Furniture.Pillar(pen, stone, 500);
                // The capital is fitted to the pillar height of 500, flaring from 60 wide at y
                // -424 to 116 at -500. Another height needs new numbers here and in the gold
                // spikes, whose tips end at -492.
                pen.Mark(Shape.Svg($"M-58 -500C-50 -452 -34 -440 -30 -424H30C34 -440 50 -452 58 -500Z"), Mix(Lake, Linen, 0.2f));
                foreach (float at in new[] { -22f, 0f, 22f }) pen.Mark(Shape.Svg($"M{at - 7} -428L{at} -492L{at + 7} -428Z"), gold);
                foreach (float y in new[] { -300f, -160f }) pen.Mark(Shape.Box(-38, y, 76, 16, 2), Mix(Coral, Linen, 0.25f));
            }, (x, x is 110 or 1170 ? 640 : 590, x is 110 or 1170 ? 1.1f : 0.95f));
        land.Grain();
    }

    static void DrawLionsDen(Land land)
    {
        SKColor rock = Mix(Plum, Clay, 0.6f);
        land.Pen.Gradient(Shape.Box(-2, -2, 1284, 724, 0), 0, 640, Mix(rock, Night, 0.35f), Mix(rock, Sand, 0.2f));
        land.Rays(640, -260, 1000, 64, 116, 5, Mix(Sun, Milk, 0.6f));
        // Both side walls come from one drawing: its origin lies on the left edge, then on the
        // right edge at 1280, where flip mirrors it. A change to the shapes changes both sides.
        foreach (bool right in new[] { false, true })
            land.Pen.At(right ? 1280 : 0, 0, 1, () =>
            {
                land.Pen.Mark(Shape.Blob(-60, -60, 330, -60, 290, 120, 190, 260, 210, 420, 150, 640, -60, 700), Mix(rock, Sand, 0.14f));
                land.Pen.Mark(Shape.Blob(-60, -60, 210, -60, 180, 140, 90, 300, 120, 460, 70, 640, -60, 700), Mix(rock, Sand, 0.26f));
            }, flip: right);
        // The smaller dark oval painted next is set 8 higher than this one, so the rim is thicker
        // below than above. The stars have to stay within the dark oval.
        land.Pen.Mark(Shape.Oval(640, 30, 250, 92), Mix(rock, Sand, 0.5f));
        land.Pen.Mark(Shape.Oval(640, 22, 218, 74), Mix(Night, Denim, 0.5f));
        foreach (var (x, y, size) in new[] { (560f, 40f, 11f), (650f, 62f, 8f), (720f, 34f, 10f) }) land.Pen.Mark(Shape.Star(x, y, size, 0.34f, 4, 0.06f), Milk);
        land.Hill(Mix(rock, Sand, 0.45f), 540, 560, 572, 576, 572, 560, 540);
        land.Pen.Mark(Shape.Oval(640, 640, 330, 46), Clear(Mix(Sun, Milk, 0.6f), 0.25f));
        land.Put(Furniture.Boulder, Mix(rock, Sand, 0.4f), (90, 640, 1.7f), (1190, 640, -1.7f), (270, 580, 0.8f), (1020, 580, -0.8f));
        land.Grain(0.8f);
    }
}
