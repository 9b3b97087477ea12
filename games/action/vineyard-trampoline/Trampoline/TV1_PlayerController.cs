namespace Kelmo.Games.TrabalhadoresVinha1;

/// <summary>The worker, who never stops bouncing. The child moves him aside while he is in the air, and asks for a strong jump.</summary>
public sealed class TV1_PlayerController : Component
{
    const float Turning = 0.1f;

    /// <summary>Seconds: about as long as a bunch is ripe.</summary>
    const float JustNow = 2.5f;

    public float m_trampolineHeight = Pergola.Mat;
    public float m_smallJumpHeight = Pergola.Mat + 95;
    public float m_bigJumpHeight = Pergola.Mat + 460;
    public float m_weakBounceHeight = Pergola.Mat - 16;
    public float m_powerBounceHeight = Pergola.Mat - 50;
    public float m_bigJumpDuration = 1, m_smallJumpDuration = 0.4f, m_weakBounceDuration = 0.2f, m_powerBounceDuration = 0.5f;
    public float m_moveSpeed = 5 * Pergola.Unit;
    public (float Least, float Most) m_bounds = (-275, 275);

    bool m_powerJump, m_bouncing;
    double steered = double.MinValue;

    /// <summary>Where he looks, from -1 to 1.</summary>
    public float Direction { get; private set; }

    public bool Rising { get; private set; }

    /// <summary>The child means the place where he is.</summary>
    public bool HasJustSteered => Time.Now < steered + JustNow;

    public bool Bouncing => m_bouncing;

    static EventDispatcher Events => TV1_GameManager.Instance.Dispatcher;

    protected override void OnCreated()
    {
        Events.Subscribe<OnJumpInput>(_ => m_powerJump = true);
        Events.Subscribe<OnHorizontalInput>(step => Steer(step.Direction));
    }

    protected override void OnFirstFrame() => Jump(m_smallJumpHeight, m_smallJumpDuration);

    void Steer(float direction)
    {
        steered = Time.Now;
        if (m_bouncing) return;
        Direction = Math.Clamp(Direction + Turning * direction, -1, 1);
        Object.X = Math.Clamp(Object.X + direction * m_moveSpeed * Time.Delta, m_bounds.Least, m_bounds.Most);
    }

    void Jump(float height, float duration)
    {
        (Rising, m_powerJump) = (true, false);
        GoTo(height, duration / 2, Ease.OutCubic).Then(() =>
        {
            Rising = false;
            GoTo(m_trampolineHeight, duration / 2, Ease.InCubic).Then(Bounce);
        });
    }

    void Bounce()
    {
        (float depth, float duration) = m_powerJump ? (m_powerBounceHeight, m_powerBounceDuration) : (m_weakBounceHeight, m_weakBounceDuration);
        m_bouncing = true;
        Events.Emit(new OnBounceBegin(m_powerJump, duration));
        GoTo(depth, duration, Ease.OutCubic).Then(() =>
        {
            m_bouncing = false;
            Events.Emit(new OnBounceEnd());
            if (m_powerJump) Jump(m_bigJumpHeight, m_bigJumpDuration);
            else Jump(m_smallJumpHeight, m_smallJumpDuration);
        });
    }

    Tween GoTo(float height, float seconds, Easing ease) => Object.Change(Object.Y, height, seconds, y => Object.Y = y, ease);
}
