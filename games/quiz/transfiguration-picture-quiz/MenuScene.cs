namespace Kelmo.Games.TransfiguracaoJesus2;

/// <summary>The three friends stand before the cloud, which shines from within.</summary>
static class MenuScene
{
    public static void Build(Scene scene) => scene.Add(
        new Prop(Pictures.Summit),
        new SceneObject("Cloud") { new[] { 3, 4, 5, 6, 7 }.Select(i => new SceneObject("Puff", Puff.Places[i]) { new Prop(Pictures.Puffs[i]) { new Sway(2, 3 + i * 0.4f) } }) },
        new Friends(areStill: true),
        new StartMenu(new MenuController { m_soundTrack = Pictures.Music }));
}
