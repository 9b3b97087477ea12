namespace Kelmo.Games.JesusEnsinaOrar1;

/// <summary>The girl's room at night: a door, toys on a shelf, the moon behind the window, a bed, one candle.</summary>
static class Room
{
    public const float DoorX = -512, FloorY = -132;

    static readonly SKColor wood = Mix(Clay, Chestnut, 0.25f), night = Mix(Denim, Plum, 0.35f);

    public static readonly Picture
        ByCandle = Land.Wide(land => Draw(land, isLit: true)),
        ByMoon = Land.Wide(land => Draw(land, isLit: false));

    static void Draw(Land land, bool isLit)
    {
        land.InLight(night, isLit ? 0.5f : 0.72f, () =>
        {
            land.Wall(Mix(Sky, Lilac, 0.5f));
            land.Put(pen => Furniture.Shelf(pen, wood, Furniture.Books), (300, 170, 0.9f));
            land.Floor(492, wood);
            land.Put(pen => Furniture.Rug(pen, Mix(Coral, Linen, 0.2f)), (640, 660, 1.35f));
        });
        land.Put(pen => Furniture.Window(pen, Mix(wood, Linen, 0.2f), view =>
        {
            Furniture.NightView(view);
            view.Mark(Shape.Oval(34, -30, 34, 34), Mix(Sun, Milk, 0.7f));
        }), (1090, 196, 0.95f));
        if (isLit) land.Glow(640, 520, 460, Mix(Sun, Apricot, 0.4f), 0.5f);
        else land.Rays(1090, 196, 900, 100, 150, 3);
        land.Grain();
    }
}
