namespace Kelmo.Games.VIdazera3;

/// <summary>An animal that waits before the ark. Its name is also that of its voice.</summary>
sealed record Guest(string Name, Animal Animal, Place At)
{
    /// <summary>In a half circle, from the left.</summary>
    public static readonly Guest[] All =
    [
        new("lion", Animals.Lion, (-520, -128)), new("frog", Animals.Frog, (-355, -250)), new("cow", Animals.Cow, (-140, -325)),
        new("sheep", Animals.Sheep, (140, -325)), new("dove", Animals.Dove, (355, -250)), new("donkey", Animals.Donkey, (520, -128)),
    ];

    public bool StandsRight => At.Offset.X > 0;
}
