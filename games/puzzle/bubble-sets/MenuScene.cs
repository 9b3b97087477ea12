namespace Kelmo.Games.SauloJesus1;

/// <summary>Kiro in his tub, with a crown of foam.</summary>
static class MenuScene
{
    static readonly AudioClip tune = Sounds.Music("calm-lake", new Dress(Shift: 5, Pace: 1.18f, Lead: "pizzicato"));

    public static void Build(Scene scene)
    {
        var menu = new MenuController { m_soundTrack = tune };
        ESJ_LevelManager.difficulty = 0;
        scene.Add(
            new Prop(Scenery.Galilee), new Prop(Pictures.Pool, at: (0, 14)),
            new SceneObject("Bubbles", at: (0, -260))
            {
                new Particles([.. Pictures.Bubbles.Values]) { Rate = 3, Room = new Vector2(1100, 0), Speed = 110, Spread = 12, Seconds = 6, IsUnderWay = true },
            },
            new Bather(at: (0, -254), scale: 1.1f, shape: 1),
            new SceneObject("Duck", at: (420, -262), scale: 1.6f) { new Image(Pictures.Duck), new Sway(3, 2.6f) },
            new StartMenu(() => Scenes.Load("Tutorial"), menu.OnCloseClick) { menu });
    }
}
