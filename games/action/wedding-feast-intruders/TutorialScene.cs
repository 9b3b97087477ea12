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
                MenuScene.Seated(Looks.Intruders[0], -262, 20, Size), new Prop(Pictures.Aim, at: (-262, 20), scale: Size),
                MenuScene.Seated(Looks.Guests[0], 30, 20, Size), MenuScene.Seated(Looks.Guests[5], 180, 20, Size), new Prop(Pictures.Aim, at: (30, 20), scale: Size),
                Table(),
                new Prop(Ui.Right, at: (-262, -80), scale: 1.4f), new Prop(Ui.Wrong, at: (30, -80), scale: 1.4f), new Prop(Ui.LostHeart, at: (306, 10), scale: 1.7f))),
        ];
        scene.Add(
            new SceneObject("Music") { new BackgroundMusic(PBC2_AudioManager.m_theme) },
            new Prop(Pictures.Hall), Feast.Table(),
            new Canvas { tutorial, tutorial.m_panels });
    }

    public static Prop Hall() => new(Pictures.Hall, at: (0, 20), scale: 0.62f);

    public static Prop Table() => new(Pictures.Table, at: (0, 58), scale: 0.82f);
}
