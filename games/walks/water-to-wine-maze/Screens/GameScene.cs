namespace Labirinto;

/// <summary>The lanes of Cana as mazes.txt shows them.</summary>
sealed class GameScene
{
    const float Pixel = Field.Pixel, MaxSpeed = 2;

    /// <summary>He has the arrows on his left, and above him whoever waits at the jar isn't hidden by the row of jars.</summary>
    static readonly Vector2 aside = new(-1, 0.25f);

    readonly SteerCross cross = new(Steers.EightWays);
    readonly LevelContainer[] mazes;
    readonly SceneObject kiro;
    readonly FollowCamera camera;
    readonly GameManager game;
    readonly FirstMove move;
    readonly Lookout lookout;
    readonly SceneObject steering;
    readonly ShownWay help;

    GameScene()
    {
        move = new(IsPlaying);
        mazes = [.. Maze.ReadAll().Select(maze => new LevelContainer(maze, WolvesWalk))];
        mazes[Math.Min(Manager.LevelToPlay, mazes.Length - 1)].IsFarOff = false;
        kiro = Kiro(() => IsPlaying() ? cross.Way : default);
        camera = new(kiro) { Offset = aside };
        game = new()
        {
            m_levels = mazes, m_player = kiro, m_camera = camera, m_dropHud = new PanelDropBehaviour(Place.TopLeft(310, 54)),
            m_levelText = new Label("", Plate.Style with { Width = 170, Lines = 1 }), Wolf = new WolfGotYouController(),
        };
        lookout = new(game, move);
        steering = new("Cross", at: SteerCross.Corner) { cross };
        help = new(steering, lookout.NextStep) { Carried = (Walker, way => kiro.Position += way * MaxSpeed * Time.Delta) };
    }

    public static void Build(Scene scene)
    {
        Camera.HalfHeight = 3;
        scene.Add(new GameScene().All());
    }

    SceneObject[] All() =>
    [
        .. mazes, kiro,
        new SceneObject("Camera") { camera },
        new SceneObject("Game") { game, move, lookout, new LostWay(Walker) },
        Hud.Build(game, [steering, help], wolfWalks: () => move.IsMade && Manager.DropsGet > 0),
    ];

    bool IsPlaying() => game.IsPlaying;

    SceneObject? Walker() => IsPlaying() ? kiro : null;

    /// <summary>Not at once when a hand shows a step: it stays a safe one until a slow child has pressed the arrow.</summary>
    bool WolvesWalk() => IsPlaying() && move.IsMade && !help.IsNew;

    static SceneObject Kiro(Func<Vector2> way)
    {
        var view = new FigureView(Cast.Kiro) { Also = Strides.All };
        return new SceneObject("Kiro", tag: "Player", layer: EnemyBehaviour.PlayerLayer)
        {
            new PlayerBehaviour(), new Stroll(way) { Speed = MaxSpeed }, new ByHeight(), new Footprints(Pictures.Step),
            new SoundWhile(Sounds.Effect("step"), () => way() != default) { Volume = 0.12f },
            new SceneObject("Look", at: (0, -0.15f), scale: 0.85f * Pixel) { view, new Strides(view) },
        };
    }
}

/// <summary>By it others find him.</summary>
sealed class PlayerBehaviour : Component;
