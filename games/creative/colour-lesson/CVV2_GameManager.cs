namespace Kelmo.Games.CaminhoVerdadeVida2;

/// <summary>Knows from scene to scene how far the lesson is: the level, which of its two parts comes next, and whether the game has been shown.</summary>
public sealed class CVV2_GameManager : PrefixedManager
{
    /// <summary>Of the vats, and of the mazes, by level.</summary>
    public required IReadOnlyList<AudioClip> levelSongs, levelSongsPart2;

    public const int Levels = 6;

    public int indexLevel;

    /// <summary>Both tutorials have been opened.</summary>
    public bool tutorialDone;

    /// <summary>The next game scene opens with the vat; else with the maze.</summary>
    public bool part1 = true;

    public static CVV2_GameManager instance => Running<CVV2_GameManager>();

    /// <summary>A wrong mix, or a wrong door.</summary>
    public bool HasErred { get; set; }

    /// <summary>This vat or maze was judged wrong the last time: now it shows what would do.</summary>
    public bool HasErredHere { get; set; }

    /// <summary>In the first level the tune of the menu goes on.</summary>
    public void SetLevelSong()
    {
        if (indexLevel > 0) PlayMusic(levelSongs[indexLevel]);
    }

    public void SetLevelSongsPart2() => PlayMusic(levelSongsPart2[indexLevel]);

    public void SetVictorySound() => PlayMusic(victoryTheme);
}

/// <summary>The buttons of the menu.</summary>
sealed class CVV2_StartEndGame : PrefixedMenu;
