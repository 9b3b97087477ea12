namespace Kelmo.Games.DeusDesconhecido1;

/// <summary>One mosaic fills the height of the screen; friends stand beside it.</summary>
sealed class LevelScene
{
    const float Joint = 5, Ground = -300;

    /// <summary>The mosaic's middle; it is as high as the screen allows.</summary>
    static readonly Vector2 middle = new(0, 36);

    readonly int level;
    readonly Mosaic mosaic;
    readonly TileBoard board;
    readonly DD1_GameManager game;
    readonly CheckButton check;

    LevelScene(int level)
    {
        this.level = level;
        mosaic = Mosaic.All[level];
        board = new(mosaic.Whole, mosaic.Columns, mosaic.Rows, rim: Joint);
        SceneObject hero = mosaic.Hero();
        game = new()
        {
            allPieces = [.. board.Tiles.Select(Piece)], hero = hero, leaves = mosaic.Leaves,
            fullImage = new SceneObject("Whole", active: false)
            {
                new Prop(mosaic.Empty), hero,
                new SceneObject("Stars") { Particles.Sparkle(new(mosaic.Columns * Mosaic.Side, mosaic.Rows * Mosaic.Side), 10, Bursts.Star) },
            },
            textHolder = Told(), continuarButton = new WayOn(GoOn, WayOn.Corner), tutorialCanvas = DD1_TutorialManager.OverGame(),
        };
        game.fullImage.IsFarOff = true;
        check = Check();
        (game.textHolder.Active, game.continuarButton.Active) = (false, false);
    }

    public static void Build(Scene scene, int level) => scene.Add(new LevelScene(level).All());

    SceneObject[] All() =>
    [
        .. Friends(),
        new("Mosaic", at: middle, scale: Size) { new Prop(Pictures.FrameOf(mosaic), name: "Frame"), board, game.fullImage },
        new Canvas
        {
            game,
            TopRow.Pause(() => Dravon.Mekto.UI.PauseModal.Show(null)),
            new SceneObject("Help", at: Place.TopRight(60, 58)) { new RoundButton(Icon.Help, Plum, game.DisplayTutorial, radius: 44) },
            check,
            new SceneObject("Hint", order: 5)
            {
                new WhenShown(() => Led.Level = level),
                IdleHelp.HowToChoose(Wrong(), () => game.CanCheck && Led.Now, most: 1),
                IdleHelp.HowToChoose([.. board.Tiles.Select(tile => tile.Object), check], () => game.CanCheck && !Led.Now),
            },
            game.textHolder, game.continuarButton, game.tutorialCanvas,
        },
    ];

    /// <summary>For who is led.</summary>
    IEnumerable<SceneObject> Wrong()
    {
        foreach (DD1_PieceBehaviour piece in game.Wrong) yield return piece.Object;
    }

    float Size => mosaic.Columns > 3 ? 1.06f : 1.22f;

    /// <summary>As large as the room beside the mosaic allows.</summary>
    SceneObject[] Friends()
    {
        float room = 620 - mosaic.Columns * Mosaic.Side / 2 * Size, beside = 640 - room / 2, scale = MathF.Max(1.15f, room / 180);
        return [new Person(Cast.Kiro, at: (-beside, Ground), scale), new Person(Cast.Damaris with { Mood = Mood.Happy }, at: (beside, Ground), scale)];
    }

    DD1_PieceBehaviour Piece(Tile tile)
    {
        var piece = new DD1_PieceBehaviour
        {
            turn = new QuarterTurn { Runs = () => game.IsPlaying, OnTurned = () => game.HasTurned = true },
            redOutline = new Prop(Pictures.RedOutline, name: "Red outline", active: false),
        };
        tile.Object.Add(piece);
        tile.Object.Add(piece.turn);
        tile.Object.Add(piece.redOutline);
        return piece;
    }

    PaperRoll Told()
    {
        string words = Texts.Get($"told.{level + 1}");
        return new(Place.Bottom(92), scale: 0.86f)
        {
            new SpokenText(words), new SceneObject("Text") { new Label(Ui.InEvenLines(words, Pictures.Reading), Pictures.Reading) },
        };
    }

    CheckButton Check() => new(() => game.Wrong, at: (566, -284))
    {
        Comes = () => game.IsPlaying && game.HasTurned,
        Runs = () => game.CanCheck, Beckons = () => game.CanCheck && !game.Wrong.Any(), Looking = 3, ComingHome = 0,
        OnJudged = game.ClickCheckButton,
    };

    void GoOn()
    {
        if (level + 1 == Mosaic.All.Count) game.Congratulations();
        else game.ClickContinue();
    }
}
