/*
 * Paints the seven backgrounds of the game with the Land and Pen helpers and keeps them as static
 * pictures, which the levels, the menu and the last scene use. Each Draw method works from back to
 * front: sky or wall, far things, ground, near things, and grain at the end. Later shapes cover
 * earlier ones, so the order of calls is part of the drawing. In these methods y grows downwards,
 * and the painted area is about 1280 by 720. Scattered things get their places from remainders
 * instead of chance, so a picture comes out the same each time.
 */
namespace Kelmo.Games.DodeViziVidudade1;

/// <summary>
/// Seven places of one town in seven hours of one day, from the first sun to the lamps. People stand on walls, roofs and steps
/// that are painted here.
/// </summary>
static class Jericho
{
    /// <summary>
    /// These stay above the pictures: static fields are set in the order of the text, and a drawing
    /// that runs during that setup would otherwise find both colours empty.
    /// </summary>
    static readonly SKColor stone = Mix(Sand, Clay, 0.25f), plaster = Mix(Linen, Milk, 0.4f);

    public static readonly Picture
        Gate = Land.Wide(DrawGate), Palms = Land.Wide(DrawPalms), Market = Land.Wide(DrawMarket), Baths = Land.Wide(DrawBaths),
        Roofs = Land.Wide(DrawRoofs), Workshop = Land.Wide(DrawWorkshop),
        Road = Ui.Hazy(Land.Wide(DrawRoad).In(Daylight.Evening), Mix(Rose, Milk, 0.5f), 0.3f);            // a last glow, so that brown coats stand out

    /// <summary>The wall runs right across, with a walk along its top; the gate is far too small.</summary>
    static void DrawGate(Land land)
    {
        // This local stone hides the field of the same name, which is why the field is written
        // Jericho.stone. The wall and towers below get the rosier mix.
        SKColor stone = Mix(Jericho.stone, Rose, 0.45f), sand = Mix(Sand, Rose, 0.4f);
        land.Sky(Mix(Denim, Lilac, 0.5f), Mix(Lilac, Rose, 0.6f), Mix(Rose, Apricot, 0.4f), Mix(Sun, Milk, 0.4f));
        land.Sun(640, 206, 60);
        land.Hill(Mix(Plum, Lilac, 0.6f), 200, 170, 190, 210, 180, 160, 190);
        // The houses are placed at y 262, below the wall's upper edge at 240. The wall is painted
        // later and hides where they end.
        for (int i = 0; i < 9; i++)
            land.Put(pen => Buildings.TallHouse(pen, Mix(plaster, Lilac, 0.3f + i % 3 * 0.15f), i % 2 == 0 ? Coral : Plum), (60 + i * 146, 262, 0.72f + i % 3 * 0.1f));
        land.Put(Growth.Palm, Olive, (140, 270, 1.05f), (930, 270, 1.1f), (1200, 270, -1));
        land.Solid(Shape.Box(-10, 240, 1300, 200, 0), stone, 0);
        // Fifteen stones to a row, four rows, and odd rows are shifted by 44 so that the joints
        // don't line up. Stone 17 is column 2 of row 1: x 194, y 304.
        for (int i = 0; i < 60; i++)
            land.Pen.Mark(Shape.Box(i % 15 * 90 + i / 15 % 2 * 44 - 30, 262 + i / 15 * 42, 74, 30, 8), Mix(stone, i % 3 == 0 ? Linen : i % 3 == 1 ? Brick : Plum, 0.22f));
        land.Solid(Shape.Box(-10, 236, 1300, 18, 4), Mix(stone, Linen, 0.4f), 4);
        foreach (float x in new[] { 470f, 810f }) land.Solid(Shape.Box(x - 50, 210, 100, 230, 6), Mix(stone, Plum, 0.18f), 12);
        SKPath arch = Shape.Svg($"M530 446V340Q530 262 640 262T750 340V446Z");
        // Two copies, moved left and right and a little up, show as a frame once the arch is
        // painted over their middle. After the arch they would cover the opening.
        land.Pen.Mark(arch.Move(-12, -10).Plus(arch.Move(12, -10)), Mix(stone, Plum, 0.4f));
        land.Pen.Gradient(arch, 262, 446, Mix(Apricot, Milk, 0.2f), Mix(Sun, Milk, 0.5f));
        land.Pen.Inside(arch, () => land.Put(pen => Buildings.House(pen, plaster, Coral), (600, 420, 0.9f), (690, 416, 0.8f)));
        // The ground's edge lies at 424 to 430, so it covers the feet of the wall and towers at
        // 440 and of the arch at 446. Road needs the returned path.
        SKPath ground = land.Hill(sand, 430, 428, 426, 424, 426, 428, 430);
        land.Road(ground, 0.2f, 640, 416, 210, 660, 520, 330, 560, 640, 560, 520, 780, 820);
        land.Put(Growth.Bush, Olive, (30, 456, 0.6f), (1250, 452, 0.7f));
        land.Stones(stone, (120, 560, 1.2f), (330, 500, 0.9f), (980, 520, 1), (1120, 640, 1.3f), (820, 690, 1.1f), (230, 690, 1.2f));
        land.Grain();
    }

