namespace Kelmo.Games.GraoMostarda2;

/// <summary>Kiro stands on a log before the falling water and looks up to a nest.</summary>
static class MenuScene
{
    public static void Build(Scene scene) => scene.Add(
        Place(),
        new Prop(Pictures.Log, at: (-133, -262), flip: true), new Prop(Pictures.Log, at: (133, -70), name: "Upper log"),
        new Prop(Pictures.Nest, at: (206, -70), scale: 1.5f), new SceneObject("Bird", at: (206, -36), scale: 1.5f) { Pictures.Asleep(2).View(flip: true) },
        new Person(Cast.Kiro, at: (-120, -262), scale: 1.6f, Gesture.Wave, facesLeft: false),
        new StartMenu(new MenuController { m_nextScene = "Tutorial", m_soundTrack = GameScene.Music }));

    /// <summary>The gorge as it stands on pages.</summary>
    public static SceneObject Place() => new("Gorge")
    {
        new Prop(Pictures.Mist),
        new SceneObject("Water")
        {
            new EndlessRow(0, Pictures.Tile) { Speed = -420 }, new Prop(Pictures.Water), new Prop(Pictures.Water, at: (0, Pictures.Tile)),
        },
        new Prop(Pictures.Walls),
    };
}
