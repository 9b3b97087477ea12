namespace Kelmo.Games.FiguraMaluca;

/// <summary>The week's board: drums or televisions in the middle of the shop's window, the five toys on its shelves.</summary>
static class BoardScene
{
    /// <summary>Each week has its own.</summary>
    public static string Name => $"FiguraMaluca{AppController.SELECTED_WEEK}";

    public static void Build(Scene scene)
    {
        Week week = Week.Now;
        Row[] rows = Shop.Rows();
        ShelfToy[] shelf = [.. week.Figures.Select((toy, i) => new ShelfToy(toy, i))];
        var (walker, voice) = (new Walker(), new SpokenText());
        var canvas = new Canvas { TopRow.Pause(Name) };
        Board board;
        if (week.HasTelevisions)
        {
            var bar = new ProgressBar(at: new Vector2(-292, -26), width: 560, height: 34) { Angle = 90 };
            board = new PictureController { Rows = rows, Shelf = shelf, Walker = walker, Voice = voice, TimeBar = bar };
            scene.Add([.. Shop.Room(), bar, new Prop(Ui.Seal(Icon.Clock, Plum, 27), at: (-292, 292))]);
        }
        else
        {
            var score = new Label("0", Plate.Style);
            var prize = new Prize(() => Scenes.Find<FM_LevelController>()!.FinishGame());
            board = new FM_LevelController { Rows = rows, Shelf = shelf, Walker = walker, Voice = voice, ScoreText = score, Prize = prize };
            canvas.Add(TopRow.Points(score));
            canvas.Add(prize);
            scene.Add(Shop.Room());
        }
        scene.Add([
            .. Shop.Shelves(), .. Shop.Stack(rows), .. shelf, walker, .. Shop.Onlookers(),
            new SceneObject("Board") { board, voice },
            new SceneObject("Help", order: 5) { IdleHelp.HowToChoose(rows, () => board.TakesTaps) },
            canvas]);
    }
}