    /// <summary>Tall trunks from the ground to the upper edge, and water that runs through the green.</summary>
    static void DrawPalms(Land land)
    {
        SKColor grass = Mix(Meadow, Sand, 0.3f);
        land.Sky(Mix(Sky, Mint, 0.3f), Mix(Sky, Milk, 0.5f), Mix(Sun, Milk, 0.65f));
        land.Sun(1010, 190, 52);
        land.Hill(Mix(Lilac, Sand, 0.5f), 250, 220, 240, 260, 230, 210, 240);
        land.Put(Growth.Palm, Mix(Olive, Sky, 0.3f), (40, 300, 0.9f), (250, 296, 1), (420, 300, -0.8f), (700, 296, 0.9f), (900, 300, 0.8f), (1180, 300, -1));
        land.Hill(Mix(grass, Mint, 0.4f), 300, 296, 292, 290, 292, 296, 300);
        land.Put(pen => Buildings.FlatRoofed(pen, 150, 96, plaster, Coral), (800, 352, 1));
        land.Hill(grass, 388, 384, 380, 376, 380, 384, 388);
        // The numbers go in threes: x, y and width. The stream grows from 40 at the right edge to
        // 150 at the left, which brings it nearer.
        SKPath stream = Land.Ribbon(1290, 400, 40, 1080, 420, 56, 900, 500, 78, 560, 540, 92, 260, 620, 120, -20, 660, 150);
        // The same shape, 7 higher and painted first, stays visible as a bank along the far side.
        land.Pen.Mark(stream.Move(0, -7), Mix(Sand, Clay, 0.35f));
        land.Pen.Gradient(stream, 400, 700, Mix(Sky, Lake, 0.3f), Mix(Lake, Sky, 0.35f));
        foreach (var (x, y) in new[] { (1060f, 424f), (760f, 520f), (460f, 566f), (140f, 646f) }) land.Pen.Mark(Shape.Oval(x, y, 36, 3), Clear(Milk, 0.6f));
        land.Put(Growth.Palm, Mix(Olive, Meadow, 0.2f), (150, 420, 2), (470, 440, 2.1f), (1010, 410, -2));
        for (int i = 0; i < 9; i++)
            land.Put(Growth.Wheat, Mix(Sun, Olive, 0.25f), (20 + i * 26, 470 + i % 2 * 12, 0.8f), (1060 + i * 26, 590 + i % 2 * 12, 0.9f), (560 + i * 26, 420 + i % 2 * 10, 0.7f));
        land.Put(pen => Buildings.Well(pen, stone), (300, 470, 0.9f));
        land.Put(Growth.Reed, Olive, (1200, 470, 0.7f), (300, 680, 0.8f), (660, 600, 0.7f));
        land.Put(Growth.Bush, Mix(Olive, Cypress, 0.3f), (10, 470, 0.8f), (1270, 520, 0.9f));
        // Every third one is a flower. Number 7 is a tuft at x 1477 % 1280 = 197 and y 560 + 427 %
        // 160 = 667; the remainders keep them in the lowest part of the picture.
        for (int i = 0; i < 30; i++) land.Put(i % 3 == 0 ? Growth.Flower : Growth.Tuft, i % 3 == 0 ? Sun : Olive, (i * 211 % 1280f, 560 + i * 61 % 160, 0.8f));
        land.Grain();
    }

