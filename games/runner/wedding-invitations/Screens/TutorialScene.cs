namespace Kelmo.Games.Casamento1;

/// <summary>The street in the late sun: the title first, then a page each for people, letter eaters and the road.</summary>
static class TutorialScene
{
    const float Ground = -104;

    static readonly AudioClip music = Sounds.Music("happy-walk", new Dress(Shift: -1, Lead: "trumpet"));

    public static void Build(Scene scene)
    {
        var tutorial = new PBC1_TutorialManager();
        tutorial.m_panels =
        [
            new StartMenu(tutorial.NextPanel, PBC1_UIManager.OnExitButtonClick),
            new TutorialPage(tutorial, Texts.Get("people"), TutorialPage.Window(
                Wall(), Kiro(-270), new Prop(Pictures.Letter, at: (-168, 30), scale: 0.8f),
                new Prop(Windows.Guests[0].Normal, at: (-20, 6), scale: 1.2f),
                TutorialPage.LeadsTo((112, 6), 0.8f),
                new Prop(Windows.Guests[0].AfterHit, at: (260, 6), scale: 1.2f),
                new SceneObject("Hand") { new PointingHand(new Vector2(-20, -10)) })),
            new TutorialPage(tutorial, Texts.Get("tricksters"), TutorialPage.Window(
                Wall(),
                new Prop(Windows.Tricksters[0].Normal, at: (-270, 6), scale: 1.15f), new Prop(Ui.Wrong, at: (-200, -74), scale: 1.2f),
                new Prop(Windows.Tricksters[1].Normal, at: (-60, 6), scale: 1.15f), new Prop(Ui.Wrong, at: (10, -74), scale: 1.2f),
                TutorialPage.LeadsTo((82, 6), 0.8f),
                new Prop(Windows.Tricksters[0].AfterHit, at: (220, 6), scale: 1.15f),
                new Prop(Ui.LostHeart, at: (334, 60), scale: 1.5f))),
            new TutorialPage(tutorial, Texts.Get("jump"), JumpLesson.With(Pictures.Crates, size: 0.8f, Wall(), new Prop(Pictures.Road, at: (0, -84)))),
        ];
        scene.Add(
            new SceneObject("Music") { new BackgroundMusic(music) },
            new Prop(Pictures.Evening),
            new Prop(Pictures.Palace, at: (400, -96), scale: 0.86f),
            Houses.Low(0, at: (-560, Street.HouseFoot)),
            new Prop(Pictures.Road, at: (0, Street.HouseFoot)),
            new SceneObject("Kiro", at: (40, -310), scale: 1.7f) { new Image(Skater.Standing), new Sway(2, 1.4f) },
            new Canvas { tutorial, tutorial.m_panels });
    }

    static Prop Wall() => new(Pen.Draw(pen => pen.Gradient(Shape.Box(-390, -136, 780, 272, 0), -130, 130, Mix(Apricot, Linen, 0.5f), Mix(Sand, Apricot, 0.3f))));

    static SceneObject Kiro(float x) => new("Kiro", at: (x, Ground), scale: 1.05f) { new Image(Skater.Standing) };
}
