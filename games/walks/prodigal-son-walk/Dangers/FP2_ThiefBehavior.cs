namespace Kelmo.Games.OFilhoProdigo;

/// <summary>Goes from one end of his way to the other and back, for ever.</summary>
public sealed class FP2_ThiefBehavior(LevelClock clock, Vector2 m_initialPos, Vector2 m_targetPos) : Component, IDanger
{
    public const float Radius = 0.42f;

    /// <summary>Places a second.</summary>
    const float m_moveSpeed = 1.5f;

    readonly float seconds = Vector2.Distance(m_initialPos, m_targetPos) / m_moveSpeed;

    public Vector2 At(float later)
    {
        float legs = (clock.Seconds + later) / seconds % 2;
        return Vector2.Lerp(m_initialPos, m_targetPos, legs > 1 ? 2 - legs : legs);
    }

    public bool Hurts(Vector2 place, float later) => Vector2.Distance(At(later), place) < Radius + FP2_PlayerBehavior.Radius + IDanger.Close;

    protected override void OnFrame() => Object.Position = At(0);
}