    /// <summary>Awning behind awning, so that hardly any sky is left.</summary>
    static void DrawMarket(Land land)
    {
        SKColor[] cloths = [Pomegranate, Lake, Sun, Plum, Apricot, Olive];
        land.Sky(Mix(Sky, Lake, 0.3f), Mix(Sky, Milk, 0.4f));
        // The houses are 216 wide and stand 216 apart, so they touch and no sky shows between
        // them; their heights go 190, 224, 258 and start again.
        for (int i = 0; i < 6; i++)
            land.Put(pen => Buildings.FlatRoofed(pen, 216, 190 + i % 3 * 34, Mix(plaster, i % 2 == 0 ? Rose : Sun, 0.2f), i % 2 == 0 ? Lake : Brick), (100 + i * 216, 352, 1));
        for (int line = 0; line < 2; line++)
        {
            float y = 118 + line * 46;
            land.Pen.Stroke(Shape.Curve(-20, y - 30, 320, y + 30, 640, y, 960, y + 34, 1300, y - 20), Mix(Chestnut, Linen, 0.2f), 4);
            for (int i = 0; i < 33; i++)
            {
                // The pennants rise and fall by 16 along the cord. The second line starts two
                // colours further on, so the same colour doesn't hang right below itself.
                float hangs = y + 8 + MathF.Sin(i * 0.4f) * 16;
                land.Pen.Mark(Shape.Round(2, i * 40 - 12, hangs, i * 40 + 14, hangs, i * 40 + 1, hangs + 30), Mix(cloths[(i + line * 2) % 6], Linen, 0.15f));
            }
        }
        land.Slabs(340, Mix(Sand, Rose, 0.3f));
        for (int i = 0; i < 7; i++)
        {
            SKColor cloth = Mix(cloths[i % 6], Linen, 0.25f);
            float x = i * 190 - 20, y = 214 + i % 2 * 26;
            // The posts end at 360 whether the awning is high or low, so they are 146 or 120 long.
            // The awning and the counter, painted next, hide their tops and feet.
            foreach (float post in new[] { x + 12, x + 158 }) land.Pen.Mark(Shape.Box(post, y, 8, 360 - y, 3), Mix(Chestnut, Linen, 0.2f));
            for (int stripe = 0; stripe < 6; stripe++)
                land.Pen.Mark(Shape.Box(x + stripe * 30, y - 20, 30, 48, 12), stripe % 2 == 0 ? cloth : Mix(Milk, cloth, 0.1f));
            land.Solid(Shape.Box(x + 4, 330, 172, 40, 6), Mix(Clay, cloth, 0.2f), 5);
            for (int fruit = 0; fruit < 8; fruit++) land.Solid(Shape.Oval(x + 20 + fruit * 20, 326, 11, 10), Mix(cloths[(fruit + i) % 6], Linen, 0.2f), 3);
        }
        land.Grain();
    }

    /// <summary>Tiles, arches and one large pool, whose near edge is a bench.</summary>
    static void DrawBaths(Land land)
    {
        SKColor tile = Mix(Lake, Milk, 0.55f), marble = Mix(Milk, Sky, 0.2f), gold = Mix(Sun, Linen, 0.3f);
        land.Wall(Mix(Mint, Milk, 0.5f));
        // Arches are 160 wide and come every 220, which leaves gaps of 60. The pillar stands in
        // the middle of the gap before its arch: for i = 1 the gap is 150 to 210 and the pillar is
        // at 180.
        for (int i = 0; i < 6; i++)
        {
            SKPath arch = Shape.Box(i * 220 - 10, 120, 160, 280, 80);
            land.Pen.Gradient(arch, 120, 340, Mix(Denim, Sky, 0.5f), Mix(Sky, Milk, 0.5f));
            land.Pen.Inside(arch, () => land.Put(Growth.Cypress, Mix(Cypress, Mint, 0.3f), (i * 220 + 40, 330, 1), (i * 220 + 110, 334, 0.8f)));
            land.Put(pen => Furniture.Pillar(pen, marble, 300), (i * 220 - 40, 330, 0.9f));
        }
        // Twenty tiles to a row is an even number, so i alone would give upright stripes; adding
        // the row number i / 20 turns them into a chequered pattern.
        for (int i = 0; i < 60; i++)
            land.Solid(Shape.Box(i % 20 * 66 - 10, 316 + i / 20 * 34, 62, 30, 5), (i + i / 20) % 2 == 0 ? tile : Mix(tile, Milk, 0.6f), 3);
        land.Slabs(408, Mix(marble, Rose, 0.2f));
        // The rim is larger than the pool by 26 at the sides, 16 at the far edge and 20 at the
        // near one. Change both boxes together.
        land.Solid(Shape.Box(170, 440, 940, 170, 60), Mix(gold, Milk, 0.5f), 8);
        SKPath pool = Shape.Box(196, 456, 888, 134, 44);
        land.Pen.Gradient(pool, 456, 590, Mix(Sky, Milk, 0.2f), Mix(Lake, Sky, 0.4f));
        // The remainders keep the centres at x 240 to 1039 and y 470 to 573, so that the ripples,
        // 26 to either side, lie within the box of the pool.
        for (int i = 0; i < 14; i++) land.Pen.Mark(Shape.Oval(240 + i * 137 % 800, 470 + i * 47 % 104, 26, 3), Clear(Milk, 0.7f), pool);
        land.Grain();
    }

