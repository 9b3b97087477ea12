/// <summary>Lives, and the bar that shows them.</summary>
public sealed class LifeCounter : Component
{
    public ProgressBar? lifeBar;
    public int maxLife;

    /// <summary>Told at each loss when nothing is left.</summary>
    public Action? onLifeZero;

    public int Life { get; private set; }

    /// <summary>Show it with <see cref="UpdateBar"/>.</summary>
    public void IncrementLife(int amount)
    {
        Life += amount;
        if (Life <= 0) onLifeZero?.Invoke();
    }

    public void ResetToMax() => Life = maxLife;

    public void SetMaxLife(int value) => maxLife = value;

    public void UpdateBar()
    {
        if (lifeBar is not null) lifeBar.Value = maxLife == 0 ? 0 : (float)Life / maxLife;
    }

    protected override void OnFirstFrame()
    {
        ResetToMax();
        UpdateBar();
    }
}

/// <summary>One player's points, each digit on a label of its own.</summary>
public sealed class ScoreHandler : Component
{
    public int score;

    /// <summary>From the highest digit to the lowest.</summary>
    public List<Label> scoreDigits = [];

    public Action? OnWin;

    public void IncrementScore(int amount) => UpdateScore(score + amount);

    public void UpdateScore(int score)
    {
        this.score = score;
        RefreshScore();
    }

    public void RefreshScore()
    {
        string digits = score.ToString(System.Globalization.CultureInfo.InvariantCulture).PadLeft(scoreDigits.Count, '0');
        for (int i = 0; i < scoreDigits.Count; i++) scoreDigits[i].Text = digits[i].ToString();
    }

    protected override void OnCreated() => RefreshScore();
}

/// <summary>The points of all players of a match.</summary>
public sealed class ScoreCounter : Component
{
    public List<ScoreHandler>? scoreHandlers;

    /// <summary>Tries in a match; who wins has more than his share of them.</summary>
    public int maxTryouts;

    public void AddScore(int index, int amount) => Find(index)?.IncrementScore(amount);

    public void SetScore(int index, int value) => Find(index)?.UpdateScore(value);

    public bool TryGetScore(int index, out int score)
    {
        ScoreHandler? handler = Find(index);
        score = handler?.score ?? 0;
        return handler is not null;
    }

    /// <summary>Lets the winner know, if there is one already.</summary>
    public void VerifyScores()
    {
        if (HasWinner(out int winner)) scoreHandlers![winner].OnWin?.Invoke();
    }

    internal bool HasWinner(out int winner)
    {
        winner = -1;
        if (scoreHandlers is not { Count: > 1 }) return false;
        int best = scoreHandlers.Max(handler => handler.score);
        if (best < Math.Ceiling((double)maxTryouts / scoreHandlers.Count) || scoreHandlers.Count(handler => handler.score == best) > 1) return false;
        winner = scoreHandlers.FindIndex(handler => handler.score == best);
        return true;
    }

    ScoreHandler? Find(int index) => scoreHandlers is not null && index >= 0 && index < scoreHandlers.Count ? scoreHandlers[index] : null;
}
