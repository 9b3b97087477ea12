namespace Kelmo.Games.FiguraMaluca;

/// <summary>The week's board: drums or televisions in the middle of the land, the five toys beside them.</summary>
static class BoardScene
{
    /// <summary>Each week has its own.</summary>
    public static string Name => $"FiguraMaluca{AppController.SELECTED_WEEK}";

    public static void Build(Scene scene)
    {
        Week week = Week.Now;
        Row[] rows = Fair.Rows();
        WaitingToy[] waiting = [.. week.Figures.Select((toy, i) => new WaitingToy(toy, i))];
        var (walker, voice) = (new Walker(), new SpokenText());
        var canvas = new Canvas { TopRow.Pause(Name) };
        Board board;
        if (week.HasTelevisions)
        {
            var bar = new ProgressBar(at: new Vector2(-292, -26), width: 560, height: 34) { Angle = 90 };
            board = new PictureController { Rows = rows, Waiting = waiting, Walker = walker, Voice = voice, TimeBar = bar };
            scene.Add([.. Fair.Land(), bar, new Prop(Ui.Seal(Icon.Clock, Plum, 27), at: (-292, 292))]);
        }
        else
        {
            var score = new Label("0", Plate.Style);
            var prize = new Prize(() => Scenes.Find<FM_LevelController>()!.FinishGame());
            board = new FM_LevelController { Rows = rows, Waiting = waiting, Walker = walker, Voice = voice, ScoreText = score, Prize = prize };
            canvas.Add(TopRow.Points(score));
            canvas.Add(prize);
            scene.Add(Fair.Land());
        }
        scene.Add([
            .. Fair.Stack(rows), .. waiting, walker,
            new SceneObject("Board") { board, voice },
            new SceneObject("Help", order: 5) { IdleHelp.HowToChoose(rows, () => board.TakesTaps) },
            canvas]);
    }
}
