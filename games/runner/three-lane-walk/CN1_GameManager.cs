namespace Kelmo.Games.CuraDeNaama1;

/// <summary>Leads from the menu through three levels to the victory, and remembers the level over new tries.</summary>
public sealed class CN1_GameManager : PrefixedManager
{
    /// <summary>One tune for each level. In the first one that of the menu goes on.</summary>
    public required List<AudioClip> levelSongs;

    public int indexLevel;

    /// <summary>Kiro has bumped into something, and everything waits for him.</summary>
    public bool isStopped;

    public static CN1_GameManager instance => Running<CN1_GameManager>();

    public bool IsWalking => isPlaying && !isStopped;

    public bool IsStopped() => isStopped;

    public void SetStopState(bool stopped) => isStopped = stopped;

    public int GetIndexLevel() => indexLevel;

    public void AddIndexLevel() => indexLevel++;

    public void SetLevelSong()
    {
        if (indexLevel > 0) PlayMusic(levelSongs[indexLevel]);
    }

    protected override void OnStart() => indexLevel = 0;
}
