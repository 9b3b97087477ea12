/*
 * Paints the three backgrounds, kitchen, street and garden, and keeps them as static pictures.
 * Each Draw method goes from the back to the front and ends with grain; Terrace, Door, Oven and
 * Onions are parts that they call with a place and colours. Later shapes hide earlier ones, and
 * many parts overlap on purpose, so order and numbers belong together. As y grows downwards, a
 * larger y is nearer to the viewer.
 */
namespace Kelmo.Games.RuvivUvuzarovavOzozer2;

/// <summary>Three places of the village, each in its own light. People stand on what is painted here: loft, roofs, steps, terraces.</summary>
static class Bethany
{
    public static readonly Picture Kitchen = Land.Wide(DrawKitchen), Street = Land.Wide(DrawStreet), Garden = Land.Wide(DrawGarden);

    /// <summary>Warm as the fire: a loft on the left, the oven below it, and the open door.</summary>
    static void DrawKitchen(Land land)
    {
        SKColor wall = Mix(Straw, Linen, 0.45f), wood = Mix(Clay, Chestnut, 0.15f), clay = Mix(Clay, Coral, 0.35f), dark = Mix(Brick, Sand, 0.35f);
        land.Wall(wall);
        land.Beams(wood, 40);
        land.Slabs(396, Mix(Sand, Coral, 0.2f));
        Door(land, 1070, 396, 150, 230);
        land.Put(pen => Furniture.Window(pen, wood), (880, 226, 0.66f));
        // The loft is built from overlapping parts: this back wall ends at 246 and the floor
        // starts at 244, the floor ends at 264 and the posts start at 262. Without the overlap
        // gaps would show.
        land.Solid(Shape.Box(-10, 40, 372, 206, 0), dark, 0);
        for (int i = 0; i < 6; i++) land.Pen.Mark(Shape.Box(i * 64 - 4, 44, 5, 200, 0), Mix(dark, Shade(dark), 0.6f));
        land.Solid(Shape.Box(-10, 244, 380, 20, 4), wood, 4);
        foreach (float x in new[] { 16f, 346f }) land.Solid(Shape.Box(x, 262, 18, 140, 4), wood, 4);
        Oven(land, 560, 410, clay);
        land.Put(pen => Furniture.Shelf(pen, wood, Furniture.Jars), (130, 350, 0.8f), (740, 210, 0.7f));
        Onions(land, 660, 250, 780);
        land.Put(pen => Furniture.Rug(pen, Mix(Coral, Plum, 0.2f)), (900, 640, 1.9f));
        land.Grain();
    }

    /// <summary>White walls in the noon sun with blue shade between them; the way climbs up to the hill.</summary>
    static void DrawStreet(Land land)
    {
        SKColor white = Mix(Milk, Linen, 0.3f), blue = Mix(Denim, Sky, 0.35f);
        land.Sky(Mix(Denim, Sky, 0.5f), Mix(Sky, Lake, 0.15f), Mix(Sky, Milk, 0.6f));
        land.Clouds(Milk, (470, 130, 0.6f));
        land.Hill(Mix(Mint, Sand, 0.4f), 210, 190, 176, 170, 180, 196, 214);
        for (int i = 0; i < 9; i++) land.Put(pen => Buildings.House(pen, white, i % 2 == 0 ? blue : Coral), (360 + i * 62, 236 - i % 3 * 12, 0.62f));
        SKPath ground = land.Hill(Mix(Linen, Sand, 0.45f), 238, 236, 234, 234, 236, 238, 240);
        land.Road(ground, 0.5f, 640, 226, 60, 660, 330, 190, 600, 470, 420, 640, 760, 900);
        land.Put(pen => Buildings.FlatRoofed(pen, 190, 130, white, blue), (595, 360, 1));
        land.Put(pen => Buildings.FlatRoofed(pen, 330, 230, white, blue), (165, 452, 1));
        // This house spans 236 to 446 and its left neighbour reaches to 330, so it must come later
        // to stand in front.
        land.Put(pen => Buildings.FlatRoofed(pen, 210, 120, Mix(white, Rose, 0.25f), blue), (341, 420, 1));
        land.Put(pen => Buildings.FlatRoofed(pen, 340, 208, white, Mix(Lake, Sky, 0.3f)), (1120, 440, 1));
        land.Put(pen => Buildings.FlatRoofed(pen, 160, 110, Mix(white, Sun, 0.14f), blue), (880, 380, 1));
        // Each step is 13 lower than the last but 14 high, so no gap opens. They widen from 96 to
        // 121 on the way down, from y 362 to 427, and so seem to come nearer.
        for (int step = 0; step < 6; step++)
            land.Solid(Shape.Box(862 - step * 2, 440 + step * 13 - 78, 96 + step * 5, 14, 3), Mix(white, blue, 0.12f + step % 2 * 0.1f), 4);
        land.Put(Growth.Bush, Mix(Olive, Meadow, 0.3f), (14, 470, 0.6f), (1270, 462, 0.7f));
        land.Put(pen => Furniture.Pot(pen, blue), (352, 462, 0.6f), (934, 470, 0.6f));
        land.Stones(Mix(Sand, Linen, 0.3f), (300, 560, 1), (560, 520, 0.8f), (760, 600, 1), (1010, 560, 1), (430, 690, 1.2f), (880, 700, 1.2f));
        land.Grain();
    }

