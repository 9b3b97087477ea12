using Kelmo;

/// <summary>The mark of a solved picture. Its animation lets the children cheer; then it fades from sight.</summary>
public sealed class Ok_Checkmark : Component
{
    const float CheerSeconds = 2, CheerVolume = 0.6f;

    static readonly PerRun<bool> celebrated = new();

    public AudioClip? cheering;

    /// <summary>A celebration is running.</summary>
    public bool ohYeah;

    /// <summary>Set when a celebration has ended. The game that waits for it clears it.</summary>
    public static ref bool doneCelebrate => ref celebrated.Value;

    public void FinishHim()
    {
        if (ohYeah) return;
        ohYeah = true;
        cheering.Play(CheerVolume);
        Run(EndSoon());
    }

    public void MoveToEnd()
    {
        ohYeah = false;
        doneCelebrate = true;
        Object.Alpha = 0;
    }

    public void TurnOffAnimator() => Get<Animator>().Enabled = false;

    IEnumerator<Wait> EndSoon()
    {
        yield return Wait.Seconds(CheerSeconds);
        MoveToEnd();
    }
}
