namespace Kelmo.Games.PreciosoPresente;

/// <summary>How the game ends: the holy family in the opened present, and the animals look in over its edge.</summary>
static class LastPicture
{
    public static void Build(Scene scene) => scene.Add(Stable.Room(lantern: new(-250, 250)), OpenPresent());

    public static SceneObject OpenPresent() => new("Open present")
    {
        new Prop(Pictures.Glow, at: (0, 30), scale: 2),
        new Person(Cast.JosephOfNazareth with { InRight = null }, at: (-196, -190), scale: 1.75f),
        new Person(Cast.Mary, at: (196, -190), scale: 1.75f),
        new Prop(Pictures.Child, at: (0, -186), scale: 1.7f),
        Stable.LeansIn(Animals.Lamb, -375, -110, 1.2f), Stable.LeansIn(Animals.Cat, 375, -110, 1.2f),
        new Prop(Pictures.Box, at: (0, -480), scale: 1.45f),
        Stable.LeansIn(Animals.Ox, -530, -90, 1.9f), Stable.LeansIn(Animals.Donkey, 530, -60, 1.9f),
    };
}
