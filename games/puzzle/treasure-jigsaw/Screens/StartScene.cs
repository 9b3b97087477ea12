namespace Kelmo.Games.TesouroCeu;

/// <summary>The chest above the clouds: light comes out of its cracks. What may be in it?</summary>
static class StartScene
{
    public const string Name = "TesouroDoCeu";

    public static void Build(Scene scene) => scene.Add(
        new SceneObject("Begin") { new ResetGame(), new SpokenText(Texts.Get("discover")) { Delay = 0.5f } },
        new Prop(Pictures.Hall.In(Week.Now.Light)),
        new Chest(at: new(0, -160), lift: 14, scale: 0.8f),
        new Onlookers([new(-470, -335), new(470, -335)], scale: 1.6f, Gesture.Wave),
        new StartMenu(new MenuController { m_nextScene = StageSelectScene.Name, m_soundTrack = Week.Now.Music }));
}

/// <summary>Whoever comes here begins anew.</summary>
public sealed class ResetGame : Component
{
    protected override void OnFirstFrame()
    {
        TesouroManager.ResetGame();
        Week.Now.Current.Prepare(TesouroManager.DifficultLevel);
    }
}
