namespace Kelmo.Games.VIdazera3;

/// <summary>Calls the animals, hides them, and judges whether the child calls them in the same order before the time is up.</summary>
sealed class OD_GameController : Component
{
    public const int Lives = 4;

    const int ShortestSequence = 2;
    const float BetweenCalls = 3, MoreTime = 2;

    /// <summary>Seconds for each animal when the right order is told after a mistake.</summary>
    const float Told = 0.55f;

    public required OD_AnimalButtonBehaviour[] animalsButtons;

    public required Label timerText;

    public required HeartRow lifesImage;

    public required NoahsList list;

    /// <summary>Waves to the animals while he calls them.</summary>
    public required FigureView noah;

    /// <summary>The light in the ark's door.</summary>
    public required SceneObject shineArcaMeio;

    /// <summary>Whose turn it is: Noah's, then the child's.</summary>
    public required SceneObject gameplayTip1, gameplayTip2;

    public required SceneObject wrongSequencePopUp, wrongTimePopUp, youWinPanel, youLosePanel;

    public required AudioClip acertouCor, errouCor, acertouSequencia, errouSequencia, gameOverTempo;

    /// <summary>The length of the last round; no more than there are animals, and from eight years on all of them.</summary>
    public int roundsBeforeGameIsOver = AppController.USER_AGE < (int)AppConstants.Age.eight_nine ? 4 : 6;

    public int currentTurnSequences = ShortestSequence, life = Lives;

    /// <summary>Seconds that a turn may take, and those that are left of it.</summary>
    public float initialTimer = 15, timer;

    public bool runTimer;

    Echo echo = null!;
    FirstMove move = null!;

    /// <summary>It is the child's turn.</summary>
    public bool Listens => runTimer && echo.IsListening;

    public SceneObject NextOfSequence => animalsButtons[echo.Called[echo.Answered.Count]];

    public IReadOnlyList<int> Called => echo.Called;

    public void PlayerClickButton(int animal)
    {
        if (!Listens || !echo.Takes(animal)) return;
        OD_AnimalButtonBehaviour tapped = animalsButtons[animal];
        bool isRight = echo.Answer(animal);
        tapped.Answer();
        (isRight ? acertouCor : errouCor).Play(0.5f);
        list.Write(tapped.Head, isRight);
    }

    public void CallStartNextRoundRoutine()
    {
        wrongSequencePopUp.Active = wrongTimePopUp.Active = false;
        Run(StartNextRound());
    }

    protected override void OnCreated()
    {
        echo = new Echo(animalsButtons.Length)
        {
            Repeats = false, Every = BetweenCalls, OnTurn = BeginTurn,
            Call = animal =>
            {
                animalsButtons[animal].Answer();
                list.Count();
                noah.Do(Gesture.Wave);
            },
            OnJudged = isRight => Run(isRight ? PlayerWonSequence() : PlayerLostSequence()),
        };
        Object.Add(echo);
        Object.Add(move = new FirstMove(() => Listens) { WaitsAgain = true });
    }

    protected override void OnFirstFrame()
    {
        SetTimer();
        ChooseSequence(wait: 2.5f);
    }

    protected override void OnFrame()
    {
        if (!runTimer || !move.IsMade) return;
        timer = MathF.Max(timer - Time.Delta, 0);
        WriteTimer();
        if (timer > 0) return;
        echo.Stop();
        Run(PlayerLostSequence());
    }

    void ChooseSequence(float wait)
    {
        Led.Level = currentTurnSequences - ShortestSequence;
        list.Lay(currentTurnSequences);
        Object.Later(1, () => gameplayTip1.Active = true);
        echo.Begin(currentTurnSequences, wait);
    }

    void BeginTurn()
    {
        foreach (OD_AnimalButtonBehaviour animal in animalsButtons) animal.Hide();
        list.Lay(currentTurnSequences);
        gameplayTip1.Active = false;
        gameplayTip2.Active = true;
        move.IsMade = false;                                          // who still thinks about a new order isn't late
        runTimer = true;
        noah.Do(Gesture.Idle);
    }

    void EndTurn()
    {
        runTimer = false;
        gameplayTip2.Active = false;
    }

    /// <summary>Those who were called come out again and walk into the ark, in their order.</summary>
    IEnumerator<Wait> PlayerWonSequence()
    {
        EndTurn();
        yield return Wait.Seconds(1);
        acertouSequencia.Play();
        noah.Do(Gesture.Cheer);
        shineArcaMeio.FadeTo(1, 0.4f);
        OD_AnimalButtonBehaviour[] called = [.. echo.Called.Select(animal => animalsButtons[animal])];
        foreach (OD_AnimalButtonBehaviour animal in called)
        {
            animal.Appear();
            animal.Shine();
        }
        yield return Wait.Seconds(0.8f);
        foreach (OD_AnimalButtonBehaviour animal in called)
        {
            animal.Board();
            yield return Wait.Seconds(0.4f);
        }
        yield return Wait.Seconds(3.2f - 0.4f * called.Length);
        currentTurnSequences++;
        initialTimer += MoreTime;
        Run(StartNextRound());
    }

    IEnumerator<Wait> PlayerLostSequence()
    {
        EndTurn();
        yield return Wait.Seconds(1);
        lifesImage.Show(--life);
        bool isLate = timer <= 0;
        (isLate ? gameOverTempo : errouSequencia).Play();
        ShowAnimals();
        list.Lay(echo.Called.Count);
        foreach (int animal in echo.Called)                           // so it was: the list tells it now
        {
            list.Write(animalsButtons[animal].Head, isRight: true);
            animalsButtons[animal].Answer();
            yield return Wait.Seconds(Told);
        }
        yield return Wait.Seconds(Told);
        (isLate ? wrongTimePopUp : wrongSequencePopUp).Active = true;
    }

    IEnumerator<Wait> StartNextRound()
    {
        SetTimer();
        if (currentTurnSequences > roundsBeforeGameIsOver) youWinPanel.Active = true;
        else if (life == 0)
        {
            Led.LosesAll();
            youLosePanel.Active = true;
        }
        else
        {
            shineArcaMeio.FadeTo(0, 0.4f);
            noah.Do(Gesture.Idle);
            ShowAnimals();
            yield return Wait.Seconds(1);
            ChooseSequence(wait: 2);
        }
    }

    void ShowAnimals()
    {
        foreach (OD_AnimalButtonBehaviour animal in animalsButtons) animal.Appear();
    }

    void SetTimer()
    {
        timer = initialTimer;
        WriteTimer();
    }

    void WriteTimer() => timerText.Text = FormattableString.Invariant($"0:{timer:F0}");
}
