namespace Kelmo.Games.TesouroCeu;

/// <summary>The picture lies on a cloud, its pieces beside it; the key to win swings on the left.</summary>
static class JigsawScene
{
    static readonly Vector2 middle = new(-142, 0), hook = new(-584, 200);

    /// <summary>Where loose pieces lie, seen from the picture's middle. When none is left, people are glad there.</summary>
    static readonly Area tray = Area.Of(new(378, 676), new(587, 0));

    const float TrayAway = 440;

    public static string Name => NameOf((int)AppController.SELECTED_WEEK);

    public static string NameOf(int theme) => $"Class_{theme}";

    public static void Build(Scene scene)
    {
        Week week = Week.Now;
        var board = new Board(week.Current, TesouroManager.DifficultLevel, middle);
        var onlookers = new Onlookers([new(340, -310), new(525, -310)], scale: 1.5f, Gesture.Cheer) { Active = false, IsFarOff = true };
        var velvet = new Prop(Pictures.Tray, at: (436 + TrayAway, 0), name: "Tray");
        var manager = new TesouroGameManager
        {
            voice = new SpokenText(), m_winKeyObjectAnimation = new WonKey(TesouroManager.CurrentStage, hook),
            piecesController = new PuzzlePiecesController { pieces = board.Pieces, places = board.Places, tray = tray },
        };
        manager.m_finalImageAnimation = new WholePicture(week.Current, middle, () =>
        {
            velvet.FadeTo(0, 0.3f);
            onlookers.Active = true;
            onlookers.Cheer();
        }, manager.OnFinishWinAnimation);
        velvet.Later(PuzzlePiecesController.Seen - 0.4f, () => velvet.SlideTo(new Vector2(436, 0), 0.4f, Ease.OutQuad));      // nothing lies on it before
        scene.Add(
            new SceneObject("Jigsaw") { manager, manager.piecesController, manager.voice, new BackgroundMusic(week.Music, StageSelectionController.MusicVolume) },
            new Prop(Pictures.Hall.In(week.Light)),
            new Prop(Pictures.CloudTable[week.Light], at: middle), velvet,
            onlookers, board,
            new SceneObject("Key", at: hook) { new Sway(5, 2.6f), new Prop(Pictures.KeyTo(TesouroManager.CurrentStage), scale: 0.62f) },
            manager.m_finalImageAnimation, manager.m_winKeyObjectAnimation,
            new SceneObject("Help", order: 5) { IdleHelp.HowToDrag(board.Pieces, board.Places, () => manager.IsRunning, first: 3.5f) },
            new Clouds(opens: true),
            new Canvas { TopRow.Pause(manager.OnPauseClicked) });
    }
}
