namespace Kelmo.Games.Generics;

/// <summary>
/// After a hit nothing hurts for a while, and the hero flickers:
/// <code>if (!spared.Take()) return;</code>
/// </summary>
/// <param name="look">What flickers; left out, all of the object.</param>
public sealed class Spared(float seconds = 2, SceneObject? look = null) : Component
{
    const float Flicker = 0.12f, Pale = 0.35f;

    float left;

    public bool IsSpared => left > 0;

    /// <returns>Whether the hit counts. If it does, the next ones don't for a while.</returns>
    public bool Take()
    {
        if (IsSpared) return false;
        left = seconds;
        return true;
    }

    protected override void OnFrame()
    {
        if (left <= 0) return;
        left -= Time.Delta;
        (look ?? Object).Alpha = left > 0 && left % (2 * Flicker) < Flicker ? Pale : 1;
    }
}
