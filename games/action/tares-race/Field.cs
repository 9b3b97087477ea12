using SkiaSharp;

namespace Kelmo.Games.ParabolaJoioTrigo;

/// <summary>The farmer's field by the wood, at night: eleven molehills, glow-worms, and a watchdog who sleeps.</summary>
static class Field
{
    static readonly Picture day = Land.Wide(Draw);

    public static readonly Picture Night = day.In(Daylight.Night), Dawn = day.In(Daylight.Dawn);

    /// <summary>In rows, the farthest first; each is as large as it looks from here.</summary>
    public static readonly (float X, float Y, float Size)[] Holes =
    [
        (-150, 22, 0.78f), (60, 26, 0.78f), (270, 22, 0.78f), (480, 26, 0.78f),
        (-255, -112, 0.92f), (-45, -106, 0.92f), (165, -112, 0.92f), (375, -106, 0.92f),
        (-170, -262, 1.08f), (60, -256, 1.08f), (280, -262, 1.08f),
    ];

    /// <summary>Wheat or weeds in their heap of earth.</summary>
    public static SceneObject Grown(Picture plant, float x, float y, float size) => new("Plant", at: (x, y), scale: size) { new Prop(plant, at: (0, 8)) { new Sway(2) }, new Prop(Pictures.Heap) };

    /// <summary>Lies in front, and hears nothing.</summary>
    public static SceneObject Watchdog() => new("Dog", at: (500, -338), scale: 1.5f) { (Animals.Dog with { Does = Doing.Sleep }).View(flip: true) };

    /// <summary>Ears close in front of us.</summary>
    public static SceneObject Ears(Daylight hour) => new("Ears", order: 900)
    {
        new Foreground(Front.Wheat, Corner.Left, hour, size: 0.7f), new Foreground(Front.Wheat, Corner.Right, hour, size: 0.7f),
    };

    static void Draw(Land land)
    {
        SKColor soil = Mix(Clay, Chestnut, 0.35f);
        land.DaySky();
        land.Hill(Mix(Lilac, Sky, 0.5f), 190, 160, 200, 170, 150, 180, 170);
        land.Hill(Mix(Meadow, Olive, 0.35f), 232, 216, 226, 214, 206, 214, 220);
        land.Put(pen => Buildings.House(pen, Linen, Brick), (930, 226, 1.15f));
        land.Put(Growth.Cypress, Cypress, (1050, 228, 1.1f), (830, 226, 0.9f));
        SKPath field = land.Hill(soil, 262, 250, 244, 240, 242, 250, 262);
        for (int i = -9; i <= 9; i++) land.Pen.Stroke(Shape.Svg($"M{700 + i * 62} 236L{700 + i * 170} 730"), Clear(Mix(soil, Cocoa, 0.5f), 0.4f), 9, field);
        foreach (var (y, size) in new[] { (262f, 0.62f), (284f, 0.74f) })
            for (float x = 300; x < 1290; x += 34 * size + 8) land.Put(Growth.Wheat, Mix(Sun, Straw, 0.55f), (x, y, size));
        land.Put(Growth.Tree, Mix(Olive, Cypress, 0.55f), (30, 300, 3.1f), (170, 282, 2.5f), (290, 262, 1.9f));
        land.Put(Growth.Tree, Mix(Olive, Cypress, 0.3f), (-10, 470, 3.6f));
        for (int row = 0; row < 7; row++)
            for (int i = 0; i < 4; i++) land.Put(Growth.Wheat, Mix(Sun, Straw, 0.45f + i * 0.05f), (1290 - i * 34 + row % 2 * 14, 330 + row * 66, 1 + row * 0.1f));
        land.Grain();
    }
}
