namespace Kelmo.Games.PreciosoPresente;

/// <summary>How the game ends: the holy family in the opened present, and the animals look in over its edge.</summary>
static class LastPicture
{
    /// <summary>How high the front of the present is.</summary>
    const float Edge = -196;

    public static void Build(Scene scene) => scene.Add(Stable.Room(), OpenPresent());

    public static SceneObject OpenPresent() => new("Open present")
    {
        new Prop(Pictures.Glow, at: (0, -10), scale: 2),
        Stable.Stands(Animals.Ox, -500, -200, 1.8f), Stable.Stands(Animals.Donkey, 500, -200, 1.8f),
        new Prop(Pictures.Inside, at: (0, Edge)),
        new Person(Cast.JosephOfNazareth with { InRight = null }, at: (-190, -232), scale: 1.65f),
        new Person(Cast.Mary, at: (190, -232), scale: 1.65f),
        new Prop(Pictures.Child, at: (0, -228), scale: 1.65f),
        Stable.LeansIn(Animals.Lamb, -375, -150, 1.2f), Stable.LeansIn(Animals.Cat, 375, -150, 1.2f),
        new Prop(Pictures.Front, at: (0, Edge)),
        new Prop(Pictures.Bow, at: (0, Edge - 84), scale: 0.8f),
    };
}
