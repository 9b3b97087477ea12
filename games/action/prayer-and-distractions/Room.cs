/*
 * Paints the room as two wide backdrops, one by day with the doorway open to the garden and one by
 * moonlight with the door shut. Both use DrawWalls and the same door and window positions, so the
 * constants fit either. The public ones are scene coordinates, which other scenes use to place
 * things at the door or on the sill.
 */
namespace Kelmo.Games.JesusEnsinaOrar1;

/// <summary>The girl's room: a doorway to the garden, a window, and much free floor.</summary>
static class Room
{
    public const float DoorX = -512, FloorY = -164;

    /// <summary>The window's sill.</summary>
    public const float SillX = 492, SillY = -38;

    /// <summary>
    /// The floor's edge in the picture, where y runs down from the upper border: 360 + 164 = 524.
    /// In the same way 640 is added to each x, so the door stands at 128.
    /// </summary>
    const float Top = 360 - FloorY;

    static readonly SKColor wood = Mix(Clay, Apricot, 0.35f), wall = Mix(Sky, Lilac, 0.62f), night = Mix(Denim, Plum, 0.35f);

    public static readonly Picture
        ByDay = Land.Wide(land =>
        {
            DrawWalls(land);
            // The doorway's own origin is the middle of its threshold, so at Top it stands on the
            // floor's edge.
            land.Put(pen => DrawDoorway(pen, Garden), (640 + DoorX, Top, 1.45f));
            // The height 282 is not derived from SillY: whoever moves the window must change both.
            land.Put(pen => Furniture.Window(pen, wood), (640 + SillX, 282, 1));
            land.Grain(0.4f);
        }),
        ByMoon = Land.Wide(land =>
        {
            // Only walls and door are dimmed; the window comes after this block and keeps its
            // brightness.
            land.InLight(night, 0.72f, () =>
            {
                DrawWalls(land);
                land.Put(pen => Furniture.Door(pen, wood), (640 + DoorX, Top, 1.45f));
            });
            land.Put(pen => Furniture.Window(pen, Mix(wood, Linen, 0.2f), view =>
            {
                Furniture.NightView(view);
                view.Mark(Shape.Oval(34, -30, 34, 34), Mix(Sun, Milk, 0.7f));
            }), (640 + SillX, 282, 1));
            land.Pen.Gradient(Shape.Round(30, 1030, 290, 1210, 400, 820, 730, 200, 730), 290, 730, Clear(Milk, 0.2f), Clear(Milk, 0.06f));
            land.Grain(0.4f);
        });

    static void DrawWalls(Land land)
    {
        land.Wall(wall);
        land.Floor(Top, wood);
    }

    static void DrawDoorway(Pen pen, Action<Pen> view)
    {
        pen.Mark(Shape.Svg($"M-92 0V-170Q-92 -270 0 -270T92 -170V0Z"), Mix(wood, Shade(wood), 0.4f));
        SKPath opening = Shape.Svg($"M-74 0V-166Q-74 -250 0 -250T74 -166V0Z");
        pen.Gradient(opening, -250, -90, Sky, Mix(Sky, Milk, 0.7f));
        // Clips the view: the meadows reach far beyond the opening, which is only 74 wide to each
        // side.
        pen.Inside(opening, () => view(pen));
    }

    static void Garden(Pen pen)
    {
        pen.Mark(Shape.Oval(-26, -196, 30, 30), Clear(Sun, 0.3f));
        pen.Mark(Shape.Oval(-26, -196, 19, 19), Sun);
        pen.Mark(Shape.Oval(40, -30, 130, 78), Mix(Meadow, Mint, 0.4f));
        pen.Mark(Shape.Oval(-40, 10, 130, 72), Meadow);
        pen.At(38, -62, 0.9f, () => Growth.FruitTree(pen, Olive, Apricot));
        pen.Mark(Shape.Svg($"M-26 4C-30 -20 14 -30 -8 -60H4C34 -30 10 -20 30 4Z"), Mix(Sand, Milk, 0.4f));   // the way out
        foreach (var (x, y, colour) in new[] { (-56f, -22f, Coral), (-36f, -44f, Milk), (52f, -14f, Rose) }) pen.At(x, y, 0.8f, () => Growth.Flower(pen, colour));
    }
}