    /// <summary>Roofs as steps, and between them an alley that one shouldn't jump across.</summary>
    static void DrawRoofs(Land land)
    {
        land.Sky(Mix(Sky, Apricot, 0.25f), Mix(Sun, Milk, 0.55f), Mix(Apricot, Milk, 0.45f));
        land.Sun(700, 210, 70);
        land.Clouds(Mix(Milk, Rose, 0.2f), (420, 170, 0.7f), (930, 150, 0.8f));
        for (int i = 0; i < 14; i++) land.Put(pen => Buildings.House(pen, Mix(plaster, Lilac, 0.25f), Mix(Coral, Lilac, 0.3f)), (i * 100, 330 - i % 3 * 16, 1));
        land.Pen.Stroke(Shape.Curve(320, 178, 620, 214, 940, 178), Mix(Chestnut, Linen, 0.2f), 5);
        foreach (float x in new[] { 322f, 938f }) land.Pen.Mark(Shape.Box(x - 5, 168, 10, 100, 4), Mix(Clay, Linen, 0.2f));
        // The sine follows the sag of the cord above: the first piece hangs at about 188, the
        // sixth at 210, the last at 188 again. If the cord moves, this must move too.
        for (int i = 0; i < 11; i++)
            land.Solid(Shape.Box(356 + i * 52, 184 + 26 * MathF.Sin((i + 0.6f) * 0.28f), 38, 44 + i % 3 * 12, 5), Mix(new[] { Coral, Milk, Lake, Sun, Lilac }[i % 5], Linen, 0.3f), 4);
        // All these houses reach down to 720, so the order decides which one covers which. The
        // nearer ones come later; painted last, this one would wall over part of the roof at 560,
        // 580.
        Roof(land, 610, 330, 250, Mix(plaster, Rose, 0.3f), Lake);
        Roof(land, 150, 250, 360, plaster, Coral);
        Roof(land, 1120, 262, 380, Mix(plaster, Sun, 0.2f), Olive);
        Roof(land, 840, 420, 330, Mix(plaster, Apricot, 0.25f), Denim);
        Roof(land, 330, 430, 420, Mix(plaster, Mint, 0.3f), Brick);
        Roof(land, 90, 560, 460, Mix(plaster, Sky, 0.25f), Plum);
        Roof(land, 560, 580, 320, Mix(plaster, Sand, 0.4f), Lake);
        Roof(land, 1060, 550, 560, Mix(plaster, Rose, 0.15f), Clay);
        land.Solid(Shape.Box(-10, 690, 1300, 60, 0), Mix(Sand, Clay, 0.2f), 4);
        land.Grain();
    }

