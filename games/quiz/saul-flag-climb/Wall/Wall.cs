namespace Kelmo.Games.HistoriaSauloJesus1;

/// <summary>The wall of Damascus at noon. Ten units are the height of the screen; pictures count 720 to it.</summary>
static class Wall
{
    public const float HalfHeight = 5, Pixel = 2 * HalfHeight / 720;

    /// <summary>The road, the wall's edge, and the vine between them.</summary>
    public const float Ground = -3.5f, Edge = 0.8f, VineX = 7.7f;

    /// <summary>Where the camera looks in the game, since cards hide what is below the road.</summary>
    public const float Low = -2;

    /// <summary>Where flags are planted, the nearest first.</summary>
    public static readonly float[] Holders = [4.7f, 3.1f, 1.5f, -0.1f, -1.7f];

    /// <summary>Above the flags.</summary>
    public static readonly float[] Windows = [-1.6f, 3.2f];

    public static readonly AudioClip Music = Sounds.Music("victory", new Dress(Shift: 1, Pace: 0.96, Lead: "whistle"));

    /// <summary>What lies below the road's middle is only seen when the camera looks down.</summary>
    const float Above = 360, Deep = 150, Top = Above - Edge / Pixel, Road = Above - Ground / Pixel;

    static readonly SKColor stone = Mix(Linen, Apricot, 0.3f), shade = Mix(Lilac, Linen, 0.45f);

    /// <summary>For each level: the desert, the city, the gardens rise above it.</summary>
    public static readonly Picture[] Lands = [Draw(Desert), Draw(City), Draw(Gardens)];

    /// <summary>The land behind all that is drawn with outlines.</summary>
    public static Prop Land(int level) => new(Lands[level - 1], at: (0, -Deep / 2 * Pixel), scale: Pixel) { Order = -20 };

    /// <summary>The first level’s land for a screen of the usual size, where nobody climbs.</summary>
    public static Prop LandOnScreen() => new(Lands[0], at: (0, -Deep / 2));

    public static Prop Vine(float x = VineX) => new(Pictures.Vine, at: (x, Ground), scale: Pixel);

    static Picture Draw(Action<Land> behind) => Art.Land.Sized(1280, 720 + Deep, land =>
    {
        land.Sky(Mix(Sky, Lake, 0.25f), Mix(Sky, Milk, 0.1f), Mix(Sky, Milk, 0.6f), Milk);
        land.Glow(330, 70, 330, Milk, 0.95f);
        land.Sun(330, 70, 56, Milk);
        behind(land);
        DrawWall(land.Pen);
        land.Pen.Gradient(Shape.Box(-10, Road - 34, 1300, 400, 0), Road - 34, Road + 250, Mix(Sand, Milk, 0.35f), Mix(Sand, Apricot, 0.12f));
        land.Pen.Mark(Shape.Box(-10, Road - 34, 1300, 7, 0), Clear(Milk, 0.8f));
        land.Stones(Mix(Sand, Linen, 0.4f), (90, Road + 70, 1.2f), (420, Road + 90, 1), (760, Road + 60, 1.1f), (1130, Road + 92, 1.3f));
        land.Grain(0.6f);
    });

    static void DrawWall(Pen pen)
    {
        SKPath wall = Shape.Box(-20, Top, 1340, Road - Top, 0);
        pen.Gradient(wall, Top, Road, Mix(stone, Milk, 0.4f), stone);
        for (int i = 0; i < 40; i++)
        {
            float x = i * 307 % 1290 - 20, y = Top + 40 + i * 83 % 240;
            pen.Mark(Shape.Box(x, y, 70, 28, 7), Clear(shade, 0.24f + i % 3 * 0.07f));
        }
        for (int i = 0; i < 14; i++) pen.Mark(Shape.Box(i * 96 - 24, Top - 32, 58, 50, 6), Mix(stone, Milk, 0.4f));
        pen.Mark(Shape.Box(-20, Top, 1340, 16, 0), Clear(shade, 0.5f));
        pen.Mark(Shape.Box(-20, Top - 4, 1340, 12, 5), Mix(stone, Milk, 0.6f));
    }

    /// <summary>What rises above the wall.</summary>
    static void Desert(Land land)
    {
        land.Hill(Mix(Lilac, Milk, 0.35f), Top - 50, Top - 95, Top - 55, Top - 85, Top - 45, Top - 65);
        land.Put(Growth.Palm, Mix(Olive, Sky, 0.2f), (90, Top + 10, 1.2f), (620, Top + 10, 1));
    }

    static void City(Land land)
    {
        foreach (var (x, size, roof) in new[] { (70f, 1.3f, Coral), (240f, 1f, Lake), (480f, 1.2f, Apricot), (690f, 1f, Plum), (900f, 1.25f, Lake), (1130f, 1.1f, Coral) })
            land.Put(pen => Buildings.TallHouse(pen, Mix(Linen, Milk, 0.3f), Mix(roof, Milk, 0.15f)), (x, Top + 30, size));
    }

    static void Gardens(Land land)
    {
        land.Hill(Mix(Mint, Sky, 0.3f), Top - 50, Top - 85, Top - 45, Top - 75, Top - 50);
        land.Put(Growth.Cypress, Mix(Cypress, Sky, 0.25f), (60, Top + 20, 1.2f), (560, Top + 20, 1), (1010, Top + 20, 1.1f));
        land.Put(Growth.OliveTree, Mix(Olive, Sky, 0.2f), (190, Top + 20, 1.3f), (760, Top + 20, 1.4f));
    }
}
