namespace Kelmo.Games.DeusDesconhecido1;

/// <summary>One mosaic in the middle of the floor, bowls of stones in front.</summary>
static class LevelScene
{
    const float Joint = 5;

    static readonly Vector2 middle = new(0, 48);

    public static void Build(Scene scene, int level)
    {
        Mosaic mosaic = Mosaic.All[level];
        var board = new TileBoard(mosaic.Plain, mosaic.Columns, mosaic.Rows, Material.Mosaic, rim: Joint);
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
        scene.Add(
            new SceneObject("Mosaic", at: middle) { frame, board, game.fullImage },
            Floor.Bowl(0, (-520, -334)), Floor.Bowl(1, (516, -338)),
            new Canvas
            {
                game,
                TopRow.Pause(() => Dravon.Mekto.UI.PauseModal.Show(null)),
                new SceneObject("Help", at: Place.TopRight(60, 58)) { new RoundButton(Icon.Help, Plum, game.DisplayTutorial, radius: 44) },
                new CheckButton(() => game.Wrong, at: (0, -288))
                {
                    Comes = () => game.IsPlaying && game.HasTurned, Runs = () => game.CanCheck, Beckons = () => game.CanCheck && !game.Wrong.Any(), Looking = 3, ComingHome = 0,
                    Mark = _ => { }, OnJudged = game.ClickCheckButton,
                },
                new SceneObject("Hint", order: 5) { IdleHelp.HowToChoose(pieces.Select(piece => piece.Object), () => game.CanCheck && game.Wrong.Any()) },
                game.textHolder, game.continuarButton, game.tutorialCanvas,
            });
    }
}
