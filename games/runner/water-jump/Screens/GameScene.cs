using Kelmo.Games.JesusAndaSobreAsAguas;

namespace Kelmo.Games.JesusAndaSobreAguas;

/// <summary>The lake, Kiro on it, and what floats towards him.</summary>
static class GameScene
{
    const float KiroX = -3;

    /// <summary>Layers of the water: things float behind the waves on which Kiro walks, sharks and shoals swim in them.</summary>
    const int Among = 2, Within = 3;

    static readonly AudioClip music = Sounds.Music("run", new Dress(Shift: 2, Pace: 1.05, Lead: "clarinet")), nears = Sounds.Effect("drip"), shark = Sounds.Effect("bubbles");

    static readonly Template splash = Bursts.Water(Swell.Pixel),
        barrel = Floating(Pictures.Barrel), crate = Floating(Pictures.Crate), log = Floating(Pictures.Log),
        fin = new(() => new SceneObject("Shark") { new JAA1_ObstacleScript { m_isShark = true, Sound = shark }, new CircleCollider(36, new(-50, 10)), new Prop(Pictures.Shark, at: (-100, 0)), Sign(150) }),
        shoal = new(() => new SceneObject("Shoal") { new JAA1_ObstacleScript { m_isShark = true, Sound = nears }, new Prop(Pictures.Shoal, at: (0, -70)) { Alpha = 0.6f } }),
        fish = new(() => new SceneObject("Fish") { new JAA1_ObstacleScript { m_isShark = true, Sound = nears }, new Prop(Pictures.Fish) });

    public static void Build(Scene scene)
    {
        Camera.HalfHeight = 5;
        var rain = new JAA1_RainController();
        var sea = new Water(() => rain.m_finished ? 0.1f : 0.4f, horizon: -40, Pictures.Lake, Daylight.Night, scale: Swell.Pixel, lanes: [Swell.Surface / Swell.Pixel]);
        var jesus = new JAA1_JesusBehav();
        var game = new JAA1_GameController { m_spawnObjects = [barrel, crate, log, fin], m_finishedJesus = jesus };
        var ahead = new Oncoming(game.m_spawnObjects) { Harmless = [shoal, fish], HasMoved = () => JAA1_HudController.Found?.Move.IsMade == true, Along = sea, From = 2.5f, To = 4, First = 0, Runs = () => game.Sends };
        ahead.Came = it => sea.Put(it, it.Name is "Shark" or "Shoal" ? Within : Among, width: 120);
        var boat = new Boat(Hull.Fishing, Cast.Peter, Cast.Andrew) { Scale = new(0.5f) };
        boat.Add(new Prop(Pictures.Lantern, at: (120, 150)));
        sea.Carry(boat, x: -470, layer: 1);

        scene.Add(
            new SceneObject("Game", scale: Swell.Pixel) { game, rain, new BackgroundMusic(music), new SoundWhile(Sounds.Effect("waves"), () => true) { Volume = 0.4f } },
            new Prop(Pictures.Lake, scale: Swell.Pixel),
            Cloud(-3.6f, 2.6f), Cloud(2.2f, 2.9f), Cloud(7.4f, 2.6f),
            Gust(6, 2), Gust(14, 0),
            new SceneObject("Lake") { new JAA1_ScenaryMovement { m_isWater = true }, sea, Jesus(jesus) },
            new SceneObject("Ahead", at: (15, -1.8f), scale: Swell.Pixel) { ahead },
            Kiro(),
            Weather.Rain(() => rain.Strength, Swell.Pixel),
            StartPanel.Build(game));
    }

    static SceneObject Kiro()
    {
        var person = new Person(Cast.Kiro, at: (0, Swell.Surface - Swell.Middle), scale: 1.3f * Swell.Pixel, Gesture.Walk, [Gesture.Jump, Gesture.Idle], facesLeft: false);
        var player = new JAA1_PlayerScript { View = person.View, Splash = splash };
        return new SceneObject("Kiro", at: (KiroX, Swell.Middle)) { player, new BoxCollider(new Vector2(0.5f, 1.6f), new Vector2(0, -0.25f)), person, new Prop(Pictures.Foam, at: (0, Swell.Surface - Swell.Middle), scale: Swell.Pixel) { new FoamOnWater(player) } };
    }

    static SceneObject Jesus(JAA1_JesusBehav comes)
    {
        var view = new FigureView(Cast.Jesus) { Also = [Gesture.Walk], FacesLeft = true };
        return new SceneObject("Jesus", at: (12, Swell.Surface)) { comes, new SceneObject("Look", scale: 1.5f * Swell.Pixel) { view, new Strides(view) }, new Prop(Pictures.Foam, scale: Swell.Pixel) };
    }

    static Template Floating(Picture picture) => new(() => new SceneObject("Driftwood") { new JAA1_ObstacleScript { Sound = nears }, new CircleCollider(36), new Prop(picture), Sign(150) });

    static SceneObject Sign(float height) => DangerSign.Over(height, hero: () => KiroX);

    static Prop Cloud(float x, float y) => new(StormClouds.Dark, at: (x, y), scale: 0.45f * Swell.Pixel) { new JAA1_CloudsController() };

    static Prop Gust(float x, float y) => new(Pictures.Gust, at: (x, y), scale: Swell.Pixel) { new JAA1_WindScript() };

    /// <summary>Around his feet, and not in the air.</summary>
    sealed class FoamOnWater(JAA1_PlayerScript kiro) : Component
    {
        protected override void OnFrame() => Object.Alpha = kiro.m_jumping ? 0 : 1;
    }
}
