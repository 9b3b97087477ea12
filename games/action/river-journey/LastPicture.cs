namespace Kelmo.Games.RessurreicaoDeJesus2;

/// <summary>How the journey ends: Mary tells it in the street, and everybody comes to the windows. Or the bridge is up, and she sits there.</summary>
static class LastPicture
{
    public static void Build(Scene scene) => scene.Add(
        new Prop(Scenery.VillageStreet),
        new Person(Cast.Peter with { Mood = Mood.Surprised }, at: (150, -310), scale: 1.6f),
        new Person(Cast.John, at: (330, -330), scale: 1.6f, Gesture.Cheer),
        new Person(Cast.MaryMagdalene with { Mood = Mood.Laugh }, at: (-190, -340), scale: 1.8f, Gesture.Cheer),
        GameScene.Blossoms());

    /// <summary>A duck brings back her veil.</summary>
    public static Why TooLate() => new(Why.Time,
        new Prop(Riverside.Still, at: (0, 60), scale: 0.6f),
        new Person(Cast.MaryMagdalene with { Mood = Mood.Sad }, at: (120, Why.Ground), scale: 1.1f, Gesture.Sit),
        new SceneObject("Duck", at: (232, Why.Ground), scale: 0.8f) { Animals.Duck.View(flip: true) });
}
