namespace Kelmo.Games.SauloJesus1;

/// <summary>Kiro in his tub, with a crown of foam.</summary>
static class MenuScene
{
    static readonly AudioClip tune = Sounds.Music("calm-lake", new Dress(Shift: 5, Pace: 1.18f, Lead: "pizzicato"));

    public static void Build(Scene scene)
    {
        var menu = new MenuController { m_soundTrack = tune };
        (ESJ_LevelManager.difficulty, ESJ_LevelManager.KnowsHow) = (0, false);
        scene.Add(
            new Prop(Pictures.House), Weather.Steam(() => 0.3f),
            new SceneObject("Bubbles", at: (0, -260)) { new Particles([.. Pictures.Bubbles.Values]) { Rate = 3, Room = new Vector2(1100, 0), Speed = 110, Spread = 12, Seconds = 6, IsUnderWay = true } },
            new Bather(at: (0, -262), scale: 1.06f, shape: 1),
            new Prop(Pictures.Ledge, at: (0, -160)),
            new Prop(Pictures.Towels, at: (-430, -290), scale: 1.7f), new Prop(Pictures.Sponge, at: (440, -296), scale: 1.7f), new SceneObject("Duck", at: (440, -160), scale: 1.6f) { new Image(Pictures.Duck), new Sway(3, 2.6f) },
            new StartMenu(() => Scenes.Load("Game"), menu.OnCloseClick) { menu });
    }
}
