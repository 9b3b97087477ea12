namespace Kelmo.Games.LoavesAndFishes;

/// <summary>Much green grass by the lake, on a fine day, and the people who are hungry.</summary>
static class Shore
{
    public static readonly Picture Land = Art.Land.Wide(land =>
    {
        land.DaySky();
        land.Sun(560, 84, 44);
        land.Clouds(Milk, (320, 90, 0.7f), (900, 70, 0.8f));
        land.Hill(Mix(Lilac, Sky, 0.35f), 170, 142, 160, 136, 164, 140, 170);
        land.Water(168, Mix(Sky, Milk, 0.3f), Mix(Sky, Lake, 0.4f), Mix(Sky, Lake, 0.6f));
        land.Pen.Gradient(land.Ridge(232, 222, 234, 220, 230, 224, 232), 220, 720, Mix(Meadow, Mint, 0.4f), Mix(Meadow, Olive, 0.12f));
        for (int i = 0; i < 26; i++) land.Put(Growth.Tuft, Mix(Meadow, Cypress, 0.25f), (i * 389 % 1290, 270 + i * 53 % 440, 1 + i % 3 * 0.3f));
        foreach (var (x, y, colour) in new[] { (790f, 680f, Coral), (1250f, 420f, Sun), (760f, 470f, Rose) })
            land.Pen.At(x, y, 0.6f, () => Things.Flower(land.Pen, colour));
        land.Grain();
    });

    static readonly Figure[] people = [Cast.Martha, Cast.Vinedresser, Cast.Grandmother, Cast.Grandfather, Cast.Children[1], Cast.John];

    /// <summary>They sit behind the baskets and wait for their meal.</summary>
    public static Person[] Hungry() =>
        [.. people.Select((who, i) => new Person(who, at: (-574 + i * 116, 72), scale: 0.78f, Gesture.Sit, also: [Gesture.Cheer]))];
}
