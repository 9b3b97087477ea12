namespace Kelmo.Games.DanielCovaDosLeoes2;

/// <summary>Morning: the king pulls Daniel up, and a lion doesn't want to let him go.</summary>
static class LastPicture
{
    public static void Build(Scene scene)
    {
        float x = Pictures.HoleAt.X;
        scene.Add(
            new Prop(Pictures.Morning),
            new SceneObject("Opening", at: (x, Pictures.HoleAt.Y))
            {
                new Clip(Pictures.Hole),
                new Person(Cast.Darius with { Mood = Mood.Laugh }, at: (-28, -132), scale: 1.05f, Gesture.Point, facesLeft: false),
            },
            new Prop(Pictures.Rope, at: (x + 58, 82)),
            new SceneObject("Lioness", at: (20, -262)) { new AnimalView(Pictures.Near(Animals.Lioness) with { Does = Doing.Lie }) { FacesLeft = true } },
            new SceneObject("Daniel", at: (x, -290))
            {
                new Swing { Vertical = 8, Frequency = 1.2f }, new Person(Pictures.Hanging, scale: 1.1f, facesLeft: false),
            },
            new SceneObject("Lion", at: (x - 130, -350), scale: 1.35f) { ((Beast)Animals.Lion with { Does = Doing.Strike }).View() },
            new SceneObject("Largest", at: (275, -350), scale: 0.85f) { new AnimalView(Pictures.Largest with { Does = Doing.Lie }) { FacesLeft = true } });
    }

    /// <summary>The last picture with a sentence and music: the child looks at it first, and then leads on to the party.</summary>
    public static void WithWords(Scene scene)
    {
        Build(scene);
        var sign = new SpokenSign();
        scene.Add(
            new SceneObject("Music") { new BackgroundMusic(Sounds.Music("victory")) },
            new Canvas
            {
                sign, TopRow.Home(),
                new SceneObject("On", WayOn.Corner) { new PopIn(2), new WayOn(ShowCongratulations, at: default) },
                new SceneObject("Words") { new WhenShown(() => sign.Show(Texts.Get("victory"))) },
            });
    }

    static void ShowCongratulations() => CongratulationsController.Show(TopRow.Menu);
}
