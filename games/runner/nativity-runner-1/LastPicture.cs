namespace Kelmo.Games.Nascimento.Shepherds;

/// <summary>From inside the stable, over the edge of the manger: in the door stand the shepherds, out of breath, and the flock.</summary>
static class LastPicture
{
    public static void Build(Scene scene) => scene.Add(
        new Prop(Scenery.Stable),
        new Person(Cast.Shepherd with { Mood = Mood.Laugh }, at: (-132, -190), scale: 1.35f),
        new Person(Cast.Crowd[0] with { Mood = Mood.Laugh }, at: (136, -190), scale: 1.35f),
        new Person(Cast.Kiro, at: (8, -196), scale: 1.4f, Gesture.Cheer),
        new SceneObject("Sheep", at: (210, -240), scale: 0.95f) { Animals.Sheep.View(flip: true) },
        new SceneObject("Lamb", at: (-212, -244), scale: 1.1f) { Animals.Lamb.View() },
        new Person(Cast.Mary, at: (-400, -330), scale: 1.9f, Gesture.Kneel),
        new Person(Cast.JosephOfNazareth with { InRight = null }, at: (345, -320), scale: 1.8f),
        new Prop(Pictures.Manger, at: (0, -390)));

    /// <summary>It won't go on, however much he pulls. Above them the star waits.</summary>
    public static SceneObject[] DonkeySatDown() =>
    [
        new Prop(Pictures.Hills.Sky, scale: 0.6f), new Prop(Pictures.Ground, at: (0, 70), scale: 0.7f),
        new Prop(Pictures.Star, at: (96, 76), scale: 0.45f),
        new SceneObject("Donkey", at: (40, Why.Ground), scale: 0.95f) { (Pictures.Donkey with { Does = Doing.Lie }).View() },
        new Person(Cast.Kiro with { Mood = Mood.Sad }, at: (205, Why.Ground), scale: 1.15f, Gesture.Pull),
    ];
}
