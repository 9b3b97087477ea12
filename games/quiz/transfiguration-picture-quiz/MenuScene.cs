namespace Kelmo.Games.TransfiguracaoJesus2;

/// <summary>The three friends stand before the cloud, which shines from within, and faces are almost seen in it.</summary>
static class MenuScene
{
    /// <summary>The puffs that hide faces lie lower than in play: above them is the title. Jesus would be behind the button.</summary>
    const float Lower = 96;

    public static void Build(Scene scene) => scene.Add(
        new Prop(Pictures.Summit),
        new SceneObject("Cloud") { new[] { 3, 7, 5, 0, 1 }.Select(PuffOf) },
        new Friends(areStill: true),
        new StartMenu(new MenuController { m_soundTrack = Pictures.Music }));

    static SceneObject PuffOf(int i) => new("Puff", Puff.Places[i] - new Vector2(0, i < Puff.Upper ? Lower : 0))
    {
        new Prop(Pictures.Puffs[i]) { new Sway(2, 3 + i * 0.4f) },
    };
}
