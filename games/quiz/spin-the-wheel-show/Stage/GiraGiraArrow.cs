namespace Kelmo.Games.GiraGira;

/// <summary>
/// The arrow of the wheel. It speeds up, turns, slows down, and then creeps on until it lies in the middle of a field that has not
/// been played yet.
/// </summary>
public sealed class GiraGiraArrow : Component
{
    enum State { Idle, Accelerating, Rotating, SlowingDown, Stopped }

    const float accelerationDuration = 1.5f, rotateDurationMax = 2, HintAfter = 2, Flash = 0.15f;

    /// <summary>Degrees between the arrow and the middle of a field that still count as one.</summary>
    const float Near = 1.5f;

    /// <summary>Degrees in a second. At the lower speed a frame moves it by no more than what counts as near.</summary>
    public float m_maxRotationSpeed = 440, m_minSpeed = 90;

    public required GameManager Manager;
    public required IReadOnlyList<MiniGameSlot> m_gameSlots;
    public required SceneObject m_arrowAnimation;
    public required Button buttonSpin;

    readonly AudioClip m_selectedLightAudio = Sounds.Effect("note-sol");

    State m_state;
    float m_rotationSpeed, m_timer, m_idleTime;
    bool m_wheelClicked;

    /// <summary>From 0 to 360, anticlockwise.</summary>
    float Turned => ((Object.Angle % 360) + 360) % 360;

    public void OnWheelClicked()
    {
        buttonSpin.Interactable = false;
        m_wheelClicked = true;
    }

    protected override void OnPhysicsStep()
    {
        if (m_state != State.Accelerating || Manager.IsAnyGameRunning) return;
        m_timer += Time.Delta;
        m_rotationSpeed = m_maxRotationSpeed * Math.Clamp(m_timer / accelerationDuration, 0, 1);
        if (MathF.Round(m_rotationSpeed) >= MathF.Round(m_maxRotationSpeed)) Enter(State.Rotating);
    }

    protected override void OnFrame()
    {
        if (Manager.IsAnyGameRunning) return;
        if (m_state is State.Idle or State.Stopped) Rest();
        else if (m_state == State.Rotating && (m_timer += Time.Delta) >= rotateDurationMax)
        {
            Enter(State.SlowingDown);
            Run(SlowDown(Chance.Between(1.5f, 3)));
        }
        Object.Angle -= m_rotationSpeed * Time.Delta;
    }

    void Enter(State state) => (m_state, m_timer) = (state, 0);

    /// <summary>Who doesn't know what to do is shown the button.</summary>
    void Rest()
    {
        m_idleTime += Time.Delta;
        if (m_idleTime > HintAfter)
        {
            m_idleTime = 0;
            m_arrowAnimation.Active = true;
        }
        if (!m_wheelClicked) return;
        m_wheelClicked = m_arrowAnimation.Active = false;
        Enter(State.Accelerating);
    }

    IEnumerator<Wait> SlowDown(float seconds)
    {
        float lost = m_minSpeed;
        do
        {
            yield return Wait.Frame;
            lost = float.Lerp(lost, m_maxRotationSpeed, Math.Clamp(Time.Delta / seconds, 0, 1));
            m_rotationSpeed = m_maxRotationSpeed - lost;
        }
        while (MathF.Round(m_rotationSpeed) > m_minSpeed);
        m_rotationSpeed = m_minSpeed;
        yield return Run(SelectSlot());
        m_selectedLightAudio.Play();
        Enter(State.Stopped);
    }

    IEnumerator<Wait> SelectSlot()
    {
        MiniGameSlot? slot;
        do
        {
            yield return Wait.Frame;
            slot = m_gameSlots.FirstOrDefault(it => it.IsSelected);
        }
        while (slot is null || !LiesOn(slot));
        m_rotationSpeed = 0;
        Object.Angle = 360 - slot.Angle;
        yield return Run(Blink(slot));
        Manager.SetSelectedGame(slot);
        slot.DisableSelection();
    }

    /// <summary>On a slow machine a frame may carry it further than what counts as near.</summary>
    bool LiesOn(MiniGameSlot slot) => MathF.Abs(MathF.Round(Turned) - MathF.Round(360 - slot.Angle)) <= MathF.Max(Near, m_minSpeed * Time.Delta / 2);

    IEnumerator<Wait> Blink(MiniGameSlot slot)
    {
        for (int time = 0; time < 3; time++)
        {
            slot.TurnLights(false);
            yield return Wait.Seconds(Flash);
            slot.TurnLights(true);
            m_selectedLightAudio.Play();
            yield return Wait.Seconds(Flash);
        }
    }
}
