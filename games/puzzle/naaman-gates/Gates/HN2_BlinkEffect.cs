namespace Kelmo.Games.HistoriaNaama2;

/// <summary>A golden rim that fades out and in again: this can be moved. It ends unseen.</summary>
public sealed class HN2_BlinkEffect : Component
{
    const float Fade = 1;

    float time, until = -1;

    public void Begin(float seconds) => (time, until) = (0, seconds);

    /// <summary>Nothing more can be moved: it fades out, and not in again.</summary>
    public void Stop() => until = MathF.Min(until, 0);

    protected override void OnFrame()
    {
        time += Time.Delta;
        float cycle = time % (2 * Fade);
        if (time > until && cycle >= Fade * 0.95f && cycle < Fade * 1.2f) until = -1;
        Object.Alpha = until < 0 ? 0 : MathF.Abs(Fade - cycle);
    }
}
