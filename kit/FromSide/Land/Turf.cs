namespace Kelmo.Games.Generics;

/// <summary>What the ground is made of, and what grows on it.</summary>
public sealed record Turf(SKColor Earth, SKColor Top, SKColor[] Blossoms, bool IsTufted = true)
{
    /// <summary>Somebody has built it: of bricks, with windows.</summary>
    public bool IsBuilt { get; init; }

    /// <summary>Who lives in it: their burrows are found here and there.</summary>
    public Animal[] Dwellers { get; init; } = [];

    /// <summary>Behind a ground's name: nobody lives in it.</summary>
    public const string Empty = " empty";

    static readonly IReadOnlyDictionary<string, Turf> all = new Dictionary<string, Turf>
    {
        ["lawn"] = new(Mix(Meadow, Olive, 0.3f), Mix(Sand, Milk, 0.25f), [Coral, Milk, Lilac, Sun], IsTufted: false),
        ["grass"] = new(Mix(Mix(Apricot, Clay, 0.35f), Rose, 0.4f), Meadow, [Coral, Milk, Lilac, Sun]) { Dwellers = [Animals.Mole, Animals.Mouse, Animals.Hedgehog, Animals.Rabbit] },
        ["sand"] = new(Straw, Mix(Sand, Milk, 0.3f), [Milk, Coral], IsTufted: false) { Dwellers = [Animals.Tortoise, Animals.Fox, Animals.Lizard, Animals.Rabbit] },
        ["seabed"] = new(Mix(Clay, Lake, 0.35f), Mix(Sand, Lake, 0.2f), [Coral, Rose], IsTufted: false) { Dwellers = [Animals.Crab, Animals.Octopus] },
        ["stone"] = new(Mix(Mushroom, Clay, 0.3f), Mix(Linen, Sand, 0.4f), [Sun], IsTufted: false) { Dwellers = [Animals.Mouse, Animals.Owl, Animals.Cat, Animals.Hedgehog] },
        ["brick"] = new(Mix(Brick, Clay, 0.45f), Mix(Sand, Apricot, 0.5f), [Sun], IsTufted: false) { IsBuilt = true },
        ["floor"] = new(Mix(Linen, Clay, 0.45f), Mix(Coral, Plum, 0.2f), [Sun], IsTufted: false) { Dwellers = [Animals.Mouse, Animals.Cat] },
        ["wood"] = new(Mix(Clay, Chestnut, 0.35f), Mix(Straw, Clay, 0.25f), [Straw], IsTufted: false) { Dwellers = [Animals.Mouse, Animals.Hen, Animals.Cat, Animals.Rabbit] },
        ["cloud"] = new(Mix(Sky, Milk, 0.72f), Milk, [Sun, Milk], IsTufted: false) { Dwellers = [Animals.Dove, Animals.Sparrow] },
        ["fish"] = new(Mix(Pomegranate, Plum, 0.4f), Mix(Rose, Coral, 0.35f), [Rose], IsTufted: false) { Dwellers = [Animals.Crab, Animals.Octopus] },
    };

    /// <summary>Where a stretch names none, grass grows.</summary>
    public static Turf Of(string name) =>
        name.EndsWith(Empty, StringComparison.Ordinal) ? Of(name[..^Empty.Length]) with { Dwellers = [] }
        : all.GetValueOrDefault(name == "" ? "grass" : name)
        ?? throw new FormatException($"No ground \"{name}\". There are: {string.Join(", ", all.Keys)}");
}
