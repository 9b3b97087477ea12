namespace Kelmo.Games.Nascimento.Shepherds;

/// <summary>The flock still sleeps; the donkey is ready.</summary>
static class MenuScene
{
    static readonly AudioClip music = Sounds.Music("lullaby", new Dress(Shift: 4, Lead: "flute"));

    public static void Build(Scene scene) => scene.Add(
        new SceneObject("Hills") { Pictures.Layers.Select(layer => new Prop(layer)) },
        Asleep(Animals.Sheep, 250, -130, 1.1f),
        Asleep(Animals.Ram, 470, -190, 1.3f),
        new SceneObject("Kiro", at: (-350, -300), scale: 1.9f) { Pictures.Kiro.View() },
        Asleep(Animals.Sheep, 250, -320, 1.5f),
        Asleep(Animals.Lamb, 480, -335, 1.7f),
        new StartMenu(new MenuController { m_nextScene = "Game", m_soundTrack = music }));

    static SceneObject Asleep(Beast who, float x, float y, float scale) => new("Sheep", at: (x, y), scale) { (who with { Does = Doing.Sleep }).View() };
}
