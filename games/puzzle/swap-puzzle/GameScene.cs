/*
 * Builds the playing scene and joins its parts. Taps and drops on pieces go to the level
 * controller, which keeps the choice, while the check button asks the current board for its wrong
 * pieces. With none wrong the painter cheers and the UI shows the victory panel; otherwise the
 * mistakes are shown and the goal picture comes near. The panel's next button leads through GoOn
 * to the following board.
 */
namespace Kelmo.Games.DeusDesconhecido2;

/// <summary>The painting on the wall between two columns, and the painter beside it.</summary>
sealed class GameScene
{
    const float People = 1.5f;

    /// <summary>The painting's middle.</summary>
    public static readonly Vector2 Middle = new(0, 4);

    /// <summary>
    /// Boards stand in the order of Painting.All, as the victory panels do, because one level index
    /// has to fit both. All are built at once, but only the first starts active.
    /// </summary>
    readonly TileBoard[] boards = [.. Painting.All.Select((painting, i) =>
        new TileBoard(painting.Whole, Painting.Columns, painting.Rows, rim: 4) { Active = i == 0, IsFarOff = i > 0 })];
    readonly SceneObject chosen = new Prop(Pictures.Chosen, name: "Chosen", active: false), painter;
    readonly Painter who;
    readonly DD2_LevelController level;
    readonly DD2_UIController ui;
    readonly CheckButton check;

    GameScene()
    {
        painter = Painter.Build((-530, Colonnade.Ground - 30), People, out who);
        foreach (TileBoard board in boards) board.Add(new Goal(board.Whole));
        // Comes before the loop, since Drawn receives the level itself and not a way to look it up
        // later.
        level = new() { levels = boards, chosen = chosen };
        foreach (Tile piece in Pieces)
        {
            piece.Object.Add(new Tap(() => level.PressedPiece(piece)));
            piece.Object.Add(new Drawn(piece, level));
        }
        ui = new()
        {
            tutorialGO = DD2_Tutorial.Build(CloseTutorial),
            victoryGO = [.. Painting.All.Select(painting => VictoryPanel.Build(painting, next: GoOn, leave: Quit))],
        };
        // Has to follow ui: Check binds ui.Win at once, whereas its lambdas read their fields only
        // when they are called.
        check = Check();
    }

    bool IsPlaying => DD2_GameManager.instance.isPlaying && !ui.tutorialGO.Active;

    IEnumerable<Tile> Pieces => boards.SelectMany(board => board.Tiles);

    public static void Build(Scene scene) => scene.Add(new GameScene().All());

    SceneObject[] All() =>
    [
        Colonnade.Build(),
        new("Painting", at: Middle) { new Prop(Pictures.Frame), boards, chosen },
        painter,
        new Canvas
        {
            ui, level,
            TopRow.Pause(ui.PauseGame),
            check,
            new SceneObject("Hint", order: 5)
            {
                new IdleHelp(() => new PointingHand(level.Next!.Object.WorldPosition), patience: 3) { Runs = () => IsPlaying && Led.Now && level.Next is not null },
                IdleHelp.HowToChoose(Free(), () => IsPlaying && !Led.Now),
            },
            new SceneObject("Panels", order: 20) { ui.tutorialGO, ui.victoryGO, ui.MakePausePanel() },
        },
    ];

    /// <summary>All that can be tapped: once a piece is chosen, one of the others.</summary>
    IEnumerable<SceneObject> Free()
    {
        // Runs afresh at each enumeration, so it follows the current board and choice although
        // Free() is called once.
        foreach (Tile piece in level.Board.Tiles)
            if (!level.IsChosen(piece)) yield return piece.Object;
        if (level.CanVerify) yield return check;
    }

    CheckButton Check() => new(() => level.Board.Wrong, Place.BottomRight(84, 92))
    {
        Comes = () => IsPlaying,
        Runs = () => level.CanVerify, Beckons = () => level.CanVerify && !level.Board.Wrong.Any(), ComingHome = 0,
        OnJudged = wrong => Judge(isWhole: wrong.Count == 0), OnRight = ui.Win, OnWrong = _ => Compare(),
    };

    /// <summary>Everybody may look whole and still stand in the wrong place.</summary>
    void Compare()
    {
        level.PlayOn();
        // Single throws unless the board has exactly one Goal; the constructor gives it that one.
        level.Board.Children.OfType<Goal>().Single().Show();
    }

    void Judge(bool isWhole)
    {
        if (isWhole)
        {
            who.Cheer(true);
            return;
        }
        level.ShowMistakes();
        who.Slap();
    }

    void CloseTutorial() => ui.CloseTutorial();

    void Quit() => ui.QuitGame();

    void GoOn()
    {
        who.Cheer(false);
        ui.CloseVictory();
    }
}
