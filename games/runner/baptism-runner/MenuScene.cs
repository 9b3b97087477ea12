namespace Kelmo.Games.BatismoNuva;

/// <summary>The ostrich can't wait.</summary>
static class MenuScene
{
    static readonly AudioClip music = Sounds.Music("desert", new Dress(Shift: -3, Lead: "ney"));

    /// <summary>As much of the long desert as is seen here, in one picture.</summary>
    static readonly Picture view = Land.Wide(land => land.Pen.At(640, 360, 1, () =>
    {
        foreach (Picture layer in Pictures.Layers) layer.Draw(land.Pen.Canvas);
    }));

    public static void Build(Scene scene) => scene.Add(
        new Prop(view),
        SoonNeeded(),
        new Prop(Pictures.Cactus, at: (420, -170), scale: 1.7f),
        new SceneObject("Nuva", at: (-330, -300), scale: 1.9f) { Pictures.Nuva.Moving(seconds: 0.7f) },
        new StartMenu(new MenuController { m_nextScene = "Game", m_soundTrack = music }));

    /// <summary>Isn't shown here: the ride opens at once if its desert is painted while the child looks at the menu.</summary>
    static SceneObject SoonNeeded()
    {
        var desert = new SceneObject("Desert", active: false) { Pictures.Layers.Select(layer => new Prop(layer)) };
        desert.IsFarOff = true;
        return desert;
    }
}
