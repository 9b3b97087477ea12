namespace Kelmo.Games.MesaPosta;

/// <summary>Leads from the menu to the game, and remembers level and hearts when it is begun again.</summary>
public sealed class PSP1_GameManager : PrefixedManager
{
    public const int Lives = 3;

    /// <summary>One for each level.</summary>
    public required IReadOnlyList<AudioClip> levelSongs;

    /// <summary>The child has seen how it goes.</summary>
    public bool tutorialDone;

    /// <summary>From 0 on.</summary>
    public int indexLevel;

    public int lives = Lives;

    public static PSP1_GameManager instance => Running<PSP1_GameManager>();

    public void SetLevelSong() => PlayMusic(levelSongs[indexLevel]);

    public void SetFinalSong() => PlayMusic(victoryTheme);
}
