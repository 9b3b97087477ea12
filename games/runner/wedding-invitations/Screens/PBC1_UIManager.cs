namespace Kelmo.Games.Casamento1;

/// <summary>Clock, hearts, invitations and the ends of a level.</summary>
public sealed class PBC1_UIManager : Component
{
    const float WhiteFade = 1;

    static readonly PerRun<EventDispatcher> dispatcher = new(() => new EventDispatcher());

    public required Timer m_timer;
    public required HeartRow m_xMarks;
    public required SceneObject m_gameOverPanel, m_gameOverTimePanel, m_gameOverLifePanel;
    public required SceneObject m_whiteImage;
    public required Tally Invitations;
    public required Flash Flash;

    static ref EventDispatcher s_dispatcher => ref dispatcher.Value;

    public static void Show(EventDispatcher dispatcher)
    {
        s_dispatcher = dispatcher;
        Scenes.Add(WeddingInvitations.Hud);
    }

    public static void OnJumpButtonClick() => s_dispatcher.Emit(new OnJumpInput());

    public static void OnResetButtonClick() => s_dispatcher.Emit(new OnGameReset());

    public static void OnExitButtonClick() => WayOut.ToShelf();

    protected override void OnCreated()
    {
        s_dispatcher.Subscribe<OnGameStart>(start => m_timer.Reset(start.GameTime));
        s_dispatcher.Subscribe<OnGameEnd>(EndPlay);
        s_dispatcher.Subscribe<OnLifeCountChanged>(lives =>
        {
            m_xMarks.Show(lives.RemainingLifes);
            Flash.Now(Coral, strength: 0.35f);
        });
        s_dispatcher.Subscribe<OnWindowHit>(_ => Invitations.Count = PBC1_GameManager.Instance.Invited);
        m_timer.Setup(left => s_dispatcher.Emit(new OnTimeUpdate(left)), () => s_dispatcher.Emit(new OnTimeEnd()));
    }

    void EndPlay(OnGameEnd end)
    {
        m_timer.Stopped = true;
        if (end.GameResult == OnGameEnd.Result.Win)
        {
            m_whiteImage.FadeTo(1, WhiteFade).Then(() => s_dispatcher.Emit(new OnGameWon()));
            return;
        }
        m_gameOverPanel.Active = true;
        (end.GameResult == OnGameEnd.Result.Lose_Time ? m_gameOverTimePanel : m_gameOverLifePanel).Active = true;
    }
}
