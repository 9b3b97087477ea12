namespace Kelmo.Games.ParabolaJoioTrigo;

/// <summary>The farmer's field by the wood: eleven molehills in the grass, ripe wheat around them, and a watchdog who sleeps.</summary>
static class Field
{
    /// <summary>Brown molehills are seen on it at night too.</summary>
    static readonly SKColor grass = Mix(Meadow, Mint, 0.35f);

    public static readonly Picture AtNight = Land.Wide(land =>
    {
        land.Sky(Mix(Pal.Night, Denim, 0.35f), Mix(Denim, Lilac, 0.25f), Mix(Lilac, Rose, 0.35f));
        land.Stars(40, 190);
        land.Moon(1130, 110, 52);
        land.InLight(Denim, 0.34f, () => DrawLand(land));
        land.Grain(0.5f);
    });

    static readonly Picture dawn = Land.Wide(land =>
    {
        land.Sky(Sky, Mix(Sky, Milk, 0.45f), Mix(Sun, Milk, 0.6f));
        land.Glow(900, 210, 330, Mix(Sun, Milk, 0.4f));
        DrawLand(land);
        land.Grain();
    });

    /// <summary>In rows, the farthest first; each is as large as it looks from here.</summary>
    public static readonly (float X, float Y, float Size)[] Holes =
    [
        (-150, 22, 0.9f), (60, 26, 0.9f), (270, 22, 0.9f), (480, 26, 0.9f),
        (-255, -112, 1f), (-45, -106, 1f), (165, -112, 1f), (375, -106, 1f),
        (-190, -262, 1.12f), (36, -256, 1.12f), (258, -262, 1.12f),
    ];

    /// <summary>What stands further down hides what stands behind it, and all of it lies behind the panels.</summary>
    public static int OrderAt(float y) => (int)MathF.Round(-y / 6) - 100;

    /// <summary>How large somebody looks there.</summary>
    public static float SizeAt(float y) => 1.08f - y * 0.0009f;

    /// <summary>Sky and land, behind everything.</summary>
    public static Prop Night() => new(AtNight, order: -200);

    public static Prop Dawn() => new(dawn, order: -200);

    /// <summary>The more wheat there is, from 0 to 1, the nearer is the morning.</summary>
    public static SceneObject Brightens(Func<float> wheat) => new("Land", order: -200) { new Fading(wheat, AtNight, dawn) };

    /// <summary>Wheat or weeds in their heap of earth.</summary>
    public static SceneObject Grown(Picture plant, float x, float y, float size) => new("Plant", at: (x, y), scale: size)
    {
        new Prop(plant, at: (0, 8)) { new Sway(2) }, new Prop(Pictures.Heap),
    };

    /// <summary>Lies in front, and hears nothing.</summary>
    public static SceneObject Watchdog() => new("Dog", at: (516, -338), scale: 1.4f, order: -20) { (Animals.Dog with { Does = Doing.Sleep }).View(flip: true) };

    /// <summary>Large ears close in front of us.</summary>
    public static SceneObject Front(Daylight hour) => new("Front", order: -910) { new Foreground(Art.Front.Wheat, Corner.Left, hour, size: 0.7f) };

    static void DrawLand(Land land)
    {
        land.Hill(Mix(Lilac, Denim, 0.45f), 190, 160, 200, 170, 150, 180, 170);
        land.Hill(Mix(Meadow, Olive, 0.35f), 232, 216, 226, 214, 206, 214, 220);
        land.Put(pen => Buildings.House(pen, Linen, Brick), (930, 226, 1.15f));
        land.Put(Growth.Cypress, Cypress, (1050, 228, 1.1f), (830, 226, 0.9f));
        SKPath field = land.Hill(grass, 262, 250, 244, 240, 242, 250, 262);
        for (int i = -9; i <= 9; i++) land.Pen.Stroke(Shape.Svg($"M{700 + i * 62} 236L{700 + i * 170} 730"), Clear(Mix(grass, Cypress, 0.5f), 0.35f), 13, field);
        foreach (var (y, size) in new[] { (262f, 0.62f), (284f, 0.74f) })
            for (float x = 262; x < 1290; x += 34 * size + 8) land.Put(Growth.Wheat, Mix(Sun, Milk, 0.1f), (x, y, size));
        land.Put(Growth.Tree, Mix(Olive, Cypress, 0.5f), (222, 258, 1.1f), (150, 274, 1.5f), (56, 300, 2f));
        land.Put(Growth.Tree, Mix(Olive, Cypress, 0.25f), (-6, 440, 2.9f));
        for (int row = 0; row < 7; row++)
            for (int i = 0; i < 4; i++) land.Put(Growth.Wheat, Mix(Sun, Straw, i * 0.12f), (1290 - i * 34 + row % 2 * 14, 330 + row * 66, 1 + row * 0.1f));
    }
}
