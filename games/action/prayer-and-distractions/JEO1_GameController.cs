namespace Kelmo.Games.JesusEnsinaOrar1;

/// <summary>
/// Two minutes of prayer. The noise is counted like a needle's angle: every distraction that is at work speeds it up, and while there is
/// none it falls back. Nobody sees the needle; the candle's light shrinks with it. At the end of its way a last countdown runs until the
/// room is quiet again.
/// </summary>
public sealed class JEO1_GameController : FoundSingleton<JEO1_GameController>
{
    const float Yellow = 10, Red = 110, Each = 0.2f, CalmEnd = 8, HarderEvery = 30, HarderUntil = 5;

    readonly FirstOnly end = new();
    readonly FirstMove move;
    readonly List<JEO1_DistractionBehav> m_options = [];

    bool m_playYellow, m_playRed, m_onceFinal, m_changeOffset;
    float wait;

    public required SceneObject m_spinner;
    public required JEO1_DistractionBehav[] m_allDistractions;
    public required Label m_clockText;
    public required JEO1_FinalTimer m_finalTime;

    /// <summary>Warns when the needle comes to yellow and to red.</summary>
    public required AudioClip m_audio;

    /// <summary>Degrees: where the needle rests, and where the noise is.</summary>
    public float m_minRotation = -22, m_maxRotation = 140;

    /// <summary>Degrees in a second while nobody disturbs.</summary>
    public float m_spinVelocity = 10;

    /// <summary>Seconds by which the longest wait between two distractions is shorter.</summary>
    public float m_offset;

    public float m_startTime { get; } = 120;

    /// <summary>Seconds of prayer so far.</summary>
    public float m_time;

    /// <summary>How fast the needle is: 1 and a bit more for each distraction.</summary>
    public float m_bonus { get; private set; } = 1;

    public float m_angle { get; private set; }

    /// <summary>Somebody disturbs. The girl opens her eyes.</summary>
    public bool m_shouldSpin { get; private set; }

    /// <summary>How far the needle is on its way: 0 where it rests, 1 at its end.</summary>
    public float Noise => (m_spinner.Angle - m_minRotation) / (m_maxRotation - m_minRotation);

    /// <summary>Neither won nor lost yet.</summary>
    public bool IsPlaying => !end.IsTaken;

    public JEO1_GameController() => move = new FirstMove(() => IsPlaying);

    /// <summary>Minutes and seconds, with two digits each.</summary>
    public static string CalculatesTime(float p_time) => $"{(int)p_time / 60:00}:{(int)p_time % 60:00}";

    /// <summary>A distraction was sent away.</summary>
    public void SubtractBonus(JEO1_DistractionBehav p_distract)
    {
        m_options.Add(p_distract);
        if (m_bonus > 1) m_bonus = BonusOf(m_allDistractions.Length - m_options.Count);
    }

    /// <summary>The first end counts: the countdown may run out in the prayer's last second.</summary>
    public void End(string scene)
    {
        if (end.Take()) Scenes.Load(scene);
    }

    protected override void OnFirstFrame()
    {
        Object.Add(move);
        m_options.AddRange(m_allDistractions);
        m_spinner.Angle = m_minRotation;
        wait = Chance.Between(1, 3);                                  // the first one comes soon: until then there is nothing to do
    }

    protected override void OnFrame()
    {
        if (!IsPlaying) return;
        if (move.IsMade) m_time += Time.Delta;
        float left = m_startTime - m_time;
        m_clockText.Text = CalculatesTime(left);
        GetHarder(left);
        m_shouldSpin = m_bonus > 1;
        m_angle = m_spinner.Angle;
        if (left < 1) End("Victory");
        else if (left >= CalmEnd && (move.IsMade || !m_shouldSpin) && (wait -= Time.Delta) <= 0) Distract();
        if (!m_shouldSpin) Fall();
        else if (move.IsMade || m_angle < Yellow) Rise();             // the first guest waits for the child's first move
    }

    static float BonusOf(int distractions) => 1 + Each * distractions;

    /// <summary>Once in each of the seconds 90, 60 and 30.</summary>
    void GetHarder(float left)
    {
        bool isTime = left > HarderUntil && (int)left % HarderEvery == 0 && (int)left < m_startTime;
        if (isTime && !m_changeOffset) m_offset++;
        m_changeOffset = isTime;
    }

    void WaitForNext() => wait = Chance.Between(1, 5 - m_offset);

    void Distract()
    {
        WaitForNext();
        if (m_options.Count == 0) return;
        JEO1_DistractionBehav next = m_options.GetRandomItem();
        m_options.Remove(next);
        next.ActivateDistraction();
        m_bonus = BonusOf(m_allDistractions.Length - m_options.Count);
    }

    void Rise()
    {
        if (m_angle < m_maxRotation)
        {
            m_spinner.Angle += m_bonus * m_spinVelocity * Time.Delta;
            if (m_angle > Yellow && !m_playYellow) m_playYellow = Warn();
            else if (m_angle > Red && !m_playRed) m_playRed = Warn();
        }
        else if (!m_onceFinal)
        {
            m_onceFinal = true;
            m_finalTime.ResetTimer();
            m_finalTime.Object.Active = true;
        }
    }

    void Fall()
    {
        m_onceFinal = false;
        m_finalTime.Object.Active = false;
        if (m_angle > m_minRotation) m_spinner.Angle -= m_spinVelocity * Time.Delta;
        if (m_angle < Red) m_playRed = false;
        if (m_angle < Yellow) m_playYellow = false;
    }

    bool Warn()
    {
        m_audio.Play(0.6f);
        return true;
    }
}
