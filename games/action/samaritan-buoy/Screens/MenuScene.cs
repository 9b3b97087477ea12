namespace Kelmo.Games.OBomSamaritano;

/// <summary>The first sheep is out of the water, and the others look up to it.</summary>
static class MenuScene
{
    public static readonly AudioClip Music = Sounds.Music("run", new Dress(Shift: 1, Pace: 0.9, Lead: "clarinet"));

    public static void Build(Scene scene)
    {
        KiroBehavior kiro = Hero.Kiro(x: -6.5f);
        kiro.m_buoyAnim.SetTrigger(Pictures.Sheep);
        scene.Add(
            River.Still(1, [Hero.Floating(Pictures.Sheep, 0.6f), Hero.Floating(Pictures.PurpleWolf, 5.6f)], kiro.Object),
            Weather.Rain(() => 0.7f),
            new StartMenu(new MenuController { m_nextScene = "Story", m_soundTrack = Music }));
    }
}
