/*
 * Paints three work rooms, each in a single pass from back to front: wall, the opening onto the
 * given view, then the things that stand before it. Order is the only depth there is, so a shape
 * moved up in the code slips behind its neighbours. Positions are fixed, which gives the same room
 * each time but for the view.
 */
namespace Art;

public static partial class Indoors
{
    /// <summary>Boards, wheels and tools, and a door that stands open.</summary>
    public static Picture Workshop(Picture view) => Land.Wide(land =>
    {
        SKColor wall = Mix(Straw, Linen, 0.5f), wood = Mix(Clay, Straw, 0.25f), iron = Mix(Heather, Linen, 0.3f);
        land.Wall(wall);
        land.Beams(wood);
        Window(land, 880, 130, 300, 620, Mix(wood, Shade(wood), 0.3f), view, crossed: false);
        SKPath board = Shape.Box(70, 130, 470, 220, 12);
        land.Solid(board, Mix(wood, Linen, 0.3f), 8);
        land.Pen.Mark(Shape.Round(3, 110, 176, 300, 176, 300, 214, 110, 200), iron);                          // a saw
        // Thirteen teeth, from x = 116 to 284, hung under the blade's lower edge.
        for (float x = 116; x < 296; x += 14) land.Pen.Mark(Shape.Round(1, x, 198, x + 12, 200, x + 6, 216), iron);
        // The handle comes after the blade, to cover its end at x = 300.
        land.Solid(Shape.Box(294, 164, 56, 54, 16), Mix(Chestnut, Clay, 0.5f), 5);
        foreach (float x in new[] { 400f, 470f })                     // hammers
        {
            land.Solid(Shape.Box(x - 7, 180, 14, 140, 6), Mix(Chestnut, Clay, 0.5f), 3);
            land.Solid(Shape.Box(x - 28, 164, 56, 30, 7), iron, 5);
        }
        foreach (var (x, size) in new[] { (130f, 1f), (190f, 0.8f), (244f, 0.9f), (300f, 0.7f) }) land.Pen.At(x, 250, size, () =>
        {
            land.Solid(Shape.Box(-9, 0, 18, 40, 6), Mix(Chestnut, Clay, 0.5f), 3);
            land.Pen.Mark(Shape.Round(2, -7, 38, 7, 38, 9, 84, -9, 84), iron);
        });
        foreach (var (x, lean, tone) in new[] { (620f, 50f, 0f), (668f, 36f, 0.2f), (722f, 20f, 0.1f), (770f, 8f, 0.3f) })
            land.Solid(Shape.Round(4, x + lean, 150 + x % 60, x + lean + 42, 150 + x % 60, x + 42, 740, x, 740), Mix(wood, Linen, tone), 6);
        SKPath wheel = Shape.Tube(Shape.Oval(300, 560, 150, 150), 34);
        // Four bars across the whole wheel make eight spokes, 45 degrees apart. They go before the
        // rim and the hub, which hide their ends and their crossing.
        for (int i = 0; i < 4; i++) land.Pen.At(300, 560, 1, () => land.Solid(Shape.Box(-150, -10, 300, 20, 4), Mix(wood, Linen, 0.2f), 4), i * 45 + 12);
        land.Solid(wheel, Mix(wood, Shade(wood), 0.2f), 8);
        land.Solid(Shape.Oval(300, 560, 36, 36), Mix(wood, Shade(wood), 0.2f), 6);
        land.Grain();
    });

