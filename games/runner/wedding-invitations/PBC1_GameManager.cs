namespace Kelmo.Games.Casamento1;

/// <summary>Counts lives and invitations of a level and decides how it ends. All others hear of it over the dispatcher.</summary>
public sealed class PBC1_GameManager : Component
{
    static readonly PerRun<int> levelIndex = new(0);
    static readonly PerRun<PBC1_GameManager?> instance = new();

    public float m_gameTime = 120;
    public required int m_invitationsToWin;
    public required int m_lifes;

    /// <summary>From 0 on.</summary>
    public required int Level { get; init; }

    readonly FirstOnly end = new();

    /// <summary>The first throw or jump. The clock runs, and dangers come, from there on.</summary>
    public FirstMove Move { get; }

    public PBC1_GameManager() => Move = new FirstMove(() => !IsOver);

    int m_invitationCount;

    public static PBC1_GameManager Instance => s_instance.Alive() ? s_instance : s_instance = Scenes.Find<PBC1_GameManager>()!;

    public EventDispatcher Dispatcher { get; } = new();

    public int Invited => m_invitationCount;

    /// <summary>From then on no tap, hit or second counts any more.</summary>
    public bool IsOver => end.IsTaken;

    /// <summary>The level that is being played.</summary>
    public static ref int s_levelIndex => ref levelIndex.Value;

    static ref PBC1_GameManager? s_instance => ref instance.Value;

    public static string SceneOf(int level) => $"Game{level}";

    public static void Show(int levelIndex)
    {
        s_levelIndex = levelIndex;
        Scenes.Load(SceneOf(levelIndex));
    }

    public void DecreaseLifes()
    {
        if (IsOver) return;
        m_lifes--;
        Dispatcher.Emit(new OnLifeCountChanged(m_lifes));
        if (m_lifes <= 0) End(OnGameEnd.Result.Lose_Lifes);
    }

    protected override void OnCreated()
    {
        (s_instance, s_levelIndex) = (this, Level);
        Led.Level = Level;
        Move.WaitsAgain = Led.HasLost;
        PBC1_UIManager.Show(Dispatcher);
        Dispatcher.Subscribe<OnWindowHit>(Count);
        Dispatcher.Subscribe<OnTimeEnd>(_ => End(OnGameEnd.Result.Lose_Time));
        Dispatcher.Subscribe<OnGameReset>(_ => Show(s_levelIndex));
        Dispatcher.Subscribe<OnGameWon>(_ => PBC1_FinalManager.Show(s_levelIndex));
        Dispatcher.Subscribe<OnContactWithPlayer>(_ => DecreaseLifes());
    }

    protected override void OnFirstFrame()
    {
        Object.Add(Move);
        Dispatcher.Emit(new OnGameStart(m_gameTime));
    }

    void Count(OnWindowHit hit)
    {
        if (IsOver) return;
        if (!hit.Correct) DecreaseLifes();
        else if (++m_invitationCount >= m_invitationsToWin) End(OnGameEnd.Result.Win);
    }

    /// <summary>Invitations may still be in the air, and the time may run out in the same moment: the first end decides.</summary>
    void End(OnGameEnd.Result result)
    {
        if (end.Take()) Dispatcher.Emit(new OnGameEnd(result));
    }
}
