/*
 * Draws what is seen behind the hole: the sky, a room for each floor name that Of knows, the
 * ground floor and the shafts of light. Building fetches a room by name and a shaft by number.
 * Room adds the spare height and the grain, and the small methods at the end are stamps that
 * Land.Put sets at a place and size, mirrored if the size is negative. What is drawn later covers
 * what was drawn before, so each picture goes from back to front. Here y grows downwards, in the
 * house upwards.
 */
namespace Kelmo.Games.JesusCuraParalitico2;

/// <summary>The rooms behind the hole, a little higher than their floors: they move behind them. And the light that falls down from the roof.</summary>
static class Rooms
{
    /// <summary>
    /// A room is 792 high and its picture 76 more at top and bottom, 944 in all, so that the wall
    /// can slide behind its clip without showing an edge. What stands on the floor is put at Whole
    /// - Spare = 868.
    /// </summary>
    const float Width = 1284, High = House.FloorHeight / House.Pixel, Spare = 76, Whole = High + 2 * Spare;

    public static readonly Picture Sky = Land.Sized(Width, 460, land =>
    {
        land.Sky(Mix(Pal.Sky, Lake, 0.2f), Pal.Sky, Mix(Pal.Sky, Milk, 0.7f));
        land.Clouds(Clear(Milk, 0.9f), (330, 190, 1.3f), (960, 250, 1.5f), (700, 130, 0.9f));
        land.Hill(Mix(Lilac, Pal.Sky, 0.5f), 400, 370, 390, 360, 396);
        land.Put(pen => Buildings.House(pen, Linen, Brick), (330, 420, 0.9f), (980, 424, 1), (820, 430, 0.8f));
        land.Grain();
    });

