namespace Kelmo.Games.Casamento2;

/// <summary>How to hit, and whom not to.</summary>
static class TutorialScene
{
    const float Size = 0.82f;

    public static void Build(Scene scene)
    {
        var tutorial = new PBC2_TutorialManager();
        tutorial.m_panels =
        [
            new TutorialPage(tutorial, Texts.Get("aim"), new Lesson()),
            new TutorialPage(tutorial, Texts.Get("scarf"), TutorialPage.Window(
                Hall(),
                MenuScene.Seated(Looks.Intruders[0], -270, 20, Size), MenuScene.Seated(Looks.Intruders[1], -110, 20, Size),
                MenuScene.Seated(Looks.Guests[0], 90, 20, Size), MenuScene.Seated(Looks.Guests[1], 250, 20, Size),
                Table(),
                new Prop(Ui.Right, at: (-190, -88), scale: 1.3f), new Prop(Ui.Wrong, at: (120, -88), scale: 1.3f), new Prop(Ui.LostHeart, at: (210, -88), scale: 1.2f))),
        ];
        scene.Add(
            new SceneObject("Music") { new BackgroundMusic(PBC2_AudioManager.m_theme) },
            new Prop(Pictures.Hall), Feast.Table(),
            new Canvas { tutorial, tutorial.m_panels });
    }

    public static Prop Hall() => new(Pictures.Hall, at: (0, 20), scale: 0.62f);

    public static Prop Table() => new(Pictures.Table, at: (0, 58), scale: 0.82f);
}
