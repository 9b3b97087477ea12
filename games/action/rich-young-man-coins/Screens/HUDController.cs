namespace Kelmo.Games.OJovemRico;

/// <summary>Counts coins, hearts and seconds, and has the panels of a lost level.</summary>
public sealed class HUDController : FoundSingleton<HUDController>
{
    public required Label m_timerText;

    public required Tally Coins { get; init; }

    public required Tally Hearts { get; init; }

    public required SceneObject m_timerOver, m_coinOver;

    public void SetTimerText(string p_text) => m_timerText.Text = p_text;

    /// <summary>The button of both panels.</summary>
    public static void RestartLevel() => GameController.instance.RestartGame();

    internal void Begin(Level level)
    {
        (Coins.Goal, Coins.Count) = (level.Coins, level.Coins);
        (Hearts.Goal, Hearts.Count) = (level.Hearts, 0);
        SetTimerText(ClockText.Long(level.Seconds));
    }
}
