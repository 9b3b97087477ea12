namespace Kelmo.Games.SeparandoJoioTrigo;

/// <summary>Which level is played, whether it runs, and what comes before and after it.</summary>
public sealed class SPJT1_GameController(int level) : FoundSingleton<SPJT1_GameController>
{
    public const int Levels = 2;

    /// <summary>The last level whose pages the child has seen: whoever tries it again plays at once.</summary>
    static readonly PerRun<int> explained = new(0);

    int m_level = level;
    bool m_playable;

    /// <summary>Told when the level begins to run.</summary>
    public Action OnBegin { get; init; } = () => { };

    /// <summary>For somebody who enters the game anew.</summary>
    public static void Forget() => explained.Value = 0;

    public static string SceneOf(int level) => level == 1 ? "Game" : "Game 2";

    /// <summary>The level of the open barn.</summary>
    public static int Level => Found?.GetLevel() ?? 1;

    public static bool IsPlaying => Found?.GetPlayable() == true;

    /// <summary>One more than there are after the last one was won.</summary>
    public int GetLevel() => m_level;

    public bool GetPlayable() => m_playable;

    /// <summary>The pages are read: belt and clock run.</summary>
    public void Begin()
    {
        explained.Value = m_level;
        m_playable = true;
        Scenes.Add("HUD");
        OnBegin();
    }

    /// <summary>The level is lost. Whatever ends it first counts.</summary>
    public void Lose()
    {
        if (!m_playable) return;
        m_playable = false;
        SPJT1_GameAfterController.IsTimeUp = SPJT1_HudController.instance.m_timer < 0;
        Scenes.Remove("HUD");
        Scenes.Add("GameOverModal");
    }

    /// <summary>The level is won.</summary>
    public void AddLevel()
    {
        if (!m_playable) return;
        m_playable = false;
        m_level++;
        Scenes.Add("GameWin");
    }

    protected override void OnFirstFrame()
    {
        if (explained.Value >= m_level) Begin();
        else Scenes.Add("LevelPreview");
    }
}
