namespace Kelmo.Games.JesusCuraParalitico2;

/// <summary>Goes down with the mat, and at the end to Jesus. A throw of the press it follows softly, so that one sees the mat fly.</summary>
public sealed class JCP2_CameraController : Component
{
    const float GlideSeconds = 4, Lag = 0.12f;

    public required SceneObject m_target;
    public required Vector2 m_endGameTarget;

    /// <summary>What comes is below the mat; its ropes go up behind the hearts.</summary>
    public Vector2 m_offset = new(0, -0.2f);

    float speed;
    bool isAtTheEnd;

    static JCP2_GameManager Game => JCP2_GameManager.Instance;

    protected override void OnEnabled() => Game.OnBeginEndAnimation.AddListener(GlideToTheEnd);

    protected override void OnDisabled() => JCP2_GameManager.Found?.OnBeginEndAnimation.RemoveListener(GlideToTheEnd);

    protected override void OnFirstFrame() => Camera.Position = m_offset with { Y = m_target.Y + m_offset.Y };

    protected override void OnAfterFrame()
    {
        if (isAtTheEnd || !m_target.Alive()) return;
        Camera.Position = new Vector2(Camera.Position.X, Smooth.Damp(Camera.Position.Y, m_target.DrawnPosition.Y + m_offset.Y, ref speed, Lag));
    }

    void GlideToTheEnd()
    {
        isAtTheEnd = true;
        Vector2 from = Camera.Position;
        Object.Change(0, 1, GlideSeconds, t => Camera.Position = Vector2.Lerp(from, m_endGameTarget, t), Ease.InOutQuad).Then(Game.DispatchFinishEndAnimation);
    }
}
