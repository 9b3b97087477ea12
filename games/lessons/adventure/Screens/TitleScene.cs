namespace Brotevo;

/// <summary>Kiro and the doctor wait before the gate.</summary>
static class TitleScene
{
    public static void Build(Scene scene)
    {
        var cover = new Cover();
        var manager = new MainManager { m_trilha = Sounds.Music("laboratory"), m_onClickSong = Sounds.Effect("harp-up"), whiteTransition = cover };
        scene.Add(
            new Prop(Scenery.TimeGate),
            new SceneObject("Gate", at: (0, 40)) { Particles.Sparkle(new Vector2(340), 5, Pictures.Sparks) },
            new Person(Cast.DoctorRavevod, at: (-430, -300), scale: 1.7f),
            new Person(Cast.Kiro, at: (430, -300), scale: 1.7f, Gesture.Wave),
            new SceneObject("Manager") { manager },
            new StartMenu(manager.OnPlayClick, manager.OnCloseClick),
            new Canvas(order: 1500) { cover });
    }
}
