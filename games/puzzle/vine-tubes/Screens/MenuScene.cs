namespace Kelmo.Games.Videira2;

/// <summary>A look under the vine: the mole in its tub has soap on its head and waits for water.</summary>
static class MenuScene
{
    public static void Build(Scene scene)
    {
        var menu = new MenuController { m_soundTrack = V2_AudioManager.m_gameTheme };
        scene.Add(
            new Prop(Pictures.DeepEarth),
            new Vine(at: (0, Pictures.DeepGrass)),
            new Prop(Pictures.Trunk(90), at: (0, Pictures.DeepGrass)),
            new Prop(Pictures.Cave, at: (0, -392)),
            new SceneObject("Tub", at: (-20, -566), scale: 2.4f) { Moles.InTub() },
            new Prop(Pictures.Tap, at: (196, -320), scale: 2.2f),
            new StartMenu(() => V2_GameManager.Show(0, showTutorial: true), menu.OnCloseClick) { menu });
    }
}
