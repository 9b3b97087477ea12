/*
 * Puts together the scene in which one picture is solved. Build reads the chosen week, stage and
 * size from static state, so these must be set before it runs. It makes places and pieces from the
 * same grid and hands both to the controller. The game manager gets the controller, the won key
 * and the final picture, and in turn gives its state and callbacks to the help, the final picture
 * and the pause button.
 */
namespace Kelmo.Games.TesouroCeu;

/// <summary>The picture lies on a cloud, its pieces beside it; the key to win swings on the left.</summary>
static class JigsawScene
{
    static readonly Vector2 board = new(-142, 0), key = new(-570, 205);

    /// <summary>Where loose pieces lie, and those who are glad when none is left.</summary>
    static readonly Area tray = Area.Of(new(392, 690), new(436, 0));

    /// <summary>So that no two games of different weeks are the same scene.</summary>
    public static string Name => NameOf((int)AppController.SELECTED_WEEK);

    public static string NameOf(int theme) => $"Class_{theme}";

    public static void Build(Scene scene)
    {
        Week week = Week.Now;
        GameDifficulty size = TesouroManager.DifficultLevel;
        StoryPicture story = week.Current;
        // Starts working out the piece numbers on another thread. They are lazy, so a drop that
        // comes before they are ready waits for them instead of computing them again.
        story.Prepare(size);
        int side = Jigsaw.Side(size);
        var voice = new SpokenText();
        var onlookers = new Onlookers([new(320, -310), new(510, -310)], scale: 1.6f, Gesture.Cheer) { Active = false, IsFarOff = true };
        // MidY is negated because parts are measured downwards and the scene upwards: a part with
        // its middle at (100, 50) lands at (-42, -50).
        SceneObject[] places = [.. PictureParts.Places(story.Whole, side, side).Select((place, i) => new SceneObject($"Place {i}", at: board + new Vector2(place.MidX, -place.MidY))
        {
            new DropPlace(piece => story.Numbers(size)[i] == story.Numbers(size)[piece.Get<PuzzlePiece>().PieceID]), new TapArea(place.Width, place.Height) { Touchable = false },
        })];
        SceneObject[] pieces = [.. Jigsaw.Cut(story.Whole, side).Select((picture, i) => new SceneObject($"Piece {i}", at: places[i].Position)
        {
            new PuzzlePiece { PieceID = i }, new Image(picture) { Touchable = true },
        })];
        var middle = new SceneObject("Middle", at: board + new Vector2(12, 12));     // the hand shows that pieces go into the picture, not where
        var controller = new PuzzlePiecesController { pieces = pieces, places = places, tray = tray };
        var won = new WonKey(TesouroManager.CurrentStage, from: key);
        var manager = new TesouroGameManager { piecesController = controller, voice = voice, m_winKeyObjectAnimation = won };
        // It is fully visible after a sixth of the 2.2 seconds, largest at a quarter (1.05) and
        // back to its own size at half. Then it rests until OnComplete.
        var whole = new SceneObject("Whole", at: board, active: false, order: 30)
        {
            new Image(Pictures.Framed(story.Whole)), new SceneObject("Stars") { Particles.Sparkle(StoryPicture.Size, 26, Bursts.Star) },
            new TweenPlayer("Whole", 2.2f, (it, t) => (it.Alpha, it.Scale) = (MathF.Min(1, t * 6), new Vector2(1 + 0.05f * MathF.Sin(MathF.PI * MathF.Min(1, t * 2)))), Ease.Linear) { PlaysWhenShown = true, OnComplete = manager.OnFinishWinAnimation },
            new WhenShown(() =>
            {
                onlookers.Active = true;
                onlookers.Cheer();
            }),
        };
        whole.IsFarOff = true;
        // Set only now: the picture's animation takes a callback of the manager, so the manager
        // has to exist first.
        manager.m_finalImageAnimation = whole;
        scene.Add(
            new SceneObject("Jigsaw") { controller, manager, voice, new BackgroundMusic(week.Music, StageSelectionController.MusicVolume) },
            new Prop(Pictures.Hall.In(week.Light)),
            new Prop(Pictures.CloudTable[week.Light], at: (60, 0)),
            new Prop(Jigsaw.Plan(story.Whole, side), at: board) { IsFarOff = true },
            new SceneObject("Places") { places },
            new SceneObject("Key", at: key) { new Sway(7, 2.6f), new Prop(Pictures.KeyTo(TesouroManager.CurrentStage)) },
            onlookers,
            new SceneObject("Pieces") { pieces },
            whole, won,
            middle, new SceneObject("Help", order: 5) { IdleHelp.HowToDrag(pieces, [middle], () => manager.IsRunning, first: 5) },
            new Clouds(opens: true),
            new Canvas { TopRow.Pause(manager.OnPauseClicked) });
    }
}
