namespace Kelmo.Games.Semeador1;

/// <summary>What Nuva sees from up there on a windy forenoon: fields like a quilt, and behind them the lake on which Jesus tells of the sower.</summary>
static class Fields
{
    const float Lake = 0.85f, LakeLong = 1536, QuiltLong = 2048, NearLong = 2560;

    static readonly SKColor[] crops =
    [
        Mix(Meadow, Mint, 0.3f), Mix(Sun, Linen, 0.35f), Mix(Olive, Mint, 0.35f), Mix(Clay, Linen, 0.45f), Mix(Meadow, Sun, 0.3f), Mix(Straw, Linen, 0.3f),
    ];

    static readonly Vista view = new(Land.Wide(WithGrain(DrawSky)), Land.Strip(WithGrain(DrawLake), LakeLong),
        Land.Strip(WithGrain(DrawFar), QuiltLong), Land.Strip(WithGrain(DrawNear), NearLong));

    /// <summary>All of it in one picture, for where nobody flies.</summary>
    public static readonly Picture Still = Land.Wide(land =>
    {
        DrawSky(land);
        DrawLake(land);
        DrawFar(land);
        DrawNear(land);
        land.Grain();
    });

    /// <summary>The land as it goes past below Nuva. Jesus's boat is on the lake, behind the trees of the shore, and never behind her balloons.</summary>
    public static SceneObject Passing()
    {
        var land = new Panorama(view, Ground.Pixel);
        var lake = new SceneObject("Lake")
        {
            new Parallax(Lake / Ground.Pixel, 1 / Ground.Pixel),
            new SceneObject("Boat", at: (530, 18), scale: 0.36f) { new Sway(2, 3), new Boat(Hull.Fishing, Cast.Jesus) },
        };
        land.Add(lake);
        lake.Index = land.Child("Middle")!.Index;
        return land;
    }

    static Action<Land> WithGrain(Action<Land> draw) => land =>
    {
        draw(land);
        land.Grain();
    };

    static void DrawSky(Land land)
    {
        land.DaySky();
        land.Sun(1050, 130, 52);
    }

    static void DrawLake(Land land)
    {
        land.Hill(Mix(Lilac, Sky, 0.5f), 300, 268, 306, 276, 312, 284);
        land.Pen.Gradient(Shape.Box(-4, 326, land.Width + 8, 120, 0), 326, 410, Mix(Pal.Lake, Sky, 0.7f), Mix(Pal.Lake, Sky, 0.35f));
        for (int i = 0; i < 20; i++) land.Pen.Stroke(Shape.Svg($"M{i * 337 % 1480 + 10} {340 + i * 13 % 50}h{24 + i % 3 * 14}"), Clear(Milk, 0.6f), 3.4f);
    }

    static void DrawFar(Land land)
    {
        Quilt(land, land.Hill(Mix(Mint, Meadow, 0.4f), 398, 384, 404, 388, 408, 392), 380, 34, 130);
        land.Put(Growth.Cypress, Mix(Cypress, Mint, 0.25f), (300, 398, 0.55f), (344, 400, 0.45f), (1260, 402, 0.6f));
        land.Put(pen => Buildings.House(pen, Milk, Coral), (420, 402, 0.6f), (1640, 396, 0.6f));
        land.Put(pen => Buildings.House(pen, Linen, Clay), (1700, 400, 0.5f));
    }

    static void DrawNear(Land land)
    {
        Quilt(land, land.Hill(Mix(Meadow, Mint, 0.25f), 482, 462, 478, 490, 470, 484, 466), 458, 62, 210);
        land.Put(Growth.Tree, Mix(Olive, Mint, 0.1f), (210, 486, 0.95f), (1130, 492, 1.05f), (1960, 482, 0.9f));
        land.Put(Growth.Bush, Mix(Olive, Mint, 0.1f), (640, 492, 0.7f), (1500, 486, 0.8f), (2330, 490, 0.7f));
    }

    /// <summary>Slanting patches in rows, each with the furrows of its crop.</summary>
    static void Quilt(Land land, SKPath hill, float top, float high, float about) => land.Pen.Inside(hill, () =>
    {
        int columns = (int)(land.Width / about / crops.Length + 0.5f) * crops.Length;               // so that a strip goes on with the right crop
        float wide = land.Width / columns;
        for (int row = 0; row < 4; row++)
        {
            float y = top + high * row * (1 + row * 0.2f), down = high * (1.2f + row * 0.4f), lean = 30 + row * 12;
            for (int i = -2; i <= columns + 1; i++)
            {
                SKColor crop = crops[(i + columns + row * 2) % crops.Length];
                float x = i * wide + row * wide * 0.37f;
                SKPath patch = Shape.Svg($"M{x} {y}h{wide}l{lean} {down}h{-wide}Z");
                land.Pen.Mark(patch, crop);
                for (int line = 1; line < 7; line++) land.Pen.Stroke(Shape.Svg($"M{x + wide * line / 7} {y}l{lean} {down}"), Clear(Shade(crop), 0.35f), 3.4f);
            }
        }
    });
}
