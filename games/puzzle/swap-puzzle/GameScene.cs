namespace Kelmo.Games.DeusDesconhecido2;

/// <summary>The painting on the wall between two columns; the painter at its left, and at its right somebody who reads.</summary>
static class GameScene
{
    const float People = 1.22f, TickY = -288;

    /// <summary>The painting's middle.</summary>
    public static readonly Vector2 Middle = new(0, 44);

    public static void Build(Scene scene)
    {
        TileBoard[] boards = [.. Paintings.All.Select((painting, i) => new TileBoard(painting, Paintings.Columns, Paintings.Rows, Material.Plaster, rim: 3) { Active = i == 0, IsFarOff = i > 0 })];
        var chosen = new Prop(Pictures.Chosen, name: "Chosen", active: false);
        var level = new DD2_LevelController { levels = boards, chosen = chosen };
        foreach (Tile piece in boards.SelectMany(board => board.Tiles))
        {
            piece.Object.Add(new Tap(() => level.PressedPiece(piece)));
            piece.Object.Add(new Drawn(piece, level));
        }

        DD2_UIController ui = null!;
        SceneObject painter = Painter.Build((-546, Colonnade.Ground - 22), People, out Painter who);
        ui = new DD2_UIController
        {
            tutorialGO = DD2_Tutorial.Build(close: () => ui.CloseTutorial()),
            victoryGO = [.. boards.Select((board, i) => VictoryPanel.Build(board.Whole, Paintings.WordsOf(i), next: () =>
            {
                who.Cheer(false);
                ui.CloseVictory();
            }, leave: () => ui.QuitGame()))],
        };
        scene.Add(
            Colonnade.Build(out _, out SceneObject right),
            new SceneObject("Painting", at: Middle) { new Prop(Pictures.Frame), boards, chosen },
            painter, Reader.Build(People, from: 760, to: 760, right),
            new Prop(Pictures.Pots, at: (-262, -455)), new Prop(Pictures.MorePots, at: (262, -455)),
            new Canvas
            {
                ui, level,
                TopRow.Pause(ui.PauseGame),
                new CheckButton(() => level.Board.Wrong, at: (0, TickY))
                {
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
