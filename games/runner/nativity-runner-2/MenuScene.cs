namespace Kelmo.Games.Nascimento.WiseMen;

/// <summary>The camel is saddled, the star waits.</summary>
static class MenuScene
{
    static readonly AudioClip music = Sounds.Music("calm-lake", new Dress(Shift: 4, Lead: "ney"));

    /// <summary>As much of the long dunes as is seen here, in one picture.</summary>
    static readonly Picture view = Land.Wide(land => land.Pen.At(640, 360, 1, () =>
    {
        foreach (Picture layer in Pictures.Layers) layer.Draw(land.Pen.Canvas);
    }));

    public static void Build(Scene scene) => scene.Add(
        new Prop(view),
        SoonNeeded(),
        new Prop(Pictures.StarLight, at: (440, 170)) { new Sway(3, 7) },
        new Prop(Pictures.Star, at: (440, 170), scale: 2) { new Sway(2, 4) },
        new Prop(Pictures.Tent, at: (450, -220), scale: 2),
        new SceneObject("Kiro", at: (-360, -320), scale: 1.9f) { Pictures.Kiro.View() },
        new StartMenu(new MenuController { m_nextScene = "Game", m_soundTrack = music }));

    /// <summary>Isn't shown here: the ride opens at once if its dunes are painted while the child looks at the menu.</summary>
    static SceneObject SoonNeeded()
    {
        var dunes = new SceneObject("Dunes", active: false) { Pictures.Layers.Select(layer => new Prop(layer)) };
        dunes.IsFarOff = true;
        return dunes;
    }
}
