namespace Kelmo.Games.SeparandoJoioTrigo;

/// <summary>Clock, sorted sheaves and mistakes of one try.</summary>
public sealed class SPJT1_HudController : FoundSingleton<SPJT1_HudController>
{
    /// <summary>So many of each kind are wanted.</summary>
    public const int Goal = 15;

    const float HurryFrom = 30;

    /// <summary>The marks of the mistakes, shown one by one. The last one ends the level.</summary>
    public required SceneObject[] m_errors;

    public required Label m_timerText;
    public required Tally m_trigoCounter, m_joioCounter;
    public required float m_beginningTime;

    readonly FirstMove move = new(() => SPJT1_GameController.IsPlaying) { WaitsAgain = true };

    /// <summary>Seconds left.</summary>
    public float m_timer { get; private set; }

    public int m_errorCounter { get; private set; }

    static SPJT1_GameController Game => SPJT1_GameController.instance;

    /// <summary>The last half minute: belt and music hurry.</summary>
    public bool GetAccelerate() => m_timer < HurryFrom;

    public void AddTrigo() => m_trigoCounter.Count = Math.Min(m_trigoCounter.Count + 1, Goal);

    public void AddJoio() => m_joioCounter.Count = Math.Min(m_joioCounter.Count + 1, Goal);

    public void AddError()
    {
        if (m_errorCounter == m_errors.Length) return;
        m_errors[m_errorCounter++].Active = true;
        if (m_errorCounter == m_errors.Length) Game.Lose();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Object.Add(move);
        m_timer = m_beginningTime;
        m_timerText.Text = ClockText.Short(m_timer);
    }

    protected override void OnFrame()
    {
        if (!SPJT1_GameController.IsPlaying) return;
        if (move.IsMade) m_timer -= Time.Delta;
        m_timerText.Text = ClockText.Short(MathF.Max(0, m_timer));
        if (m_timer < 0) Game.Lose();
        else if (m_trigoCounter.IsFull && m_joioCounter.IsFull) Game.AddLevel();
    }
}
