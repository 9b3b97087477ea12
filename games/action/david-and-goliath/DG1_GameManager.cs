namespace Kelmo.Games.DaviEGolias;

/// <summary>Leads from the menu through four levels to the victory, and remembers the level over new tries.</summary>
public sealed class DG1_GameManager : PrefixedManager
{
    /// <summary>One tune for each level. The first level goes on with what plays already.</summary>
    public required List<AudioClip> levelSongs;

    /// <summary>Said with the victory.</summary>
    public required Term final;

    public int levelIndex;

    bool firstTimePlaying;

    public static DG1_GameManager instance => Running<DG1_GameManager>();

    /// <summary>Whether the tutorial has been seen, whatever the name says.</summary>
    public bool IsItTheFirstTime() => firstTimePlaying;

    public void PlayedFirstTime() => firstTimePlaying = true;

    public void SetLevelSong()
    {
        audioS.Clip = levelSongs[levelIndex];
        if (levelIndex != 0) audioS.Play();
    }

    /// <summary>Into the level that was reached, after the menu and after a defeat alike.</summary>
    public override void GoToGame()
    {
        isPlaying = false;
        SetLevelSong();
        base.GoToGame();
    }

    public override void RestartGame() => GoToGame();

    public override void GoToVictory()
    {
        base.GoToVictory();
        Say(final);
    }
}