    /// <summary>Blue shade under old trees: three terraces, the tomb that is open, a pond.</summary>
    static void DrawGarden(Land land)
    {
        SKColor green = Mix(Cypress, Lake, 0.35f), stone = Mix(Heather, Milk, 0.5f), grass = Mix(Mix(Mint, Lake, 0.4f), Meadow, 0.2f);
        land.Sky(Mix(Sky, Lilac, 0.35f), Mix(Sky, Milk, 0.4f), Mix(Mint, Milk, 0.4f));
        land.Hill(Mix(Lilac, Sky, 0.5f), 150, 110, 130, 160, 130, 100, 120);
        // Kind, shade and size repeat after 3, 2 and 4 trees, so a tree has its double only 12
        // places on.
        for (int i = 0; i < 13; i++)
            land.Put(i % 3 == 0 ? Growth.Cypress : Growth.Tree, Mix(green, Sky, 0.2f + i % 2 * 0.15f), (i * 104 + 10, 244 - i % 2 * 10, 1.05f + i % 4 * 0.12f));
        land.Hill(Mix(grass, Sky, 0.3f), 232, 226, 228, 230, 226, 230, 234);
        land.Put(Buildings.Tomb, stone, (900, 300, 1.15f));
        Terrace(land, 292, stone, grass);
        land.Put(Growth.OliveTree, Mix(green, Olive, 0.4f), (110, 336, 1.7f), (610, 330, 1.5f), (1214, 336, 1.5f));
        Terrace(land, 452, stone, Mix(grass, Mint, 0.3f));
        SKPath lawn = land.Hill(Mix(grass, Meadow, 0.2f), 582, 584, 580, 584, 582, 580, 584);
        land.Road(lawn, 0.6f, 560, 570, 120, 500, 640, 210, 420, 760, 340);
        land.Pen.Mark(Shape.Oval(990, 624, 250, 64), Mix(stone, Milk, 0.3f));
        land.Pen.Gradient(Shape.Oval(990, 626, 228, 52), 574, 680, Mix(Lake, Sky, 0.6f), Mix(Lake, Denim, 0.3f));
        foreach (var (x, y, wide) in new[] { (860f, 620f, 60f), (1100f, 640f, 80f), (1000f, 660f, 50f) })
            land.Pen.Mark(Shape.Oval(x, y, wide / 2, 3), Clear(Milk, 0.6f));
        land.Put(Growth.Bush, green, (10, 486, 0.8f), (330, 460, 0.5f), (770, 462, 0.6f), (1262, 476, 0.9f));
        // Flowers and tufts are left out where the pond is, with 10 to spare beside and above it.
        // Number 5 would be at 985, 645, in the water, and is skipped.
        foreach (var (x, y, i) in Enumerable.Range(0, 44).Select(i => (i * 197 % 1270f, 470f + i * 83 % 240, i)))
            if (MathF.Abs(x - 990) > 260 || y < 550)
                land.Put(i % 2 == 0 ? Growth.Flower : Growth.Tuft, i % 2 == 0 ? (i % 4 == 0 ? Milk : Lilac) : green, (x, y, 0.75f));
        land.Grain();
    }

