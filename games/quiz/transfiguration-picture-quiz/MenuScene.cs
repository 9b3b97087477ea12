namespace Kelmo.Games.TransfiguracaoJesus2;

/// <summary>The three friends stand before the cloud, which shines from within.</summary>
static class MenuScene
{
    public static void Build(Scene scene) => scene.Add(
        new Prop(Pictures.Summit),
        new SceneObject("Cloud") { new[] { (-430f, 90f), (430, 90), (-170, -60), (200, -70) }.Select((at, i) => new SceneObject("Puff", at, scale: 1.35f) { new Prop(Pictures.Puffs[i % Pictures.Puffs.Length]) { new Sway(2, 3 + i * 0.4f) } }) },
        new Friends(areStill: true),
        new StartMenu(new MenuController { m_nextScene = "Game", m_soundTrack = Pictures.Music }));
}
