namespace Kelmo.Games.Labirinto;

/// <summary>The lanes of Cana as mazes.txt shows them.</summary>
static class GameScene
{
    const float Pixel = Field.Pixel, MaxSpeed = 2;

    public static void Build(Scene scene)
    {
        Camera.HalfHeight = 3;
        GameManager game = null!;
        var move = new FirstMove(() => game.IsPlaying);
        LevelContainer[] mazes = [.. Maze.ReadAll().Select(maze => new LevelContainer(maze, () => game.IsPlaying && move.IsMade))];
        mazes[Math.Min(Manager.LevelToPlay, mazes.Length - 1)].IsFarOff = false;
        var cross = new SteerCross();
        SceneObject kiro = Kiro(() => game.IsPlaying ? cross.Way : default);
        var camera = new FollowCamera(kiro) { Offset = new Vector2(-1, -0.5f) };           // he has the arrows on his left
        game = new GameManager
        {
            m_levels = mazes, m_player = kiro, m_camera = camera, m_dropHud = new PanelDropBehaviour(Place.TopLeft(310, 54)),
            m_levelText = new Label("", Plate.Style with { Width = 170, Lines = 1 }), Wolf = new WolfGotYouController(),
        };
        scene.Add([.. mazes, kiro, new SceneObject("Camera") { camera }, new SceneObject("Game") { game, move, new Lookout(game, move) },
            Hud.Build(cross, game.m_levelText, game.m_dropHud, mazes.Length, game.OnDoubtClick, Lookout.ToFirstDrop, game.Wolf, wolfWalks: () => move.IsMade && Manager.DropsGet > 0)]);
    }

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
