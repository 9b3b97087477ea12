namespace Kelmo.Games.Generics;

/// <summary>
/// Runs from one time to another, up or down, and shows it on the first thing below its object: as a text, or as a picture
/// that empties.
/// </summary>
public abstract class StoryClock<T> : FoundSingleton<T> where T : StoryClock<T>
{
    public int m_initialMinutes, m_initialSeconds, m_finalMinutes, m_finalSeconds;

    public bool m_paused;

    /// <summary>Asked in every frame: for a clock that waits for the child's first move.</summary>
    protected virtual bool Runs => true;

    float m_initialTime, m_finalTime, m_ticks, m_time;
    Visual? face;

    bool CountsDown => m_initialTime > m_finalTime;

    public float GetTime() => m_time;

    public void PauseTimer() => m_paused = true;

    public void UnpauseTimer() => m_paused = false;

    /// <summary>Shows nothing new: with the next frame it goes on where it was.</summary>
    public void ResetTimer() => m_time = 0;

    /// <summary>Once, at the final time; the clock has stopped.</summary>
    protected abstract void EndGame();

    protected override void OnFirstFrame()
    {
        m_initialTime = m_initialMinutes * 60 + m_initialSeconds;
        m_finalTime = m_finalMinutes * 60 + m_finalSeconds;
        face = Object.Children.FirstOrDefault()?.Find<Visual>();
    }

    protected override void OnFrame()
    {
        if (m_paused || !Runs) return;
        m_ticks += CountsDown ? Time.Delta : -Time.Delta;
        m_time = m_initialTime - m_ticks;
        if (face is Label label) label.Text = ClockText.Long(MathF.Max(0, m_time));
        if (face is Image image) image.Fill = m_time / m_initialTime;
        if (MathF.Abs(m_time - m_initialTime) <= MathF.Abs(m_finalTime - m_initialTime)) return;
        m_paused = true;
        EndGame();
    }
}
