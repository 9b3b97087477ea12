namespace Kelmo.Games.SnakeHit;

/// <summary>Holds the colours, the wanted one, the score and the failures of a round, and shows them.</summary>
sealed class SnakeHUD : Component
{
    const float PopSeconds = 0.5f, StaySeconds = 0.2f;

    static readonly PerRun<IReadOnlyList<SignedColour>?> palette = new();
    static readonly PerRun<int> target = new();

    /// <summary>The colours that snakes can have.</summary>
    public required IReadOnlyList<SignedColour> snakeColors;

    public required HeartRow _flagHandler;
    public required Image _counterHead, _badge;
    public required Label _textCounter;

    public int tryoutsToFail = 3, successScore = 3;

    public int score { get; private set; }

    public int tryouts { get; private set; }

    public Action? OnReachTryOuts, OnAddScore, OnReachScore;

    /// <summary>Those of the newest round; none before the first one.</summary>
    public static IReadOnlyList<SignedColour>? SnakeColors => palette.Value;

    /// <summary>The wanted one.</summary>
    public static ref int CurrentColorIndex => ref target.Value;

    public static int RandomColorIndex => Chance.Whole(0, SnakeColors!.Count);

    public SignedColour Wanted => snakeColors[CurrentColorIndex];

    public void AddToScore(int amount)
    {
        score += amount;
        WriteCounter();
        OnAddScore?.Invoke();
        if (score >= successScore) OnReachScore?.Invoke();
    }

    /// <summary>One heart breaks, whatever the amount.</summary>
    public void AddToTryout(int amount)
    {
        tryouts += amount;
        _flagHandler.Show(_flagHandler.Left - 1);
        if (tryouts >= tryoutsToFail) OnReachTryOuts?.Invoke();
    }

    /// <summary>Perhaps to the same one again.</summary>
    public void ChangeTargetColor()
    {
        CurrentColorIndex = RandomColorIndex;
        _counterHead.Picture = Pictures.Wanted(Wanted);
        _badge.Picture = Pictures.Badge(Wanted);
        PopBadge();
    }

    /// <summary>Shows the wanted colour for a moment. One that is still there only stays longer.</summary>
    public void PopBadge()
    {
        SceneObject badge = _badge.Object;
        badge.StopTweens();
        badge.Active = true;
        badge.ScaleTo(1, PopSeconds, Ease.OutElastic).Then(() => badge.ScaleTo(0, PopSeconds, Ease.InCirc).After(StaySeconds));
    }

    /// <summary>For the panel at the end.</summary>
    public void SubmitScore()
    {
        World.Current.Log.Write($"Submitting Score: {score}");
        Dravon.Mekto.MinigameSaveManager.SetValue("snakeHits", score);
    }

    protected override void OnCreated()
    {
        palette.Value = snakeColors;
        _badge.Object.Scale = Vector2.Zero;
        WriteCounter();
    }

    void WriteCounter() => _textCounter.Text = $"{score:00}/{successScore:00}";
}
