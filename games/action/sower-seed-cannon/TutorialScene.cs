/*
 * Builds three tutorial pages, each with the same cannon picture in a window, and gives them to a
 * TutorialController that loads Level1 after the last page.
 */
namespace Kelmo.Games.ParabolaDoSemeador;

/// <summary>Three pages: aim and pull, where a seed grows, and where not.</summary>
static class TutorialScene
{
    public static void Build(Scene scene)
    {
        var tutorial = new TutorialController();
        SceneObject[] pictures = [Aiming(), Growing(), Losing()];
        // Texts are numbered from 1, so the order of the pictures decides which of page.1 to
        // page.3 each one gets.
        tutorial.m_panels = [.. pictures.Select((picture, i) => new TutorialPage(tutorial, Texts.Get($"page.{i + 1}"), picture))];
        scene.Add(new Prop(Pictures.Afternoon), new Canvas { tutorial, tutorial.m_panels });
    }

    static SceneObject Aiming() => Window(new Prop(Pictures.Cannon, at: (0, -100)));

    static SceneObject Growing() => Window(new Prop(Pictures.Cannon, at: (0, -100)));

    static SceneObject Losing() => Window(new Prop(Pictures.Cannon, at: (0, -100)));

    static SceneObject Window(params SceneObject[] things) => TutorialPage.Window([new Prop(Pictures.Afternoon, at: (0, 66), scale: 0.62f), .. things]);
}

public sealed class TutorialController : PageTurner
{
    public void NextScreen() => NextPanel();

    protected override void OnLastPanelDone()
    {
        // Called before the load, ahead of the new GameController in Level1.
        GameController.Forget();
        Scenes.Load("Level1");
    }
}
