/*
 * Counts m_time up while Runs() holds, and shows what is left of 180 seconds. When they are used
 * up, m_bellowZero stops the count for good, and m_once lets EndTime be called a single time.
 */
namespace Kelmo.Games.OBomSamaritano2;

/// <summary>Three minutes, which count only while the child plays.</summary>
sealed class OBS2_Timer : Component
{
    readonly float m_startTime = 180;

    public required Label m_text;
    public required Func<bool> Runs;

    public float m_time;

    bool m_bellowZero, m_once;

    /// <summary>"02:59"; the last moment reads "00:00".</summary>
    public static string Format(float seconds)
    {
        // The cast cuts off the fraction: 179.5 gives 179 and reads "02:59", and -0.1 gives 0.
        int whole = Math.Max(0, (int)seconds);
        return $"{whole / 60:00}:{whole % 60:00}";
    }

    protected override void OnCreated() => m_text.Text = Format(m_startTime);

    protected override void OnFrame()
    {
        OBS2_GameController game = OBS2_GameController.Instance;
        if (Runs() && !m_bellowZero)
        {
            m_time += Time.Delta;
            m_text.Text = Format(m_startTime - m_time);
            m_bellowZero = m_time >= m_startTime;
        }
        if (m_bellowZero || game.m_finished) m_text.Style = Plate.Style with { Colour = Mix(Sun, Clay, 0.4f) };
        if (!m_bellowZero || m_once) return;
        m_once = true;
        game.EndTime();
    }
}
