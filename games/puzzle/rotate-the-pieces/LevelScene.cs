namespace Kelmo.Games.DeusDesconhecido1;

/// <summary>One mosaic fills the height of the screen; friends stand beside it.</summary>
static class LevelScene
{
    const float Joint = 5, Ground = -300;

    /// <summary>The mosaic's middle; it is as high as the screen allows.</summary>
    static readonly Vector2 middle = new(0, 36);

    public static void Build(Scene scene, int level)
    {
        Mosaic mosaic = Mosaic.All[level];
        var board = new TileBoard(mosaic.Whole, mosaic.Columns, mosaic.Rows, rim: Joint);
        DD1_GameManager game = null!;
        DD1_PieceBehaviour[] pieces = [.. board.Tiles.Select(tile => new DD1_PieceBehaviour
        {
            turn = new QuarterTurn { Runs = () => game.IsPlaying, OnTurned = () => game.HasTurned = true }, redOutline = new Prop(Pictures.RedOutline, name: "Red outline", active: false),
        })];
        foreach (var (tile, piece) in board.Tiles.Zip(pieces))
        {
            tile.Object.Add(piece);
            tile.Object.Add(piece.turn);
            tile.Object.Add(piece.redOutline);
        }

        SceneObject hero = mosaic.Hero(), frame = new Prop(Pictures.FrameOf(mosaic), name: "Frame");
        bool isLast = level + 1 == Mosaic.All.Count;
        string words = Texts.Get($"told.{level + 1}");
        game = new DD1_GameManager
        {
            allPieces = pieces, hero = hero, leaves = mosaic.Leaves,
            fullImage = new SceneObject("Whole", active: false) { IsFarOff = true },
            textHolder = new PaperRoll(Place.Bottom(92), scale: 0.86f) { new SpokenText(words), new SceneObject("Text") { new Label(Ui.InEvenLines(words, Pictures.Reading), Pictures.Reading) } },
            continuarButton = new WayOn(() => (isLast ? game.Congratulations : (Action)game.ClickContinue)(), WayOn.Corner),
            tutorialCanvas = DD1_TutorialManager.OverGame(),
        };
        (game.textHolder.Active, game.continuarButton.Active) = (false, false);
        game.fullImage.Add([new Prop(mosaic.Empty), hero, new SceneObject("Stars") { Particles.Sparkle(new(mosaic.Columns * Mosaic.Side, mosaic.Rows * Mosaic.Side), 10, Bursts.Star) }]);
        float size = mosaic.Columns > 3 ? 1.06f : 1.22f, room = 620 - mosaic.Columns * Mosaic.Side / 2 * size, beside = 640 - room / 2, friend = MathF.Max(1.15f, room / 180);
        scene.Add(
            new Person(Cast.Kiro, at: (-beside, Ground), scale: friend), new Person(Cast.Damaris with { Mood = Mood.Happy }, at: (beside, Ground), scale: friend),
            new SceneObject("Mosaic", at: middle, scale: size) { frame, board, game.fullImage },
            new Canvas
            {
                game,
                TopRow.Pause(() => Dravon.Mekto.UI.PauseModal.Show(null)),
                new SceneObject("Help", at: Place.TopRight(60, 58)) { new RoundButton(Icon.Help, Plum, game.DisplayTutorial, radius: 44) },
                new CheckButton(() => game.Wrong, at: (566, -284))
                {
                    Comes = () => game.IsPlaying && game.HasTurned, Runs = () => game.CanCheck, Beckons = () => game.CanCheck && !game.Wrong.Any(), Looking = 3, ComingHome = 0,
                    Mark = _ => { }, OnJudged = game.ClickCheckButton,
                },
                new SceneObject("Hint", order: 5) { IdleHelp.HowToChoose(pieces.Select(piece => piece.Object), () => game.CanCheck && game.Wrong.Any()) },
                game.textHolder, game.continuarButton, game.tutorialCanvas,
            });
    }
}
