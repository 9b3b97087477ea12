namespace Kelmo.Games.OBomSamaritano;

/// <summary>The clock, and what the buttons do.</summary>
public sealed class HUDController : FoundSingleton<HUDController>
{
    /// <summary>Who looks never meets one; who lets the buoy down anywhere does.</summary>
    const int SecondsOfAFrog = 15;

    /// <summary>Seconds that are left.</summary>
    public int m_timer = 120;

    /// <summary>Off while Kiro carries somebody ashore.</summary>
    public bool m_canTouch = true;

    public required Label m_timerText;

    public required Tally Safe { get; init; }

    /// <summary>Gone while they do nothing.</summary>
    public required SceneObject Buttons { get; init; }

    /// <summary>The last seconds are heard.</summary>
    public bool IsEnding => m_timer <= 10 && IsPlaying;

    public void OnLeftButton() => Walk(-1);

    public void OnRightButton() => Walk(1);

    public void OnShootButton()
    {
        if (m_canTouch && IsPlaying) GameController.instance.KiroShoot();
    }

    public void SetTimer(int p_value)
    {
        m_timer = p_value;
        m_timerText.Text = ClockText.Short(m_timer);
    }

    public int GetTimer() => m_timer;

    /// <summary>A frog came up. Whoever lets the buoy down anywhere runs out of time.</summary>
    public void LoseTime()
    {
        SetTimer(Math.Max(1, m_timer - SecondsOfAFrog));
        m_timerText.Object.PunchScale(new Vector2(0.5f), 0.8f);
    }

    public void SetCanTouch(bool p_bool) => m_canTouch = p_bool;

    public bool GetCanTouch() => m_canTouch;

    protected override void OnCreated()
    {
        base.OnCreated();
        SetTimer(m_timer);
        var move = new FirstMove(() => IsPlaying);
        Object.Add(move);
        Object.Add(new SecondClock(Tick) { Runs = () => IsPlaying && move.IsMade });
    }

    /// <summary>The last rescue stops the clock: nobody loses a game that is won.</summary>
    static bool IsPlaying => GameController.Found is { m_charToRescue: > 0 };

    protected override void OnFrame()
    {
        Buttons.Active = m_canTouch && IsPlaying;
        if (GameController.Found is GameController game && Safe.Count != GameController.InLevel - game.m_charToRescue) Safe.Count++;
    }

    void Walk(int direction)
    {
        if (m_canTouch && IsPlaying) GameController.instance.KiroMove(direction);
    }

    void Tick()
    {
        SetTimer(m_timer - 1);
        if (m_timer <= 0) GameController.instance.TimeOver();
    }
}
