namespace Kelmo.Games.OBomPastor2;

/// <summary>A figure in any clothes: one of the shepherds to remember, or a thief who looks like another one.</summary>
public sealed class OBP2_Shepherd : Component
{
    const float PunchDegrees = 25, PunchSeconds = 0.5f;

    public int m_animationFps = 12;
    public required Image m_headRenderer;
    public required Image m_torsoRenderer;
    public required Image m_legsRenderer;
    public required Template m_smokeTemplate;
    public required Shadow m_shadow;

    Body m_currentBody = null!;
    float m_animationTime;
    int m_frameIndex;
    bool m_innocent;
    bool m_clicked;

    public bool Innocent => m_innocent;

    public Body CurrentBody => m_currentBody;

    static EventDispatcher Events => OBP2_GameManager.Instance.Dispatcher;

    /// <summary>Dresses him. Who looks like that may be innocent in one round and a thief in the next.</summary>
    public void Run(Body body, bool innocent)
    {
        (m_currentBody, m_innocent) = (body, innocent);
        SetFrame(0);
    }

    public void SetFrame(int index)
    {
        m_headRenderer.Picture = FrameOf(m_currentBody.Head, index);
        m_torsoRenderer.Picture = FrameOf(m_currentBody.Torso, index);
        m_legsRenderer.Picture = FrameOf(m_currentBody.Legs, index);
    }

    /// <summary>Who stands further down hides who stands behind him.</summary>
    public void Show(Vector2 position, float size) =>
        (Object.Position, Object.Scale, Object.Order, Object.Active) = (position, new Vector2(size), (int)-position.Y, true);

    public void Hide() => Object.Active = false;

    protected override void OnCreated()
    {
        Events.Subscribe<OnRoundBegin>(_ => Events.Subscribe<OnRaycastHit>(ReactToTap));
        Events.Subscribe<OnRoundEnd>(_ => Events.Unsubscribe<OnRaycastHit>(ReactToTap));
        Hide();
    }

    protected override void OnFrame()
    {
        m_animationTime += Time.Delta;
        if (m_animationTime <= 1f / m_animationFps) return;
        m_animationTime = 0;
        SetFrame(m_frameIndex++);
    }

    static Picture FrameOf(OBP2_BodyPart part, int index) => part.Sprites[index % part.Sprites.Count];

    void ReactToTap(OnRaycastHit hit)
    {
        if (hit.SceneItem != Object || m_clicked) return;
        if (m_innocent)
        {
            m_clicked = true;
            m_shadow.Remind();
            Object.PunchAngle(PunchDegrees, PunchSeconds).Then(() => m_clicked = false);
        }
        else
        {
            Hide();
            SceneObject smoke = m_smokeTemplate.Copy(Object.Parent, Object.WorldPosition);
            (smoke.Scale, smoke.Angle) = (Object.Scale, Object.Angle);
        }
        Events.Emit(new OnShepherdSelected(m_innocent));
    }

    /// <summary>What somebody wears. No two in a round look the same.</summary>
    public sealed record Body(OBP2_BodyPart Head, OBP2_BodyPart Torso, OBP2_BodyPart Legs);
}