    static readonly Picture dovecot = Room(land =>
    {
        SKColor stone = Mix(Sand, Linen, 0.45f);
        land.StoneWall(stone, pattern: 5);
        for (int row = 0; row < 5; row++)
            for (int i = 0; i < 8; i++)
            {
                // Odd rows go 70 to the left, which staggers the holes: row 1 begins at x = 30, y
                // = 350.
                float x = 100 + i * 165 - row % 2 * 70, y = 170 + row * 180;
                land.Put(pen => Furniture.Opening(pen, stone, Mix(Clay, Plum, 0.3f)), (x, y, 0.85f));
                // Scatters the doves: row 0 has them at i = 2 and 7, row 1 only at 3. Those at an
                // odd i look the other way.
                if ((i * 3 + row * 2) % 5 == 1) land.Put(Dove, Mix(Milk, Pal.Sky, 0.15f), (x + 4, y + 50, i % 2 == 0 ? 0.8f : -0.8f));
            }
    }),
        loom = Room(land =>
        {
            SKColor wood = Mix(Clay, Linen, 0.2f);
            land.Wall(Mix(Lilac, Rose, 0.45f));
            foreach (float x in new[] { 330f, 926 }) land.Pen.Mark(Shape.Box(x, 190, 34, 640, 10), wood);
            land.Pen.Mark(Shape.Box(300, 210, 690, 38, 14), Mix(wood, Shade(wood), 0.3f));
            SKColor[] threads = [Pomegranate, Apricot, Sun, Lake, Plum, Coral];
            // The threads hang from 248 to 790, but the bands drawn over them end at 519, so the
            // lower part looks not yet woven.
            for (int i = 0; i < 27; i++) land.Pen.Stroke(Shape.Curve(386 + i * 20, 248, 386 + i * 20, 790), Mix(Linen, Milk, 0.4f), 6);
            for (int row = 0; row < 9; row++)
            {
                // Each band is 31 high and the next begins 30 lower, so no gap shows between them.
                // Nine rows share six colours; row 6 starts again with the first.
                SKPath band = Shape.Box(374, 248 + row * 30, 546, 31, 3);
                land.Pen.Mark(band, Mix(threads[row % threads.Length], Linen, 0.35f));
                // The row is tested in the loop's condition, so only rows 1, 4 and 7 get diamonds.
                for (int i = 0; row % 3 == 1 && i < 11; i++)
                {
                    float x = 405 + i * 50, y = 263 + row * 30;
                    land.Pen.Mark(Shape.Round(2, x - 15, y, x, y - 11, x + 15, y, x, y + 9), Mix(Sun, Linen, 0.3f), band);
                }
            }
            // They reach from 784 to 828 and so overlap the lower ends of the threads at 790.
            for (int i = 0; i < 9; i++) land.Pen.Mark(Shape.Oval(406 + i * 60, 806, 17, 22), Mix(Clay, Linen, 0.3f));
            foreach (var (x, y) in new[] { (150f, 330f), (150, 600), (1130, 330), (1130, 600) })
                land.Put(pen => Furniture.Shelf(pen, wood, Wool), (x, y, 1.15f));
        }),
        attic = Room(land =>
        {
            SKColor wood = Mix(Clay, Apricot, 0.25f);
            land.Pen.Gradient(Shape.Box(-2, -2, Width + 4, Whole + 4, 0), 0, Whole, Mix(wood, Linen, 0.3f), Mix(wood, Linen, 0.12f));
            for (float y = 40; y < Whole; y += 84) land.Pen.Mark(Shape.Box(0, y, Width, 7, 3), Clear(Shade(wood), 0.6f));
            // x is the foot of the beam and lean the shift of its top: 250 goes to 20 and 1030 to
            // 1260, so the two open upwards.
            foreach (var (x, lean) in new[] { (250f, -230f), (1030, 230) })
                land.Pen.Stroke(Shape.Curve(x, Whole, x + lean, 0), Mix(wood, Shade(wood), 0.5f), 44);
            land.Put(pen => Furniture.Window(pen, Mix(wood, Linen, 0.4f)), (640, 330, 1));
            land.Put(Furniture.Hay, Mix(Straw, Linen, 0.25f), (260, Whole - Spare, 2), (1030, Whole - Spare, 2.2f), (640, Whole - Spare, 1.5f));
        }),
        laundry = Room(land =>
        {
            land.Wall(Mix(Mint, Olive, 0.12f));
            land.Put(pen => Furniture.Window(pen, Mix(Clay, Linen, 0.35f)), (640, 640, 1.1f));
            SKColor[] cloths = [Rose, Sun, Lilac, Milk, Apricot, Lake, Rose, Milk];
            foreach (float y in new[] { 230f, 560 })
            {
                land.Pen.Stroke(Shape.Curve(0, y - 20, 320, y + 20, 640, y + 26, 960, y + 20, Width, y - 20), Mix(Clay, Linen, 0.4f), 6);
                // The cloths follow the sagging rope: the first hangs at y - 3.5, the fourth at y
                // + 11.5. The lower rope leaves out i = 3 and 4, at x = 566 and 718, to keep the
                // window at 640 free. Adding y to the colour's index starts the upper rope at 230
                // % 8 = 6 and the lower at 0, so the two differ.
                for (int i = 0; i < 8; i++)
                    if (y < 300 || i is < 3 or > 4)
                        land.Put(i % 3 == 1 ? Shirt : Sock, Mix(cloths[(i + (int)y) % cloths.Length], Linen, 0.3f), (110 + i * 152, y + 14 - MathF.Abs(i - 3.5f) * 5, 1));
            }
        }),
        workshop = Room(land =>
        {
            SKColor wood = Mix(Clay, Straw, 0.3f);
            land.Wall(Mix(Pal.Sky, Lilac, 0.3f));
            // high is the y of the top edge, so a bigger number makes a shorter board. lean moves
            // the top towards the middle of the room.
            foreach (var (x, lean, high) in new[] { (120f, 30f, 260f), (180, 20, 330), (1060, -26, 240), (1122, -14, 310) })
                land.Pen.Mark(Shape.Round(4, x + lean, high, x + lean + 44, high, x + 44, Whole, x, Whole), Mix(wood, Linen, high / 900));
            SKPath wheel = Shape.Tube(Shape.Oval(640, 560, 190, 190), 40);
            // Four bars through the centre make eight spokes, 45 degrees apart and tilted by 12.
            // The rim is drawn after them and covers their ends.
            for (int i = 0; i < 4; i++) land.Pen.At(640, 560, 1, () => land.Pen.Mark(Shape.Box(-190, -11, 380, 22, 4), Mix(wood, Linen, 0.25f)), i * 45 + 12);
            land.Pen.Mark(wheel, Mix(wood, Shade(wood), 0.2f));
            land.Pen.Mark(Shape.Oval(640, 560, 44, 44), Mix(wood, Shade(wood), 0.2f));
            foreach (float x in new[] { 330f, 900 }) land.Put(pen => Furniture.Shelf(pen, wood, Furniture.Jars), (x, 260, 1.2f));
        }),
        kitchen = Room(land =>
        {
            SKColor wall = Mix(Sun, Linen, 0.45f), clay = Mix(Coral, Linen, 0.32f);
            land.Wall(wall);
            land.Pen.Mark(Shape.Svg($"M420 {Whole}V560C420 330 520 300 560 290V0H720V290C760 300 860 330 860 560V{Whole}Z"), clay);
            // The dark opening goes over the clay and before the flames, which it would otherwise
            // hide.
            land.Pen.Mark(Shape.Svg($"M500 {Whole - 190}V600C500 450 780 450 780 600V{Whole - 190}Z"), Mix(Chestnut, Plum, 0.3f));
            foreach (var (x, size) in new[] { (580f, 1.5f), (640, 2.1f), (704, 1.5f) })
                land.Pen.Mark(Shape.Drop(x, Whole - 232, 34 * size), Mix(Apricot, Coral, 0.3f));
            land.Pen.Mark(Shape.Drop(640, Whole - 216, 34), Sun);
            foreach (float x in new[] { 190f, 1080 })
            {
                land.Put(pen => Furniture.Shelf(pen, Mix(Clay, Linen, 0.2f), Furniture.Jars), (x, 320, 1.3f), (x, 600, 1.3f));
                // Five pieces from x - 88 to x + 88, even about the shelf, at 424 and 436 by
                // turns, between the shelves at 320 and 600.
                for (int i = 0; i < 5; i++)
                    land.Pen.Mark(Shape.Oval(x - 88 + i * 44, 424 + i % 2 * 12, 18, 22), Mix(i % 2 == 0 ? Heather : Linen, wall, 0.25f));
            }
        }),
        store = Room(land =>
        {
            SKColor stone = Mix(Mix(Denim, Lilac, 0.5f), Linen, 0.42f);
            land.StoneWall(stone, pattern: 8);
            // Two arches, from 60 to 620 and from 660 to 1220. Each path goes up the outside and
            // comes back 50 further in, so the stone wall shows through the middle.
            foreach (float x in new[] { 60f, 660 })
                land.Pen.Mark(Shape.Svg($"""
                    M{x} {Whole}V480C{x} 260 {x + 120} 190 {x + 280} 190S{x + 560} 260 {x + 560} 480V{Whole}H{x + 510}V490
                    C{x + 510} 300 {x + 420} 240 {x + 280} 240S{x + 50} 300 {x + 50} 490V{Whole}Z
                    """), Mix(stone, Linen, 0.4f));
            land.Put(Furniture.Barrel, Mix(Clay, Linen, 0.15f), (250, Whole - Spare, 2.2f), (430, Whole - Spare, 1.9f), (860, Whole - Spare, 2.2f));
            land.Put(pen => Furniture.Shelf(pen, Mix(Clay, Linen, 0.2f), Furniture.Jars), (340, 440, 1.3f), (940, 440, 1.3f));
            land.Put(Furniture.Pot, Clay, (1050, Whole - Spare, 1.6f));
        });

