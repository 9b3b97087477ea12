namespace TransformaAguaEmVinho;

/// <summary>Leads through the six levels: a question, pipes for its answer, water for a jar.</summary>
public sealed class AV_GameManager : Component
{
    public enum GameState { None, Tutorial, Initialize, Quiz, Running, WinLevel, Ending }

    readonly AudioClip m_clickSFX = Sounds.Effect("pop"), m_winLevelSFX = Sounds.Effect("level-up");

    /// <summary>Those that haven't been answered yet. When none is left, all come again.</summary>
    readonly List<Question> runtimeQuestions = [];

    public required IReadOnlyList<AV_PuzzlePiecePlaces> m_piecePlaces { get; init; }

    public required AV_HudPieceController m_hudPiecesController { get; init; }

    public required AV_WinLevelAnimation m_winAnimation { get; init; }

    public required AV_PotBehaviour m_endPotBehaviour { get; init; }

    public required QuestionCrate Crate { get; init; }

    public required WaterWay Water { get; init; }

    /// <summary>Holds all pipes that have come out of the stock.</summary>
    public required SceneObject Pipes { get; init; }

    public GameState m_gameState { get; private set; } = GameState.Tutorial;

    public AV_PuzzlePiecePlaces? m_currentPiecePlaces { get; private set; }

    /// <summary>Pipes can be taken and laid.</summary>
    public bool IsRunning => m_gameState == GameState.Running;

    public int WrongAnswers { get; private set; }

    /// <summary>The child sees its first board, and is told and shown what to do.</summary>
    public bool IsFirstLevel => AV_Manager.LevelToPlay == 0;

    /// <summary>A pipe was laid, or taken up again: the water looks for its way.</summary>
    public void OnDropCorrectPiece()
    {
        if (m_currentPiecePlaces is not AV_PuzzlePiecePlaces board) return;
        bool hasWon = IsRunning && board.Win();
        var laid = board.BreadthFirstSearch().Select(it => (it.Place.CurrentPiece!.Pipe, it.From));
        var outlet = board.Outlet.Select((pipe, i) => (pipe, i == 0 ? Sides.Left : Sides.Up));
        Water.Way = [.. laid, .. hasWon ? outlet : []];
        if (hasWon) m_gameState = GameState.WinLevel;
    }

    /// <summary>Nothing can be lost here, but whoever asks for help is led through the level.</summary>
    public void OnDoubtClick()
    {
        Led.Loses();
        m_clickSFX.Play();
        AV_GameTutorialController.Show(AV_GameTutorialController.Tutorials.MissionHowToCreate, null);
    }

    protected override void OnCreated() => AV_Manager.LevelToPlay = 0;

    protected override void OnFrame()
    {
        switch (m_gameState)
        {
            case GameState.Tutorial:
                m_gameState = GameState.None;
                AV_GameTutorialController.Show(AV_GameTutorialController.Tutorials.LearnToRotate, () => m_gameState = GameState.Initialize);
                break;
            case GameState.Initialize:
                Initialize();
                break;
            case GameState.Quiz when AnyPress.On(Object.Scene):
                m_gameState = GameState.None;
                ShowQuizAndGetRandomQuestion();
                break;
            case GameState.WinLevel:
                m_gameState = GameState.None;
                Run(Win());
                break;
            case GameState.Ending:
                m_gameState = GameState.None;
                if (Dravon.Mekto.MinigameManager.instance is { } minigame) minigame.PlayNext();
                else AV_EndController.Show();
                break;
        }
    }

    void Initialize()
    {
        if (AV_Manager.LevelToPlay == AV_Manager.ALL_LEVELS)
        {
            m_gameState = GameState.Ending;
            return;
        }
        Led.Level = AV_Manager.LevelToPlay;
        m_winAnimation.Initialize();
        m_endPotBehaviour.ActiveWater(false);
        m_hudPiecesController.ResetPieces();
        Water.Way = [];
        foreach (SceneObject pipe in Pipes.Children.ToArray()) pipe.Destroy();
        m_currentPiecePlaces?.Object.Destroy();
        m_currentPiecePlaces = m_piecePlaces[AV_Manager.LevelToPlay];
        m_currentPiecePlaces.Object.Active = true;
        Crate.Object.Active = true;
        m_gameState = GameState.Quiz;
    }

    void ShowQuizAndGetRandomQuestion()
    {
        if (runtimeQuestions.Count == 0) runtimeQuestions.AddRange(ThemeBook.Now.QuestionsFor(AppController.USER_AGE));
        Question question = runtimeQuestions.GetRandomItem();
        AV_QuizController.Show(question, isRight =>
        {
            if (isRight)
            {
                runtimeQuestions.Remove(question);
                Run(Open());
            }
            else
            {
                WrongAnswers++;
                ShowQuizAndGetRandomQuestion();
            }
        });
    }

    /// <summary>The crate bursts open, and the pipes roll to their places.</summary>
    IEnumerator<Wait> Open()
    {
        yield return Crate.Open();
        m_hudPiecesController.GivePieces(m_currentPiecePlaces!.Plan);
        m_gameState = GameState.Running;
    }

    IEnumerator<Wait> Win()
    {
        yield return Wait.Until(() => Water.IsAtRest);
        m_winLevelSFX.Play();
        m_endPotBehaviour.ActiveWater(true);
        yield return m_winAnimation.DoAnimation();
        AV_Manager.LevelToPlay++;
        m_gameState = GameState.Initialize;
    }
}
