namespace Kelmo.Games.OJovemRico;

/// <summary>A sunny market street that comes from the town, with flags over it.</summary>
static class Lane
{
    /// <summary>Half of what people walk on, far away and close by.</summary>
    const float FarAside = 3.4f, NearAside = 7.4f;

    static readonly SKColor[] flags = [Coral, Sun, Lake, Milk, Meadow];

    public static readonly Picture View = Land.Wide(land =>
    {
        land.DaySky();
        land.Sun(760, 96, 44);
        land.Clouds(Milk, (480, 180, 0.8f), (1010, 196, 0.8f), (150, 214, 0.7f));
        land.Hill(Mix(Mint, Sky, 0.4f), 236, 214, 240, 250, 236, 216, 240);
        land.Put(Growth.Cypress, Mix(Cypress, Mint, 0.35f), (500, 268, 0.6f), (786, 268, 0.6f), (352, 268, 0.5f), (946, 268, 0.5f));
        land.Put(pen => Buildings.TallHouse(pen, Milk, Coral), (426, 270, 0.8f), (868, 270, 0.8f));
        land.Put(pen => Buildings.House(pen, Linen, Clay), (562, 268, 0.75f), (716, 268, 0.75f));
        land.Put(Growth.Palm, Mix(Olive, Mint, 0.2f), (640, 268, 0.6f), (290, 272, 0.8f), (1000, 272, 0.8f));
        SKPath grass = land.Hill(Mix(Meadow, Mint, 0.35f), 264, 260, 264, 262, 264, 260, 264);
        float far = Street.GroundAt(6.5f), near = Street.GroundAt(-7);
        SKPath street = Through(new(-FarAside, far, 6.5f), new(FarAside, far, 6.5f), new(NearAside, near, -7), new(-NearAside, near, -7));
        land.Pen.Mark(street, Mix(Sand, Linen, 0.45f), grass);
        DrawFlags(land.Pen);
        land.Grow(Mix(Meadow, Olive, 0.5f));
        land.Grain();
    });

    /// <summary>The height of the ground at both sides.</summary>
    public static float FootOfStalls(float z) => 5 + 0.4f * (z - 15);

    /// <summary>A shape through points of the street, in the picture, which counts from its upper left corner.</summary>
    static SKPath Through(params Vector3[] points) => Shape.Build(path =>
    {
        for (int i = 0; i < points.Length; i++)
        {
            Vector2 at = Depth.Place(points[i]);
            if (i == 0) path.MoveTo(640 + at.X, 360 - at.Y);
            else path.LineTo(640 + at.X, 360 - at.Y);
        }
        path.Close();
    });

    static void DrawFlags(Pen pen)
    {
        static float Hangs(float x) => 112 + 44 * (1 - (x - 640) * (x - 640) / (640 * 640));
        pen.Stroke(Shape.Curve(-20, Hangs(-20), 300, Hangs(300), 640, Hangs(640), 980, Hangs(980), 1300, Hangs(1300)), Mix(Clay, Linen, 0.3f), 4);
        for (int i = 0; i < 21; i++)
        {
            float x = 10 + i * 63;
            pen.Mark(Shape.Round(3, x - 14, Hangs(x - 14), x + 14, Hangs(x + 14), x, Hangs(x) + 36), Mix(flags[i % flags.Length], Milk, 0.15f));
        }
    }
}
