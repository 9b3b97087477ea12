/*
 * Builds the playing scene in one pass and wires it to a single AV_GameManager. Build first makes
 * the boards, crates, stream, jar and question crate as locals, then creates the manager from
 * them, then adds everything to the scene. The parts reach the manager through lambdas over the
 * local game, so those lambdas may run only once it is assigned. Board turns a PipePlan into
 * places with fixed lead pipes around them, Crate makes a stock with its sample pipe, and Spawn
 * makes the pipe that a crate hands out.
 */
namespace TransformaAguaEmVinho;

/// <summary>
/// The wall of the courtyard: from the left comes the water, in the middle is the board, on its right the jar that is to be filled, and
/// at the edge the crates with pipes.
/// </summary>
static class GameScene
{
    /// <summary>The pipe over the jar; each board ends there, and begins below the window.</summary>
    const float JarX = 214, Top = 236, Wide = 570, High = 400, LargestCell = 190;

    const float Floor = -350, CrateStep = 278, TurnRadius = 54;

    /// <summary>
    /// A kind's index here sets where its crate stands and which entry of stocks belongs to it, as
    /// Spawn looks it up by that index.
    /// </summary>
    static readonly PieceType[] kinds = [PieceType.LR, PieceType.TR, PieceType.LTR, PieceType.LTRB];

    public static void Build(Scene scene)
    {
        // Null until the manager is built below. The lambdas capture the variable and not its
        // value, so they see the later assignment; one that ran during building would meet null.
        AV_GameManager game = null!;
        bool IsRunning() => game.IsRunning;
        SceneObject hand = new("Pipes", order: 1);
        AV_PieceHudBehaviour[] stocks = null!;
        AV_PuzzlePiecePlaces[] boards = [.. PipePlan.Read("boards.txt", source: Sides.Left, goal: Sides.Right).Select((plan, number) => Board(plan, number, () => game.OnDropCorrectPiece()))];
        // Two columns, two rows by integer division: i = 1 stands at (554, -24), i = 2 at (394,
        // 254).
        SceneObject[] crates = [.. kinds.Select((kind, i) => Crate(kind, at: (394 + i % 2 * 160, i / 2 * CrateStep - 24), hand, () => Spawn(kind)))];
        stocks = [.. crates.Select(crate => crate.Get<AV_PieceHudBehaviour>())];
        SceneObject stream = new("Stream", at: (JarX, -122), active: false) { new Particles(Bursts.Drop) { Rate = 60, Room = new Vector2(60, 0), Speed = 240, Spread = 100, Gravity = new Vector2(0, -600), Seconds = 0.6f } };
        SceneObject endWater = new Prop(Pictures.JarWater, active: false);
        // The small jars in the courtyard take the numbers 1 to ALL_LEVELS, so this number lies
        // just above theirs.
        var pot = new AV_PotBehaviour(AV_Manager.ALL_LEVELS + 1, endWater);
        var question = new QuestionCrate(crates);
        var water = new WaterWay();
        var win = new AV_WinLevelAnimation(stream);
        game = new AV_GameManager
        {
            m_piecePlaces = boards, m_hudPiecesController = new AV_HudPieceController { m_pieces = stocks }, m_winAnimation = win, m_endPotBehaviour = pot, Crate = question, Water = water, Pipes = hand,
        };
        var shelf = new SceneObject("Stock") { crates };
        shelf.Add(new EachFrame(() =>
        {
            shelf.Deaf = !game.IsRunning;
            shelf.Alpha = Smooth.Approach(shelf.Alpha, question.Object.Active ? 0 : 1, perSecond: 8);   // first the question
        }));
        scene.Add(
            new SceneObject("Game") { game, game.m_hudPiecesController, water, win, new BackgroundMusic(MenuScene.Music) },
            new Prop(Pictures.Courtyard),
            Courtyard.Window(() => AV_Manager.LevelToPlay),
            Courtyard.Master(() => stream.Active),
            Courtyard.Jars(),
            new SceneObject("Wall") { boards.Select(board => board.Object) },
            new SceneObject("Jar", at: (JarX, Floor), scale: 1.8f) { pot, new Prop(Pictures.Jar), new Prop(Pictures.Wish), endWater },
            stream,
            new SceneObject("Leaks") { new Leaks(() => game.m_gameState == AV_GameManager.GameState.Quiz || game.IsRunning ? game.m_currentPiecePlaces : null) },
            shelf,
            hand,
            new SceneObject("Question crate", at: (474, 52), active: false) { question, new Beckon(), new Image(Pictures.QuestionCrate) { Touchable = true } },
            FirstSteps.Show(game, stocks),
            new Canvas { TopRow.Pause("AV_Game"), new SceneObject("Doubt", Place.TopLeft(166, 58)) { new RoundButton(Icon.Help, Plum, () => game.OnDoubtClick(), radius: 44) } });

        // As large as on the wall, and turned like the sample on its crate.
        SceneObject Spawn(PieceType kind)
        {
            // Looked up at the moment of spawning, so the pipe copies the sides its sample has
            // open now, after any turns.
            AV_PieceHudBehaviour stock = stocks[Array.IndexOf(kinds, kind)];
            var pipe = new Pipe(stock.m_pieceToRotate.Open, Pictures.Copper);
            // Takes the scale of the current board, which differs with the size of its plan;
            // without a current board it is 1. The reach of the drag grows with it, to half a
            // pipe.
            float size = game.m_currentPiecePlaces?.Object.Scale.X ?? 1;
            return new SceneObject($"Pipe {kind}", scale: size)
            {
                new AV_PuzzlePiece(kind, pipe), pipe,
                new DragPiece { canLeave = true, runs = IsRunning, reach = Things.PipeLength * size / 2, onTaken = game.OnDropCorrectPiece },
                new Tap(() =>
                {
                    pipe.ShakePosition(8, 0.4f);                      // one that lies on the wall can't be turned
                    stock.ShowHowToTurn();
                }),
            };
        }
    }

