namespace Kelmo.Games.Casamento2;

/// <summary>One page before the feast: how a pie gets into a rascal's face.</summary>
public sealed class PBC2_TutorialManager : PageTurner
{
    public void Next() => NextPanel();

    protected override void OnLastPanelDone() => Scenes.Load(WeddingFeastIntruders.Game);
}

static class TutorialScene
{
    public static void Build(Scene scene)
    {
        var tutorial = new PBC2_TutorialManager();
        tutorial.m_panels = [new TutorialPage(Texts.Get("hit"), tutorial.Next, say: null, new Lesson())];
        scene.Add(
            new SceneObject("Music") { new BackgroundMusic(PBC2_AudioManager.m_theme) },
            new Prop(Pictures.Hall), Feast.BackTable(), Feast.Table(),
            new Canvas { tutorial, tutorial.m_panels });
    }
}
