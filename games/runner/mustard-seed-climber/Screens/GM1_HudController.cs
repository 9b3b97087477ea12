namespace Kelmo.Games.GraoMostarda1;

/// <summary>Two minutes, and five bites.</summary>
public sealed class GM1_HudController : FoundSingleton<GM1_HudController>
{
    public float m_startTime = 120, m_time;

    public int m_errorCounter;

    /// <summary>One heart breaks with each bite.</summary>
    public required HeartRow m_errors;

    public required Label m_text;

    public required Flash Light { get; init; }

    /// <summary>Until then no snake comes, and the clock stands still.</summary>
    public FirstMove Move { get; } = new(() => true);

    /// <summary>From 0 to 1.</summary>
    public float Done => MathF.Min(1, m_time / m_startTime);

    public void GetInputs(int direction) => GM1_GameController.instance.ChangeBranch(direction);

    public void AddError()
    {
        if (m_errors.Left == 0) return;
        Light.Now(Coral);
        m_errorCounter++;
        m_errors.Show(m_errors.Left - 1);
        if (m_errors.Left > 0) return;
        GM1_GameController.instance.ChangeSpeed(0);
        Scenes.Remove("HUD");
    }

    protected override void OnFirstFrame() => Object.Add(Move);

    /// <summary>It is over while the clock shows 0:00, not a second later.</summary>
    protected override void OnFrame()
    {
        if (Move.IsMade) m_time += Time.Delta;
        float remaining = MathF.Max(0, m_startTime - m_time);
        m_text.Text = ClockText.Long(remaining);
        if (remaining < 1 && m_errors.Left > 0) GM1_GameController.instance.WinGame();
    }
}
