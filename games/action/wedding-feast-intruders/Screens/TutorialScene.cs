namespace Kelmo.Games.Casamento2;

/// <summary>How to hit, and whom not to.</summary>
static class TutorialScene
{
    const float Size = 0.95f;

    public static void Build(Scene scene)
    {
        var tutorial = new PBC2_TutorialManager();
        tutorial.m_panels =
        [
            new TutorialPage(tutorial, Texts.Get("aim"), new Lesson()),
            new TutorialPage(tutorial, Texts.Get("scarf"), TutorialPage.Window(
                Hall(),
                MenuScene.Seated(Looks.Intruders[0], -230, 16, Size), new Prop(Pictures.Cream, at: (-230, 16), scale: Size),
                MenuScene.Seated(Looks.Guests[0], 90, 16, Size), new Prop(Pictures.Cream, at: (90, 4), scale: 0.7f),
                Table(),
                new Prop(Ui.Right, at: (-136, 40), scale: 1.7f), new Prop(Ui.Wrong, at: (196, 40), scale: 1.7f), new Prop(Ui.LostHeart, at: (300, 36), scale: 1.9f))),
        ];
        scene.Add(
            new SceneObject("Music") { new BackgroundMusic(PBC2_AudioManager.m_theme) },
            new Prop(Pictures.Hall), Feast.Table(),
            new Canvas { tutorial, tutorial.m_panels });
    }

    public static Prop Hall() => new(Pictures.Hall, at: (0, 20), scale: 0.62f);

    public static Prop Table() => new(Pictures.Table, at: (0, 58), scale: 0.82f);
}
