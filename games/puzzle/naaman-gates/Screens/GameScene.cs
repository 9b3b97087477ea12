namespace Kelmo.Games.HistoriaNaama2;

/// <summary>The way through the hill, from the first gate to the river.</summary>
static class GameScene
{
    const float HandAfter = 3.5f;

    /// <summary>Where a rock in front stands in the lower right corner while a phase is played.</summary>
    const float RockAt = 940;

    /// <summary>Not where there is a pit in the way: one has to see it.</summary>
    static readonly int[] rocksIn = [1, 2, 3, 5];

    static readonly Func<SceneObject>[] phases = [BearPhase.Build, DoorsPhase.Build, TankPhase.Build, SnakesPhase.Build, RiverPhase.Build, RocksPhase.Build];

    public static void Build(Scene scene)
    {
        SceneObject naaman = HN2_Player.Build(Hill.StartOf(HN2_GameManager.currentLevel));
        SceneObject[] all = [.. phases.Select((build, i) => build())];
        for (int i = 0; i < all.Length; i++)
        {
            all[i].X = i * Hill.Phase;
            all[i].Active = i + 1 == HN2_GameManager.currentLevel;
            all[i].IsFarOff = !all[i].Active;
        }
        SceneObject[] rooms = [.. Caves.All.Select((room, i) => new Prop(room, at: (i * Hill.Phase - Hill.Behind + Hill.Phase / 2, 0)))];
        SceneObject river = River();
        for (int i = 0; i < rooms.Length; i++) rooms[i].IsFarOff = i > HN2_GameManager.currentLevel;
        river.IsFarOff = HN2_GameManager.currentLevel < Hill.Phases;
        HeartRow hearts = TopRow.Hearts(HN2_GameManager.MostLifes);
        HN2_GameManager game = null!;
        var lost = new LosePanels(again: () => game.GoToScene("Game"), leave: () => game.GoToScene("Menu"), anew: () =>
        {
            HN2_GameManager.Reset();
            game.GoToScene("Game");
        });
        var won = new EndPanel(Texts.Get("won"), Texts.Get("won.text"), next: () => game.GoToScene("Victory"),
            shows: EndPanel.Window(new Prop(Scenery.Jordan, at: (0, 20), scale: 0.5f), new Person(Cast.Naaman, at: (-150, -92), scale: 0.86f, Gesture.Cheer)));
        game = new HN2_GameManager { allFases = [.. all.Select(it => it.Get<HN2_FaseManager>())], player = naaman.Get<HN2_Player>(), lifesImage = hearts, youLosePanel = lost, youWinGamePanel = won };
        scene.Add(
            new SceneObject("Game") { game, new HN2_CameraFollow(naaman) },
            new SceneObject("Hill", order: -20) { rooms, river },
            new SceneObject("Phases") { all },
            naaman,
            new SceneObject("In front", order: 50) { rocksIn.Select(phase => Foreground.Past(Hill.StartOf(phase).X + RockAt, Front.Rock, Daylight.Dusk, size: 0.3f, scale: 1)) },
            new SceneObject("Help", order: 60) { FirstSlide(game) },
            new Canvas { TopRow.Pause("Game"), hearts, lost, won });
    }

    static SceneObject River() => new("River", at: (Hill.Phases * Hill.Phase - Hill.Behind + 640, 0))
    {
        new Prop(Scenery.Jordan), new Prop(Caves.WayOut, at: (-640, 0)),
        new SceneObject("Bank", at: (-640 + Hill.Behind + 60, Hill.Ground + 70), tag: HN2_Player.Finish) { new CircleCollider(30) { IsSolid = false } },
    };

    /// <summary>What is dragged and not tapped has to be seen once. The door is left to the child.</summary>
    static IdleHelp FirstSlide(HN2_GameManager game)
    {
        SceneObject gate = game.allFases[0].Object.Child("Trapdoor")!;
        return new IdleHelp(() => new PointingHand(gate.WorldPosition, gate.WorldPosition - new Vector2(gate.Get<HN2_GateDragBehaviour>().Way, 0)) { Drags = true, IsSlow = true }, HandAfter)
        {
            Runs = () => HN2_GameManager.currentLevel == 1 && gate.Alive() && gate.Get<HN2_GateDragBehaviour>().CanMove,
        };
    }
}
