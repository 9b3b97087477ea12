/*
 * Builds a tutorial of two still scenes and starts the menu's music with it. Giving and Grabbing
 * each list their figures, and Window lays them over the same small piece of land. Build puts the
 * pages into a TutorialController, which loads the game once the last page is done.
 */
namespace Kelmo.Games.OJovemRico;

/// <summary>Two pages: who gets a coin, and who takes it away.</summary>
static class TutorialScene
{
    const float Ground = -112;

    public static void Build(Scene scene)
    {
        var tutorial = new TutorialController();
        // The panels are set before the canvas takes them in the next statement. Each page also
        // gets the controller it belongs to.
        tutorial.m_panels = [new TutorialPage(tutorial, Texts.Get("page.1"), Giving()), new TutorialPage(tutorial, Texts.Get("page.2"), Grabbing())];
        scene.Add(new SceneObject("Music") { new BackgroundMusic(MenuScene.Music) }, new Prop(Lane.View), new Canvas { tutorial, tutorial.m_panels });
    }

    static SceneObject Giving() => Window(
        new SceneObject("Asks", at: (-210, Ground), scale: 1.05f) { new FigureView(Cast.Crowd[0], Pictures.Asks) },
        new SceneObject("Hand") { new PointingHand(new Vector2(-210, -30)) },
        TutorialPage.LeadsTo((-20, -10), 1.2f),
        new SceneObject("Thanks", at: (210, Ground), scale: 1.05f) { new FigureView(Cast.Crowd[0], Pictures.Thanks) }, new Prop(Ui.Heart, at: (310, 60), scale: 1.6f));

    static SceneObject Grabbing() => Window(
        new SceneObject("Grumo", at: (-120, Ground), scale: 1.4f) { Pictures.Grumo.Moving() }, new Prop(Pictures.Coin, at: (60, 0), scale: 1.3f), new Prop(Ui.Wrong, at: (200, 0), scale: 2));

    /// <summary>
    /// The land goes first in the list, ahead of the things that stand on it.
    /// </summary>
    static SceneObject Window(params SceneObject[] things) => TutorialPage.Window([new Prop(Lane.View, at: (0, 40), scale: 0.62f), .. things]);
}

public sealed class TutorialController : PageTurner
{
    protected override void OnLastPanelDone()
    {
        GameController.Forget();
        Scenes.Load("Game");
    }
}
