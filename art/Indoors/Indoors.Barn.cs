/*
 * Paints the barn from back to front on one wide picture: wall, open doorway with the view, beams,
 * hay, ladder, then sacks. What comes later covers what came before, so the order of the calls is
 * the depth of the room.
 */
namespace Art;

public static partial class Indoors
{
    /// <summary>Hay up to the beams, sacks and a ladder; the doors are open.</summary>
    public static Picture Barn(Picture view) => Land.Wide(land =>
    {
        SKColor wood = Mix(Clay, Chestnut, 0.3f), shade = Mix(Heather, Plum, 0.25f), straw = Mix(Straw, Sun, 0.3f);
        land.Pen.Gradient(Shape.Box(-2, -2, 1284, 724, 0), 0, 720, shade, Mix(shade, Linen, 0.35f));           // cool: gold and clay stand out before it
        for (float x = 20; x < 1280; x += 94) land.Pen.Mark(Shape.Box(x, 0, 7, 720, 3), Clear(Shade(shade), 0.6f));
        // The opening ends at 130 + 640 = 770, below the picture's edge at 720, so it reads as a
        // doorway without a sill.
        Window(land, 420, 130, 460, 640, Mix(wood, Linen, 0.25f), view, round: false, crossed: false);
        land.Beams(Mix(wood, Linen, 0.12f), 70);
        foreach (var (x, y, size) in new[] { (1150f, 470f, 2.2f), (1010f, 660f, 2f), (1230f, 700f, 2.4f) }) land.Put(Furniture.Hay, Mix(straw, Linen, size * 0.06f), (x, y, size));
        foreach (float x in new[] { 250f, 350f }) land.Solid(Shape.Box(x, 90, 20, 660, 8), Mix(wood, Linen, 0.35f), 5);
        for (float y = 150; y < 720; y += 84) land.Solid(Shape.Box(256, y, 108, 17, 7), Mix(wood, Linen, 0.42f), 4);
        foreach (var (x, y, size) in new[] { (70f, 720f, 1.3f), (200f, 740f, 1.1f) })
            land.Pen.At(x, y, size, () =>
            {
                // Drawn around a foot near y = 0, so the position above is where the sack stands
                // and scaling keeps it there.
                land.Solid(Shape.Blob(-84, -4, -92, -84, -54, -156, -24, -170, 26, -170, 56, -156, 92, -84, 84, -4, 0, 6), Mix(Linen, Clay, 0.22f), 12);
                land.Pen.Stroke(Shape.Curve(-34, -152, 0, -144, 36, -152), Mix(Clay, Chestnut, 0.3f), 10);
                land.Pen.Draw(Badge.Leaf, 0, -76, 26, Mix(Olive, Linen, 0.3f));
            });
        land.Grain(0.9f);
    });
}
