namespace TransformaAguaEmVinho;

/// <summary>
/// The wall of the courtyard: from the left comes the water, in the middle is the board, on its right the jar that is to be filled, and
/// at the edge the crates with pipes.
/// </summary>
sealed class GameScene
{
    const float Floor = -350, CrateStep = 278;

    static readonly PieceType[] kinds = [PieceType.LR, PieceType.TR, PieceType.LTR, PieceType.LTRB];

    readonly AudioClip misses = Sounds.Effect("boing");
    readonly SceneObject pipes = new("Pipes", order: 1), jarWater = new Prop(Pictures.JarWater, active: false), stream = Stream();
    readonly Crate[] crates;
    readonly QuestionCrate question;
    readonly AV_GameManager game;
    readonly SceneObject doubt;

    GameScene()
    {
        crates = [.. kinds.Select((kind, i) => new Crate(kind, at: (394 + i % 2 * 160, i / 2 * CrateStep - 24), pipes, Spawn))];
        question = new(crates);
        game = new()
        {
            m_piecePlaces = [.. PipePlan.Read("boards.txt", source: Sides.Left, goal: Sides.Right).Select((plan, i) => new Board(plan, i, Changed).OnWall())],
            m_hudPiecesController = new() { m_pieces = [.. crates.Select(crate => crate.Stock)] },
            m_winAnimation = new(stream), m_endPotBehaviour = new(AV_Manager.ALL_LEVELS + 1, jarWater),
            Crate = question, Water = new(), Pipes = pipes,
        };
        doubt = new("Doubt", Place.TopLeft(166, 58)) { new RoundButton(Icon.Help, Plum, game.OnDoubtClick, radius: 44) };
    }

    public static void Build(Scene scene) => scene.Add(new GameScene().All());

    SceneObject[] All() =>
    [
        new("Game") { game, game.m_hudPiecesController, game.Water, game.m_winAnimation, new BackgroundMusic(MenuScene.Music) },
        new Prop(Pictures.Courtyard),
        Courtyard.Window(() => AV_Manager.LevelToPlay),
        Courtyard.Master(() => stream.Active),
        Courtyard.Jars(),
        new("Wall") { game.m_piecePlaces.Select(board => board.Object) },
        new("Jar", at: (Board.JarX, Floor), scale: 1.8f) { game.m_endPotBehaviour, new Prop(Pictures.Jar), new Prop(Pictures.Wish), jarWater },
        stream,
        new("Leaks") { new Leaks(() => game.m_gameState == AV_GameManager.GameState.Quiz || game.IsRunning ? game.m_currentPiecePlaces : null) },
        Stock(),
        pipes,
        new("Question crate", at: (474, 52), active: false) { question, new Beckon(), new Image(Pictures.QuestionCrate) { Touchable = true } },
        FirstSteps.Show(game, game.m_hudPiecesController.m_pieces, doubt),
        new Canvas
        {
            TopRow.Pause("AV_Game"),
            doubt,
        },
    ];

    static SceneObject Stream() => new("Stream", at: (Board.JarX, -122), active: false)
    {
        new Particles(Bursts.Drop) { Rate = 60, Room = new Vector2(60, 0), Speed = 240, Spread = 100, Gravity = new Vector2(0, -600), Seconds = 0.6f },
    };

    /// <summary>First comes the question, then the stock.</summary>
    SceneObject Stock()
    {
        var stock = new SceneObject("Stock") { crates };
        stock.Alpha = 0;
        stock.Add(new EachFrame(() =>
        {
            stock.Deaf = !game.IsRunning;
            stock.Alpha = Smooth.Approach(stock.Alpha, question.Object.Active || game.m_currentPiecePlaces is null ? 0 : 1, perSecond: 8);
        }));
        return stock;
    }

    /// <summary>As large as on the wall, and turned like the sample on its crate.</summary>
    SceneObject Spawn(Crate crate)
    {
        AV_PieceHudBehaviour stock = crate.Stock;
        var pipe = new Pipe(stock.m_pieceToRotate.Open, Pictures.Copper);
        float size = game.m_currentPiecePlaces?.Object.Scale.X ?? 1;
        return new($"Pipe {stock.ID}", scale: size)
        {
            new AV_PuzzlePiece(stock.ID, pipe), pipe,
            new DragPiece
            {
                canLeave = true, runs = () => game.IsRunning, reach = Things.PipeLength * size / 2,
                onTaken = Changed, onMissed = () => Miss(pipe.WorldPosition),
            },
            new Tap(() =>
            {
                pipe.ShakePosition(8, 0.4f);                          // one that lies on the wall can't be turned
                stock.ShowHowToTurn();
            }),
        };
    }

    /// <summary>It belongs on the wall; but who puts it back into a crate has made no mistake.</summary>
    void Miss(Vector2 at)
    {
        if (crates.All(crate => !crate.Active || Vector2.Distance(crate.WorldPosition, at) > Crate.Room)) misses.Play();
    }

    void Changed() => game.OnDropCorrectPiece();
}
