namespace Kelmo.Games.ParabolaDosTalentos1;

/// <summary>The master opens the door to his roof, into a jungle of flowers: only his turban is seen.</summary>
static class LastPicture
{
    public static void Build(Scene scene)
    {
        scene.Add(
            new Prop(Pictures.Town),
            new Prop(Pictures.Door, at: (0, -30), scale: 1.15f),
            new SceneObject("Master", at: (0, 22)) { new Prop(Pictures.Turban, scale: 1.5f) { new Sway(6, 1.4f) } },
            new Person(Cast.Nuva, at: (-440, -150), scale: 1.9f, Gesture.Cheer),
            new Prop(Pictures.Jungle, at: (0, -170)));
        for (int i = 0; i < 5; i++)
            scene.Add(new SceneObject("Bee", at: (-480 + i * 240, 60 + i * 53 % 120), scale: 0.8f) { new AnimalView(Animals.Bee), new Swing { Horizontal = 60, Vertical = 34, Frequency = 1 + i * 0.2f, Offset = i } });
    }

    /// <summary>Seen first; then the child leads on to the party.</summary>
    public static void WithTitle(Scene scene)
    {
        Build(scene);
        scene.Add(
            new SceneObject("Music") { new BackgroundMusic(Sounds.Music("victory")) },
            new Canvas
            {
                new SceneObject("Title", at: Place.Top(84)) { new Label(Texts.Get("victory"), Ui.Title(56) with { Width = 1100, Lines = 1 }), new SpokenText(Texts.Get("victory")) },
                new SceneObject("On", WayOn.Corner) { new PopIn(3), new WayOn(FinalGame, at: default) },
                TopRow.Home(),
            });
    }

    static void FinalGame() => CongratulationsController.Show("ParabolaDosTalentos1Main");
}
