namespace Kelmo.Games.OBomPastor2;

public sealed class OBP2_AudioManager : Component
{
    readonly AudioClip m_wrongShepherd = Sounds.Effect("heart-lost"), m_rightShepherd = Sounds.Effect("balloon"), m_childCheering = Sounds.Effect("cheer"),
        m_gameLose = Sounds.Effect("time-up"), m_bomb = Sounds.Effect("clock");

    bool m_bombPlaying;

    static EventDispatcher Events => OBP2_GameManager.Instance.Dispatcher;

    protected override void OnCreated()
    {
        Events.Subscribe<OnPrepareRound>(_ => m_bombPlaying = false);
        Events.Subscribe<OnMemorizationTimerUpdate>(it => WarnInTime(it.RemainingTime));
        Events.Subscribe<OnShepherdSelected>(it => Answer(it.Innocent));
        Events.Subscribe<OnGameOverChances>(_ => m_gameLose.Play());
        Events.Subscribe<OnGameOverTime>(_ => m_gameLose.Play());
    }

    /// <summary>The ticking ends together with the time to remember.</summary>
    void WarnInTime(float left)
    {
        if (m_bombPlaying || left >= m_bomb.Length) return;
        m_bombPlaying = true;
        m_bomb.Play();
    }

    void Answer(bool innocent)
    {
        if (innocent)
        {
            m_wrongShepherd.Play();
            return;
        }
        m_rightShepherd.Play();
        m_childCheering.Play();
    }
}