    /// <summary>
    /// Lays out one board, inactive at first. Inside it one place measures a whole pipe length, and
    /// the scale of the root shrinks that to the cell size. The plan needs an 'S' and an 'E', or
    /// InitialPiece or LastPiece stays null.
    /// </summary>
    static AV_PuzzlePiecePlaces Board(PipePlan plan, int number, Action changed)
    {
        const float Length = Things.PipeLength;
        // The tightest of three limits wins: 3 columns and 2 rows allow 190 and 200, so the cell
        // is 190; 4 columns and 3 rows allow 142.5 and 133.3, so it is 133.3.
        float cell = MathF.Min(LargestCell, MathF.Min(Wide / plan.Columns, High / plan.Rows));
        // The last column stands beside the pipe over the jar.
        var all = new SceneObject($"Board {number + 1}", at: (JarX, Top - cell / 2), scale: cell / Length, active: false);
        var places = new List<AV_PuzzlePiecePlace>();
        Pipe initial = null!, last = null!;
        var outlet = new List<Pipe>();
        foreach ((int X, int Y) at in plan.Places)
        {
            // Columns count from 0, so the last one lies one pipe length left of the root and
            // leaves x = 0 to the outlet. Rows go downwards from y = 0.
            Vector2 middle = new Vector2(at.X - plan.Columns, -at.Y) * Length;
            if (plan[at] == '#') continue;                            // simply wall
            // Taking a pipe off a place reports to the manager just as laying one does, through
            // the same OnDropCorrectPiece.
            var drop = new DropPlace { takesAll = true, onLeft = _ => changed() };
            var place = new AV_PuzzlePiecePlace(at.Y, at.X, drop) { IsInitial = plan[at] == 'S', IsEnd = plan[at] == 'E' };
            places.Add(place);
            all.Add(new SceneObject(place.Name, middle) { place, drop, new Image(Pictures.Place) });
            // Lead pipes run leftwards from the start until one would lie wholly beyond x = -660
            // on the wall. With 3 columns and a cell of 190 their right ends come to -451, -641
            // and -831, so two are laid.
            if (place.IsInitial)
                for (float x = middle.X - Length; (x + Length / 2) * cell / Length + JarX > -660; x -= Length)
                {
                    var pipe = new Pipe(Sides.Left | Sides.Right, Pictures.Lead, at: (x, middle.Y)) { Water = 1 };
                    // The loop moves away from the board, so the first pipe made is the one that
                    // touches the start place.
                    initial ??= pipe;
                    all.Add(pipe);
                }
            if (place.IsEnd)
            {
                // Goes down from the row of the end place while a pipe's middle is above -170.
                // With a cell of 190 and the end in the top row the middles are 141, -49 and -239,
                // so two are laid; the first one bends from left to down.
                for (float y = middle.Y; y * cell / Length + Top - cell / 2 > -170; y -= Length)
                    outlet.Add(new Pipe(outlet.Count == 0 ? Sides.Left | Sides.Down : Sides.Up | Sides.Down, Pictures.Lead, at: (0, y)));
                // There is at least one: the rows together are at most 400 high, so even the
                // lowest middle is no deeper than -164 plus half a cell.
                last = outlet[0];
            }
        }
        all.Add(outlet);
        var board = new AV_PuzzlePiecePlaces(plan) { m_piecesPlaces = places, InitialPiece = initial, LastPiece = last, Outlet = outlet };
        all.Add(board);
        return board;
    }

    static SceneObject Crate(PieceType kind, Place at, SceneObject hand, Func<SceneObject> spawn)
    {
        var sample = new Pipe(AV_PuzzlePiece.OpenSidesOf(kind), Pictures.Copper, scale: 0.72f);
        // The button needs the stock and the stock needs the button, so the variable comes first
        // and the button's lambda reads it when pressed.
        AV_PieceHudBehaviour stock = null!;
        var turn = new SceneObject("Turn", at: (0, -126)) { new RoundButton(Icon.Turn, Apricot, () => stock.OnRotatePieceClicked(), radius: TurnRadius) { Sound = null } };
        stock = new AV_PieceHudBehaviour(kind, new Template(spawn), hand) { m_pieceToRotate = sample, TurnButton = turn };
        var count = new Label("", Plate.Style);
        // The label is empty until the stock first calls OnChange.
        stock.OnChange = () => count.Text = $"{stock.Left}";
        return new SceneObject($"Crate {kind}", at) { new Image(Pictures.Crate) { Touchable = true }, stock, sample, new SceneObject("Count", at: (54, 68)) { new Image(Pictures.Tag), count }, turn };
    }
}
