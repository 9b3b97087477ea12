namespace Kelmo.Games.ParabolaDosTalentos1;

/// <summary>The master opens the door to his roof, into a jungle of flowers: he is in it up to his beard.</summary>
static class LastPicture
{
    /// <summary>Beside the faces.</summary>
    static readonly Vector2[] bees = [new(-590, 90), new(-240, 70), new(230, 120), new(390, 50), new(560, 110)];

    public static void Build(Scene scene)
    {
        scene.Add(
            new Prop(Pictures.Town),
            new Prop(Pictures.Door, at: (0, -30), scale: 1.15f),
            new Person(Cast.Master, at: (0, -176), scale: 1.55f, Gesture.Cheer),
            new Person(Cast.Nuva, at: (-430, -100), scale: 1.8f, Gesture.Cheer),
            new Prop(Pictures.Jungle, at: (0, -170)));
        foreach (var (i, at) in bees.Index())
            scene.Add(new SceneObject("Bee", at, scale: 0.8f)
            {
                new AnimalView(Animals.Bee), new Swing { Horizontal = 60, Vertical = 34, Frequency = 1 + i * 0.2f, Offset = i },
            });
    }

    /// <summary>Seen first; then the child leads on to the party.</summary>
    public static void WithTitle(Scene scene)
    {
        Build(scene);
        scene.Add(
            new SceneObject("Music") { new BackgroundMusic(Sounds.Music("victory")) },
            new Canvas
            {
                new SceneObject("Title", at: Place.Top(84))
                {
                    new Label(Texts.Get("victory"), Ui.Title(56) with { Width = 1100, Lines = 1 }), new SpokenText(Texts.Get("victory")),
                },
                new SceneObject("On", WayOn.Corner) { new PopIn(3), new WayOn(FinalGame, at: default) },
                TopRow.Home(),
            });
    }

    static void FinalGame() => CongratulationsController.Show("ParabolaDosTalentos1Main");
}
