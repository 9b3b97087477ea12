namespace Kelmo.Games.SansaoEDalila;

/// <summary>Leads from the menu through the levels to the victory, and remembers the level over new tries.</summary>
public sealed class SD1_GameManager : PrefixedManager
{
    /// <summary>The first level goes on with the menu's music.</summary>
    public required AudioClip levelTwo, levelThree;

    /// <summary>From 0 on; 3 when the last level has been closed.</summary>
    public int levelIndex;

    public static SD1_GameManager instance => Running<SD1_GameManager>();

    public void AddLevelIndex()
    {
        if (levelIndex < 2) PlayMusic(levelIndex == 0 ? levelTwo : levelThree);
        levelIndex++;
    }
}
