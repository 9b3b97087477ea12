namespace Kelmo.Games.OBomPastor2;

/// <summary>Leads through the rounds: remember, white, find the thieves, white, and on.</summary>
public sealed class OBP2_GameManager : Component
{
    static readonly PerRun<OBP2_GameManager?> instance = new();
    static readonly PerRun<bool> showTutorial = new(false);

    public float m_roundEndWait = 2;
    public required IReadOnlyList<Round> m_rounds;

    /// <summary>Waits before each round until the child wants to look.</summary>
    public required SceneObject m_memorizationPopup;

    public static OBP2_GameManager Instance => s_instance.Alive() ? s_instance : s_instance = Scenes.Find<OBP2_GameManager>()!;

    public EventDispatcher Dispatcher { get; } = new();

    /// <summary>A round has one end, whatever else happens in the same moment.</summary>
    public Rounds Rounds { get; private set; } = null!;

    static ref OBP2_GameManager? s_instance => ref instance.Value;

    static ref bool s_showTutorial => ref showTutorial.Value;

    public static void Show(bool showTutorial)
    {
        s_showTutorial = showTutorial;
        Scenes.Load("Game");
    }

    protected override void OnCreated()
    {
        Rounds = new Rounds(m_rounds.Count)
        {
            Cards = [.. m_rounds.Select(_ => m_memorizationPopup)],
            Prepare = Prepare,
            Begin = _ => Run(PlayRound()),
            AtEnd = OBP2_FinalManager.Show,
        };
        Dispatcher.Subscribe<OnMemorizationPopupClicked>(_ => Rounds.Play());
        Dispatcher.Subscribe<OnRoundEnd>(_ => Rounds.End(() => Run(GoOn())));
    }

    protected override void OnFirstFrame()
    {
        if (s_showTutorial) OBP2_TutorialManager.Show(Begin);
        else Begin();
    }

    void Begin()
    {
        s_showTutorial = false;                                       // who begins again from the pause knows it already
        Dispatcher.Emit(new OnGameStart());
        Object.Add(new SceneObject("Rounds") { Rounds });
    }

    void Prepare(int index)
    {
        Dispatcher.Emit(new OnWhiteTransitionOut());
        Dispatcher.Emit(new OnPrepareRound(m_rounds[index], index));
    }

    IEnumerator<Wait> PlayRound()
    {
        yield return Next<OnMemorizationTimerEnd>();
        Dispatcher.Emit(new OnWhiteTransitionIn());
        yield return Next<OnWhiteTransitionFinished>();
        Dispatcher.Emit(new OnRoundBegin());
        Dispatcher.Emit(new OnWhiteTransitionOut());
    }

    IEnumerator<Wait> GoOn()
    {
        yield return Wait.Seconds(m_roundEndWait - Rounds.Pause);
        Dispatcher.Emit(new OnWhiteTransitionIn());
        yield return Next<OnWhiteTransitionFinished>();
        Rounds.Next();
    }

    /// <summary>Waits until it happens the next time.</summary>
    Wait Next<T>()
    {
        bool hasCome = false;
        void Come(T _)
        {
            hasCome = true;
            Dispatcher.Unsubscribe<T>(Come);
        }
        Dispatcher.Subscribe<T>(Come);
        return Wait.Until(() => hasCome);
    }

    /// <param name="Duration">Seconds to find the thieves.</param>
    /// <param name="MemorizationTime">Seconds to remember the shepherds.</param>
    public sealed record Round(int ShepherdCount, int ThievesCount, float Duration, float MemorizationTime);
}
