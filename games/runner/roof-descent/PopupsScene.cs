namespace Kelmo.Games.JesusCuraParalitico2;

/// <summary>Two pages that show how to steer, and the two ways in which it can go wrong.</summary>
static class PopupsScene
{
    public static void Build(Scene scene)
    {
        JCP2_PopupsManager popups = null!;
        var turner = new PageTurner { AtEnd = () => popups.Close() };
        turner.m_panels = [new TutorialPage(turner, Texts.Get("steer")), new TutorialPage(turner, Texts.Get("wait"))];
        SceneObject tutorial = new("Tutorial", active: false) { turner, turner.m_panels },
            time = new EndPanel(Texts.Get("time"), Texts.Get("time.text"), again: () => popups.Close(), why: Why.Time),
            life = new EndPanel(Texts.Get("over"), Texts.Get("over.text"), again: () => popups.Close(), why: Why.Hearts);
        popups = new JCP2_PopupsManager { m_tutorialCanvas = tutorial, m_gameOverTimeCanvas = time, m_gameOverLifeCanvas = life };
        scene.Add(new Canvas("Popups") { popups, tutorial, time, life });
    }
}