    /// <summary>
    /// The wall's top is 96 below the given y, and its foot 130 below. The first terrace, at 292,
    /// ends at 422 and the next begins near 452; what stands on a terrace must be painted before
    /// the one in front.
    /// </summary>
    static void Terrace(Land land, float y, SKColor stone, SKColor grass)
    {
        land.Hill(grass, y, y - 4, y + 2, y - 2, y + 3, y - 3, y);
        land.Solid(Shape.Box(-10, y + 96, 1300, 34, 6), stone, 5);
        for (int i = 0; i < 26; i++)
            land.Pen.Mark(Shape.Box(i * 52 - i % 3 * 9, y + 100 + i % 2 * 14, 40, 11, 5), Mix(stone, i % 2 == 0 ? Milk : Heather, 0.35f));
    }

    static void Door(Land land, float x, float bottom, float width, float height)
    {
        // The box is rounded at all corners, and the square lower half, joined to it, fills the
        // bottom ones again. The kitchen door gets a radius of 67.5 and is square from 281 down.
        SKPath door = Shape.Box(x, bottom - height, width, height, width * 0.45f).Plus(Shape.Box(x, bottom - height / 2, width, height / 2, 0));
        land.Pen.Mark(door.Move(-12, -8).Plus(door.Move(12, -8)), Mix(Clay, Linen, 0.35f));
        land.Pen.Gradient(door, bottom - height, bottom, Mix(Sky, Milk, 0.3f), Mix(Linen, Sun, 0.25f));
        land.Pen.Inside(door, () => land.Put(pen => Buildings.House(pen, Milk, Coral), (x + width * 0.62f, bottom - 24, 1)));
    }

    static void Oven(Land land, float x, float bottom, SKColor clay)
    {
        land.Solid(Shape.Box(x - 26, -10, 62, 200, 6), clay, 8);
        // T mirrors the curve before it, so both sides of the dome match. For the kitchen it spans
        // 430 to 690 with its top at 160, and so hides the end of the chimney at 190.
        land.Solid(Shape.Svg($"M{x - 130} {bottom}V{bottom - 130}Q{x - 130} {bottom - 250} {x} {bottom - 250}T{x + 130} {bottom - 130}V{bottom}Z"), clay, 14);
        SKPath mouth = Shape.Svg($"M{x - 62} {bottom - 70}V{bottom - 118}Q{x - 62} {bottom - 176} {x} {bottom - 176}T{x + 62} {bottom - 118}V{bottom - 70}Z");
        land.Pen.Mark(mouth.Move(-7, -5).Plus(mouth.Move(7, -5)), Mix(clay, Linen, 0.4f));
        land.Pen.Mark(mouth, Mix(Cocoa, Brick, 0.4f));
        land.Pen.Inside(mouth, () =>
        {
            land.Glow(x, bottom - 90, 100, Apricot, 0.8f);
            // The order matters: the small bright flames come last and lie on the larger, darker
            // ones.
            foreach (var (aside, size, colour) in new[] { (-34f, 30f, Coral), (34f, 32f, Coral), (0f, 44f, Apricot), (-14f, 24f, Sun), (16f, 26f, Sun) })
                land.Pen.Mark(Shape.Drop(x + aside, bottom - 92, size), colour);
        });
    }

    static void Onions(Land land, float from, float y, float to)
    {
        land.Pen.Stroke(Shape.Curve(from, y, (from + to) / 2, y + 12, to, y), Mix(Clay, Chestnut, 0.4f), 4);
        // From 660 to 780 there are five onions, at 672, 698, 724, 750 and 776. A step of 26
        // changes x % 4 by 2, which makes the two colours alternate; another step may lose that.
        for (float x = from + 12; x < to; x += 26) land.Solid(Shape.Oval(x, y + 22, 10, 12), x % 4 < 2 ? Mix(Plum, Linen, 0.3f) : Mix(Milk, Straw, 0.4f), 3);
    }
}
