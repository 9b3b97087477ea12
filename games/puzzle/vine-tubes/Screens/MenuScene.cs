namespace Kelmo.Games.Videira2;

/// <summary>The vine is brown, its grapes are dry, and the mole in its tub has soap on its head: a tube is there, and no water comes.</summary>
static class MenuScene
{
    public static void Build(Scene scene)
    {
        var menu = new MenuController { m_nextScene = V2_GameManager.SceneOf(0), m_soundTrack = V2_AudioManager.m_gameTheme };
        scene.Add(
            new Prop(Pictures.Vineyard),
            new Prop(Pictures.DryVine, at: (0, -170), scale: 1.2f),
            new Pipe(Sides.Left | Sides.Right, V2_TubeManager.Clay, at: (304, -180), scale: 1.3f),
            new Pipe(Sides.Right | Sides.Down, V2_TubeManager.Clay, at: (96, -180), scale: 1.3f),
            new Person(Cast.Kiro, at: (-230, -560), scale: 1.5f),
            new SceneObject("Tub", at: (96, -580), scale: 2.4f) { Moles.InTub() },
            new StartMenu(() => V2_GameManager.Show(0, showTutorial: true), menu.OnCloseClick) { menu });
    }
}
