namespace Kelmo.Games.ParabolaJoioTrigo;

/// <summary>Lights the holes one after the other, sends a sower to each, and counts who was first.</summary>
public sealed class PJT1_GameManager : FoundSingleton<PJT1_GameManager>
{
    public const int Levels = 3, Holes = 11;

    /// <summary>How many sowers there are in each level.</summary>
    public static readonly int[] Sowers = [1, 3, 6];

    /// <summary>Kept when the level is begun anew from the pause.</summary>
    static readonly PerRun<int> level = new(1);

    /// <summary>The first level begins with a light: in a field full of dark holes nobody knows what to do.</summary>
    const float AtOnce = 0.3f;

    readonly AudioClip lights = Sounds.Effect("sparkle");
    readonly List<int> m_options = [];

    readonly FirstMove move;
    Rounds rounds = null!;
    float untilLit;
    bool isSent;

    public PJT1_GameManager() => move = new FirstMove(() => m_playable);

    public required PJT1_HoleBehavior[] m_holes;
    public required PJT1_EnemyBehavior[] m_enemies;

    public int m_playerPoints { get; private set; }

    public int m_grumoPoints { get; private set; }

    public bool m_isLit { get; private set; }

    /// <summary>From 1 on.</summary>
    public static int Level => level.Value;

    public bool m_playable => rounds.IsPlaying;

    public PJT1_HoleBehavior? LitHole => m_playable && m_isLit ? m_holes[m_options[0]] : null;

    /// <summary>The hole that is lit, or will be within so many seconds.</summary>
    public PJT1_HoleBehavior? ComingHole(float seconds) => m_playable && m_options.Count > 0 && (m_isLit || untilLit < seconds) ? m_holes[m_options[0]] : null;

    /// <summary>For somebody who enters the game anew.</summary>
    public static void Forget() => level.Value = 1;

    /// <summary>The preview has been seen.</summary>
    public void BeginPlay() => rounds.Play();

    public void Replay() => rounds.Again();

    public void NextLevel() => rounds.Next();

    /// <summary>The child was first. All sowers are cross, also those who were only looking on.</summary>
    public void Plant()
    {
        m_playerPoints++;
        PJT1_HudManager.Found?.m_stars.From(LitHole!.Object.WorldPosition + new Vector2(0, 100));
        EndTurn();
        foreach (PJT1_EnemyBehavior sower in m_enemies) sower.GetAngry();
    }

    /// <summary>A sower was first.</summary>
    public void Lose()
    {
        m_grumoPoints++;
        EndTurn();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        rounds = new Rounds(Levels)
        {
            Index = level.Value - 1,
            Cards = [.. Enumerable.Range(0, Levels).Select(_ => new SceneObject("Card", active: false) { new WhenShown(() => Scenes.Add("LevelPreview")) })],
            Prepare = Prepare, AtEnd = () => Scenes.Load("Victory"), Pause = 1.6f,
        };
        Object.Add(move);
        Object.Add(rounds.Cards);
        Object.Add(rounds);
    }

    protected override void OnFrame()
    {
        if (!m_playable) return;
        if (TestKeys.Pressed(Key.L)) m_grumoPoints = Holes;
        if (TestKeys.Pressed(Key.W)) m_playerPoints = Holes;
        if (m_playerPoints + m_grumoPoints >= Holes) rounds.End(ShowResult);
        else if (!m_isLit && (untilLit -= Time.Delta) <= 0) Light();
        if (!isSent && move.IsMade && LitHole is PJT1_HoleBehavior hole) SendSower(hole);
    }

    void Prepare(int index)
    {
        level.Value = index + 1;
        m_playerPoints = m_grumoPoints = 0;
        m_isLit = false;
        foreach (PJT1_HoleBehavior hole in m_holes) hole.ResetHole();
        for (int i = 0; i < m_enemies.Length; i++) m_enemies[i].Restart(isThere: i < Sowers[index]);
        Shuffle();
        if (index == 0) untilLit = AtOnce;
        else WaitForNext();
    }

    /// <summary>One great ring through all holes, so that none comes in its own place.</summary>
    void Shuffle()
    {
        m_options.Clear();
        m_options.AddRange(Enumerable.Range(0, Holes));
        for (int i = Holes - 1; i > 0; i--)
        {
            int other = Chance.Whole(0, i);
            (m_options[i], m_options[other]) = (m_options[other], m_options[i]);
        }
    }

    void WaitForNext() => untilLit = Chance.Whole(3, 5);

    void Light()
    {
        (m_isLit, isSent) = (true, false);
        m_holes[m_options[0]].Light();
        lights.Play(0.6f);
    }

    /// <summary>The nearest one; nobody while the child only looks on.</summary>
    void SendSower(PJT1_HoleBehavior hole)
    {
        isSent = true;
        m_enemies.Where(sower => sower.Object.IsActive).MinBy(sower => Vector2.Distance(sower.Object.Position, hole.Object.Position))
            ?.ActivateShouldPlant(hole);
    }

    void ShowResult()
    {
        foreach (PJT1_EnemyBehavior sower in m_enemies) sower.Object.Active = false;
        Scenes.Add("GameResult");
    }

    void EndTurn()
    {
        m_isLit = false;
        m_options.RemoveAt(0);
        WaitForNext();
        PJT1_HudManager.Found?.UpdateScoreInHud();
    }
}
