namespace Kelmo.Games.EliasEliseu2;

/// <summary>Knows which mountain it is, also when the game is begun again from the pause.</summary>
public sealed class EE2_GameManager : PrefixedManager
{
    /// <summary>One for each mountain.</summary>
    public required IReadOnlyList<AudioClip> levelSongs;

    int levelIndex;

    public static EE2_GameManager instance => Running<EE2_GameManager>();

    public int GetLevelIndex() => levelIndex;

    public void AddLevelIndex() => levelIndex++;

    public void SetLevelSong() => PlayMusic(levelSongs[levelIndex]);

    public override void GoToGame()
    {
        isPlaying = false;
        SetLevelSong();
        base.GoToGame();
    }
}

/// <summary>The buttons of the menu.</summary>
public sealed class EE2_StartEndGame : PrefixedMenu;
