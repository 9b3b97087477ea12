namespace Kelmo.Games.OBomSamaritano;

/// <summary>The river runs to the right for ever: after half its width it jumps back, where it looks the same.</summary>
public sealed class Wrap : Component
{
    /// <summary>Units a second.</summary>
    public float m_moveSpeed = 1;

    public required float m_sprWidth;

    public Vector2 m_initialPos;

    public void SetSpeed(float p_speed) => m_moveSpeed = p_speed;

    public float GetSpeed() => m_moveSpeed;

    protected override void OnFirstFrame() => Object.Position = m_initialPos = Object.Position with { X = Steps.XAt(1) };

    protected override void OnFrame()
    {
        Object.X += m_moveSpeed * Time.Delta;
        if (Steps.Across(Object.X - m_sprWidth / 2) > 1) Object.Position = m_initialPos;
    }
}
