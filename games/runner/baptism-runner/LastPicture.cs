namespace Kelmo.Games.BatismoNuva;

/// <summary>Jesus stands in the river, the clouds open in a ring, and the dove comes down.</summary>
static class LastPicture
{
    public static void Build(Scene scene) => scene.Add(
        new Prop(Scenery.Jordan),
        new Prop(Pictures.OpenSky, at: (0, 190)) { new Sway(1.2f, 5) },
        new SceneObject("In the river", at: (0, 20)) { new Clip(500, 400), new Person(Cast.Jesus, at: (0, -270), scale: 1.8f) },
        new Prop(Pictures.Rings, at: (0, -176)) { new Sway(0.8f, 3) },
        new SceneObject("Dove", at: (-180, -4), scale: 1.1f) { new FloatBehavior { m_floatSpeed = 0.5f, m_offset = 10 }, Animals.Dove.Moving(seconds: 0.6f) },
        new Person(Cast.JohnTheBaptist, at: (300, -290), scale: 1.7f),
        new SceneObject("Ostrich", at: (-500, -300), scale: 1.5f) { Animals.Ostrich.View() },
        new Person(Cast.Nuva, at: (-330, -310), scale: 1.6f, Gesture.Cheer));

    /// <summary>The ostrich won't look; Nuva does, over its tail.</summary>
    public static SceneObject[] HeadInTheSand() =>
    [
        new Prop(Pictures.Desert.Sky, scale: 0.6f), new Prop(Pictures.Ground, at: (0, 70), scale: 0.7f),
        new Prop(Pictures.HeadInTheSand, at: (140, Why.Ground)),
    ];
}
