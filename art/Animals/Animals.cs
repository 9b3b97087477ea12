/*
 * Sets up the land animals as ready-made Beast records, one static field each, which differ only
 * in the values given for colours, parts and proportions. Some are built from nothing, others are
 * copies of a field above them with a few values changed, so a change to Sheep also reaches Ram,
 * Lamb and LostLamb. Nothing is drawn here: Beast reads the values when a head or body is asked
 * for, and some of them are compared with fixed limits there. Couples, in the other part of the
 * class, pairs these fields up and puts a flower on a copy where both look alike.
 */
namespace Art;

/// <summary>All kinds of animals by name. Another colour or mood is one word more: <c>Animals.Wolf with { Fur = Plum }</c>.</summary>
public static partial class Animals
{
    /// <summary>
    /// The fields are filled from top to bottom, so a base must stand above its copies; further
    /// down it would still be null and the whole class would fail to load. A copy keeps whatever it
    /// doesn't name, which is why Calf has to take away the horns and lashes of Cow. Some numbers
    /// switch shapes: a broad nose with a Snout above 1.25 gives the long hanging muzzle, so Horse
    /// at 1.3 has it and Hippo at 1.24 just misses it. Patches reach the face only with a Neck
    /// below 40, so Giraffe at 120 has none there.
    /// </summary>
    public static readonly Beast
        Sheep = new() { Fur = Milk, Muzzle = Honey, Feet = Chestnut, Ears = Ears.Flop, Pelt = Pelt.Wool, HeadSize = 0.9f },
        Ram = Sheep with { Horns = Horns.Curled, Fur = Linen, Muzzle = Almond, Size = 1.08f },
        Lamb = Sheep with { Size = 0.66f, HeadSize = 1.1f, Length = 0.86f },
        LostLamb = Lamb with { Bell = true },
        Goat = new() { Fur = Silver, Muzzle = Linen, Feet = Chestnut, Ears = Ears.Leaf, Horns = Horns.Short, Beard = true, HeadSize = 0.9f, Pelt = Pelt.Patches, Pattern = Almond },
        BillyGoat = Goat with { Fur = Mushroom, Horns = Horns.Straight, Pelt = Pelt.Plain, Size = 1.08f },
        Ox = new() { Fur = Brick, Muzzle = Rose, Ears = Ears.Flop, Tail = BeastTail.Tuft, Horns = Horns.Long, Nose = Nose.Broad, Length = 1.2f, Snout = 1.2f, Size = 1.1f },
        Cow = new()
        {
            Fur = Milk, Muzzle = Rose, Ears = Ears.Flop, Tail = BeastTail.Tuft, Horns = Horns.Short,
            Nose = Nose.Broad, Length = 1.2f, Snout = 1.2f, Pelt = Pelt.Patches, Lashes = true, Size = 1.05f,
        },
        Calf = Cow with { Horns = Horns.None, Lashes = false, Size = 0.72f, Length = 0.95f, HeadSize = 1.1f, Pattern = Clay },
        FatCow = Cow with { Girth = 1.24f, Length = 1.25f, Fur = Linen, Pattern = Clay },
        ThinCow = Cow with { Girth = 0.62f, LegWidth = 12, HeadSize = 0.9f, Fur = Silver, Pattern = Mushroom, Temper = Temper.Sad },
        Donkey = new() { Fur = Mushroom, Muzzle = Linen, Feet = Chestnut, Ears = Ears.Long, Tail = BeastTail.Tuft, Mane = Mane.Tuft, Legs = 1.15f, Neck = 10, Snout = 1.2f, HeadSize = 0.95f },
        Horse = new()
        {
            Fur = Clay, Muzzle = Linen, Ears = Ears.Leaf, Tail = BeastTail.Sweep, Mane = Mane.Crest, Nose = Nose.Broad,
            Legs = 1.5f, Neck = 40, Snout = 1.3f, Length = 1.15f, HeadSize = 0.9f,
        },
        HorseOfFire = Horse with { Fur = Apricot, Muzzle = Sun, ManeColour = Coral, Feet = Pomegranate },
        Camel = new()
        {
            Fur = Sand, Muzzle = Linen, Feet = Chestnut, ManeColour = Clay,
            Tail = BeastTail.Tuft, Mane = Mane.Tuft, Nose = Nose.Broad, Hump = true, Rug = Pomegranate,
            Legs = 1.7f, Neck = 58, Snout = 1.3f, Length = 1.1f, HeadSize = 0.88f,
        },
        Llama = new()
        {
            Fur = Linen, Muzzle = Milk, Feet = Chestnut, Ears = Ears.Long, Mane = Mane.Tuft, ManeColour = Milk, Nose = Nose.Broad, Rug = Lake,
            Legs = 1.3f, Neck = 52, Snout = 1.3f, HeadSize = 0.8f,
        },
        Pig = new() { Fur = Rose, Muzzle = Mix(Rose, Coral, 0.35f), Feet = Brick, Ears = Ears.Flop, Tail = BeastTail.Curl, Nose = Nose.Disc, Length = 1.05f, Legs = 0.8f },
        Dog = new() { Fur = Straw, Muzzle = Milk, Feet = Milk, Ears = Ears.Hanging, Tail = BeastTail.Long, Pelt = Pelt.Patches, Pattern = Chestnut, Size = 0.85f, HeadSize = 1.05f },
        Cat = new() { Fur = Apricot, Muzzle = Milk, Feet = Milk, Ears = Ears.Point, Tail = BeastTail.Long, Whiskers = true, Size = 0.7f, HeadSize = 1.1f, Length = 0.9f, Snout = 0.8f },
        Mouse = new() { Fur = Mushroom, Muzzle = Rose, Feet = Rose, Ears = Ears.Big, Tail = BeastTail.Long, Whiskers = true, Size = 0.45f, HeadSize = 1.2f, Legs = 0.6f, Length = 0.85f, Snout = 0.8f },
        Rabbit = new() { Fur = Linen, Muzzle = Milk, Feet = Milk, Ears = Ears.Long, Size = 0.62f, HeadSize = 1.1f, Legs = 0.6f, Length = 0.8f, Snout = 0.8f },
        Wolf = new() { Fur = Heather, Muzzle = Linen, Ears = Ears.Point, Tail = BeastTail.Bush, Tooth = true, Temper = Temper.Sly, Snout = 1.15f, Legs = 1.05f },
        Fox = new() { Fur = Apricot, Muzzle = Milk, Ears = Ears.Point, Tail = BeastTail.Bush, Snout = 1.05f, Size = 0.84f },
        Bear = new() { Fur = Chestnut, Muzzle = Sand, Tail = BeastTail.None, Length = 1.15f, LegWidth = 24, HeadSize = 1.1f, Snout = 1.1f, Size = 1.15f },
        Lion = new() { Fur = Straw, Muzzle = Linen, Feet = Clay, ManeColour = Brick, Tail = BeastTail.Tuft, Mane = Mane.Ruff },
        Lioness = Lion with { Mane = Mane.None, Fur = Sand, Lashes = true, Size = 0.95f },
        Elephant = new()
        {
            Fur = Mix(Heather, Sky, 0.4f), Feet = Linen, Ears = Ears.Sail, Tail = BeastTail.Tuft, Nose = Nose.Trunk,
            Length = 1.25f, Legs = 1.1f, LegWidth = 27, HeadSize = 1.1f, Size = 1.35f,
        },
        Giraffe = new()
        {
            Fur = Sun, Muzzle = Linen, Feet = Chestnut, Pattern = Clay, ManeColour = Chestnut,
            Ears = Ears.Leaf, Tail = BeastTail.Tuft, Horns = Horns.Knobs, Nose = Nose.Broad, Pelt = Pelt.Patches,
            Legs = 1.9f, Neck = 120, Snout = 1.3f, HeadSize = 0.85f, Size = 1.1f,
        },
        Monkey = new() { Fur = Chestnut, Muzzle = Honey, Feet = Honey, Ears = Ears.Side, Tail = BeastTail.Long, Mask = true, Size = 0.75f, HeadSize = 1.1f, Length = 0.8f },
        Stag = new() { Fur = Almond, Muzzle = Linen, Ears = Ears.Leaf, Horns = Horns.Antlers, Pelt = Pelt.Dots, Pattern = Linen, Legs = 1.4f, Neck = 22, HeadSize = 0.86f },
        Doe = Stag with { Horns = Horns.None, Lashes = true, Fur = Honey, Size = 0.92f },
        Hippo = new()
        {
            Fur = Mix(Plum, Mushroom, 0.6f), Muzzle = Mix(Mushroom, Rose, 0.5f), Feet = Plum, Nose = Nose.Broad, Tail = BeastTail.None,
            Length = 1.3f, Legs = 0.7f, LegWidth = 25, Snout = 1.24f, HeadSize = 1.15f, Size = 1.2f,
        },
        Hedgehog = new() { Fur = Honey, Muzzle = Linen, Feet = Chestnut, Ears = Ears.None, Tail = BeastTail.None, Pelt = Pelt.Spines, Size = 0.5f, Legs = 0.5f, Length = 0.9f },
        Mole = new() { Fur = Mix(Cocoa, Heather, 0.5f), Muzzle = Rose, Feet = Rose, Ears = Ears.None, Tail = BeastTail.None, Whiskers = true, Size = 0.55f, Legs = 0.4f, Snout = 0.9f },
        Beaver = new() { Fur = Clay, Muzzle = Sand, Feet = Chestnut, Tail = BeastTail.Paddle, Size = 0.65f, Legs = 0.5f };
}
