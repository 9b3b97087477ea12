namespace Kelmo.Games.VIdazera3;

/// <summary>An animal that waits before the ark. Its name is also that of its voice.</summary>
/// <param name="Print">What its feet leave in the mud.</param>
sealed record Guest(string Name, Animal Animal, Place At, Picture Print)
{
    /// <summary>In a half circle, from the left.</summary>
    public static readonly Guest[] All =
    [
        new("lion", Animals.Lion, (-520, -128), Prints.Paw), new("frog", Animals.Frog, (-355, -250), Prints.Webbed), new("cow", Animals.Cow, (-140, -325), Prints.Hoof),
        new("sheep", Animals.Sheep, (140, -325), Prints.Hoof), new("dove", Animals.Dove, (355, -250), Prints.Toes), new("donkey", Animals.Donkey, (520, -128), Prints.Hoof),
    ];

    public bool StandsRight => At.Offset.X > 0;
}