    /// <summary>
    /// Has no spare height, because Building doesn't give it to the scroller. The earth begins at
    /// 792 - 190 = 602; listeners placed 250 below the middle are at 396 + 250 = 646, and so on it.
    /// </summary>
    public static readonly Picture Ground = Land.Sized(Width, High, land =>
    {
        land.Wall(Mix(Linen, Sand, 0.4f));
        land.Put(pen => Furniture.Window(pen, Mix(Clay, Linen, 0.3f)), (230, 330, 1), (1040, 330, 1));
        land.Put(pen => Furniture.Shelf(pen, Mix(Clay, Linen, 0.2f), Furniture.Scrolls), (640, 300, 1.2f));
        land.Earth(High - 190, Mix(Sand, Clay, 0.2f));
        land.Put(pen => Furniture.Rug(pen, Mix(Coral, Linen, 0.2f)), (640, High - 90, 1.6f));
        land.Grain();
    });

    /// <summary>
    /// Capitals count: "attic" throws, "Attic" doesn't. A new floor needs its picture here before
    /// house.txt can name it.
    /// </summary>
    public static Picture Of(string floor) => floor switch
    {
        "Dovecot" => dovecot,
        "Loom" => loom,
        "Attic" => attic,
        "Kitchen" => kitchen,
        "Laundry" => laundry,
        "Workshop" => workshop,
        "Store" => store,
        _ => throw new FormatException($"No picture of the floor {floor}"),
    };

