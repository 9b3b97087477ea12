namespace Kelmo.Games.AcerteAsCores;

/// <summary>A foggy morning at the kitchen window: Kiro has wiped it where somebody waits outside.</summary>
static class MenuScene
{
    public static void Build(Scene scene)
    {
        var fog = new Fog(level: 0, wipes: 3);
        scene.Add(
            fog,
            Window.Frame(0),
            new Person(Cast.Kiro, at: (-430, -345), scale: 1.55f, Gesture.Wave),
            new Person(Cast.Nuva, at: (430, -345), scale: 1.55f),
            new SceneObject("Cat", at: (150, -300), scale: 1.2f) { Animals.Cat.View() },
            new StartMenu(new MenuController { m_nextScene = "Intro", m_soundTrack = Week.Music }));
        fog.Later(0.8f, fog.Wipe);
    }
}
