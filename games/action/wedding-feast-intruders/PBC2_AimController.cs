namespace Kelmo.Games.Casamento2;

/// <summary>Glides from guest to guest without an end. A tap anywhere but on a button hits whoever is under it.</summary>
public sealed class PBC2_AimController : Component
{
    const float Grows = 0.2f, HitPunch = 1.85f, HitSeconds = 0.15f;

    /// <summary>Between two guests it is pale: now nothing can be hit.</summary>
    public const float Pale = 0.7f;

    /// <summary>So near the middle of a face, one sees whom it is on.</summary>
    const float Middle = 22;

    /// <summary>Seconds from one guest to the next, and the rest on each.</summary>
    public float m_timeToMove = 5, m_moveDelay = 0.25f;

    public Easing m_movementEase = Ease.InOutSine;
    public LayerMask m_interactionMask = LayerMask.All;

    /// <summary>Its size while it is on somebody.</summary>
    public Vector2 m_targettingScale = new(1.25f);

    List<PBC2_Guest> m_guests = [];
    Tween? m_targettingSequence, m_moveTween;
    Vector2 m_defaultScale;
    int m_currentGuest;
    double m_lastHit = double.NegativeInfinity;
    bool m_running, m_targetting;

    /// <summary>Who would be hit now.</summary>
    public SceneObject? Target => m_running ? Colliders.At(Object.WorldPosition, m_interactionMask)?.Object : null;

    /// <summary>The whole face of somebody who wasn't invited is in it: the moment at which a hand may show a tap.</summary>
    public bool IsOnARascal => Target is SceneObject target && target.Find<PBC2_Guest>() is { IsIntruder: true } && Vector2.Distance(target.WorldPosition, Object.WorldPosition) < Middle;

    static QueuedEventDispatcher Events => PBC2_GameManager.Instance.Dispatcher;

    public void SelectNextGuest()
    {
        m_currentGuest++;
        GoTo(m_guests[m_currentGuest % m_guests.Count].Object.WorldPosition).After(m_moveDelay).Then(SelectNextGuest);
    }

    protected override void OnCreated()
    {
        (m_defaultScale, Object.Alpha) = (Object.Scale, Pale);
        Events.Subscribe<OnRoundStart>(round =>
        {
            m_guests = [.. round.Group.Guests];
            m_running = true;
            m_moveTween?.Stop();
            SelectNextGuest();
        });
        Events.Subscribe<OnIntruderHit>(hit => m_guests.Remove(hit.Intruder));
        Events.Subscribe<OnRoundEnd>(_ => Rest());
        Events.Subscribe<OnGameEnd>(_ => Rest());
    }

    protected override void OnFrame()
    {
        if (!m_running) return;
        SceneObject? target = Target;
        if (target is not null != m_targetting)
        {
            m_targetting = !m_targetting;
            Object.FadeTo(m_targetting ? 1 : Pale, Grows);
            if (m_targetting) Swell(() => Object.ScaleTo(m_targettingScale, Grows, Ease.OutBack));
            else Swell(() => Object.ScaleTo(m_defaultScale, Grows, Ease.OutCubic));
        }
        if (target is null || !Input.Touches.Any(finger => finger.WentDown && !finger.IsOverInterface)) return;
        if (Time.Now - m_lastHit < DoubleTap.Seconds) return;          // no second pie
        m_lastHit = Time.Now;
        Events.Emit(new OnAimHit(target));
        Swell(() => Object.PunchScale(new Vector2(HitPunch), HitSeconds));
    }

    void Rest()
    {
        m_running = false;
        GoTo(Vector2.Zero);
    }

    Tween GoTo(Vector2 place)
    {
        m_moveTween?.Stop();
        return m_moveTween = Object.MoveTo(place, m_timeToMove, m_movementEase);
    }

    /// <summary>One change of size at a time: the last one is brought to its end first.</summary>
    void Swell(Func<Tween> next)
    {
        m_targettingSequence?.Finish();
        m_targettingSequence = next();
    }
}
