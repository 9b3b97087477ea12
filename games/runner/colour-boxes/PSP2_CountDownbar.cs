namespace Kelmo.Games.PauloESilaoNaPrisao2;

/// <summary>Runs empty, and is filled by jumps onto the right colour. An empty bar ends the game.</summary>
public sealed class PSP2_CountDownbar : Component
{
    public const float Full = 761;

    const float Step = 100;

    /// <summary>In a second, on fast and slow machines alike.</summary>
    const float Drain = 30;

    /// <summary>From so many on down the bar warns, again and again.</summary>
    const int Low = 2;

    const float WarnEvery = 0.8f;

    /// <summary>So many seconds it waits for the next right jump of who has lost. Who does nothing loses again.</summary>
    const float Patience = 12;

    static readonly float[] leastOf = [float.MinValue, 80, 180, 280, 380, 480, 580, 685];

    readonly AudioClip tick = Sounds.Effect("tick");

    /// <summary>Who has lost and waits for the hand doesn't lose again by waiting.</summary>
    readonly FirstMove move = new(() => true) { WaitsAgain = Led.HasLost };

    public required ProgressBar bar;
    public required Label numberImage;
    public required PSP2_GameManager myGameManager;

    public bool shouldStart, runEndGameOnce = true;
    public float width = Full;

    /// <summary>1 to 8.</summary>
    public int currentNumber;

    float untilWarning, waited;

    public void AddToNumber(int steps) => (width, waited) = (MathF.Min(Full, width + Step * steps), 0);

    public void RemoveToNumber(int steps) => width = MathF.Max(0, width - Step * steps);

    protected override void OnFirstFrame()
    {
        Object.Add(move);
        ShowNumber();
    }

    protected override void OnFrame()
    {
        if (TestKeys.Pressed(Key.W)) RemoveToNumber(1);
        if (TestKeys.Pressed(Key.E)) AddToNumber(1);
        if (move.IsHesitating) waited += Time.Delta;
        if (shouldStart && (!move.IsHesitating || waited > Patience)) width = MathF.Max(0, width - Drain * Time.Delta);
        bar.Value = width / Full;
        ShowNumber();
        Warn();
        if (width > 0 || !runEndGameOnce || myGameManager.imAtTutorial) return;
        runEndGameOnce = false;
        myGameManager.GameOver(Pictures.EmptyBar);
    }

    void ShowNumber()
    {
        int number = Array.FindLastIndex(leastOf, least => width > least) + 1;
        if (number == currentNumber) return;
        currentNumber = number;
        numberImage.Text = $"{number}";
    }

    void Warn()
    {
        if (!shouldStart || currentNumber > Low) return;
        untilWarning -= Time.Delta;
        if (untilWarning > 0) return;
        untilWarning = WarnEvery;
        tick.Play();
        bar.PunchScale(new Vector2(0.12f), 0.5f, vibrato: 4);
    }
}
