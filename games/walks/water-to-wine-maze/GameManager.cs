/*
 * Runs the game as a chain of states that OnFrame moves on. HandleInitialize readies a maze and
 * sets Running; the maze's callbacks then report drops, the jar and a wolf's find. The jar leads
 * to Quiz, a right answer closes the cover and GoOn counts the maze up, and two frames later
 * HandleInitialize runs again, or turns to Ending after the last maze. Progress lives in the
 * static Manager, so it outlasts this scene.
 */
namespace Labirinto;

/// <summary>Leads from maze to maze: drops, jar, question, and the wolf that sends Kiro back to the start.</summary>
sealed class GameManager : Component
{
    public enum GameState { None, Tutorial, Initialize, Busted, Quiz, Running, WinLevel, Ending }

    readonly AudioClip m_gameMusic = MenuScene.Music, m_dropSFX = Sounds.Effect("drip"), m_foundedSFX = Sounds.Effect("wolf");
    public readonly Quiz m_currentGameQuiz = new();

    public required IReadOnlyList<LevelContainer> m_levels;
    public required SceneObject m_player;
    public required FollowCamera m_camera;
    public required PanelDropBehaviour m_dropHud;
    public required Label m_levelText;
    public required WolfGotYouController Wolf;

    public LevelContainer? m_currentLevel;
    public GameState m_gameState = GameState.Tutorial;

    /// <summary>
    /// True while the help lies over the game. It is kept apart from the state, which therefore
    /// needs no restoring afterwards.
    /// </summary>
    bool helps;

    /// <summary>Something was answered wrong since the first maze began.</summary>
    public bool HasErred { get; private set; }

    /// <summary>This jar has had a wrong answer already. Whom only the wolf has sent back isn't told the right one.</summary>
    public bool HasMissed { get; private set; }

    /// <summary>Kiro may walk, and the wolf walks and looks: not behind a question, the help or the wolf's own screen.</summary>
    public bool IsPlaying => m_gameState == GameState.Running && !Wolf.IsShown && !helps && Scenes.Find<QuizController>() is null;

    public void OnGetDrop()
    {
        m_dropSFX.Play();
        m_dropHud.UpdateDrop(++Manager.DropsGet);
    }

    public void OnGetJar()
    {
        // Leaving Running makes IsPlaying false at once, so touching the jar again changes
        // nothing; OnFrame opens the question.
        if (IsPlaying) m_gameState = GameState.Quiz;
    }

    public void OnPlayerFound()
    {
        if (!IsPlaying) return;
        Led.Loses();
        m_foundedSFX.Play(0.6f);
        Wolf.Show(() =>
        {
            // The wolf takes the drops of earlier mazes too: 5 from before and 2 from here become
            // 0. The maze itself stays the same, with its drops laid out anew.
            m_dropHud.UpdateDrop(Manager.DropsGet = Manager.DropsBefore = 0);
            m_currentLevel!.LayDrops();
            ResetPlayerPosition();
        });
    }

    public void OnDoubtClick() => Explain();

    public void ResetPlayerPosition()
    {
        // Needs a current maze, so HandleInitialize must have chosen one. The camera jumps only
        // after Kiro has been moved.
        m_player.WorldPosition = m_currentLevel!.GetSpawnPoint();
        m_camera.Jump();
    }

    /// <summary>
    /// Mazes count from 0, so the first of five reads 1/5.
    /// </summary>
    public void HandleLevelTextFormat() => m_levelText.Text = $"{Texts.Get("level")} {Manager.LevelToPlay + 1}/{m_levels.Count}";

    protected override void OnFirstFrame()
    {
        AudioController.Instance.Play(m_gameMusic, AudioController.SoundType.Music);
        // Drops of an unfinished maze are taken off, since they lie there again: with 7 in hand, 5
        // of them from before, it starts at 5.
        m_dropHud.UpdateDrop(Manager.DropsGet = Manager.DropsBefore);
        BlueCover.Open();
        HandleInitialize();                                           // the maze lies there already when the cover opens
    }

    protected override void OnFrame()
    {
        switch (m_gameState)
        {
            case GameState.Tutorial: m_gameState = GameState.Initialize; break;
            case GameState.Initialize: HandleInitialize(); break;
            case GameState.Quiz:
                // Set before the question opens, or the next frame would open another.
                m_gameState = GameState.None;
                ShowQuizAndGetRandomQuestion();
                break;
            case GameState.Ending:
                // Back to the first maze, so that the next visit doesn't run straight into the
                // ending.
                Manager.Reset();
                m_gameState = GameState.None;
                EndController.Show();
                break;
        }
    }

    void Explain()
    {
        if (helps) return;
        helps = true;
        PagesOverGame.Show("GameTutorialScene", () => helps = false);
    }

    void HandleInitialize()
    {
        // With five mazes this is true at 5. It returns before the cover is opened below.
        if (Manager.LevelToPlay >= m_levels.Count)
        {
            m_gameState = GameState.Ending;
            return;
        }
        // Counts from where this visit began: maze 3 after a start at 2 gives 1.
        Led.Level = Manager.LevelToPlay - Manager.FirstOfVisit;
        HasMissed = false;
        m_currentLevel = m_levels[Manager.LevelToPlay];
        m_currentLevel.Active = true;
        (m_currentLevel.OnDropCallback, m_currentLevel.OnJarCallback, m_currentLevel.OnPlayerFound) = (OnGetDrop, OnGetJar, OnPlayerFound);
        m_camera.Limits = m_currentLevel.Maze.Area;
        ResetPlayerPosition();
        m_player.Get<Footprints>().Clear();
        HandleLevelTextFormat();
        m_gameState = GameState.Running;
        BlueCover.Open();
    }

    void ShowQuizAndGetRandomQuestion()
    {
        Question question = m_currentGameQuiz.Draw();
        QuizController.Show(question, isRight =>
        {
            if (isRight)
            {
                // Only a question answered rightly leaves the pool; one that was missed can be
                // drawn again.
                m_currentGameQuiz.RuntimeQuestions.Remove(question);
                BlueCover.Close(Object, GoOn);
                return;
            }
            HasErred = HasMissed = true;
            Led.Loses();
            // From here the state says Running although a question is open, so IsPlaying has to
            // look for the QuizController itself.
            m_gameState = GameState.Running;
            ShowQuizAndGetRandomQuestion();
        });
    }

    /// <summary>Leads on to the next maze, behind the closed cover.</summary>
    void GoOn()
    {
        m_currentLevel!.Active = false;
        Manager.LevelToPlay++;
        Manager.DropsBefore = Manager.DropsGet;
        m_gameState = GameState.Tutorial;
    }
}
