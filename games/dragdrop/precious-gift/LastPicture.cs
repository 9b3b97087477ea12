namespace Kelmo.Games.PreciosoPresente;

/// <summary>How the game ends: the holy family in the opened present, and the animals look in over its edge.</summary>
static class LastPicture
{
    public static void Build(Scene scene) => scene.Add(Stable.Room(), OpenPresent());

    public static SceneObject OpenPresent() => new("Open present")
    {
        new Prop(Pictures.Glow, at: (0, -10), scale: 2),
        new Person(Cast.JosephOfNazareth with { InRight = null }, at: (-190, -232), scale: 1.65f),
        new Person(Cast.Mary, at: (190, -232), scale: 1.65f),
        new Prop(Pictures.Child, at: (0, -228), scale: 1.65f),
        Stable.LeansIn(Animals.Lamb, -375, -150, 1.2f), Stable.LeansIn(Animals.Cat, 375, -150, 1.2f),
        new Prop(Pictures.Box, at: (0, -522), scale: 1.45f),
        Stable.LeansIn(Animals.Ox, -530, -120, 1.9f), Stable.LeansIn(Animals.Donkey, 530, -90, 1.9f),
    };
}
