/*
 * Waits for SetFinish, then glides towards x = 6, slower the nearer it is.
 */
namespace Kelmo.Games.JesusAndaSobreAguas;

/// <summary>Jesus comes over the water to meet Kiro.</summary>
public sealed class JAA1_JesusBehav : FoundSingleton<JAA1_JesusBehav>
{
    const float Goal = 6, Pace = 0.5f;

    public bool m_finished;

    public void SetFinish() => m_finished = true;

    protected override void OnFrame()
    {
        if (!m_finished) return;
        Vector2 at = Object.WorldPosition;
        // The share is capped at 1, so a long frame cannot overshoot.
        Object.WorldPosition = at with { X = at.X + (Goal - at.X) * MathF.Min(1, Pace * Time.Delta) };
    }
}
