namespace Kelmo.Games.HistoriaSauloJesus1;

/// <summary>How the game ends: Saul has broken his spear, and its shaft carries a sixth flag, with a heart on it.</summary>
static class LastPicture
{
    static readonly float[] planted = [-300, -190, 360, 475, 590];

    public static void Build(Scene scene) => scene.Add(
    [
        new Prop(Wall.Lands[0], at: (0, -75)),
        .. Pictures.Flags.Select((flag, i) => new Prop(flag, at: (planted[i], -225)) { new Sway(3) }),
        new Person(Cast.Ananias, at: (400, -290), scale: 1.5f, Gesture.Cheer),
        new Prop(Pictures.HeartFlag, at: (20, -310), scale: 2) { new Sway(1.5f) },
        new Person(Cast.Paul with { InRight = null, Stance = Pose.Hold, Mood = Mood.Laugh }, at: (-75, -315), scale: 1.75f),
        new Prop(Pictures.SpearTip, at: (-190, -338)),
        new Person(Cast.Kiro, at: (190, -325), scale: 1.35f, Gesture.Cheer),
        new SceneObject("Horse", at: (-470, -325), scale: 1.9f) { new AnimalView(Animals.Horse) },
    ]);
}
