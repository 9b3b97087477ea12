namespace Kelmo.Games.MultiplicacaoDosPaes;

/// <summary>How the game ends: everybody eats. Or Kiro sits in a hole and holds up his breads.</summary>
static class LastPicture
{
    static readonly Picture land = Scenery.Galilee.In(Daylight.Evening);

    public static void Build(Scene scene) => scene.Add(
        new Prop(land),
        new Person(Cast.Jesus, at: (0, -60), scale: 1.2f, Gesture.Welcome),
        new SceneObject("Row", at: (0, -190)) { new HillRow(1) { IsFed = true } },
        new SceneObject("Row", at: (0, -330)) { new HillRow(0) { IsFed = true } });

    public static EndPanel Lost(string term, Picture reason) =>
        new(Texts.Get("over"), Texts.Get(term), MPP_Buttons.restartGame, MPP_Buttons.exitGame, why: InTheHole(reason));

    static Why InTheHole(Picture reason) => new(reason,
    [
        .. Enumerable.Range(-4, 9).Where(i => i != 1).Select(i => new Prop(Pictures.Ground, at: (i * Track.TileWidth + 30, -30))),
        new Prop(Pictures.Hole, at: (Track.TileWidth + 30, -30)),
        new Person(Cast.Kiro with { Mood = Mood.Sad, Stance = Pose.Cheer, InRight = Loaf, InLeft = Loaf }, at: (Track.TileWidth + 30, -116), scale: 1),
    ]);

    static void Loaf(Pen pen) => pen.At(0, 4, 0.7f, () => Things.Loaf(pen));
}
