namespace Kelmo.Games.DanielCovaDosLeoes2;

/// <summary>Leads through the levels: a sentence, the wall with its words, a countdown. It knows all ends.</summary>
sealed class DCL_GameManager : PanelGame
{
    /// <summary>The child looks at the new wall, or at the word that it has just found.</summary>
    const float Looks = 2;

    static readonly PerRun<int> reached = new(1);

    readonly FirstOnly end = new();

    public required IReadOnlyList<Level> Levels;
    public required SceneObject Panels;
    public required Tally alreadyFoundWordsUI;
    public required Lions Lions;

    /// <summary>One for each level. They know the game, and so they come after it.</summary>
    public IReadOnlyList<Round> Rounds = [];

    public AudioClip? surgiuFraseNovaAC, formouPalavraInteiraAC, completouFaseAC, gameOverAC, finalSceneAC, Gameplay1AC, Gameplay2AC;

    /// <summary>From 1 on.</summary>
    public int currentLevel { get; private set; } = reached.Value;

    public DCL_WordHuntBoard? currentBoard { get; private set; }

    public IEnumerable<WordCard> Cards => Rounds.SelectMany(round => round.Cards);

    /// <summary>Lines can be drawn.</summary>
    public bool IsPlaying { get; private set; }

    /// <summary>Who begins again does so where he was; who comes from the menu, with the first level.</summary>
    public static void BeginAt(int level) => reached.Value = level;

    public void InitGame()
    {
        end.Reset();
        foreach (SceneObject panel in Panels.Children) panel.Active = false;
        AudioClip? tune = currentLevel is 3 or 4 or 5 ? Gameplay2AC : Gameplay1AC;
        AudioController.Instance.Play(tune, AudioController.SoundType.Music);
        foreach (Round round in Rounds) round.Show(false);
        Round now = Rounds[currentLevel - 1];
        initialTimer = timer = Levels[currentLevel - 1].Seconds;
        timerText!.Text = ClockText.Long(timer);
        currentBoard = now.Board;
        (Lions.AreAsleep, Lions.AreFarther) = (false, now.HasMany);
        now.Show(true);
        surgiuFraseNovaAC?.Play();
        UpdateFoundWordsTXT();
        IsPlaying = true;
        Run(StartTimer());
    }

    public void InitNextLevel()
    {
        BeginAt(++currentLevel);
        InitGame();
    }

    public void FoundWord(DCL_AnswerComponent word)
    {
        formouPalavraInteiraAC?.Play();
        Rounds[currentLevel - 1].Find(word.ID);
        UpdateFoundWordsTXT();
        if (!currentBoard!.HasFoundAllWords) return;
        Lions.AreAsleep = true;
        shouldStartTimer = IsPlaying = false;                         // what was found in time is won
        Run(YouWinLevelUIResolver());
    }

    public void GoToEndScene() => Scenes.Load("EndGame");

    public void GoToMenu() => Scenes.Load(TopRow.Menu);

    public void RestartGameplay() => Scenes.Load("Gameplay");

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        InitGame();
    }

    /// <summary>Also while the clock still waits for the child to have looked.</summary>
    protected override bool IsOn => IsPlaying;

    protected override bool ClockWaits => Led.HasLost;

    protected override void TimeIsUp()
    {
        if (!end.Take()) return;
        IsPlaying = false;
        gameOverAC?.Play();
        Run(TellLoss());
    }

    void UpdateFoundWordsTXT() => (alreadyFoundWordsUI.Goal, alreadyFoundWordsUI.Count) = (currentBoard!.Words.Count, currentBoard.numberOfWordsFound);

    IEnumerator<Wait> YouWinLevelUIResolver()
    {
        yield return Wait.Seconds(Looks);
        yield return Run(AllIsSaid());
        if (!end.Take()) yield break;
        completouFaseAC?.Play();
        Panels.Children[currentLevel - 1].Active = true;
    }

    IEnumerator<Wait> TellLoss()
    {
        yield return Run(AllIsSaid());
        Panels.Child("Lost")!.Active = true;
    }

    /// <summary>The panels speak too: first the sentence, or a word that was asked for, is heard to its end, or until the next tap.</summary>
    static IEnumerator<Wait> AllIsSaid()
    {
        foreach (SpokenText voice in Scenes.FindAll<SpokenText>().Where(voice => voice.IsSpeaking).ToList()) yield return voice.Heard();
    }

    IEnumerator<Wait> StartTimer()
    {
        yield return Wait.Seconds(Looks);
        shouldStartTimer = IsPlaying;
    }
}
