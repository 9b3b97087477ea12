using System.Numerics;

namespace Kelmo.Games.OJovemRico;

/// <summary>Sends people, Grumo and stalls up the lane, throws the coins, and leads through the two levels.</summary>
public sealed class GameController : Singleton<GameController>
{
    /// <summary>Coins fly as far as people come from; stalls come from farther away.</summary>
    const float Farthest = 5, StallsFrom = 15, Nearest = -10, Start = 3.5f, End = -5;

    const float RowEvery = 1.5f, FirstEnemy = 5, Refilling = 3;

    /// <summary>Where each lane begins and ends.</summary>
    static readonly (float From, float To)[] lanes = [(0, 0), (-2, -5), (2, 5)];

    static readonly float[] rows = [-15, -10, 10, 15];

    /// <summary>Who begins a level anew from the pause comes back to it.</summary>
    static readonly PerRun<int> reached = new(0);

    readonly AudioClip throws = Sounds.Effect("whoosh"), heart = Sounds.Effect("heart-won"), won = Sounds.Effect("cheer");

    /// <summary>One for each look.</summary>
    public required Template[] m_npc;

    public required Template m_coin, m_enemy, m_heart;

    public required Template[] m_object;

    /// <summary>Holds all that comes up the lane.</summary>
    public required SceneObject Street { get; init; }

    public required SceneObject Coins { get; init; }

    public required Bowl Bowl { get; init; }

    public int m_timer, m_coinTotal, m_heartTotal;

    /// <summary>The next one who comes is Grumo.</summary>
    public bool m_spawnEnemy;

    bool m_pause, peopleCome;
    int m_npcRandom;
    float nextPerson, nextRow = RowEvery, nextEnemy;
    Rounds rounds = null!;
    SecondClock clock = null!;
    SceneObject? verdict;

    static HUDController Hud => HUDController.instance;

    public int m_currentLevel => rounds.Index;

    public Level Level => Level.All[m_currentLevel];

    /// <summary>Taps throw coins, and the clock runs.</summary>
    public bool IsPlaying => rounds.IsPlaying && !m_pause && verdict is null;

    /// <summary>For somebody who enters the game anew.</summary>
    public static void Forget() => reached.Value = 0;

    /// <summary>The height of the lane on which people walk.</summary>
    public static float GroundAt(float z) => Start + (z - Farthest) * (Start - End) / (Farthest - Nearest);

    /// <summary>Who can be met at a point of the lane.</summary>
    public SceneObject? WalkerAt(Vector3 point) => Street.Children.FirstOrDefault(it => it.Tag != "" && it.Alive() && it.Get<ApproachBehavior>().Holds(point));

    /// <summary>What a tap on the screen meets: somebody, or else the ground or the far end of the lane.</summary>
    public (SceneObject? Walker, float Z) Seen(Vector2 screen)
    {
        const float Step = 0.3f;
        for (float z = Depth.Eye.Z + 1; z < Farthest; z += Step)
        {
            Vector3 point = Depth.PointOnPlane(screen, z);
            if (WalkerAt(point) is SceneObject walker) return (walker, z);
            if (point.Y < GroundAt(z)) return (null, z);
        }
        return (null, Farthest);
    }

    /// <summary>The nearest who has no coin yet and isn't hidden behind somebody.</summary>
    public SceneObject? NextToGive() => Street.Children.Where(it => it.Find<NPCBehavior>()?.m_canCollide == true && it.Get<ApproachBehavior>().Place.Z < Farthest - 2)
        .OrderByDescending(it => it.Order).FirstOrDefault(it => Seen(MiddleOf(it)).Walker == it);

    /// <summary>Where somebody is tapped on the screen.</summary>
    public static Vector2 MiddleOf(SceneObject walker) => Depth.Place(walker.Get<ApproachBehavior>().Place + new Vector3(0, Depth.PersonHigh / 2, 0));

    /// <summary>The objective has been read.</summary>
    public void Begin() => rounds.Play();

