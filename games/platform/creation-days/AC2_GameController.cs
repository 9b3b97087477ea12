namespace Kelmo.Games.ACriacao2;

/// <summary>Leads through one day: its message, its seven coins, and what comes after them or after a fall.</summary>
public sealed class AC2_GameController : Component
{
    /// <summary>On the last of the days there is nothing to do: all rest.</summary>
    public const int m_maxLevel = 7;

    public const int m_maxCoins = 7;

    const float SecondsOfFall = 2;

    static readonly AudioClip splash = Sounds.Effect("splash");
    static readonly Template drops = Bursts.Water(LevelScene.Pixel);

    /// <summary>The day whose message was read last: after a fall nobody has to read it again.</summary>
    static readonly PerRun<int> greeted = new();

    public required int m_level;

    public int m_coinCount;

    /// <summary>The child steers. Before that nothing happens, and afterwards nothing counts.</summary>
    public bool m_canPlay;

    public readonly AC2_KiroMovement m_player = new();

    /// <summary>None outside of the days.</summary>
    public static AC2_GameController? Instance => Scenes.Find<AC2_GameController>();

    /// <summary>From 0 to 1: so much of the day is there.</summary>
    public float Light { get; private set; }

    public bool IsDone => m_coinCount >= m_maxCoins;

    /// <summary>Something lies behind him: the first coin of the day, or its last one.</summary>
    public bool MissesOne => LevelScene.NextCoin() is SceneObject first && first.WorldPosition.X < m_player.Object.X
        && (m_coinCount == 0 || Scenes.Objects().All(it => it.Name != LevelScene.Coin || it.WorldPosition.X < m_player.Object.X));

    /// <summary>A new run begins in the dark.</summary>
    public static void SetLevelStart() => greeted.Value = 0;

    /// <summary>The message is read.</summary>
    public void StartGame()
    {
        Scenes.Remove("Message");
        Play();
    }

    public void NextLevel() => Scenes.Load($"Level{m_level + 1}");

    /// <param name="from">Where the coin was.</param>
    public void AddCoins(Vector2 from)
    {
        if (!m_canPlay) return;
        m_coinCount++;
        AC2_HudDisplay? hud = Scenes.Find<AC2_HudDisplay>();
        hud?.ActivateBar(m_coinCount - 1, from);
        if (!IsDone) return;
        m_canPlay = false;
        hud?.RemoveButtons();
        m_player.Object.Child("Look/Figure")!.Get<RunnerLook>().Rests = Gesture.Cheer;
        Scenes.Add("EndLevel");
        Object.Later(AC2_HudDisplay.FlightSeconds, () => Scenes.Remove("HUD"));
    }

    /// <summary>He has fallen into the sea. When the day is done that changes nothing any more.</summary>
    public void Fall()
    {
        splash.Play();
        drops.Copy(at: m_player.Object.WorldPosition + new Vector2(0, 1));
        m_player.DeactivateMovement();
        Object.Scene!.Add(Whale.Lifts(m_player.Object));
        if (!m_canPlay) return;
        m_canPlay = false;
        Led.Loses();                                                  // his coins, and he begins the day anew
        Scenes.Remove("HUD");
        Object.Later(SecondsOfFall, () => Scenes.Load($"Level{m_level}"));
    }

    protected override void OnFirstFrame()
    {
        Led.Level = m_level - 1;
        if (greeted.Value == m_level) Play();
        else Scenes.Add("Message");
        greeted.Value = m_level;
    }

    protected override void OnFrame()
    {
        Light = Smooth.Approach(Light, (float)m_coinCount / m_maxCoins, perSecond: 1.5f);
        if (TestKeys.Pressed(Key.G)) AddCoins(m_player.Object.WorldPosition);
        if (TestKeys.Pressed(Key.J)) Scenes.Add("HUD");
    }

    void Play()
    {
        m_canPlay = true;
        Scenes.Add("HUD");
    }
}
