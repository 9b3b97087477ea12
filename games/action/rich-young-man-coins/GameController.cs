namespace Kelmo.Games.OJovemRico;

/// <summary>Throws the coins, counts what they bring, and leads through the two levels.</summary>
public sealed class GameController : FoundSingleton<GameController>
{
    /// <summary>Seconds until people come again after a lost level. Meanwhile the bowl fills up.</summary>
    const float Refilling = 3;

    /// <summary>Who begins a level anew from the pause comes back to it.</summary>
    static readonly PerRun<int> reached = new(0);

    readonly AudioClip throws = Sounds.Effect("whoosh"), heart = Sounds.Effect("heart-won"), won = Sounds.Effect("cheer");

    public required Template m_coin;

    public required Street Street { get; init; }

    /// <summary>Holds those in the air.</summary>
    public required SceneObject Coins { get; init; }

    public required Bowl Bowl { get; init; }

    public int m_timer, m_coinTotal, m_heartTotal;

    /// <summary>Who was tapped last, and when a coin was thrown there.</summary>
    SceneObject? touched;
    double thrown;

    bool m_pause;
    Rounds rounds = null!;
    SecondClock clock = null!;
    readonly FirstMove move;

    /// <summary>The panel of a lost level, which waits until the last coin has landed: that one may still win.</summary>
    SceneObject? verdict;

    public GameController() => move = new FirstMove(() => IsPlaying);

    static HUDController Hud => HUDController.instance;

    public int m_currentLevel => rounds.Index;

    public Level Level => Level.All[m_currentLevel];

    /// <summary>Taps throw coins, and the clock runs.</summary>
    public bool IsPlaying => rounds.IsPlaying && !m_pause && verdict is null;

    /// <summary>For somebody who enters the game anew.</summary>
    public static void Forget() => reached.Value = 0;

    /// <summary>The objective has been read.</summary>
    public void Begin() => rounds.Play();

    /// <summary>The victory has been seen.</summary>
    public void GoOn() => rounds.Next();

    /// <summary>A coin has reached somebody who had none.</summary>
    public void NPCHit()
    {
        if (!rounds.IsPlaying) return;
        Hud.Hearts.Count = ++m_heartTotal;
        heart.Play(0.5f);
        if (m_heartTotal >= Level.Hearts) HeartOver();
    }

    /// <summary>Begins the level anew, with a full bowl.</summary>
    public void RestartGame()
    {
        Street.Clear();
        m_pause = true;
        rounds.Again();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Object.Add(move);
        Object.Add(clock = new SecondClock(Tick) { Runs = () => IsPlaying && move.IsMade });
        Object.Add(rounds = new Rounds(Level.All.Length)
        {
            Index = reached.Value, Cards = ObjectiveController.instance.Objectives, CardsComeAgain = false, Pause = 0,
            Prepare = LayOut, Begin = _ => Object.Later(m_pause ? Refilling : 0, StartPlay), AtEnd = () => Scenes.Load("GameEnd"),
        });
    }

    protected override void OnFrame()
    {
        if (verdict is not null && Coins.Children.Count == 0) rounds.End(verdict);
        if (IsPlaying && Input.Pointer.WentDown && !Input.Pointer.IsOverInterface) Touch(Input.Pointer.ScreenPosition);
    }

    void LayOut(int level)
    {
        reached.Value = level;
        verdict = null;
        (m_coinTotal, m_heartTotal, m_timer) = (Level.Coins, 0, Level.Seconds);
        Hud.Begin(Level);
        Bowl.Refill(m_coinTotal);
    }

    void StartPlay()
    {
        m_pause = false;
        Street.Open();
        clock.Restart();
    }

    void Tick()
    {
        Hud.SetTimerText(ClockText.Short(--m_timer));
        if (m_timer <= 0) verdict = Hud.m_timerOver;
    }

    void Touch(Vector2 place)
    {
        SceneObject? walker = Street.Seen(place).Walker;
        if (walker == touched && Time.Now < thrown + DoubleTap.Seconds) return;          // no second coin, and none for the ground
        (touched, thrown) = (walker, Time.Now);
        SpawnCoin(place);
    }

    void SpawnCoin(Vector2 tapped)
    {
        if (m_coinTotal <= 0)
        {
            verdict = Hud.m_coinOver;
            return;
        }
        Hud.Coins.Count = --m_coinTotal;
        Bowl.TakeOne();
        throws.Play(0.4f);
        m_coin.Copy(Coins).Get<CoinBehavior>().Throw(from: Bowl.Object.WorldPosition, tapped);
    }

    void HeartOver()
    {
        verdict = null;
        Street.Close();
        won.Play(0.7f);
        rounds.End(() => ObjectiveController.instance.ShowVictory(m_currentLevel));
    }
}
