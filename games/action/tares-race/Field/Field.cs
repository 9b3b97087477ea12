using SkiaSharp;

namespace Kelmo.Games.ParabolaJoioTrigo;

/// <summary>The farmer's field by the wood: eleven molehills between rows of ripe ears, and a watchdog who sleeps.</summary>
static class Field
{
    /// <summary>Grass between the rows: brown molehills are seen on it at night too.</summary>
    static readonly SKColor grass = Mix(Meadow, Mint, 0.35f);

    public static readonly Picture AtNight = Land.Wide(land =>
    {
        land.NightSky();
        land.Stars(46, 210);
        land.Moon(1176, 96, 38);
        land.InLight(Mix(Denim, Mushroom, 0.35f), 0.62f, () => DrawLand(land));
        land.Grain(0.5f);
    });

    static readonly Picture dawn = Land.Wide(land =>
    {
        land.DaySky();
        DrawLand(land);
        land.Grain();
    }).In(Daylight.Dawn);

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

    /// <summary>Rows of low ears between the holes. Whoever walks behind them is seen from the knees up.</summary>
    public static SceneObject Rows() => new("Rows")
    {
        new Prop(Ears(0.6f), at: (40, 74), order: OrderAt(74)), new Prop(Ears(0.75f), at: (20, -48), order: OrderAt(-48)), new Prop(Ears(0.9f), at: (0, -190), order: OrderAt(-190)),
    };

    /// <summary>Wheat or weeds in their heap of earth.</summary>
    public static SceneObject Grown(Picture plant, float x, float y, float size) => new("Plant", at: (x, y), scale: size) { new Prop(plant, at: (0, 8)) { new Sway(2) }, new Prop(Pictures.Heap) };

    /// <summary>Lies in front, and hears nothing.</summary>
    public static SceneObject Watchdog() => new("Dog", at: (516, -338), scale: 1.4f, order: -20) { (Animals.Dog with { Does = Doing.Sleep }).View(flip: true) };

    /// <summary>Large ears close in front of us.</summary>
    public static SceneObject Front(Daylight hour) => new("Front", order: -910) { new Foreground(Art.Front.Wheat, Corner.Left, hour, size: 0.7f) };

    static Picture Ears(float size) => Pen.Draw(pen =>
    {
        for (float x = -520; x < 640; x += 40 * size) pen.At(x, MathF.Sin(x) * 4, size * 0.8f, () => Growth.Wheat(pen, Mix(Mix(Sun, Straw, 0.5f), Chestnut, 0.45f)));
    });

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
