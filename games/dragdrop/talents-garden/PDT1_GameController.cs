/*
 * Keeps the flower counts by colour, the mistakes and the outcome of a level. The first frame
 * opens the level's tutorial; from then on each frame in play tests whether the level is won. End,
 * which the clock calls too when time is up, stores the outcome before it adds the result scene,
 * where it is read.
 */
namespace Kelmo.Games.ParabolaDosTalentos1;

/// <summary>Counts seeds and flowers of one level, and says when it is won. Its first end counts.</summary>
sealed class PDT1_GameController(int level) : FoundSingleton<PDT1_GameController>
{
    /// <summary>Of each colour, by level.</summary>
    public static readonly IReadOnlyList<int> Seeds = [5, 0, 10], Flowers = [0, 5, 10];

    const float FlightSeconds = 0.7f;

    readonly int[] m_allCounters = new int[Kind.All.Count];
    readonly FirstOnly m_loadOnce = new();
    readonly AudioClip error = Sounds.Effect("boing"), addToHud = Sounds.Effect("star");
    readonly Template[] flying = [.. Kind.All.Select(kind => new Template(() => new Prop(kind.Head, order: 10)))];

    public required ScoreBox[] Boxes { get; init; }

    public List<PDT1_SeedScript> m_seeds { get; } = [];

    public bool m_playerWon { get; private set; }

    /// <summary>Seeds that were let go where they don't belong.</summary>
    public int Mistakes { get; private set; }

    public bool IsOver { get; private set; }

    /// <summary>
    /// Needs both a controller whose level isn't over and a running clock; if either is missing, it
    /// is false.
    /// </summary>
    public static bool IsPlaying => Found is { IsOver: false } && PDT1_Clock.Found is { m_paused: false };

    public bool GetPlayerWin() => m_playerWon;

    public int GetLevel() => level;

    public int FlowersOf(int colour) => m_allCounters[colour];

    /// <summary>It flies from its vase into its box.</summary>
    public void AddFlower(int p_value, Vector2 from)
    {
        if (IsOver) return;
        // Counts at once, while the box shows the new number after the flight of 0.7 seconds. The
        // last flower can therefore win the level while it is still in the air.
        m_allCounters[p_value]++;
        addToHud.Play(0.5f);
        SceneObject flower = flying[p_value].Copy(Object.Parent, from);
        flower.ScaleTo(new Vector2(0.4f), FlightSeconds);
        flower.MoveTo(Boxes[p_value].WorldPosition, FlightSeconds, Ease.InOutQuad).Then(() =>
        {
            flower.Destroy();
            UpdateCounters();
        });
    }

    public void UpdateCounters()
    {
        for (int i = 0; i < Boxes.Length; i++) Boxes[i].Show(m_allCounters[i]);
    }

    public void PlayErrorSound()
    {
        Mistakes++;
        error.Play(0.6f);
    }

    public void End(bool won)
    {
        if (!m_loadOnce.Take()) return;
        (IsOver, m_playerWon) = (true, won);
        Scenes.Add("GameResult");
    }

    protected override void OnFirstFrame()
    {
        UpdateCounters();
        Scenes.Add($"Tutorial{level}");
    }

    protected override void OnFrame()
    {
        if (!IsPlaying) return;
        // Level 0 is won by its jars, the others when every colour has its flowers: with 5, 5, 5
        // and 4 on level 1 play goes on.
        if (level == 0 ? m_seeds.TrueForAll(jar => jar.IsDone) : m_allCounters.All(count => count >= Flowers[level])) End(won: true);
    }
}
