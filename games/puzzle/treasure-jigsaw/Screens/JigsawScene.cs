namespace Kelmo.Games.TesouroCeu;

/// <summary>The picture in its frame, its pieces beside it on a cloud, and below them Kiro at the locked chest: he waits for the key.</summary>
static class JigsawScene
{
    const float Ground = -335;

    static readonly Vector2 middle = new(-146, 0), chestAt = new(524, -216), keyAt = new(296, 52);

    /// <summary>Where loose pieces lie, seen from the picture's middle.</summary>
    static readonly Area tray = Area.Of(new(384, 360), new(584, 158));

    public static string Name => NameOf((int)AppController.SELECTED_WEEK);

    public static string NameOf(int theme) => $"Class_{theme}";

    public static void Build(Scene scene)
    {
        Week week = Week.Now;
        var board = new Board(week.Current, TesouroManager.DifficultLevel, middle);
        var kiro = new Person(Cast.Kiro, at: (292, Ground), scale: 1.35f, also: [Gesture.Cheer], facesLeft: false);
        var glad = new Onlookers([new(388, 6), new(532, 6)], scale: 1.3f, Gesture.Cheer) { Active = false, IsFarOff = true };          // where the pieces were
        var cloud = new Prop(Pictures.CloudTable[week.Light], at: (middle.X + tray.Middle.X, tray.Middle.Y), name: "Cloud");
        var manager = new TesouroGameManager
        {
            voice = new SpokenText(), m_winKeyObjectAnimation = new WonKey(TesouroManager.CurrentStage, from: middle, to: keyAt),
            piecesController = new PuzzlePiecesController { pieces = board.Pieces, places = board.Places, tray = tray },
        };
        manager.m_finalImageAnimation = new WholePicture(week.Current, middle, () =>
        {
            kiro.View.Do(Gesture.Cheer);
            glad.Active = true;
            glad.Cheer();
        }, manager.OnFinishWinAnimation);
        scene.Add(
            new SceneObject("Jigsaw")
            {
                manager, manager.piecesController, manager.voice, new BackgroundMusic(week.Music, StageSelectionController.MusicVolume),
            },
            new Prop(Pictures.Hall.In(week.Light)),
            cloud, glad,
            new Chest(at: chestAt, lift: 10, scale: 0.5f),
            new Prop(Pictures.Padlock(TesouroManager.CurrentStage), at: (chestAt.X, chestAt.Y + 16), scale: 0.6f),
            kiro,
            new Prop(Pictures.Frame, at: middle), board,
            manager.m_finalImageAnimation, manager.m_winKeyObjectAnimation,
            new SceneObject("Help", order: 5)
            {
                new Stuck(() => manager.CorrectPieces, () => manager.IsRunning),
                IdleHelp.HowToDrag(board.Pieces, board.Places, () => manager.IsRunning, first: 3.5f, leads: true),
            },
            new Clouds(opens: true),
            new Canvas { TopRow.Pause(manager.OnPauseClicked) });
    }
}
