/*
 * Builds the small scene that goes with a pair of cards. About takes the name of what the cards
 * show, lays the land first and then the figures that Scene picks for that name, and puts them all
 * into one window. The short methods after Scene place a person, an animal or a thing by little
 * more than its x. Only the night picture is kept between calls; the figures are made anew.
 */
namespace Kelmo.Games.ZOzizozOzAziradev1;

/// <summary>What Jesus says about a pair, as a little scene for who can't read it.</summary>
static class Sayings
{
    /// <summary>
    /// People, animals and things stand at Ground unless a scene gives another height, as it does
    /// for the sun with 50.
    /// </summary>
    const float Width = 640, Height = 236, Ground = -98;

    static readonly Picture night = Scenery.Galilee.In(Daylight.Night);

    /// <param name="look">What the pair's cards show, by its name in the game's file.</param>
    public static SceneWindow About(string look) => new(Width, Height, [.. Land(look == "LampStand"), .. Scene(look)]) { IsFarOff = true };

    /// <summary>
    /// Names must match to the letter, spaces and capitals included. One without a scene of its own
    /// falls to the last arm, which shows its picture alone at (50, 0) in full size, so a new pair
    /// needs an entry here only if it is to have figures around it.
    /// </summary>
    static SceneObject[] Scene(string look) => look switch
    {
        "DoveWithTwig" => [Together(40), Animal(Animals.DoveWithTwig, 210, 20)],
        "LampStand" => [Thing("LampStand", 50, 1.1f), Child(Cast.Kiro, -80, Gesture.Glad), Child(Cast.Nuva, 180, Gesture.Glad)],
        "Heart Coral" => [Child(Cast.Kiro, -60, Gesture.Welcome), Thing("Heart Coral", 50, 0.6f, 30), Animal(Animals.Grumo with { Mischief = Mischief.Hug, Holds = Things.Loaf }, 170)],
        "Sparrow" => [Thing("Wheat", -90, 1), Thing("Wheat", 230, 1), Animal(Animals.Sparrow, 0), Animal(Animals.Sparrow, 130)],
        "Lily Milk" => [GrownUp(Cast.Solomon, 200, Gesture.Idle), Thing("Lily Milk", -110, 1), Thing("Lily Milk", -10, 1.2f), Thing("Lily Milk", 90, 1)],
        "BreadBasket" => [Child(Cast.Kiro, -80, Gesture.Sit), Thing("BreadBasket", 55, 0.8f), Child(Cast.Nuva, 190, Gesture.Sit)],
        "SunWithRays" => [Thing("SunWithRays", 50, 0.8f, 50), Child(Cast.Kiro, -90, Gesture.Cheer), Animal(Animals.Grumo, 200)],
        "RainCloud" => [Thing("RainCloud", 50, 1, 50), Child(Cast.Nuva, -90, Gesture.Cheer), Animal(Animals.Grumo, 200)],
        "Salt" => [Thing("Salt", 50, 0.9f), Child(Cast.Kiro, -80, Gesture.Glad), Thing("FishOnPlate", 200, 0.9f)],
        "City" => [Thing("City", 130, 0.9f, -40), Child(Cast.Kiro, -110, Gesture.Point)],
        "Heart Milk" => [Child(Cast.Nuva, 0, Gesture.Pray), Thing("Heart Milk", 120, 0.8f, 0)],
        "Robe Lake" => [GrownUp(Cast.KirosFather, -80, Gesture.Welcome), Thing("Robe Lake", 55, 0.8f), Child(Cast.Kiro, 190, Gesture.Cheer)],
        "Crown" => [Thing("Palace", 160, 0.8f), Thing("Crown", 160, 0.6f, 80), Child(Cast.Kiro, -90, Gesture.Run)],
        "Gift Plum" => [Child(Cast.Kiro, -70, Gesture.Welcome), Thing("Gift Plum", 55, 0.8f), Child(Cast.Nuva, 180, Gesture.Welcome)],
        _ => [Thing(look, 50, 1, 0)],
    };

    /// <summary>
    /// Night is one finished picture, day is put together from three layers at the same point and
    /// size, the sky first.
    /// </summary>
    static SceneObject[] Land(bool isDark) => isDark
        ? [new Prop(night, at: (0, 40), scale: 0.5f)]
        : [.. new[] { Pictures.Sky, Pictures.Lake, Pictures.Mountain }.Select(layer => new Prop(layer, at: (0, 50), scale: 0.5f))];

    /// <summary>
    /// Who stands right of 50 turns left: beside the lamp at 50, Nuva at 180 does and Kiro at -80
    /// does not, so they have it between them.
    /// </summary>
    static Person Child(Figure who, float x, Gesture gesture) => new(who, at: (x, Ground), scale: 1.12f, gesture, facesLeft: x > 50);

    static Person GrownUp(Figure who, float x, Gesture gesture) => new(who, at: (x, Ground), scale: 0.92f, gesture, facesLeft: x > 50);

    static SceneObject Together(float x) => new("Together", at: (x, Ground), scale: 1.12f) { new Pair(Cast.Kiro, Cast.Nuva, Touch.Hug).View() };

    static SceneObject Animal(Animal who, float x, float y = Ground) => new("Animal", at: (x, y)) { who.View(flip: x > 50) };

    static Prop Thing(string name, float x, float scale, float y = Ground) => new(Named.Picture(name), at: (x, y), scale: scale);
}
