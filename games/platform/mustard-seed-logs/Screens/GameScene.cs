namespace Kelmo.Games.GraoMostarda2;

/// <summary>The gorge: its walls and logs sink as Kiro rises.</summary>
sealed class GameScene
{
    static readonly AudioClip music = Sounds.Music("calm-lake", new Dress(Shift: 4, Pace: 1.16, Lead: "marimba"));

    readonly FigureView look = new(Cast.Kiro) { Also = [Gesture.Walk, Gesture.Jump, Gesture.Fall] };
    readonly SceneObject gorge = new("Gorge") { Walls() };
    readonly GM2_PlayerScript kiro;
    readonly Rounds rounds;
    readonly GM2_GameController game;

    GameScene()
    {
        LogPlan[][] levels = Level.All();
        kiro = new(look);
        rounds = new(levels.Length) { Index = GM2_GameController.Reached, Prepare = StartRound, Begin = Play, AtEnd = () => Scenes.Load("Victory") };
        game = new() { m_player = kiro, Scrolls = gorge, Rounds = rounds, Levels = levels };
    }

    public static AudioClip Music => music;

    public static void Build(Scene scene)
    {
        Camera.HalfHeight = 5;
        scene.Add(new GameScene().All());
    }

    SceneObject[] All() =>
    [
        new("Music") { new BackgroundMusic(music), new SoundWhile(Sounds.Effect("river"), () => true) { Volume = 0.5f } },
        new("Mist", scale: Gorge.Pixel, order: -20) { new Parallax(1), new Prop(Pictures.Mist) },
        gorge, Kiro(),
        new("Spray", order: 4) { Weather.Steam(() => 0.14f, Gorge.Pixel) },
        new("Game") { game, rounds },
        new Hud(rounds).All(),
    ];

    void StartRound(int index) => game.StartRound(index);

    void Play(int index) => game.m_playable = true;

    /// <summary>He begins where the second log hangs right above him.</summary>
    SceneObject Kiro() => new("Kiro", at: (0, Gorge.Lowest), order: 5)
    {
        kiro, new SceneObject("Look", scale: 1.4f * Gorge.Pixel) { look }, Wanted(), Strength(),
    };

    /// <summary>For who is led a pale plant reaches up to the next log: so high he has to let his own grow.</summary>
    SceneObject Wanted()
    {
        SceneObject plant = Beside(() => Led.Now ? Lookout.Leaves : 0);
        plant.Alpha = 0.35f;
        return plant;
    }

    SceneObject Strength() => Beside(() => GM2_HudController.instance is { m_changeBarPos: true } hud ? hud.Power : 0);

    /// <summary>On his log, clear of his head.</summary>
    SceneObject Beside(Func<int> power)
    {
        const float Aside = 1.55f;
        var plant = new Plant(power);
        plant.Add(new EachFrame(() => plant.X = kiro.Log?.Object.X < kiro.Object.X ? -Aside : Aside));
        return plant;
    }

    /// <summary>The water falls between them, and at their foot lies the pool.</summary>
    static SceneObject Walls() => new("Walls", scale: Gorge.Pixel, order: -10)
    {
        new SceneObject("Water") { new EndlessRow(0, Pictures.Tile) { Speed = -420 }, Tiles(Pictures.Water) },
        new SceneObject("Rocks") { new EndlessRow(0, Pictures.Tile), Tiles(Pictures.Walls) },
        new Prop(Pictures.Rainbow, at: (0, -330)), new Prop(Pictures.Pool, at: (0, -330)),
    };

    static IEnumerable<SceneObject> Tiles(Picture tile) => Enumerable.Range(0, 3).Select(i => new Prop(tile, at: (0, i * Pictures.Tile)));
}
