namespace Kelmo.Games.TrabalhadoresVinha1;

/// <summary>Begins the game, counts grapes and lives, and leads on to the final screen.</summary>
public sealed class TV1_GameManager : Component
{
    public const int Goal = 20, Lives = 5;

    static readonly PerRun<TV1_GameManager?> instance = new();

    public int m_totalGrapeCount = Goal;
    public float m_gameTime = 120;
    public int m_totalLifeCount = Lives;
    public int m_grapesCollected;
    public int m_currentLifes;

    public static TV1_GameManager Instance => s_instance.Alive() ? s_instance : s_instance = Scenes.Find<TV1_GameManager>()!;

    public EventDispatcher Dispatcher { get; } = new();

    static ref TV1_GameManager? s_instance => ref instance.Value;

    protected override void OnCreated()
    {
        Dispatcher.Subscribe<OnGrapeCollectedEvaluated>(grape => Count(grape.Correct));
        Dispatcher.Subscribe<OnGameExit>(_ => TV1_FinalManager.Show(m_grapesCollected));
    }

    protected override void OnFirstFrame()
    {
        m_currentLifes = m_totalLifeCount;
        Dispatcher.Emit(new OnGameStart(m_totalGrapeCount, m_gameTime));
    }

    void Count(bool correct)
    {
        if (correct) Dispatcher.Emit(new OnGrapeCountChanged(++m_grapesCollected));
        else Dispatcher.Emit(new OnLifeCountChanged(--m_currentLifes));
        if (m_grapesCollected >= m_totalGrapeCount || m_currentLifes <= 0) Dispatcher.Emit(new OnGameEnd());
    }
}
