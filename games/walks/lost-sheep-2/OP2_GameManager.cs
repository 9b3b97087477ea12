namespace Kelmo.Games.OvelhaPerdida2;

/// <summary>Owns the dispatcher and the clock, and leads to the other scenes. Whatever ends the search first counts.</summary>
public sealed class OP2_GameManager : Component
{
    readonly AudioClip m_puzzlePieceStoredAudio = Sounds.Effect("right"), m_plankCollectedAudio = Sounds.Effect("pick-up"),
        m_bridgeReachedAudio = Sounds.Effect("star"),
        m_gameLoseMusic = Sounds.Music("lullaby", new Dress(Shift: 2, Lead: "kalimba"));

    readonly FirstOnly end = new();
    readonly FirstMove move;
    bool rests;

    /// <summary>Seconds that are left.</summary>
    public float m_gameTime = 300;

    public OP2_GameManager()
    {
        move = new FirstMove(() => IsPlaying);
        Dispatcher.Subscribe<OnGameEnd>(_ => Scenes.Load("Final"));
        Dispatcher.Subscribe<OnGameExit>(_ => Scenes.Load("OvelhaPerdida2Main"));
        Dispatcher.Subscribe<OnGameRestart>(_ => Scenes.Load("Game"));
        Dispatcher.Subscribe<OnFinalAnimation>(_ => m_bridgeReachedAudio.Play());
        Dispatcher.Subscribe<OnPuzzlePieceStored>(_ => m_puzzlePieceStoredAudio.Play());
        Dispatcher.Subscribe<OnPlankCollected>(_ =>
        {
            m_plankCollectedAudio.Play();
            m_bridgeReachedAudio.Play(0.6f);
        });
    }

    public EventDispatcher Dispatcher { get; } = new();

    /// <summary>Neither found nor out of time.</summary>
    public bool IsPlaying { get; private set; } = true;

    /// <summary>He may walk: not while the view is at the bridge.</summary>
    public bool MayWalk => IsPlaying && !rests;

    public void Rest(float seconds)
    {
        rests = true;
        Object.Later(seconds, () => rests = false);
    }

    /// <summary>The sheep is found, unless time was up before.</summary>
    public bool Find()
    {
        if (!end.Take()) return false;
        IsPlaying = false;
        return true;
    }

    protected override void OnCreated() => Object.Add(move);

    protected override void OnFirstFrame() => OP2_HudManager.Show(Dispatcher);

    protected override void OnFrame()
    {
        if (!IsPlaying) return;
        if (move.IsMade) m_gameTime -= Time.Delta;
        Dispatcher.Emit(new OnUpdateTime { RemainingSeconds = (int)MathF.Max(0, MathF.Floor(m_gameTime)) });
        if (m_gameTime > 0 || !end.Take()) return;
        IsPlaying = false;
        AudioController.Instance.Play(m_gameLoseMusic, AudioController.SoundType.Music, loop: true);
        Dispatcher.Emit(new OnGameLose());
    }
}
