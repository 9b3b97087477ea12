namespace Kelmo.Games.Nascimento.Shepherds;

/// <summary>The flock still sleeps; the donkey is ready.</summary>
static class MenuScene
{
    static readonly AudioClip music = Sounds.Music("lullaby", new Dress(Shift: 4, Lead: "flute"));

    /// <summary>As much of the long hills as is seen here, in one picture.</summary>
    static readonly Picture view = Land.Wide(land => land.Pen.At(640, 360, 1, () =>
    {
        foreach (Picture layer in Pictures.Layers) layer.Draw(land.Pen.Canvas);
    }));

    public static void Build(Scene scene) => scene.Add(
        new Prop(view),
        SoonNeeded(),
        Asleep(Animals.Sheep, 250, -130, 1.1f),
        Asleep(Animals.Ram, 470, -190, 1.3f),
        new SceneObject("Kiro", at: (-350, -300), scale: 1.9f) { Pictures.Kiro.View() },
        Asleep(Animals.Sheep, 330, -310, 1.7f),
        Asleep(Animals.Lamb, 520, -330, 1.9f),
        new StartMenu(new MenuController { m_nextScene = "Game", m_soundTrack = music }));

    static SceneObject Asleep(Beast who, float x, float y, float scale) => new("Sheep", at: (x, y), scale) { (who with { Does = Doing.Sleep }).View() };

    /// <summary>Isn't shown here: the ride opens at once if its hills are painted while the child looks at the menu.</summary>
    static SceneObject SoonNeeded()
    {
        var hills = new SceneObject("Hills", active: false) { Pictures.Layers.Select(layer => new Prop(layer)) };
        hills.IsFarOff = true;
        return hills;
    }
}
