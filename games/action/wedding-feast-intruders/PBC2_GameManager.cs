namespace Kelmo.Games.Casamento2;

/// <summary>Hands out what the others tell each other, and lets only the first end of a round count.</summary>
public sealed class PBC2_GameManager : Component
{
    static readonly PerRun<PBC2_GameManager?> instance = new();

    readonly FirstOnly end = new();

    /// <summary>Seconds for all rounds; they run only while one is played.</summary>
    public required float m_gameDuration;

    public static PBC2_GameManager Instance => s_instance.Alive() ? s_instance : s_instance = Scenes.Find<PBC2_GameManager>()!;

    public QueuedEventDispatcher Dispatcher { get; } = new();

    /// <summary>Nothing that is hit counts any more in this round.</summary>
    public bool IsRoundOver => end.IsTaken;

    static ref PBC2_GameManager? s_instance => ref instance.Value;

    public static void Final() => PBC2_FinalManager.Show();

    /// <summary>The round is won or lost. The clock may run out in the moment of the last hit: the first end decides.</summary>
    public void End<T>(T how)
    {
        if (end.Take()) Dispatcher.Emit(how);
    }

    protected override void OnCreated()
    {
        s_instance = this;
        Dispatcher.Subscribe<OnRoundStart>(_ => end.Reset());
        Dispatcher.Subscribe<OnTimerEnd>(_ => End(new OnGameEnd(OnGameEnd.Result.Timeout)));
        Dispatcher.Subscribe<OnRoundPrepareBegin>(round => Led.Level = round.Index);
        Dispatcher.Subscribe<OnGameRestart>(_ =>
        {
            Led.LosesAll();
            Scenes.Load(WeddingFeastIntruders.Game);
        });
    }

    protected override void OnFirstFrame() => Dispatcher.Emit(new OnGameStart(m_gameDuration));

    protected override void OnFrame() => Dispatcher.DispatchAll();
}
