/*
 * Builds the level from level.txt: the map, the game controller, the things of the level, the
 * friends and the camera. Collider and movement are made first and shared, because the camera
 * follows the one and reads the steering of the other, while the friends' object carries both.
 */
using Engine.Physics;

namespace Kelmo.Games.JesusCuraParalitico1;

/// <summary>The way through the hills and over the roofs, as level.txt shows it. Buttons and hearts are in the HUD.</summary>
static class GameScene
{
    /// <summary>
    /// Half the screen's width is about 8.89 units; the camera stops that far from either end of
    /// the map.
    /// </summary>
    const float TeamSize = 0.78f, HalfScreen = 1280 / 72f / 2;

    public static void Build(Scene scene)
    {
        Camera.HalfHeight = 5;
        var map = new LevelMap(GameFiles.Here.Lines("level.txt"));
        // Raised by half its height, so its lower edge lies at the object's origin, where the
        // pictures of the team stand.
        var body = new BoxCollider(new(1.7f, 1.7f), new(0, 0.85f));
        var movement = new JCP_PlayerMovement
        {
            m_speed = 7, m_running = Sounds.Effect("step"), m_jumping = Sounds.Effect("jump"), m_crashing = Sounds.Effect("boing"),
        };
        SceneObject friends = Friends(map.PlaceOf('@'), body, movement);
        scene.Add(
            new Outlook(map, Level.Pixel),
            new SceneObject("Game") { new JCP_GameController { Gameplay = Sounds.Music("run", new Dress(Shift: 2, Pace: 0.94f, Lead: "whistle")) }, new Findings() },
            new SceneObject("Level") { new Level(map, friends).Things() },
            friends,
            View(map, body, () => movement.m_input.X));
    }

    /// <summary>The camera, which goes along as far as the level reaches.</summary>
    public static SceneObject View(LevelMap map, BoxCollider runner, Func<float> steering) => new("Camera")
    {
        new JCP_CameraFollow
        {
            // The lower limit equals Camera.HalfHeight, so the view ends at 0; change both
            // together.
            m_target = runner, m_inputs = steering, m_focusArea = new(3, 4.5f), m_lookAheadDistanceX = 3, m_shouldCameraFollowVertical = true,
            m_leftLimit = HalfScreen, m_rightLimit = map.Width - HalfScreen, m_bottomLimit = 5,
        },
    };

    static SceneObject Friends(Vector2 at, BoxCollider body, JCP_PlayerMovement movement)
    {
        var look = new TeamView();
        // The animator controller looks for its Animator on this object and for the movement above
        // it, so this must stay a child of the friends. VelH and VelV are 150 times the way of one
        // frame: above 3 means more than 0.02 units.
        var shown = new SceneObject("Look", scale: TeamSize * Level.Pixel)
        {
            look,
            new JCP_AnimatorController(),
            new Animator
            {
                { "Rest", look.Through(2, Team.Rest) },
                { "Run", a => a.GetFloat("VelH") > 3, look.Through(0.5f, Team.Run) },
                { "Rise", a => a.GetFloat("VelV") > 3, look.Through(1, Team.Rise) },
                { "Fall", a => a.GetFloat("VelV") < -6, look.Through(1, Team.Fall) },
            },
        };
        // Movement turns this outer object by its scale, and Footwork squeezes only the inner
        // look, so neither overwrites the other. Ground with a JCP_Oscilate doesn't count as firm
        // for the rescue.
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
