namespace Kelmo.Games.TrabalhadoresVinha1;

/// <summary>How many grapes were caught: they lie in the basket. Who hasn't got them all hangs in the vines and laughs, and a bird helps itself.</summary>
static class FinalScene
{
    const float Looks = 8;

    public static void Build(Scene scene)
    {
        var score = new Label(Texts.Get("score"), Ui.Title(72));
        var white = new Cover(isClosed: true);
        int caught = Math.Clamp(TV1_FinalManager.s_score, 0, TV1_GameManager.Goal);
        scene.Add(
            new SceneObject("Final") { new TV1_FinalManager { m_scoreText = score, m_whiteImage = white, m_finalTheme = Sounds.Music("victory") } },
            Pergola.Land(), Pergola.Donkey(x: -490), Pergola.Trampoline(GrapeColor.Purple),
            caught == TV1_GameManager.Goal ? new Person(Pergola.Dressed(GrapeColor.Purple), at: (-60, Pergola.Mat), scale: 1.3f, Gesture.Cheer) : UpsideDown(),
            new Prop(Pictures.Basket(caught), at: (300, -340), scale: 1.7f),
            Pergola.Leaves(), Pergola.Posts(), Pergola.Spots(),
            new Canvas { new SceneObject("Score", at: Place.Top(92)) { score }, new PartyAfter(Looks), white });
    }

    static SceneObject UpsideDown()
    {
        var worker = new SceneObject("Worker", scale: 1.25f) { new FigureView(Pergola.Dressed(GrapeColor.Purple), Gesture.Cheer) };
        worker.Angle = 180;
        return new SceneObject("Hanging", at: (-80, 237))
        {
            new Sway(5, 2.6f), worker,
            new SceneObject("Bird", at: (-150, -236)) { Animals.Raven.Moving(seconds: 0.5f) },
        };
    }
}
