namespace Kelmo.Games.NascimentoDeMoises1;

/// <summary>How it ends: three faces over the edge of the basket, or the basket safe among the reeds.</summary>
static class LastPicture
{
    public static void Build(Scene scene) => scene.Add(
        new Prop(Pictures.SkyAbove, scale: 1.3f),
        Above(Cast.PharaohsDaughter with { InRight = null, Stance = Pose.Stand, Mood = Mood.Laugh }, x: -500, y: -330, degrees: -32),
        Above(Cast.MosesMother with { InRight = null, Stance = Pose.Stand, Mood = Mood.Happy }, x: 500, y: -330, degrees: 32),
        Above(Cast.Miriam with { Mood = Mood.Laugh }, x: 0, y: -500, degrees: 0),
        new Prop(Pictures.Rim),
        new Prop(Pictures.Hand, at: (-330, -350)) { new Sway(9, 1.1f) }, new Prop(Pictures.Hand, at: (330, -350), flip: true) { new Sway(9, 1.3f) });

    /// <summary>Miriam stands on a stone, where she sees it, and the baby sleeps.</summary>
    public static Why Lost() => new(Pictures.Sleeping,
        new SceneObject("Land", at: (0, 30), scale: 0.62f) { Bank.Still() },
        new Prop(Pictures.Stone, at: (10, Why.Ground + 4), scale: 0.9f),
        new Person(Cast.Miriam, at: (10, Why.Ground + 46), scale: 0.95f, Gesture.Wave, facesLeft: false),
        new Prop(Pictures.AmongReeds, at: (200, -60)));

    static SceneObject Above(Figure who, float x, float y, float degrees) => new Person(who, at: (x, y), scale: 3, facesLeft: x > 0) { Angle = degrees };
}
