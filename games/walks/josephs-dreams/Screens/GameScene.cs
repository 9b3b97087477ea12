namespace Kelmo.Games.SonhosDeJose1;

/// <summary>All eight dreams, one of which is open, and what lies over them.</summary>
static class GameScene
{
    /// <summary>Mazes and pictures by turns.</summary>
    static readonly float[] seconds = [90, 180, 120, 180, 120, 180, 120, 180];

    public static void Build(Scene scene)
    {
        Camera.HalfHeight = VJ_LabirintoManager.Near;
        VJ_GameManager.currentLevel = Math.Min(VJ_GameManager.currentLevel, VJ_GameManager.Levels);                     // who pauses right after the last dream may begin it anew
        World.Current.Camera.PaintInSteps();                          // it comes nearer when a start is chosen
        VJ_GameManager game = null!;
        var clock = new Label("", Plate.Style);
        var cross = new SteerCross();
        var steering = new VJ_ControllerManager(Sounds.Effect("step")) { moveStick = cross };
        var view = new FollowCamera();
        SceneObject walk = Lessons.Walk(() => game.Play()), find = Lessons.Find(() => game.Play());
        HeartRow hearts = TopRow.Hearts(3);
        var corner = new SceneObject("Cross", at: SteerCross.Corner, active: false) { cross };
        game = new VJ_GameManager
        {
            timerText = clock, seconds = seconds, vidasSceneItem = hearts, tutorials = [.. seconds.Select((_, i) => IsMaze(i) ? walk : find)], gameplays = [],
            youLoseTurnPanel = Lost("turn", Why.Heart), youLoseTimePanel = Lost("time", Why.Time), youLoseGamePanel = Lost("lives", Why.Hearts),
            youWinPanel = [.. seconds.Select((_, i) => new EndPanel(Texts.Get($"won.{i + 1}"), Texts.Get($"won.{i + 1}.text"), next: () => game.StartNextLevel(), shows: Moments.Of(i + 1)))],
            youWinSound = Sounds.Effect("level-up"), wrongWaySound = Sounds.Effect("cow"), timeEndSound = Sounds.Effect("time-up"), gameOverSound = Sounds.Effect("harp-down"),
        };
        game.gameplays = [.. seconds.Select((_, i) => IsMaze(i) ? MazeLevel.Build(i + 1, game, steering, view) : PictureLevel.Build(i + 1, game))];
        for (int i = 0; i < seconds.Length; i++) game.gameplays[i].IsFarOff = i != VJ_GameManager.currentLevel - 1;
        scene.Add(new SceneObject("Camera") { view }, new SceneObject("Game") { game, steering });
        scene.Add([.. game.gameplays.Where((_, i) => IsMaze(i))]);
        var banks = new SceneObject("Banks") { Bank(Pictures.WideBank, Place.TopLeft(136, 30)), Bank(Pictures.NarrowBank, Place.TopRight(100, 30)) };
        banks.Add(new EachFrame(() => banks.Alpha = game.currentLabirintoManager is null ? 0 : 1));
        scene.Add(new Canvas("Hud")
        {
            game.gameplays.Where((_, i) => !IsMaze(i)),
            banks, corner, Arrows.HowTo(corner, () => steering.currentPlayer?.NextStep ?? default), TopRow.Pause("VidaDeJose_Gameplay"), hearts, TopRow.Clock(clock),
            walk, find, game.youLoseTurnPanel, game.youLoseTimePanel, game.youLoseGamePanel, game.youWinPanel,
        });

        EndPanel Lost(string term, Picture reason) => new(Texts.Get(term), Texts.Get(term + ".text"), again: () => game.RestartLevel(), leave: () => Scenes.Load(TopRow.Menu), why: new Why(reason, LastPicture.OutOfBed()));
    }

    static SceneObject Bank(Picture cloud, Place at) => new("Bank", at) { new Prop(cloud) };

    static bool IsMaze(int index) => index % 2 == 0;
}
