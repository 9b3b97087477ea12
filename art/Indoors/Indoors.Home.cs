namespace Art;

public static partial class Indoors
{
    /// <summary>A clay oven as large as a man, with its fire.</summary>
    public static Picture Kitchen(Picture view) => Land.Wide(land =>
    {
        SKColor wall = Mix(Sand, Linen, 0.45f), wood = Mix(Clay, Linen, 0.15f), clay = Mix(Clay, Rose, 0.45f);
        land.Wall(wall);
        Window(land, 120, 130, 300, 320, wood, view);
        Sunbeam(land, 150, 482, 250);
        land.Solid(Shape.Svg($"M760 720V420C760 210 860 130 1000 130S1240 210 1240 420V720Z"), clay, 22);
        land.Solid(Shape.Box(930, -20, 140, 190, 12), clay, 14);
        for (int i = 0; i < 7; i++) land.Pen.Mark(Shape.Box(800 + i * 131 % 380, 210 + i * 67 % 280, 58, 20, 9), Clear(Light(clay), 0.5f));
        SKPath mouth = Shape.Svg($"M866 480V400C866 300 930 268 1000 268S1134 300 1134 400V480Z");
        land.Pen.Mark(Shape.Svg($"M836 500V400C836 272 920 236 1000 236S1164 272 1164 400V500Z"), Mix(clay, Linen, 0.42f));
        land.Pen.Gradient(mouth, 268, 480, Mix(Cocoa, Plum, 0.3f), Mix(Brick, Cocoa, 0.4f));
        land.Pen.Inside(mouth, () =>
        {
            land.Glow(1000, 450, 180, Apricot, 0.8f);
            foreach (var (x, size, colour) in new[] { (940f, 58f, Coral), (1060f, 62f, Coral), (1000f, 84f, Apricot), (968f, 44f, Sun), (1026f, 48f, Sun) }) land.Pen.Mark(Shape.Drop(x, 446, size), colour);
        });
        land.Put(pen => Furniture.Shelf(pen, wood, Furniture.Jars), (600, 250, 1.25f));
        land.Pen.Stroke(Shape.Curve(470, 330, 600, 346, 740, 330), Mix(wood, Shade(wood), 0.6f), 6);
        foreach (var (x, colour) in new[] { (510f, Mix(Plum, Linen, 0.35f)), (560f, Mix(Milk, Sand, 0.4f)), (610f, Mix(Olive, Linen, 0.2f)), (660f, Mix(Plum, Linen, 0.35f)), (706f, Mix(Milk, Sand, 0.4f)) })
            foreach (var (aside, down) in new[] { (0f, 20f), (-10f, 40f), (11f, 46f), (0f, 64f) }) land.Solid(Shape.Oval(x + aside, 338 + down, 14, 15), colour, 4);
        land.Grain();
    });

    /// <summary>A bed as broad as half the screen, and a lamp beside it.</summary>
    public static Picture Bedroom(Picture view) => Land.Wide(land =>
    {
        SKColor wall = Mix(Lilac, Linen, 0.5f), wood = Mix(Clay, Chestnut, 0.2f), cover = Mix(Denim, Lilac, 0.35f);
        land.Wall(wall);
        Window(land, 860, 100, 300, 330, Mix(wood, Linen, 0.3f), view);
        land.Put(pen => Furniture.Curtain(pen, Mix(Coral, Linen, 0.35f)), (790, 70, 0.86f), (1232, 70, -0.86f));
        land.Solid(Shape.Svg($"M70 720V330Q70 240 170 240H560Q660 240 660 330V720Z"), wood, 16);
        land.Pen.Mark(Shape.Heart(365, 306, 30), Mix(wood, Linen, 0.5f));
        foreach (var (x, turn) in new[] { (236f, -5f), (478f, 4f) }) land.Pen.At(x, 420, 1, () => land.Solid(Shape.Blob(-112, -8, -96, -58, 0, -66, 98, -58, 112, -6, 92, 46, 0, 52, -94, 46), Mix(Milk, Linen, 0.4f), 12), turn);
        SKPath blanket = Shape.Svg($"M40 740V520Q200 440 365 470T690 520V740Z");
        land.Solid(blanket, cover, 16);
        for (int row = 0; row < 3; row++)
            for (int i = 0; i < 7; i++) land.Pen.Mark(Shape.Star(96 + i * 92 + row % 2 * 46, 560 + row * 66, 17), Mix(cover, Sun, 0.6f), blanket);
        land.Pen.Stroke(Shape.Svg($"M40 534Q200 454 365 484T690 534"), Mix(cover, Milk, 0.65f), 26, blanket);
        land.Solid(Shape.Box(706, 520, 130, 220, 12), Mix(wood, Linen, 0.1f), 8);
        land.Glow(770, 440, 190, Sun, 0.55f);
        land.Put(pen => Furniture.Lamp(pen, Mix(Brick, Sun, 0.35f)), (770, 490, 1));
        land.Grain();
    });

    /// <summary>A wooden tub, towels, and tiles on the wall.</summary>
    public static Picture Bath(Picture view) => Land.Wide(land =>
    {
        SKColor wall = Mix(Pal.Sky, Linen, 0.5f), tile = Mix(Lake, Linen, 0.5f), wood = Mix(Clay, Sand, 0.3f);
        land.Wall(wall);
        for (int i = 0; i < 17; i++)
            for (int row = 0; row < 4; row++) land.Solid(Shape.Box(i * 78 - 20, 410 + row * 78, 72, 72, 9), (i + row) % 2 == 0 ? tile : Mix(tile, Milk, 0.55f), 4);
        Window(land, 960, 80, 230, 250, Mix(wood, Milk, 0.4f), view);
        land.Pen.Stroke(Shape.Curve(70, 120, 300, 128, 420, 120), Mix(wood, Shade(wood), 0.5f), 12);
        foreach (var (x, colour) in new[] { (90f, Mix(Coral, Linen, 0.4f)), (250f, Mix(Sun, Linen, 0.4f)) })
        {
            SKPath towel = Shape.Box(x, 112, 128, 236, 10);
            land.Solid(towel, colour, 9);
            foreach (float y in new[] { 280f, 306f }) land.Pen.Mark(Shape.Box(x, y, 128, 12, 0), Mix(colour, Milk, 0.7f), towel);
        }
        foreach (var (x, y, size) in new[] { (520f, 360f, 60f), (600f, 330f, 76f), (700f, 344f, 70f), (790f, 350f, 64f), (450f, 392f, 44f), (860f, 388f, 46f) }) land.Solid(Shape.Oval(x, y, size, size * 0.8f), Mix(Milk, Pal.Sky, 0.12f), 9);
        SKPath tub = Shape.Svg($"M380 380H930Q922 600 880 740H430Q388 600 380 380Z");
        land.Solid(tub, wood, 18);
        for (float x = 400; x < 930; x += 62) land.Pen.Stroke(Shape.Curve(x, 380, x + (655 - x) * 0.09f, 740), Mix(wood, Shade(wood), 0.7f), 5, tub);
        foreach (float y in new[] { 430f, 560f }) land.Pen.Stroke(Shape.Curve(370, y, 655, y + 14, 940, y), Mix(Heather, Sun, 0.35f), 20, tub);
        land.Grain();
    });
}
