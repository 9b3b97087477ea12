/*
 * Builds the gameplay scene: one VJ_GameManager, one steering and one camera, which all the dreams
 * share, with panels, lessons and top row over them. Build limits the level, then the constructor
 * makes stick, steering, lessons, game and dreams in the order in which they need each other, and
 * All lays them out. Mazes stand in the world before the camera, the pairs of pictures on the
 * canvas. How many dreams, lessons and winning panels there are follows from the length of
 * seconds.
 */
namespace Kelmo.Games.SonhosDeJose1;

/// <summary>All eight dreams, one of which is open, and what lies over them.</summary>
sealed class GameScene
{
    /// <summary>Mazes and pictures by turns.</summary>
    static readonly float[] seconds = [90, 180, 120, 180, 120, 180, 120, 180];

    readonly FollowCamera view = new();
    readonly HeartRow hearts = TopRow.Hearts(3);
    readonly Label clock = new("", Plate.Style);
    /// <summary>
    /// Hidden at first. VJ_ControllerManager shows it in each frame in which there is a hero to
    /// steer.
    /// </summary>
    readonly SceneObject cross = new("Cross", at: SteerCross.Corner, active: false);
    readonly SceneObject walk, find;
    readonly VJ_ControllerManager steering;
    readonly VJ_GameManager game;

    GameScene()
    {
        var stick = new SteerCross(Steers.AnyWay);
        cross.Add(new Prop(Pictures.Plate) { Order = -1 });
        // The same stick goes to the steering below, which reads its way from it and switches the
        // whole cross on and off.
        cross.Add(stick);
        steering = new(Sounds.Effect("step")) { moveStick = stick };
        (walk, find) = (Lessons.Walk(Play), Lessons.Find(Play));
        // All mazes share one lesson and all pictures the other, while each dream has a winning
        // panel of its own.
        game = new()
        {
            timerText = clock, seconds = seconds, vidasSceneItem = hearts, tutorials = [.. seconds.Select((_, i) => IsMaze(i) ? walk : find)],
            youLoseTurnPanel = Lost("turn", Why.Heart), youLoseTimePanel = Lost("time", Why.Time), youLoseGamePanel = Lost("lives", Why.Hearts),
            youWinPanel = [.. seconds.Select((_, i) => Won(i + 1))],
            youWinSound = Sounds.Effect("level-up"), wrongWaySound = Sounds.Effect("cow"),
            timeEndSound = Sounds.Effect("time-up"), gameOverSound = Sounds.Effect("harp-down"),
        };
        // Only now, since each dream is handed the finished game, and the mazes the steering as
        // well.
        game.gameplays = [.. seconds.Select((_, i) => Dream(i))];
    }

    public static void Build(Scene scene)
    {
        Camera.HalfHeight = VJ_LabirintoManager.Near;
        // Who pauses right after the last dream may begin it anew.
        VJ_GameManager.currentLevel = Math.Min(VJ_GameManager.currentLevel, VJ_GameManager.Levels);
        World.Current.Camera.PaintInSteps();                          // it comes nearer when a start is chosen
        scene.Add(new GameScene().All());
    }

    SceneObject[] All() =>
    [
        new("Camera") { view }, new("Game") { game, steering },
        .. game.gameplays.Where((_, i) => IsMaze(i)),
        new Canvas("Hud")
        {
            game.gameplays.Where((_, i) => !IsMaze(i)),
            Banks(), cross, new ShownWay(cross, () => steering.currentPlayer?.NextStep ?? default) { Walker = Joseph }, new SceneObject("Lost way")
            {
                new LostWay(Joseph), IdleHelp.HowToChoose([cross], () => Led.Now && steering.currentPlayer is { NextStep: var next } && next == default),
            },
            TopRow.Pause("VidaDeJose_Gameplay"), hearts, TopRow.Clock(clock),
            walk, find, game.youLoseTurnPanel, game.youLoseTimePanel, game.youLoseGamePanel, game.youWinPanel,
        },
    ];

    /// <summary>
    /// Counted from 0, so the mazes are levels 1, 3, 5 and 7.
    /// </summary>
    static bool IsMaze(int index) => index % 2 == 0;

    /// <summary>
    /// The lessons are made before the game is. They get this method, which looks at the field only
    /// when it is called.
    /// </summary>
    void Play() => game.Play();

    /// <summary>While he walks.</summary>
    SceneObject? Joseph() => steering.currentPlayer?.Object;

    SceneObject Dream(int index)
    {
        SceneObject dream = IsMaze(index) ? MazeLevel.Build(index + 1, game, steering, view) : PictureLevel.Build(index + 1, game);
        // Depends on the level that Build has limited before. Level 3 leaves only index 2 near.
        dream.IsFarOff = index != VJ_GameManager.currentLevel - 1;
        return dream;
    }

    /// <summary>Clouds for hearts and clock, where a maze lies behind them.</summary>
    SceneObject Banks()
    {
        var banks = new SceneObject("Banks")
        {
            new Prop(Pictures.WideBank, at: Place.TopLeft(136, 30)), new Prop(Pictures.NarrowBank, at: Place.TopRight(100, 30)),
        };
        // A maze enters itself in the game when it is switched on and takes itself out when
        // switched off, so the clouds follow without being told.
        banks.Add(new EachFrame(() => banks.Alpha = game.currentLabirintoManager is null ? 0 : 1));
        return banks;
    }

    EndPanel Lost(string term, Picture reason) =>
        new(Texts.Get(term), Texts.Get(term + ".text"),
            () => game.RestartLevel(), () => Scenes.Load(TopRow.Menu), why: new Why(reason, LastPicture.OutOfBed()));

    /// <summary>
    /// The level counts from 1 and chooses the texts: level 3 takes "won.3" and "won.3.text".
    /// </summary>
    EndPanel Won(int level) => new(Texts.Get($"won.{level}"), Texts.Get($"won.{level}.text"), next: () => game.StartNextLevel(), shows: Moments.Of(level));
}
