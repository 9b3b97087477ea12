namespace Kelmo.Games.HistoriaNaama2;

/// <summary>The way through the hill, from the first gate to the river.</summary>
sealed class GameScene
{
    static readonly Func<SceneObject>[] build = [BearPhase.Build, DoorsPhase.Build, TankPhase.Build, SnakesPhase.Build, RiverPhase.Build, RocksPhase.Build];

    readonly SceneObject naaman = HN2_Player.Build(Hill.StartOf(HN2_GameManager.currentLevel));
    readonly SceneObject[] phases = [.. build.Select((phase, i) => Phase(phase(), i))];
    readonly HN2_GameManager game;

    GameScene() => game = new()
    {
        allFases = [.. phases.Select(phase => phase.Get<HN2_FaseManager>())], player = naaman.Get<HN2_Player>(), lifesImage = TopRow.Hearts(HN2_GameManager.MostLifes),
        youLosePanel = new(again: () => GoTo("Game"), leave: () => GoTo("Menu"), anew: BeginAnew), youWinGamePanel = Won(),
    };

    public static void Build(Scene scene) => scene.Add(new GameScene().All());

    SceneObject[] All() =>
    [
        new("Game") { game, new HN2_CameraFollow(naaman) },
        new("Hill", order: -20) { Caves.All.Select(Room), River() },
        new("Phases") { phases },
        naaman,
        Help(),
        new Canvas { TopRow.Pause("Game"), game.lifesImage, game.youLosePanel, game.youWinGamePanel },
    ];

    static SceneObject Phase(SceneObject phase, int number)
    {
        phase.X = number * Hill.Phase;
        phase.Active = number + 1 == HN2_GameManager.currentLevel;
        phase.IsFarOff = !phase.Active;
        return phase;
    }

    static Prop Room(Picture room, int number) => new(room, at: (number * Hill.Phase - Hill.Behind + Hill.Phase / 2, 0)) { IsFarOff = number > HN2_GameManager.currentLevel };

    static SceneObject River() => new("River", at: (Hill.Phases * Hill.Phase - Hill.Behind + 640, 0))
    {
        new Prop(Scenery.Jordan), new Prop(Caves.WayOut, at: (-640, 0)),
        new SceneObject("Bank", at: (-640 + Hill.Behind + 60, Hill.Ground + 70), tag: HN2_Player.Finish) { new CircleCollider(30) { IsSolid = false } },
    };

    /// <summary>All gates that can be moved hop: which one is right the child sees behind them. Whoever has lost a life in this phase is shown it by a hand.</summary>
    SceneObject Help() => new("Help", order: 60)
    {
        IdleHelp.HowToChoose(Free(), () => game.Current.IsOn && !Led.HasLost, first: 6),
        new Stuck(() => game.Current.obstaclesDone.Count, runs: () => game.Current.IsOn && OnlySlides()),
        new IdleHelp(() => Move(Solver.Next(game.Current)!), patience: 4) { Runs = () => game.Current.IsOn && Led.HasLost && Solver.Next(game.Current) is not null },
    };

    IEnumerable<SceneObject> Free()
    {
        foreach (Gate gate in game.Current.allGates)
            if (gate.CanMove) yield return gate.Object;
    }

    /// <summary>By tapping such gates nobody gets on and nobody loses, so he would never be shown how to slide one.</summary>
    bool OnlySlides() => game.Current.allGates.All(gate => gate.Way != default);

    static PointingHand Move(Gate gate) => gate.Way == default ? new(gate.Grip) : new(gate.Grip, gate.Grip + gate.Way) { Drags = true, IsSlow = true };

    EndPanel Won() => new(Texts.Get("won"), Texts.Get("won.text"), next: () => GoTo("Victory"),
        shows: EndPanel.Window(new Prop(Scenery.Jordan, at: (0, 20), scale: 0.5f), new Person(Cast.Naaman, at: (-150, -92), scale: 0.86f, Gesture.Cheer)));

    void BeginAnew()
    {
        Led.LosesAll();
        HN2_GameManager.Reset();
        GoTo("Game");
    }

    void GoTo(string scene) => game.GoToScene(scene);
}
