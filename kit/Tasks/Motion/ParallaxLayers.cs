namespace Kelmo.Games.Generics;

/// <summary>Scenery that goes along with a part of the hero's way, but only while the camera moves too.</summary>
public class PlayerParallax : Component
{
    /// <summary>The part of the hero's way.</summary>
    public float m_parallaxSpeed;

    public required SceneObject m_player;

    Vector2 m_offset;
    float m_lastCameraX, m_lastPlayerX;

    /// <summary>While the game doesn't run, the layer stands where it began.</summary>
    protected virtual bool IsPlaying => true;

    public void SetSpeed(float p_speed) => m_parallaxSpeed = p_speed;

    public void ResetPosition() => Object.WorldPosition = m_offset;

    protected override void OnFirstFrame()
    {
        m_offset = Object.WorldPosition;
        (m_lastPlayerX, m_lastCameraX) = (m_player.WorldPosition.X, Camera.Position.X);
    }

    protected override void OnFrame()
    {
        float player = m_player.WorldPosition.X, camera = Camera.Position.X;
        if (camera != m_lastCameraX && player != m_lastPlayerX) Object.WorldPosition += new Vector2((player - m_lastPlayerX) * m_parallaxSpeed, 0);
        (m_lastPlayerX, m_lastCameraX) = (player, camera);
        if (!IsPlaying) ResetPosition();
    }
}

/// <summary>Scenery that goes along with a part of the camera's way: 0 lies on the ground, 1 goes with it like the sky.</summary>
public class CameraParallax : Component
{
    public Vector2 parallaxEffectMultiplier;

    Vector2 lastCameraPosition;

    protected override void OnEnabled()
    {
        lastCameraPosition = Camera.Position;
        World.Current.Camera.Settled += Follow;
    }

    protected override void OnDisabled() => World.Current.Camera.Settled -= Follow;

    /// <summary>After everything else in the frame, else the layer trembles.</summary>
    protected virtual void Follow()
    {
        Object.WorldPosition += (Camera.Position - lastCameraPosition) * parallaxEffectMultiplier;
        lastCameraPosition = Camera.Position;
    }
}
