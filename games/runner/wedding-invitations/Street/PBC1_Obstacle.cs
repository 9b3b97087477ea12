namespace Kelmo.Games.Casamento1;

/// <summary>Something on the road. Once it has been seen it moves, and the first bump costs a life.</summary>
public sealed class PBC1_Obstacle : Component, IContactListener
{
    public int m_animationFPS = 12;
    public required List<Picture> m_sprites;
    public LayerMask m_triggerMask = LayerMask.Of(Street.Kiro);

    /// <summary>Units a second.</summary>
    public Vector2 m_moveDirection;

    float m_animationTimer;
    int m_animationIndex;
    bool m_alreadyCollided, m_active, isDone;

    /// <summary>Kiro can still run into it.</summary>
    public bool IsDangerous => !m_alreadyCollided && !isDone;

    public void OnContactBegin(Collider other)
    {
        if (m_alreadyCollided || PBC1_GameManager.Instance.IsOver || !m_triggerMask.Has(other.Object.Layer)) return;
        m_alreadyCollided = true;
        PBC1_GameManager.Instance.Dispatcher.Emit(new OnContactWithPlayer());
        Object.JumpTo(Object.WorldPosition + new Vector2(130, 0), 90, 0.5f);
        Object.TurnTo(-70, 0.5f);
    }

    public void OnContactEnd(Collider other) { }

    protected override void OnFrame()
    {
        if (isDone) return;
        bool isSeen = Object.Get<Image>().IsOnScreen;
        if (m_active && !isSeen) isDone = true;
        m_active |= isSeen;
        if (!m_active || m_alreadyCollided) return;
        m_animationTimer += Time.Delta;
        if (m_animationTimer > 1f / m_animationFPS)
        {
            m_animationTimer -= 1f / m_animationFPS;
            Object.Get<Image>().Picture = m_sprites[++m_animationIndex % m_sprites.Count];
        }
        Object.Position += m_moveDirection * Street.Unit * Time.Delta;
    }
}
