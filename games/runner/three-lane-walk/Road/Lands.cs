namespace Kelmo.Games.CuraDeNaama1;

/// <summary>The three lands through which the road runs, as far as they stand still: sky, horizon and the road itself.</summary>
static class Lands
{
    /// <summary>The point on the horizon at which the road ends, from the upper left corner.</summary>
    const float X = 640, Y = 360 - Road.Horizon, Below = 760;

    public static readonly Picture
        Avenue = Land.Wide(land =>
        {
            land.Sky(Pal.Sky, Mix(Pal.Sky, Milk, 0.5f), Mix(Sun, Milk, 0.6f));
            land.Clouds(Clear(Milk, 0.9f), (180, 130, 0.9f), (1090, 110, 1));
            Plain(land, Mix(Meadow, Mint, 0.25f), Mix(Lilac, Mint, 0.5f));
            Rows(land, pen => Growth.Tree(pen, Mix(Olive, Meadow, 0.4f)), 2.3f, 1.5f);
            Way(land, Mix(Sand, Linen, 0.25f));
            land.Grain();
        }),
        Orchards = Land.Wide(land =>
        {
            land.DaySky();
            land.Clouds(Clear(Milk, 0.9f), (210, 92, 0.9f), (1010, 74, 1), (640, 40, 0.6f));
            Plain(land, Mix(Meadow, Sun, 0.3f), Mix(Lilac, Sky, 0.4f));
            land.Put(pen => Buildings.House(pen, Linen, Coral), (500, Y + 10, 0.34f), (800, Y + 10, 0.3f));
            Rows(land, pen => Growth.FruitTree(pen, Mix(Meadow, Olive, 0.4f), Coral), 2.5f, 1.5f);
            Way(land, Mix(Sand, Linen, 0.35f));
            land.Grain();
        }),
        Pass = Land.Wide(land =>
        {
            land.Sky(Mix(Denim, Plum, 0.4f), Mix(Coral, Rose, 0.4f), Apricot, Mix(Sun, Apricot, 0.3f));
            land.Sun(X + 150, Y - 30, 40, Mix(Sun, Milk, 0.3f));
            land.Hill(Mix(Plum, Rose, 0.4f), 70, 130, 150, 168, 172, 150, 120, 60);
            Plain(land, Mix(Clay, Rose, 0.35f), Mix(Plum, Coral, 0.4f));
            land.Put(pen => Buildings.Wall(pen, Mix(Linen, Rose, 0.25f), 150), (X - 34, Y + 6, 0.5f));
            land.Put(pen => Buildings.Tower(pen, Mix(Linen, Rose, 0.25f)), (X - 40, Y + 6, 0.34f), (X + 44, Y + 6, 0.34f));
            Way(land, Mix(Sand, Rose, 0.35f));
            land.Grain(0.8f);
        });

    public static Picture Of(int level) => level switch { 0 => Avenue, 1 => Orchards, _ => Pass };

    /// <summary>Hills on the horizon, and flat land up to the child's feet.</summary>
    static void Plain(Land land, SKColor ground, SKColor hills)
    {
        land.Hill(hills, Y - 30, Y - 52, Y - 22, Y - 10, Y - 24, Y - 50, Y - 26);
        land.Hill(ground, Y, Y, Y, Y, Y);
    }

    /// <summary>Beside the road, so far away that they hardly move.</summary>
    static void Rows(Land land, Action<Pen> tree, float lane, float size)
    {
        for (float near = 0.03f; near < 0.14f; near *= 1.22f)
            foreach (int side in new[] { -1, 1 })
                land.Put(tree, (X + side * lane * Road.LaneWidth * near, Y + Road.Drop * near, side * size * 4 * near));
    }

    /// <summary>Three tracks, worn by many feet, with grass between them.</summary>
    static void Way(Land land, SKColor earth)
    {
        Strip(land, -Road.HalfWidth - 26, Road.HalfWidth + 26, Mix(earth, Shade(earth), 0.55f));
        Strip(land, -Road.HalfWidth, Road.HalfWidth, Mix(earth, Shade(earth), 0.3f));
        for (int lane = 0; lane < Road.Lanes; lane++)
        {
            float middle = (lane - Road.Middle) * Road.LaneWidth;
            Strip(land, middle - 165, middle + 165, Mix(earth, Milk, 0.3f));
            Strip(land, middle - 96, middle + 96, Mix(earth, Milk, 0.42f));
        }
    }

    /// <summary>From the horizon to the lower edge, between two places across the road.</summary>
    static void Strip(Land land, float from, float to, SKColor colour)
    {
        float near = (Below - Y) / Road.Drop;
        land.Pen.Mark(Shape.Build(b => b.AddPoly([new(X, Y), new(X + from * near, Below), new(X + to * near, Below)], true)), colour);
    }
}
