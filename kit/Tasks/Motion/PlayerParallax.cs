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
