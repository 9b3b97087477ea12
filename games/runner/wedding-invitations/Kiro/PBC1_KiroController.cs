namespace Kelmo.Games.Casamento1;

/// <summary>Skates to the right, the faster the less time is left, jumps, and throws an invitation at each window that is tapped.</summary>
public sealed class PBC1_KiroController : Component, IContactListener
{
    public const float m_jumpDuration = 1.1f;

    const float m_jumpY = 3.6f * Street.Unit, m_invitationSpeed = 18, HandHeight = 180;

    readonly Leap leap = new() { Height = m_jumpY, Rise = m_jumpDuration / 2, Fall = m_jumpDuration / 2 };
    readonly Template m_invitationTemplate = new(() => new Prop(Pictures.Letter, name: "Invitation", order: 15));
    readonly AudioClip landed = Sounds.Effect("land");

    public float m_initialSpeed = 5;
    public required float m_finalSpeed;
    public LayerMask m_jumpperMask = LayerMask.Of(Street.Springs);
    public required Animator m_animator;

    float m_gameTotalTime;
    bool m_running;

    /// <summary>Units a second.</summary>
    public float m_currentSpeed { get; private set; }

    public bool m_jumping => leap.IsUp;

    public bool IsSkating => m_running && !m_jumping;

    static EventDispatcher Events => PBC1_GameManager.Instance.Dispatcher;

    public void OnContactBegin(Collider other)
    {
        if (!m_jumpperMask.Has(other.Object.Layer)) return;
        other.Object.PunchScale(new Vector2(0.1f, 0.5f), 0.4f);
        Jump();
    }

    public void OnContactEnd(Collider other) { }

    protected override void OnCreated()
    {
        Object.Add(leap);
        leap.Landed = () =>
        {
            landed.Play(0.5f);
            m_animator.SetBool("jump", false);
        };
        Events.Subscribe<OnGameStart>(Begin);
        Events.Subscribe<OnGameEnd>(_ => Stop());
        Events.Subscribe<OnJumpInput>(_ => Jump());
        Events.Subscribe<OnTimeUpdate>(time =>
            m_currentSpeed = float.Lerp(m_finalSpeed, m_initialSpeed, Math.Clamp(time.Remainingtime / m_gameTotalTime, 0, 1)));
        Events.Subscribe<OnWindowClicked>(clicked => Throw(clicked.Window));
        Events.Subscribe<OnContactWithPlayer>(_ => m_animator.SetTrigger("bump"));
    }

    protected override void OnFrame()
    {
        if (m_running) Object.X += m_currentSpeed * Street.Unit * Time.Delta;
    }

    void Begin(OnGameStart start)
    {
        m_running = true;
        m_gameTotalTime = start.GameTime;
        m_currentSpeed = m_initialSpeed;
        m_animator.Speed = 1;
    }

    void Stop()
    {
        m_running = false;
        m_animator.Speed = 0;
    }

    void Jump()
    {
        if (!m_running || m_jumping) return;
        Events.Emit(new OnJump());
        m_animator.SetBool("jump", true);
        leap.Jump();
    }

    void Throw(PBC1_WindowSlot window)
    {
        m_animator.SetTrigger("throw");
        Vector2 hand = Object.WorldPosition + new Vector2(40, HandHeight), goal = window.Object.WorldPosition;
        SceneObject letter = m_invitationTemplate.Copy(at: hand);
        float seconds = Vector2.Distance(hand, goal) / (m_invitationSpeed * Street.Unit);
        letter.TurnTo(360, seconds, Ease.Linear);
        letter.MoveTo(goal, seconds, Ease.Linear).Then(() =>
        {
            letter.Destroy();
            if (window.Alive()) window.OnHit();
        });
    }
}
