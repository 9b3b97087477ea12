/*
 * Names ready-made birds as shared, read-only values; a Bird is written as its differences from
 * the defaults of that record. Their order matters: static fields are filled from top to bottom,
 * so Dove must stand before DoveWithTwig, and Hen and Chick before HenWithChicks, or the later
 * ones would find null.
 */
namespace Art;

public static partial class Animals
{
    /// <summary>
    /// Legs and Neck set the height: the dove's head is at -72, the stork's at -76.4 - 32 - 30 =
    /// -138.4. A Neck over 20, as peacock, stork and ostrich have, is also drawn thin. Flies =
    /// false keeps a bird on its legs when it moves.
    /// </summary>
    public static readonly Bird
        Dove = new(),
        DoveWithTwig = Dove with { Twig = true },
        Raven = new() { Feathers = Night, Wing = Mix(Night, Cocoa, 0.35f), Breast = Mix(Night, Denim, 0.4f), BeakColour = Heather },
        Sparrow = new() { Feathers = Almond, Wing = Chestnut, Breast = Linen, BeakColour = Brick, Size = 0.7f },
        Eagle = new() { Feathers = Chestnut, Wing = Mix(Chestnut, Cocoa, 0.3f), Hood = Milk, Breast = Chestnut, BeakColour = Sun, Beak = Beak.Hooked, Temper = Temper.Sly, Size = 1.25f },
        Seagull = new() { Feathers = Milk, Wing = Mix(Heather, Sky, 0.5f), BeakColour = Sun },
        Parrot = new() { Feathers = Pomegranate, Wing = Denim, Breast = Sun, Beak = Beak.Hooked, BeakColour = Linen, Crest = Crest.Feather },
        Duck = new() { Feathers = Linen, Wing = Mushroom, Breast = Clay, Hood = Cypress, Beak = Beak.Flat, BeakColour = Sun, Legs = 0.6f, Neck = 6, Flies = false },
        Hen = new() { Feathers = Clay, Wing = Brick, Breast = Apricot, Crest = Crest.Comb, BeakColour = Sun, Flies = false },
        Rooster = new() { Feathers = Straw, Wing = Brick, Breast = Cypress, Crest = Crest.Comb, Tail = BirdTail.Plume, BeakColour = Sun, Neck = 10, Legs = 1.4f, Flies = false },
        Chick = new() { Feathers = Sun, Wing = Mix(Sun, Apricot, 0.5f), Breast = Sun, Size = 0.42f, Flies = false },
        Peacock = new() { Feathers = Denim, Wing = Lake, Breast = Denim, Crest = Crest.Crown, Tail = BirdTail.Fan, Neck = 26, Legs = 1.2f, BeakColour = Straw, Flies = false },
        Stork = new() { Feathers = Milk, Wing = Night, Beak = Beak.Long, BeakColour = Coral, Neck = 30, Legs = 3.6f },
        Ostrich = new() { Feathers = Mix(Cocoa, Heather, 0.35f), Wing = Milk, Breast = Heather, Hood = Rose, BeakColour = Sand, Neck = 62, Legs = 3.8f, Flies = false, Size = 1.1f };

    public static readonly Owl Owl = new();

    public static readonly Brood HenWithChicks = new(Hen, Chick);
}
