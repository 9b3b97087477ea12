/*
 * Holds the sea animals as ready-made values, where one record type serves several animals through
 * its colour and switches.
 */
namespace Art;

public static partial class Animals
{
    public static readonly Fish
        OrangeFish = new(Apricot),
        BlueFish = new(Denim) { Scales = Scales.Dots },
        GreenFish = new(Meadow) { Scales = Scales.Waves },
        RedFish = new(Pomegranate) { Scales = Scales.Plain },
        YellowFish = new(Sun) { Scales = Scales.Half };

    /// <summary>
    /// HungryFish copies GreatFish, so GreatFish must stay above it: static fields are set in
    /// written order, and the copy would otherwise start from null.
    /// </summary>
    public static readonly GreatFish
        GreatFish = new(),
        HungryFish = GreatFish with { Open = true };

    public static readonly Whale Whale = new();

    public static readonly Dolphin
        Dolphin = new(Mix(Denim, Sky, 0.45f)),
        Shark = new(Mix(Heather, Denim, 0.35f)) { Shark = true, Temper = Temper.Sly };

    public static readonly Octopus
        Octopus = new(Lilac),
        Jellyfish = new(Rose) { Clear = true };

    public static readonly Crab Crab = new();

    public static readonly Starfish Starfish = new();
}
