namespace Kelmo.Games.GraoMostarda2;

/// <summary>
/// Leads from level to level and scrolls the gorge against the climber: all that scrolls hangs on one object, which sinks the faster
/// the stronger his last jump was.
/// </summary>
public sealed class GM2_GameController : FoundSingleton<GM2_GameController>
{
    const float LooksUp = 2.6f;

    static readonly AudioClip splash = Sounds.Effect("splash");
    static readonly PerRun<int> reached = new(0);
    static readonly Template drops = Bursts.Water(Gorge.Pixel);

    readonly float[] m_speed = [0, 1, 2, 3];

    public int m_index;

    public const float m_jumpMultiplier = 2;

    public bool m_playable;

    public required GM2_PlayerScript m_player;

    /// <summary>Scenery and the current level.</summary>
    public required SceneObject Scrolls { get; init; }

    public required Rounds Rounds { get; init; }

    public required LogPlan[][] Levels { get; init; }

    public List<GM2_LogScript> m_logs { get; private set; } = [];

    /// <summary>From 1 on.</summary>
    public int m_level => Rounds.Index + 1;

    SceneObject? level;

    /// <summary>The level, from 0 on, in which somebody plays: who begins anew from the pause stays in it.</summary>
    public static int Reached => reached.Value;

    /// <summary>For somebody who enters the game anew.</summary>
    public static void Forget() => reached.Value = 0;

    /// <summary>The level as at its beginning, with all birds asleep.</summary>
    public void StartRound(int index)
    {
        reached.Value = index;
        level?.Destroy();
        Scrolls.Add(level = Level.Build($"GM2_Level{index + 1}", Levels[index], firstBird: 3 * index));
        m_logs = [.. level.Children.Select(log => log.Get<GM2_LogScript>())];
        ResetAllPositions();
        GM2_HudController.instance.Begin(index);
    }

    /// <summary>He fell into the water: everything is at its place again, and birds that are awake stay so.</summary>
    public void ResetAllPositions()
    {
        foreach (GM2_LogScript log in m_logs) log.ResetPosition();
        m_player.ResetPosition();
        (Scrolls.Y, m_index) = (0, 0);
        Camera.Position = default;
    }

    public void MovePlayer(int direction) => m_player.AddForceOnRB(new Vector2(direction, 0));

    /// <summary>A jump of 1, 2 or 3 leaves.</summary>
    public void ChangeSpeed(int power)
    {
        m_index = power;
        m_player.AddForceOnRB(new Vector2(0, Impulse(power)));
    }

    public static float Impulse(int power) => (power + 2) * m_jumpMultiplier;

    protected override void OnFrame()
    {
        if (m_playable)
        {
            foreach (GM2_LogScript log in m_logs) log.Go();
            m_player.Go(Scrolls, m_logs, UpdateObjects);
            if (m_player.Object.Y - Scrolls.Y < Gorge.Pool) FallIn();
        }
        Camera.Position = new Vector2(0, MathF.Max(0, float.Lerp(Camera.Position.Y, m_player.Object.Y + LooksUp, 0.3f)));
    }

    void UpdateObjects() => Scrolls.Y -= 0.5f * m_player.GetSpeed().Y * m_speed[m_index] * Time.Delta;

    void FallIn()
    {
        splash.Play();
        drops.Copy(at: m_player.Object.WorldPosition + new Vector2(0, 0.8f));
        ResetAllPositions();
    }
}
