namespace Kelmo.Games.JesusCuraParalitico1;

/// <summary>The way through the town and over its roofs, as level.txt shows it. Buttons and hearts are in the HUD.</summary>
static class GameScene
{
    /// <summary>So many steps of the level are seen above and below the middle.</summary>
    public const float HalfHeight = 3.8f;

    const float TeamSize = 1.17f;

    public static void Build(Scene scene)
    {
        Camera.HalfHeight = HalfHeight;
        var map = new LevelMap(GameFiles.Here.Lines("level.txt"), endless: "#");
        var body = new BoxCollider(new(1.6f, 2), new(0, 1));
        var movement = new JCP_PlayerMovement
        {
            m_running = Sounds.Effect("step"), m_jumping = Sounds.Effect("jump"), m_crashing = Sounds.Effect("boing"),
        };
        SceneObject friends = Friends(map.PlaceOf('@'), body, movement);
        scene.Add(
            new Outlook(map, Level.Pixel),
            new SceneObject("Game") { new JCP_GameController { Gameplay = Sounds.Music("run", new Dress(Shift: 2, Pace: 0.94f, Lead: "whistle")) } },
            new SceneObject("Level") { new Level(map, friends).Things() }.OpensFrom(friends.Position),
            friends,
            View(map, body, movement));
    }

    /// <summary>The camera, which goes along as far as the level reaches. Buttons lie before the earth, not before the way.</summary>
    public static SceneObject View(LevelMap map, BoxCollider body, JCP_PlayerMovement runner)
    {
        const float EarthBelow = -0.8f;
        float halfWidth = Camera.HalfHeight * Camera.ScreenSize.X / Camera.ScreenSize.Y;
        return new("Camera")
        {
            new JCP_CameraFollow
            {
                m_target = body, m_inputs = () => runner.m_input.X, m_focusArea = new(3, 3.6f), m_lookAheadDistanceX = 2.4f,
                m_shouldCameraFollowVertical = true, m_verticalOffset = -0.2f,
                m_leftLimit = halfWidth, m_rightLimit = map.Width - halfWidth, m_bottomLimit = Camera.HalfHeight + EarthBelow,
            },
            new LookBelow(runner),
        };
    }

    /// <summary>What is seen of a runner, as <see cref="JCP_AnimatorController"/> tells it.</summary>
    public static Animator Moving(Motion rest, Motion run, Motion rise, Motion fall) => new()
    {
        { "Rest", rest },
        { "Run", a => a.GetFloat("VelH") > 3, run },
        { "Rise", a => a.GetFloat("VelV") > 3, rise },
        { "Fall", a => a.GetFloat("VelV") < -6 || (!a.GetBool("grounded") && a.GetFloat("VelV") <= 3), fall },          // also at the top of a jump
    };

    static SceneObject Friends(Vector2 at, BoxCollider body, JCP_PlayerMovement movement)
    {
        Team team = Team.Now;
        var look = new TeamView([.. team.Rest, .. team.Run, team.Rise, team.Fall]);
        var shown = new SceneObject("Look", scale: TeamSize * Level.Pixel)
        {
            look,
            new JCP_AnimatorController(),
            Moving(rest: look.Through(2, team.Rest), run: look.Through(0.5f, team.Run), rise: look.Through(1, team.Rise), fall: look.Through(1, team.Fall)),
        };
        return new SceneObject("Friends", at, tag: "Player", layer: Level.Friends, order: 5)
        {
            body,
            new JCP_Controller2D { m_layerMask = LayerMask.Of(Level.Ground) },
            movement,
            new FallRescue
            {
                Ground = LayerMask.Of(Level.Ground), Lowest = 0.4f, IsFirm = ground => ground.Object.Find<JCP_Oscilate>() is null,
                Fell = () => Level.Splash(movement.Object.WorldPosition), Back = movement.BlinkEffect,
            },
            new Footwork(shown),
            shown,
        };
    }
}

/// <summary>Whoever falls further than he jumps wants to see where to.</summary>
sealed class LookBelow(JCP_PlayerMovement runner) : Component
{
    protected override void OnFrame() => Get<JCP_CameraFollow>().SetCameraPoint(runner.m_velocity.Y < -1.05f * runner.m_jumpForce);
}
