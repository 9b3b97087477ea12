namespace Art;

public static partial class Animals
{
    /// <summary>Grumo in all his colours; no two have the same badge.</summary>
    public static readonly IReadOnlyList<Grumo> Grumos =
        [.. new[] { SignedColour.Purple, SignedColour.Blue, SignedColour.Red, SignedColour.Green, SignedColour.Yellow, SignedColour.Pink }.Select(it => new Grumo(it.Colour, it.Sign))];

    public static readonly Grumo Grumo = Grumos[0];

    /// <summary>The pairs that went into the ark. Where both look alike, she wears a flower.</summary>
    public static IReadOnlyList<(Animal He, Animal She)> Couples =>
    [
        (Lion, Lioness), (Ox, Cow), (Frog, FrogShe), Alike(Elephant), (Ram, Sheep), Alike(Giraffe), (Rooster, Hen), Alike(Monkey),
        (Stag, Doe), Alike(Rabbit), (BillyGoat, Goat), Alike(Camel), Alike(Bear), Alike(Dove), Alike(Horse), Alike(Pig), Alike(Owl), Alike(Tortoise),
    ];

    static (Animal, Animal) Alike(Animal he) => (he, he with { Flower = true });
}
