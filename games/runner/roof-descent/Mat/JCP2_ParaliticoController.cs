namespace Kelmo.Games.JesusCuraParalitico2;

/// <summary>
/// The mat. It sinks by itself and goes where the child pushes it; upwards it can hardly do more than wait. Whatever it hits costs a
/// heart and shakes it, so that nobody steers for a moment.
/// </summary>
public sealed class JCP2_ParaliticoController : Component, IContactListener
{
    const float ShakeSeconds = 0.8f, ShakeDegrees = 20, GlideSeconds = 4, Leans = 8;

    /// <summary>To and fro in a second: slowly, since the mat fills much of the screen.</summary>
    const int Swings = 2;

    public int m_lifes = 5;

    public LayerMask m_collisionMask = LayerMask.Of(House.Dangers);

    public float m_defaultSpeed = 0.8f, m_speedY = 1.5f, m_speedX = 4.6f;

    public bool m_colliding, m_gameStarted;

    public required Vector2 m_endGamePivot;
    public required AudioClip m_collisionAudio, m_moveAudio;

    /// <summary>What is seen of it. It swings on its ropes; what touches others stays upright.</summary>
    public required MatView Look { get; init; }

    /// <summary>Stays when the last heart is gone: the friends pull him up again.</summary>
    public required Template PulledUp { get; init; }

    float speed;

    static JCP2_GameManager Game => JCP2_GameManager.Instance;

    public int Lifes => m_lifes;

    /// <summary>Only while the child plays: what still swings behind a panel hurts nobody.</summary>
    public void OnContactBegin(Collider other)
    {
        if (!JCP2_GameManager.IsRunning || m_lifes == 0 || !m_collisionMask.Has(other.Object.Layer)) return;
        m_collisionAudio.Play();
        m_lifes--;
        Game.DispatchPlayerCollision(this, other.Object, other);
        if (m_lifes > 0)
        {
            Tween shake = Look.ShakeAngle(ShakeDegrees, ShakeSeconds, Swings);       // ends the one before, if it still shakes
            m_colliding = true;
            Look.Man.View.Do(MatView.Startled);
            shake.Then(CalmDown);
            return;
        }
        PulledUp.Copy(at: Object.WorldPosition);
        Game.DispatchPlayerDeath(this);
        Object.Destroy();
    }

    protected override void OnCreated() => Object.Add(new SoundWhile(m_moveAudio, () => speed > 0)
    {
        Volume = 0.3f, Pitch = () => 0.7f + 0.4f * MathF.Min(1, speed / m_speedY),
    });

    protected override void OnEnabled()
    {
        Game.OnGameStart.AddListener(Begin);
        Game.OnGamePause.AddListener(Stop);
        Game.OnBeginEndAnimation.AddListener(GlideToTheEnd);
        Game.OnFinishEndAnimation.AddListener(Hide);
    }

    protected override void OnDisabled()
    {
        if (JCP2_GameManager.Found is not JCP2_GameManager game) return;
        game.OnGameStart.RemoveListener(Begin);
        game.OnGamePause.RemoveListener(Stop);
        game.OnBeginEndAnimation.RemoveListener(GlideToTheEnd);
        game.OnFinishEndAnimation.RemoveListener(Hide);
    }

    protected override void OnFrame()
    {
        if (!m_gameStarted || !Game.Move.IsMade || m_colliding || Time.Delta == 0) return;
        Vector2 push = JCP2_InputManager.Direction, before = Object.Position;
        Vector2 next = before + Time.Delta * new Vector2(push.X * m_speedX, (push.Y - m_defaultSpeed) * m_speedY);
        Object.Position = new Vector2(Math.Clamp(next.X, -House.Reach, House.Reach), MathF.Min(next.Y, 0));
        speed = Vector2.Distance(before, Object.Position) / Time.Delta;
        Look.Angle = -Leans * push.X;
    }

    void CalmDown()
    {
        (Look.Angle, m_colliding) = (0, false);
        Look.Man.View.Do(MatView.Waiting);
    }

    void Begin() => m_gameStarted = true;

    void Stop()
    {
        speed = 0;
        m_gameStarted = false;
    }

    void GlideToTheEnd()
    {
        m_gameStarted = false;
        if (!m_colliding) Look.TurnTo(0, 0.4f);
        Object.MoveTo(m_endGamePivot, GlideSeconds, Ease.InOutQuad).Then(Stop);
    }

    void Hide() => Object.Active = false;
}
