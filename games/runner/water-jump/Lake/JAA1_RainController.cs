namespace Kelmo.Games.JesusAndaSobreAguas;

/// <summary>A fine rain, until Jesus comes.</summary>
public sealed class JAA1_RainController : FoundSingleton<JAA1_RainController>
{
    public bool m_finished;

    public float Strength => m_finished ? 0 : 0.1f;

    public void SetFinish() => m_finished = true;
}
