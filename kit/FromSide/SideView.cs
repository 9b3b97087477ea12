using Engine.Physics;

namespace Kelmo.Games.Generics;

/// <summary>What every way of a <see cref="SteeredRunner"/> needs around him: a view that never leaves it, and ends that he can't leave.</summary>
public static class SideView
{
    /// <param name="below">So much is seen under the level's lowest line: the buttons lie before it, and not before the hero.</param>
    public static SceneObject Camera(SceneObject hero, LevelMap map, float below = 0.5f)
    {
        float high = Engine.Camera.HalfHeight, wide = high * Engine.Camera.ScreenSize.X / Engine.Camera.ScreenSize.Y;
        SteeredRunner movement = hero.Get<SteeredRunner>();
        return new("Camera")
        {
            new CameraFollow
            {
                m_target = hero.Get<BoxCollider>(), m_inputs = () => movement.Steers,
                m_focusArea = new(3, 4), m_lookAheadDistanceX = 3, m_shouldCameraFollowVertical = true,
                m_verticalOffset = 0, m_leftLimit = wide, m_rightLimit = map.Width - wide, m_bottomLimit = high - below,
            },
        };
    }

    /// <summary>A wall at both sides, so that who leans on it is still seen whole; below, one can fall out.</summary>
    public static IEnumerable<SceneObject> Ends(LevelMap map)
    {
        const float High = 40, Inside = 0.9f;
        return new[] { Inside - 1, map.Width + 1 - Inside }.Select(x => new SceneObject("Border", at: (x, High / 4), layer: LevelGround.Layer)
        {
            new BoxCollider(new Vector2(2, High)),
        });
    }
}
