namespace Kelmo.Games.ACuraDoCegoBartimeu2;

/// <summary>A picture and a sentence that help to find the word. The clock waits.</summary>
static class Hint
{
    public const string SceneName = "Hint";

    public static void Build(Scene scene)
    {
        int level = Scenes.Find<CCB2_GameController>()?.m_level ?? 1;
        var pages = new PagesOverGame();
        var page = new TutorialPage(pages, Texts.Get($"hint.{level}"), TutorialPage.Window(Story.Hint(level)));
        pages.m_panels = [page];
        scene.Add(new Canvas { Ui.Dimmed(), new SceneObject("Pages") { pages }, page });
    }
}
