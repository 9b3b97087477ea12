namespace Kelmo.Games.SauloJesus2;

/// <summary>Leads from the menu through three lanterns to the victory, with a tune for each.</summary>
public sealed class ESJ2_GameManager : PrefixedManager
{
    public const int Levels = 3;

    public required AudioClip[] levelClips;

    /// <summary>0 for the first lantern.</summary>
    public int levelIndex;

    /// <summary>How it goes has been shown.</summary>
    public bool tutorialDone;

    public static ESJ2_GameManager instance => Running<ESJ2_GameManager>();

    public void SetLevelSong() => PlayMusic(levelClips[levelIndex]);

    public void SetVictorySong() => PlayMusic(victoryTheme);

    protected override void OnStart() => SetLevelSong();
}

/// <summary>The buttons of the menu and of the last picture.</summary>
public sealed class ESJ2_StartEndGame : PrefixedMenu;
