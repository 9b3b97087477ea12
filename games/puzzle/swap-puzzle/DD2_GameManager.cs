namespace Kelmo.Games.DeusDesconhecido2;

/// <summary>Knows which painting it is, also when the game is begun again from the pause.</summary>
public sealed class DD2_GameManager : PrefixedManager
{
    /// <summary>One for each painting.</summary>
    public required IReadOnlyList<AudioClip> levelSongs;

    int levelIndex;

    public static DD2_GameManager instance => Running<DD2_GameManager>();

    public int GetLevelIndex() => levelIndex;

    public void AddLevelIndex() => levelIndex++;

    public void SetLevelSong() => PlayMusic(levelSongs[levelIndex]);

    public void SetFinalSong() => PlayMusic(victoryTheme);

    public override void GoToGame()
    {
        if (levelIndex != 0) SetLevelSong();
        base.GoToGame();
    }
}

/// <summary>The buttons of the menu.</summary>
public sealed class DD2_StartEndGame : PrefixedMenu;