    /// <summary>A coin has reached somebody.</summary>
    public void NPCHit(SceneObject person)
    {
        m_heart.Copy(at: Depth.Place(person.Get<ApproachBehavior>().Place + new Vector3(0, Depth.PersonHigh * 0.7f, 0)));
        if (!rounds.IsPlaying) return;
        Hud.Hearts.Count = ++m_heartTotal;
        heart.Play(0.5f);
        if (m_heartTotal >= Level.Hearts) HeartOver();
    }

    /// <summary>The same level once more, with a full bowl.</summary>
    public void RestartGame()
    {
        foreach (SceneObject walker in Street.Children.Where(it => it.Tag != "").ToArray()) walker.Destroy();
        (m_pause, peopleCome) = (true, false);
        rounds.Again();
    }

    /// <summary>The victory has been seen.</summary>
    public void GoOn() => rounds.Next();

    protected override void OnCreated()
    {
        base.OnCreated();
        Object.Add(clock = new SecondClock(Tick) { Runs = () => IsPlaying });
        Object.Add(rounds = new Rounds(Level.All.Length)
        {
            Index = reached.Value, Cards = ObjectiveController.instance.Objectives, CardsComeAgain = false, Pause = 0,
            Prepare = LayOut, Begin = _ => Object.Later(m_pause ? Refilling : 0, StartPlay), AtEnd = () => Scenes.Load("GameEnd"),
        });
        for (float gone = RowEvery; gone < 12; gone += RowEvery) SpawnRow(gone);          // the market is there already
    }

    protected override void OnFrame()
    {
        if ((nextRow -= Time.Delta) <= 0)
        {
            nextRow += RowEvery;
            SpawnRow(0);
        }
        if (nextEnemy > 0 && (nextEnemy -= Time.Delta) <= 0) m_spawnEnemy = true;
        if (peopleCome && (nextPerson -= Time.Delta) <= 0)
        {
            nextPerson = Chance.Between(0.75f, 1.25f);
            SpawnNPC();
        }
        if (verdict is not null && Coins.Children.Count == 0) rounds.End(verdict);
        if (IsPlaying && Input.Pointer.WentDown && !Input.Pointer.IsOverInterface) SpawnCoin(Input.Pointer.ScreenPosition);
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
        (m_pause, peopleCome, nextPerson, nextEnemy, m_spawnEnemy) = (false, true, 0, FirstEnemy, false);
        clock.Restart();
    }

    void Tick()
    {
        Hud.SetTimerText(ClockText.Short(--m_timer));
        if (m_timer <= 0) Lose(Hud.m_timerOver);
    }

    void SpawnCoin(Vector2 tapped)
    {
        if (m_coinTotal <= 0)
        {
            Lose(Hud.m_coinOver);
            return;
        }
        Hud.Coins.Count = --m_coinTotal;
        Bowl.TakeOne();
        throws.Play(0.4f);
        m_coin.Copy(Coins).Get<CoinBehavior>().Throw(Bowl.Object.WorldPosition, tapped, Depth.PointOnPlane(tapped, Farthest));
    }

    /// <summary>What is in the air may still win.</summary>
    void Lose(SceneObject panel) => verdict = panel;

    void HeartOver()
    {
        (verdict, peopleCome) = (null, false);
        bool isLast = m_currentLevel == Level.All.Length - 1;
        rounds.End(() => ObjectiveController.instance.ShowVictory(m_currentLevel, after: isLast ? 2.5f : 1));
        won.Play(0.7f);
    }

    void SpawnNPC()
    {
        Template template = m_spawnEnemy ? m_enemy : m_npc.GetRandomItem();
        m_spawnEnemy = false;
        int lane = m_npcRandom;
        while (lane == m_npcRandom) lane = Chance.Whole(0, lanes.Length);
        m_npcRandom = lane;
        template.Copy(Street).Get<ApproachBehavior>().Begin(new Vector3(lanes[lane].From, Start, Farthest), new Vector3(lanes[lane].To, End, Nearest));
    }

    void SpawnRow(float secondsAgo)
    {
        foreach (float x in rows)
        {
            ApproachBehavior stall = m_object.GetRandomItem().Copy(Street).Get<ApproachBehavior>();
            stall.Begin(new Vector3(x, Lane.FootOfStalls(StallsFrom), StallsFrom), new Vector3(x, End, Nearest));
            if (secondsAgo > 0) stall.BeThere(secondsAgo);
        }
    }
}
