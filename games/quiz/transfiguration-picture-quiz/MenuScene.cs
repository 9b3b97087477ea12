namespace Kelmo.Games.TransfiguracaoJesus2;

/// <summary>The three friends stand before the cloud, which shines from within, and faces are almost seen in it.</summary>
static class MenuScene
{
    /// <summary>The upper puffs, which hide the faces, lie lower than in play: above them is the title.</summary>
    const float Lower = 116;

    public static void Build(Scene scene) => scene.Add(
        new Prop(Pictures.Summit),
        new SceneObject("Cloud") { new[] { 3, 7, 2, 0, 1 }.Select(i => new SceneObject("Puff", Puff.Places[i] - new Vector2(0, i < Puff.Upper ? Lower : 0)) { new Prop(Pictures.Puffs[i]) { new Sway(2, 3 + i * 0.4f) } }) },
        new Friends(areStill: true),
        new StartMenu(new MenuController { m_soundTrack = Pictures.Music }));
}
