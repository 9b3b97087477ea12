namespace Kelmo.Games.Casamento2;

/// <summary>Everything that is heard in the hall.</summary>
public sealed class PBC2_AudioManager : Component
{
    public static readonly AudioClip m_theme = Sounds.Music("victory", new Dress(Shift: -4, Pace: 0.9f, Lead: "clarinet"));

    readonly AudioClip m_onIntruderClick = Sounds.Effect("boing"), m_wrongIntruderClick = Sounds.Effect("wrong"), m_timeout = Sounds.Effect("time-up"),
        m_roundWin = Sounds.Effect("cheer"), m_gameOver = Sounds.Effect("harp-down"), m_environment = Sounds.Effect("crowd");

    bool isPlaying;

    protected override void OnCreated()
    {
        QueuedEventDispatcher events = PBC2_GameManager.Instance.Dispatcher;
        Object.Add(new BackgroundMusic(m_theme));
        Object.Add(new SoundWhile(m_environment, () => isPlaying) { Volume = 0.4f });
        events.Subscribe<OnRoundStart>(_ => isPlaying = true);
        events.Subscribe<OnIntruderHit>(_ => m_onIntruderClick.Play());
        events.Subscribe<OnWrongIntruderCountChanged>(_ => m_wrongIntruderClick.Play());
        events.Subscribe<OnRoundEnd>(_ =>
        {
            isPlaying = false;
            m_roundWin.Play();
        });
        events.Subscribe<OnGameEnd>(end =>
        {
            isPlaying = false;
            if (end.GameResult == OnGameEnd.Result.Timeout) m_timeout.Play();
            if (end.GameResult != OnGameEnd.Result.Win) m_gameOver.Play();
        });
    }
}
