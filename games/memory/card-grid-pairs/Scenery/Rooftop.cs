/*
 * Supplies the backdrop of roofs and the things that stand before it: the sleeping animals and the
 * large torch. Draw paints the whole view once for the night and once for the day, and View gives
 * both pictures to a Fading together with a function that tells how far the morning has come. The
 * positions of torch and rooster are kept here because they have to fit this drawing.
 */
namespace Kelmo.Games.CardGridPairs;

/// <summary>Over the roofs of Jerusalem, from the last hour of the night to sunrise.</summary>
static class Rooftop
{
    /// <summary>Where the torch and the rooster are.</summary>
    public static readonly Vector2 Torch = new(-578, -96), Rooster = new(436, -262);

    /// <summary>
    /// Night and day come from the same Draw, so hills, houses and bricks have the same outlines in
    /// both, and only the sky and the colours differ while one gives way to the other.
    /// </summary>
    public static readonly Picture Sunny = Land.Wide(land => Draw(land, isNight: false));

    static readonly Picture night = Land.Wide(land => Draw(land, isNight: true));

    /// <summary>
    /// Takes a function and not a number, so the value can still change after the scene is built.
    /// The menu passes a constant 0.
    /// </summary>
    public static SceneObject View(Func<float> morning) => new("Roofs") { new Fading(morning, night, Sunny) };

    /// <summary>They sleep until it is day.</summary>
    public static SceneObject Sleepers() => new("Sleepers")
    {
        Asleep(Animals.Dog, -330, 0.9f), Asleep(Animals.Sheep, -120, 0.8f), Asleep(Animals.Lamb, 30, 0.85f),
    };

    /// <param name="torch">Large: it is the clock of the game.</param>
    public static SceneObject Place(Torch torch) => new("Torch", at: Torch, scale: 1.45f) { torch };

    /// <summary>
    /// The shared height of -352 keeps the sleepers on one line. With makes a changed copy, so the
    /// animal in Animals stays awake for others.
    /// </summary>
    static SceneObject Asleep(Beast animal, float x, float scale) => new("Asleep", at: (x, -352), scale) { (animal with { Does = Doing.Sleep }).View() };

    static void Draw(Land land, bool isNight)
    {
        if (isNight)
        {
            land.Sky(Mix(Denim, Night, 0.25f), Mix(Denim, Lilac, 0.45f), Mix(Lilac, Rose, 0.5f), Mix(Rose, Apricot, 0.5f));
            land.Moon(200, 110, 40);
            foreach (var (x, y, size) in new[] { (90f, 200f, 6f), (330f, 60f, 8f), (470f, 130f, 6f), (620f, 50f, 9f), (760f, 120f, 6f), (900f, 60f, 8f), (1080f, 110f, 6f), (1200f, 60f, 8f) })
                land.Pen.Mark(Shape.Star(x, y, size, 0.34f, 4, 0.06f), Mix(Sun, Milk, 0.6f));
        }
        else
        {
            land.Sky(Sky, Mix(Sky, Milk, 0.55f), Mix(Sun, Milk, 0.5f));
            land.Clouds(Milk, (330, 90, 0.8f), (820, 60, 0.7f));
        }
        // The tint of the distance. More of it goes into houses and trees at night (0.45 against
        // 0.1 for the walls), which lets them sink into the dark.
        SKColor air = isNight ? Mix(Lilac, Denim, 0.3f) : Mix(Sand, Linen, 0.4f);
        land.Hill(Mix(air, Rose, 0.25f), 300, 270, 290, 262, 280, 300, 286);
        foreach (var (x, size) in new[] { (270f, 0.9f), (400f, 1.2f), (560f, 0.85f), (700f, 1.15f), (850f, 0.9f), (1010f, 1.1f), (1180f, 0.9f) })
            land.Put(pen => Buildings.House(pen, Mix(Linen, air, isNight ? 0.45f : 0.1f), Mix(Clay, air, isNight ? 0.3f : 0)), (x, 340, size));
        land.Put(Growth.Cypress, Mix(Cypress, air, isNight ? 0.35f : 0), (330, 342, 0.9f), (780, 342, 0.8f), (1100, 342, 0.9f));
        SKColor brick = isNight ? Mix(Clay, Plum, 0.25f) : Mix(Clay, Linen, 0.3f);
        // Has to follow the houses and trees: it starts at 340 and covers the feet of the
        // cypresses, which stand at 342.
        land.Pen.Gradient(Shape.Box(-10, 340, 1300, 300, 0), 340, 620, Mix(air, brick, 0.3f), Mix(air, brick, 0.6f));
        land.Pen.Mark(Shape.Box(-10, 612, 1300, 130, 0), brick);
        // Its upper edge, 606, is 246 below the middle at 360. Sunrise has the same line as its
        // Horizon of -246, so move both together.
        land.Pen.Mark(Shape.Box(-10, 606, 1300, 18, 6), Light(brick));
        // Two rows of eight, the second pushed by 84, about half a brick: number 0 lies at (-40,
        // 636), number 8 at (44, 682).
        for (int i = 0; i < 16; i++) land.Pen.Mark(Shape.Box(i % 8 * 172 - 40 + i / 8 * 84, 636 + i / 8 * 46, 160, 38, 8), Clear(Light(brick), 0.35f));
        land.Grain(0.5f);
    }
}
