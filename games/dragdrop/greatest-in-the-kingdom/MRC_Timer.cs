namespace Kelmo.Games.MaiorNoReinoDoCeu;

/// <summary>One clock for all seven people. It stands still while a finished one is admired.</summary>
sealed class MRC_Timer(Label label) : Component
{
    public float Left { get; private set; }

    public bool TimeRunning { get; private set; }

    /// <summary>Asked in every frame.</summary>
    public Func<bool> Runs { get; set; } = () => true;

    public void ResetTimer(float time)
    {
        (Left, TimeRunning) = (time, true);
        Show();
    }

    public void StopTime() => TimeRunning = false;

    public static string Format(float time)
    {
        int seconds = Math.Max(0, (int)time);
        return $"{seconds / 60} : {seconds % 60:D2}";
    }

    protected override void OnFrame()
    {
        if (!TimeRunning || !Runs()) return;
        Left -= Time.Delta;
        Show();
    }

    void Show() => label.Text = Format(Left);
}