    /// <summary>Hay up to the beams, sacks and a ladder; the doors are open.</summary>
    public static Picture Barn(Picture view) => Land.Wide(land =>
    {
        SKColor wood = Mix(Clay, Chestnut, 0.3f), shade = Mix(Heather, Plum, 0.25f), straw = Mix(Straw, Sun, 0.3f);
        land.Pen.Gradient(Shape.Box(-2, -2, 1284, 724, 0), 0, 720, shade, Mix(shade, Linen, 0.35f));           // cool: gold and clay stand out before it
        for (float x = 20; x < 1280; x += 94) land.Pen.Mark(Shape.Box(x, 0, 7, 720, 3), Clear(Shade(shade), 0.6f));
        Window(land, 420, 130, 460, 640, Mix(wood, Linen, 0.25f), view, round: false, crossed: false);
        land.Beams(Mix(wood, Linen, 0.12f), 70);
        // Larger heaps are mixed a little paler: size 2 takes 0.12 of Linen, size 2.4 takes 0.144.
        foreach (var (x, y, size) in new[] { (1150f, 470f, 2.2f), (1010f, 660f, 2f), (1230f, 700f, 2.4f) }) land.Put(Furniture.Hay, Mix(straw, Linen, size * 0.06f), (x, y, size));
        foreach (float x in new[] { 250f, 350f }) land.Solid(Shape.Box(x, 90, 20, 660, 8), Mix(wood, Linen, 0.35f), 5);
        // Seven rungs, from y = 150 to 654. They span 256 to 364 and so end on the two poles,
        // which must be painted first.
        for (float y = 150; y < 720; y += 84) land.Solid(Shape.Box(256, y, 108, 17, 7), Mix(wood, Linen, 0.42f), 4);
        foreach (var (x, y, size) in new[] { (70f, 720f, 1.3f), (200f, 740f, 1.1f) })
            land.Pen.At(x, y, size, () =>
            {
                land.Solid(Shape.Blob(-84, -4, -92, -84, -54, -156, -24, -170, 26, -170, 56, -156, 92, -84, 84, -4, 0, 6), Mix(Linen, Clay, 0.22f), 12);
                land.Pen.Stroke(Shape.Curve(-34, -152, 0, -144, 36, -152), Mix(Clay, Chestnut, 0.3f), 10);
                land.Pen.Draw(Badge.Leaf, 0, -76, 26, Mix(Olive, Linen, 0.3f));
            });
        land.Grain(0.9f);
    });

    /// <summary>Huge barrels under a vault, and a low window to the yard.</summary>
    public static Picture Cellar(Picture view) => Land.Wide(land =>
    {
        SKColor stone = Mix(Mushroom, Plum, 0.2f), wood = Mix(Clay, Chestnut, 0.35f);
        land.StoneWall(stone);
        // Both arches are 700 wide and start 640 apart, so the right leg of the first and the left
        // leg of the second overlap and look like one pillar from 580 to 640.
        foreach (float x in new[] { -60f, 580f }) land.Pen.Mark(Shape.Svg($"M{x} 720V300C{x} 90 {x + 120} 20 {x + 350} 20S{x + 700} 90 {x + 700} 300V720H{x + 644}V310C{x + 644} 140 {x + 540} 74 {x + 350} 74S{x + 56} 140 {x + 56} 310V720Z"), Mix(stone, Linen, 0.35f));
        Window(land, 780, 110, 340, 150, Mix(stone, Linen, 0.55f), view, round: false, crossed: false);
        // Bars at 860, 946 and 1032; they follow the window so as to stand before the view.
        for (float x = 860; x < 1100; x += 86) land.Pen.Mark(Shape.Box(x, 110, 11, 150, 4), Mix(Cocoa, stone, 0.3f));
        Sunbeam(land, 790, 292, 300);
        foreach (var (x, size) in new[] { (210f, 190f), (560f, 170f) })
        {
            // The centre is set from the size, so both barrels rest on the same floor: 500 + 190
            // and 520 + 170 are both 690.
            float y = 690 - size;
            land.Solid(Shape.Oval(x, y, size, size), wood, 18);
            SKPath lid = Shape.Oval(x, y, size * 0.82f, size * 0.82f);
            land.Solid(lid, Mix(wood, Sand, 0.35f), 10);
            // Five seams, from -0.6 to 0.6 of the size. The limit of 0.8 lies well between the
            // last step and the next, so rounding in the float cannot add or drop one.
            for (float at = -0.6f; at < 0.8f; at += 0.3f) land.Pen.Stroke(Shape.Curve(x + at * size, y - size, x + at * size, y + size), Mix(wood, Shade(wood), 0.5f), 5, lid);
            land.Solid(Shape.Box(x - 13, y + size * 0.5f, 26, 54, 8), Mix(Sun, Clay, 0.35f), 5);
            land.Solid(Shape.Box(x - 30, y + size * 0.46f, 60, 16, 8), Mix(Sun, Clay, 0.35f), 4);
        }
        // The glow goes on before the torch, which would otherwise be washed over by its own
        // light.
        land.Glow(1180, 380, 230, Sun, 0.5f);
        land.Put(pen => Furniture.Torch(pen, Mix(Chestnut, Clay, 0.4f)), (1190, 400, 1.3f));
        land.Grain(0.8f);
    });
}
