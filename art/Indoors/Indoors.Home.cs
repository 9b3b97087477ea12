/*
 * Paints the kitchen from back to front: wall, window and sunbeam, then the oven with its fire,
 * and last the shelf and the string of hanging bunches. Later shapes cover earlier ones, so moving
 * a call changes what stands in front.
 */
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
        // The remainders scatter the seven bricks without chance, alike in each painting: for i =
        // 3, 393 % 380 gives x = 813 and 201 gives y = 411.
        for (int i = 0; i < 7; i++) land.Pen.Mark(Shape.Box(800 + i * 131 % 380, 210 + i * 67 % 280, 58, 20, 9), Clear(Light(clay), 0.5f));
        SKPath mouth = Shape.Svg($"M866 480V400C866 300 930 268 1000 268S1134 300 1134 400V480Z");
        // The rim is 30 wider than the mouth on both sides and must come first, so that the dark
        // mouth leaves a border of it.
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
}
