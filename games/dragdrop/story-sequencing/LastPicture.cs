namespace Kelmo.Games.DanielNaCova;

/// <summary>How the game ends: the lions lie around Daniel in the garden. Or the guard can't make out the pictures.</summary>
static class LastPicture
{
    static readonly Picture lion = (Animals.Lion with { Does = Doing.Lie }).Standing, asleep = (Animals.Lion with { Does = Doing.Sleep }).Standing;

    public static void Build(Scene scene) => scene.Add(
        Garden.Build(),
        new Prop(lion, at: (-420, -236), scale: 1.7f),
        new Prop(asleep, at: (350, -236), scale: 1.7f, flip: true),
        new Person(Cast.Daniel with { Mood = Mood.Laugh }, at: (-20, -290), scale: 1.7f, Gesture.Cheer),
        new Prop(asleep, at: (-230, -335), scale: 1.9f),
        new Prop(lion, at: (190, -340), scale: 1.9f, flip: true));

    /// <summary>Somebody has hung them upside down, and stands on his head to see them.</summary>
    public static Why UpsideDown() => new(Why.Hearts,
        new Prop(Garden.Piece),
        new Prop(Pictures.Hung[1], at: (60, 24), scale: 0.38f) { new Turned(180) },
        new SceneObject("On his head", at: (215, 92)) { new Turned(180), new Person(Cast.PrisonGuard with { Mood = Mood.Sad }, scale: 0.95f) });

    sealed class Turned(float degrees) : Component
    {
        protected override void OnCreated() => Object.Angle = degrees;
    }
}
