namespace Kelmo.Games.PreciosoPresente;

/// <summary>How the game ends: the holy family in the opened present, and the animals look in over its edge.</summary>
static class LastPicture
{
    public static void Build(Scene scene) => scene.Add(
        new Prop(Scenery.Stable),
        new SceneObject("Family", scale: 1.4f) { FinalScene.HolyFamily(at: new(0, -128)) },
        Guest(Animals.Lamb, -330, -130, 1.2f), Guest(Animals.Cat, 330, -130, 1.2f),
        new Prop(Pictures.Box, at: (0, -480), scale: 1.45f),
        Guest(Animals.Ox, -480, -110, 1.8f), Guest(Animals.Donkey, 480, -80, 1.8f));

    static SceneObject Guest(Animal animal, float x, float y, float size) => new("Guest", at: (x, y), scale: size) { new Prop(animal.Head), new Sway(3, 2.2f) };
}
