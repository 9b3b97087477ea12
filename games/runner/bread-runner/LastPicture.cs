namespace Kelmo.Games.MultiplicacaoDosPaes;

/// <summary>How the game ends: everybody eats. Or Kiro sits in a hole and holds up his breads.</summary>
static class LastPicture
{
    static readonly Picture land = Scenery.Galilee.In(Daylight.Evening);

    public static void Build(Scene scene) => scene.Add(
        new Prop(land),
        new Person(Cast.Jesus, at: (-490, -330), scale: 1.6f, Gesture.Welcome),
        new SceneObject("Row", at: (40, -170)) { new HillRow(1, Meal.Eaten) },
        new SceneObject("Row", at: (40, -320)) { new HillRow(0, Meal.Eaten) });

    public static EndPanel Lost(string term, Picture reason) =>
        new(Texts.Get("over"), Texts.Get(term), MPP_Buttons.restartGame, MPP_Buttons.exitGame, why: InTheHole(reason));

    static Why InTheHole(Picture reason) => new(reason,
    [
        .. Enumerable.Range(-4, 9).Where(i => i != 1).Select(i => new Prop(Pictures.Ground, at: (i * Track.TileWidth + 30, -30))),
        new Prop(Pictures.Hole, at: (Track.TileWidth + 30, -30)),
        new Person(Cast.Children[0], at: (238, -30), scale: 0.72f, Gesture.Point, facesLeft: true),
        new Person(Cast.Kiro with { Mood = Mood.Sad, Stance = Pose.Cheer, InRight = Loaf, InLeft = Loaf }, at: (Track.TileWidth + 30, -116), scale: 1),
    ]);

    static void Loaf(Pen pen) => pen.At(0, 4, 0.7f, () => Things.Loaf(pen));
}
