namespace Kelmo.Games.DeusDesconhecido2;

/// <summary>The painting on the wall between two columns, and the painter beside it.</summary>
static class GameScene
{
    const float People = 1.5f;

    /// <summary>The painting's middle.</summary>
    public static readonly Vector2 Middle = new(0, 4);

    public static void Build(Scene scene)
    {
        TileBoard[] boards = [.. Painting.All.Select((painting, i) => new TileBoard(painting.Whole, Painting.Columns, Painting.Rows, rim: 4) { Active = i == 0, IsFarOff = i > 0 })];
        var chosen = new Prop(Pictures.Chosen, name: "Chosen", active: false);
        var level = new DD2_LevelController { levels = boards, chosen = chosen };
        foreach (Tile piece in boards.SelectMany(board => board.Tiles))
        {
            piece.Object.Add(new Tap(() => level.PressedPiece(piece)));
            piece.Object.Add(new Drawn(piece, level));
        }

        DD2_UIController ui = null!;
        SceneObject painter = Painter.Build((-530, Colonnade.Ground - 30), People, out Painter who);
        ui = new DD2_UIController
        {
            tutorialGO = DD2_Tutorial.Build(close: () => ui.CloseTutorial()),
            victoryGO = [.. Painting.All.Select(painting => VictoryPanel.Build(painting, next: () =>
            {
                who.Cheer(false);
                ui.CloseVictory();
            }, leave: () => ui.QuitGame()))],
        };
        scene.Add(
            Colonnade.Build(),
            new SceneObject("Painting", at: Middle) { new Prop(Pictures.Frame), boards, chosen },
            painter,
            new Canvas
            {
                ui, level,
                TopRow.Pause(ui.PauseGame),
                new CheckButton(() => level.Board.Wrong, Place.BottomRight(84, 92))
                {
                    Comes = () => DD2_GameManager.instance.isPlaying && !ui.tutorialGO.Active,
                    Runs = () => level.CanVerify, Beckons = () => level.CanVerify && !level.Board.Wrong.Any(), ComingHome = 0,
                    OnJudged = wrong =>
                    {
                        if (wrong.Count == 0)
                        {
                            who.Cheer(true);
                            return;
                        }
                        level.ShowMistakes();
                        who.Slap();
                    },
                    OnRight = ui.Win, OnWrong = _ => level.PlayOn(),
                },
                new SceneObject("Hint", order: 5) { IdleHelp.HowToChoose(boards.SelectMany(board => board.Tiles).Select(piece => piece.Object), () => level.CanVerify && !ui.tutorialGO.Active) },
                new SceneObject("Panels", order: 20) { ui.tutorialGO, ui.victoryGO, ui.MakePausePanel() },
            });
    }
}
