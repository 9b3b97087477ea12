namespace Kelmo.Games.Casamento1;

/// <summary>Everything that is heard in the street.</summary>
public sealed class PBC1_AudioManager : Component
{
    readonly AudioClip m_jump = Sounds.Effect("jump"), m_throw = Sounds.Effect("whoosh"),
        m_wrongHit = Sounds.Effect("wrong"), m_rightHit = Sounds.Effect("star"),
        m_collision = Sounds.Effect("crash"), m_timeEnd = Sounds.Effect("time-up"), m_gameWon = Sounds.Effect("cheer"), m_gameLose = Sounds.Effect("harp-down");

    const float LateSeconds = 10;

    readonly AudioClip late = Sounds.Effect("bell");
    readonly FirstOnly isLate = new();

    public required AudioClip m_theme;
    public required PBC1_KiroController Kiro;

    protected override void OnCreated()
    {
        EventDispatcher events = PBC1_GameManager.Instance.Dispatcher;
        Object.Add(new BackgroundMusic(m_theme));
        Object.Add(new SoundWhile(Sounds.Effect("stone-slide"), () => Kiro.IsSkating) { Volume = 0.25f, Pitch = () => 0.9f + 0.08f * Kiro.m_currentSpeed });
        events.Subscribe<OnContactWithPlayer>(_ => m_collision.Play());
        events.Subscribe<OnGameEnd>(end => PlayEnd(end.GameResult));
        events.Subscribe<OnWindowClicked>(_ => m_throw.Play());
        events.Subscribe<OnWindowHit>(hit => (hit.Correct ? m_rightHit : m_wrongHit).Play(hit.Correct ? 0.5f : 1));
        events.Subscribe<OnTimeUpdate>(time => { if (time.Remainingtime < LateSeconds && isLate.Take()) late.Play(); });
        events.Subscribe<OnJump>(_ => m_jump.Play());
    }

    void PlayEnd(OnGameEnd.Result result)
    {
        switch (result)
        {
            case OnGameEnd.Result.Win: m_gameWon.Play(); break;
            case OnGameEnd.Result.Lose_Time:
                m_timeEnd.Play();
                m_gameLose.Play();
                break;
            case OnGameEnd.Result.Lose_Lifes: m_gameLose.Play(); break;
            default: throw new ArgumentOutOfRangeException(nameof(result), result, null);
        }
    }
}
