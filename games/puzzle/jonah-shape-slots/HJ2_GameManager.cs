namespace Kelmo.Games.JonasFormas;

/// <summary>Knows how far Jonah has come, also when a level is begun again, and plays its tune.</summary>
public sealed class HJ2_GameManager : PrefixedManager
{
    /// <summary>One for each level.</summary>
    public required IReadOnlyList<AudioClip> levelThemeSongs;

    int levelIndex;

    public static HJ2_GameManager instance => Running<HJ2_GameManager>();

    internal HJ2_LevelSettings GetCurrentLevel() => HJ2_LevelSettings.Read()[levelIndex];

    public int GetLevelIndex() => levelIndex;

    public void AddLevelIndex()
    {
        levelIndex++;
        if (levelIndex < levelThemeSongs.Count) PlayMusic(levelThemeSongs[levelIndex]);
    }
}

/// <summary>The buttons of the menu.</summary>
public sealed class HJ2_Menu : PrefixedMenu;
