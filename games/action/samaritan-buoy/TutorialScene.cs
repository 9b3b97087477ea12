namespace Kelmo.Games.OBomSamaritano;

/// <summary>Two pages: walk above somebody, let the buoy down.</summary>
sealed class TutorialController : PageTurner
{
    public void NextScreen() => NextPanel();

    protected override void OnLastPanelDone() => Scenes.Load("Level1");
}

static class TutorialScene
{
    public static void Build(Scene scene)
    {
        var tutorial = new TutorialController();
        tutorial.m_panels = [.. Enumerable.Range(1, 2).Select(i => new TutorialPage(tutorial, Texts.Get($"page.{i}"), new Prop(Pictures.Buoy)))];
        scene.Add(new Prop(River.Land.In(Daylight.Storm)), new Canvas { tutorial, tutorial.m_panels });
    }
}
