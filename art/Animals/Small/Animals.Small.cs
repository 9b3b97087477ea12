/*
 * Keeps the small animals as shared, ready-made records, told apart by colour and options. Kinds
 * built from one record, such as Lizard and Crocodile, share its drawing code, so a change there
 * reaches them all.
 */
namespace Art;

public static partial class Animals
{
    /// <summary>
    /// FrogShe copies Frog, which must stay first: static fields are set in written order, and
    /// copying null would throw.
    /// </summary>
    public static readonly Frog
        Frog = new(Meadow),
        FrogShe = Frog with { Flower = true };

    public static readonly Tortoise Tortoise = new();

    public static readonly Snake Snake = new(Meadow) { Temper = Temper.Sly };

    public static readonly Lizard
        Lizard = new(Meadow) { Size = 0.7f },
        Iguana = new(Olive) { Crest = true },
        Crocodile = new(Cypress) { LongSnout = true, Size = 1.25f };

    public static readonly Bee Bee = new() { Size = 0.7f };

    public static readonly Butterfly
        Butterfly = new(Coral) { Size = 0.8f },
        BlueButterfly = new(Denim) { Size = 0.8f };

    public static readonly Ladybird Ladybird = new() { Size = 0.6f };

    public static readonly Ant
        Ant = new(Brick) { Size = 0.55f },
        Locust = new(Meadow) { Jumps = true, Size = 0.7f };

    public static readonly Caterpillar
        Caterpillar = new(Meadow) { Size = 0.6f },
        Worm = new(Rose) { Worm = true, Size = 0.55f };

    public static readonly Snail Snail = new() { Size = 0.6f };

    public static readonly Dragonfly Dragonfly = new() { Size = 0.7f };
}