    static readonly Picture[] shaft = [.. Enumerable.Range(0, 8).Select(floor => Pen.Draw(pen =>
    {
        // Half the width at the top and at the bottom: 470 and 426 for floor 0, 426 and 382 for
        // floor 1. Each begins as wide as the one above ends, so the beam runs on without a step.
        // Unlike the rooms, a shaft is drawn about its middle, from -High / 2 to High / 2.
        float above = 470 - floor * 44, below = above - 44;
        pen.Gradient(Shape.Round(1, -above, -High / 2, above, -High / 2, below, High / 2, -below, High / 2), -High / 2, High / 2, Glow(0.42f), Glow(0.36f));
        // And more and more shines up from below.
        pen.Gradient(Shape.Box(-Width / 2, -High / 2, Width, High, 0), -High / 2, High / 2, Clear(Sun, 0.05f * floor), Clear(Sun, 0.05f * (floor + 1)));
    }))];

    /// <summary>It gets narrower on the way down.</summary>
    public static Picture Light(int floor) => shaft[Math.Min(floor, shaft.Length - 1)];

    static Picture Room(Action<Land> draw) => Land.Sized(Width, Whole, land =>
    {
        draw(land);
        land.Grain();
    });

    /// <summary>
    /// Drawn upwards from 0, so the place given to Put is where the bird sits.
    /// </summary>
    static void Dove(Pen pen, SKColor colour)
    {
        pen.Mark(Shape.Svg($"M-44 -34C-30 -30 -26 -46 -8 -46C4 -46 6 -66 22 -66C34 -66 40 -56 38 -44C36 -16 18 -4 -4 -6C-24 -8 -34 -22 -44 -34Z"), colour);
        pen.Mark(Shape.Round(2, 37, -56, 50, -50, 37, -46), Mix(Apricot, Linen, 0.3f));
        pen.Mark(Shape.Oval(25, -53, 3.4f, 3.8f), Cocoa);
    }

    /// <summary>
    /// Hangs down from 0, as the shirt does, so the place given to Put is a point at the rope.
    /// </summary>
    static void Sock(Pen pen, SKColor colour)
    {
        SKPath sock = Shape.Svg($"M-20 0H18V70C22 84 48 84 50 104C50 122 20 124 -2 116C-22 110 -22 90 -20 70Z");
        pen.Mark(sock, colour);
        foreach (float y in new[] { 14f, 40 }) pen.Mark(Shape.Box(-24, y, 48, 11, 0), Mix(colour, Milk, 0.6f), sock);
    }

    static void Shirt(Pen pen, SKColor colour) => pen.Mark(Shape.Svg($"M-34 0Q0 22 34 0L78 34L56 66L40 54V140H-40V54L-56 66L-78 34Z"), colour);

    static void Wool(Pen pen)
    {
        foreach (var (x, size, colour) in new[] { (-60f, 28f, Coral), (0, 33, Sun), (58, 26, Lake) })
        {
            // The centre is one radius above 0, so balls of different sizes rest on the same
            // shelf.
            SKPath ball = Shape.Oval(x, -size, size, size);
            pen.Mark(ball, Mix(colour, Linen, 0.3f));
            for (int i = -1; i <= 1; i++)
                pen.Stroke(Shape.Curve(x - size, -size + i * 14, x, -size - 10 + i * 14, x + size, -size + i * 14), Mix(colour, Milk, 0.6f), 3.6f, ball);
        }
    }
}
