/*
 * Supplies a second backdrop, a flight of stone steps between a column and a brick wall, with two
 * watchers and a place for the torch. Draw paints from back to front, so every step covers the
 * lower part of what came before it. It runs once with the sun and once without, and View gives
 * both pictures to a Fading that follows the morning.
 */
namespace Kelmo.Games.CardGridPairs;

/// <summary>Wide stone steps in Jerusalem: grey before sunrise, then gold.</summary>
static class Steps
{
    /// <summary>Where the torch and the rooster are.</summary>
    public static readonly Vector2 Torch = new(-546, 54), Wall = new(556, -8);

    const int Count = 6;

    /// <summary>
    /// Stands above the pictures because static fields are set from top to bottom and Draw reads
    /// this colour; further down it could still be unset when they are painted.
    /// </summary>
    static readonly SKColor stone = Mix(Linen, Silver, 0.5f);

    public static readonly Picture Sunny = Land.Wide(land => Draw(land, isSunny: true));

    /// <summary>
    /// The same drawing without the disc of the sun. The sky's colours are equal in both, so the
    /// grey comes from the haze laid over it.
    /// </summary>
    static readonly Picture grey = Ui.Hazy(Land.Wide(land => Draw(land, isSunny: false)), Mix(Heather, Cypress, 0.45f), 0.36f);

    public static SceneObject View(Func<float> morning) => new("Steps") { new Fading(morning, grey, Sunny) };

    /// <summary>The guard has fallen asleep under his torch; Kiro is wide awake.</summary>
    public static IEnumerable<SceneObject> Watchers() =>
    [
        new Person(Cast.Soldier with { Mood = Mood.Asleep }, at: (-548, -342), scale: 1.15f, Gesture.Sit),
        new Person(Cast.Kiro, at: (556, -342), scale: 1.5f, Gesture.Sit),
    ];

    /// <param name="torch">Large: it is the clock of the game.</param>
    public static SceneObject Place(Torch torch) => new("Torch", at: Torch, scale: 1.5f) { torch };

    static void Draw(Land land, bool isSunny)
    {
        land.Sky(Mix(Sky, Sand, 0.3f), Mix(Sand, Milk, 0.5f), Mix(Sun, Milk, 0.55f));
        if (isSunny) land.Sun(640, 118, 50);
        land.Hill(Mix(Sand, Olive, 0.3f), 120, 96, 110, 90, 104, 92, 120);
        land.Put(pen => Buildings.House(pen, Linen, Clay), (260, 140, 0.8f), (350, 136, 1), (446, 140, 0.75f), (820, 138, 0.85f), (910, 134, 1.05f), (1000, 140, 0.8f));
        land.Put(Growth.Cypress, Cypress, (200, 142, 0.7f), (520, 142, 0.6f), (760, 142, 0.65f));
        Pen pen = land.Pen;
        for (int i = 0; i < Count; i++)
        {
            // Steps grow as they come nearer. Number 0 starts at 134 with tread 30 and riser 52,
            // so it ends at 216, and number 1 starts at 219. The gap stays 3 for each pair, as
            // long as the factors 7, 5 and 9 are changed together.
            float y = 134 + i * (78 + i * 7), tread = 30 + i * 5, riser = 52 + i * 9;
            // The box is far higher than one step, so no sky shows through the gaps; the next step
            // paints over the rest. The loop must therefore run from the top down.
            pen.Gradient(Shape.Box(-10, y, 1300, 600, 0), y + tread, y + tread + riser, Mix(stone, Heather, 0.42f), Mix(stone, Heather, 0.22f));
            pen.Mark(Shape.Box(-10, y, 1300, tread, 4), Mix(stone, Milk, 0.55f));
            // The joints move by 131 with each step so that they don't line up, and the remainder
            // brings those past the right edge back: 5 * 233 + 131 = 1296 becomes 6.
            for (int gap = 0; gap < 6; gap++) pen.Mark(Shape.Box((gap * 233 + i * 131) % 1290, y + tread + 6, 5, riser - 10, 2), Clear(Heather, 0.35f));
        }
        DrawColumn(pen, 88);
        DrawWall(land);
        land.Grain();
    }

    /// <summary>The rooster's, with something that grows over it.</summary>
    static void DrawWall(Land land)
    {
        SKColor brick = Mix(Clay, Rose, 0.45f);
        land.Pen.Mark(Shape.Box(1052, 372, 260, 370, 6), Shade(brick));
        land.Pen.Mark(Shape.Box(1062, 380, 250, 360, 6), brick);
        // One brick to a row, 28 apart. The remainder of 90 scatters them without chance, so the
        // picture is the same each time: number 3 gets 52 + 21 = 73 to the right.
        for (int i = 0; i < 12; i++) land.Pen.Mark(Shape.Box(1066 + i % 2 * 52 + i * 37 % 90, 396 + i * 28, 64, 20, 5), Clear(Light(brick), 0.4f));
        land.Pen.Mark(Shape.Box(1036, 356, 280, 28, 8), Mix(Linen, Milk, 0.4f));
        land.Put(Growth.Bush, Olive, (1060, 716, 1.5f), (1250, 724, 1.3f));
    }

    static void DrawColumn(Pen pen, float x)
    {
        // The dark shaft is 104 wide and the light one over it 84 from the same left edge, which
        // leaves a strip of 20 in shade on the right.
        pen.Mark(Shape.Box(x - 52, 0, 104, 730, 0), Mix(stone, Shade(stone), 0.8f));
        pen.Mark(Shape.Box(x - 52, 0, 84, 730, 0), Mix(stone, Milk, 0.3f));
        foreach (float groove in new[] { -34f, -8, 18 }) pen.Mark(Shape.Box(x + groove, 0, 10, 730, 5), Clear(Shade(stone), 0.35f));
        pen.Mark(Shape.Box(x - 74, 640, 148, 90, 8), Mix(stone, Clay, 0.15f));
    }
}
