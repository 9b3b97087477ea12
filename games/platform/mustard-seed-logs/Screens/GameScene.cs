namespace Kelmo.Games.GraoMostarda2;

/// <summary>The gorge: its walls and logs sink as Kiro rises.</summary>
static class GameScene
{
    static readonly AudioClip music = Sounds.Music("calm-lake", new Dress(Shift: 4, Pace: 1.16, Lead: "marimba"));

    public static AudioClip Music => music;

    public static void Build(Scene scene)
    {
        Camera.HalfHeight = 5;
        LogPlan[][] levels = Level.All();
        GM2_GameController game = null!;
        var rounds = new Rounds(levels.Length) { Index = GM2_GameController.Reached, Prepare = index => game.StartRound(index), Begin = _ => game.m_playable = true, AtEnd = () => Scenes.Load("Victory") };
        var look = new FigureView(Cast.Kiro) { Also = [Gesture.Walk, Gesture.Jump, Gesture.Fall] };
        var kiro = new GM2_PlayerScript(look);                         // begins where the second log hangs right above him
        var scrolls = new SceneObject("Gorge") { Walls() };
        game = new GM2_GameController { m_player = kiro, Scrolls = scrolls, Rounds = rounds, Levels = levels };
        var (_, canvas) = Hud.Build(rounds);
        scene.Add(
            new SceneObject("Music") { new BackgroundMusic(music), new SoundWhile(Sounds.Effect("river"), () => true) { Volume = 0.5f } },
            new SceneObject("Mist", scale: Gorge.Pixel, order: -20) { new Parallax(1), new Prop(Pictures.Mist) },
            scrolls, new SceneObject("Kiro", at: (0, Gorge.Lowest), order: 5) { kiro, new SceneObject("Look", scale: 1.4f * Gorge.Pixel) { look }, Wanted(kiro), Strength(kiro) },
            new SceneObject("Spray", order: 4) { Weather.Steam(() => 0.14f, Gorge.Pixel) },
            new SceneObject("Game") { game, rounds }, canvas);
    }

    /// <summary>The water falls between them, and at their foot lies the pool.</summary>
    static SceneObject Walls() => new("Walls", scale: Gorge.Pixel, order: -10)
    {
        new SceneObject("Water") { new EndlessRow(0, Pictures.Tile) { Speed = -420 }, Tiles(Pictures.Water) },
        new SceneObject("Rocks") { new EndlessRow(0, Pictures.Tile), Tiles(Pictures.Walls) },
        new Prop(Pictures.Rainbow, at: (0, -330)), new Prop(Pictures.Pool, at: (0, -330)),
    };

    /// <summary>In the first level a pale plant reaches up to the next log: so high he has to let his own grow.</summary>
    static SceneObject Wanted(GM2_PlayerScript kiro)
    {
        SceneObject plant = Beside(kiro, () => GM2_GameController.instance.Rounds.Index == 0 ? Lookout.Leaves : 0);
        plant.Alpha = 0.35f;
        return plant;
    }

    static SceneObject Strength(GM2_PlayerScript kiro) => Beside(kiro, () => GM2_HudController.instance is { m_changeBarPos: true } hud ? hud.Power : 0);

    /// <summary>On his log.</summary>
    static SceneObject Beside(GM2_PlayerScript kiro, Func<int> power)
    {
        const float Aside = 1.15f;
        var plant = new Plant(power);
        plant.Add(new EachFrame(() => plant.X = kiro.Log?.Object.X < kiro.Object.X ? -Aside : Aside));
        return plant;
    }

    static IEnumerable<SceneObject> Tiles(Picture tile) => Enumerable.Range(0, 3).Select(i => new Prop(tile, at: (0, i * Pictures.Tile)));
}