    /// <summary>Late sun falls through a large arch into the dust; a gallery for the wood runs along the wall.</summary>
    static void DrawWorkshop(Land land)
    {
        SKColor wood = Mix(Clay, Chestnut, 0.25f), wall = Mix(Mix(Lilac, Mushroom, 0.4f), Linen, 0.45f);
        land.Wall(wall);
        land.Beams(wood, 40);
        land.Floor(410, Mix(Clay, Sand, 0.5f));
        SKPath arch = Shape.Svg($"M470 414V250Q470 130 640 130T810 250V414Z");
        land.Pen.Mark(arch.Move(-16, -10).Plus(arch.Move(16, -10)), Mix(wood, Linen, 0.4f));
        land.Pen.Gradient(arch, 130, 414, Mix(Coral, Milk, 0.3f), Mix(Apricot, Sun, 0.4f), Mix(Sun, Milk, 0.5f));
        // Town and palm are mixed with plum, so that they stand dark against the bright sky in the
        // arch.
        land.Pen.Inside(arch, () =>
        {
            land.Put(pen => Buildings.TallHouse(pen, Mix(Plum, Rose, 0.4f), Mix(Plum, Brick, 0.5f)), (540, 414, 1.1f), (730, 414, 1.3f));
            land.Put(Growth.Palm, Mix(Plum, Olive, 0.5f), (640, 414, 1.2f));
        });
        // The light starts at the arch's foot, widens towards the viewer and fades from 0.5 to
        // 0.05. It has to follow the floor, and the straw comes later to lie on top.
        land.Pen.Gradient(Shape.Round(10, 480, 414, 800, 414, 1010, 740, 300, 740), 414, 720, Glow(0.5f), Glow(0.05f));
        foreach (float x in new[] { -20f, 900f })
        {
            land.Solid(Shape.Box(x, 236, 400, 20, 4), wood, 4);
            foreach (float post in new[] { x + 24, x + 360 }) land.Solid(Shape.Box(post, 254, 18, 166, 4), wood, 4);
            // What is added to the top is taken from the height, so planks of three lengths all
            // end at 418.
            for (int i = 0; i < 7; i++)
                land.Solid(Shape.Box(x + 40 + i * 44, 268 + i % 3 * 16, 30, 150 - i % 3 * 16, 3), Mix(Straw, i % 2 == 0 ? Clay : Linen, 0.35f), 4);
        }
        for (int i = 0; i < 46; i++)
            land.Pen.Stroke(Shape.Curve(i * 173 % 1280, 450 + i * 67 % 260, i * 173 % 1280 + 12, 442 + i * 67 % 260, i * 173 % 1280 + 20, 452 + i * 67 % 260), Mix(Straw, Linen, 0.4f), 5);
        land.Grain();
    }

    /// <summary>The road swings twice through the picture, from the small town to our feet.</summary>
    static void DrawRoad(Land land)
    {
        land.DaySky();
        land.Sun(1040, 200, 56);
        land.Hill(Mix(Lilac, Rose, 0.4f), 220, 190, 200, 240, 210, 180, 200);
        for (int i = 0; i < 8; i++) land.Put(pen => Buildings.House(pen, plaster, i % 2 == 0 ? Coral : Clay), (60 + i * 58, 262 - i % 2 * 12, 0.8f));
        land.Put(pen => Buildings.Wall(pen, stone, 560), (-20, 290, 0.85f));
        land.Put(Buildings.Gate, stone, (380, 294, 0.85f));
        SKPath far = land.Hill(Mix(Meadow, Sand, 0.5f), 292, 288, 284, 282, 284, 290, 294);
        // Both hills use this one list of x, y and width. The near hill covers the lower part of
        // the first road, and the second call takes up the same line on top of it; with different
        // points the road would break at the hill's edge.
        float[] road = [380, 280, 46, 520, 330, 80, 860, 380, 130, 900, 450, 170, 560, 520, 230, 380, 600, 320, 520, 760, 560];
        land.Road(far, 0.4f, road);
        land.Put(Growth.Palm, Olive, (760, 300, 1.1f), (1180, 320, -1.3f));
        SKPath near = land.Hill(Mix(Meadow, Sand, 0.3f), 420, 416, 424, 430, 436, 424, 416);
        land.Road(near, 0.2f, road);
        land.Put(Growth.Tree, Olive, (1090, 400, 1.9f), (60, 440, 1.4f));
        land.Put(Growth.Bush, Mix(Olive, Meadow, 0.3f), (180, 450, 0.6f), (1240, 470, 0.8f));
        // Even numbers go to the left, x 0 to 259, and odd ones to the right, 900 to 1279, which
        // keeps the middle free for the road.
        for (int i = 0; i < 30; i++)
            land.Put(i % 3 == 0 ? Growth.Flower : Growth.Tuft, i % 3 == 0 ? (i % 2 == 0 ? Milk : Coral) : Olive, (i % 2 == 0 ? i * 97 % 260 : 900 + i * 83 % 380, 480 + i * 61 % 230, 0.8f));
        land.Grain();
    }

    /// <summary>With a clear edge: one must see that people stand on it, and not before a wall.</summary>
    static void Roof(Land land, float x, float top, float width, SKColor wall, SKColor wood)
    {
        land.Put(pen => Buildings.FlatRoofed(pen, width, 720 - top, wall, wood), (x, 720, 1));
        land.Solid(Shape.Box(x - width / 2 - 12, top - 8, width + 24, 18, 6), Mix(wall, wood, 0.45f), 5);
    }
}
