namespace Kelmo.Games.RiverCrossing;

/// <summary>Leads from the menu through both levels to the far bank, and knows whether he walks just now.</summary>
public sealed class TRJ2_GameManager : PrefixedManager
{
    public TRJ2_LevelSettings[] levels = [];
    public int levelIndex;

    /// <summary>The walk button is held.</summary>
    public bool isMoving;

    /// <summary>The game hasn't been explained yet since the menu.</summary>
    public bool firstTimePlaying = true;

    public static TRJ2_GameManager instance => Running<TRJ2_GameManager>();

    public bool GetMoveState() => isMoving;

    public void SetMoveState(bool moving) => isMoving = moving;

    public bool GetFirstTime() => firstTimePlaying;

    public void SetFirstTime() => firstTimePlaying = false;

    public int GetLevelIndex() => levelIndex;

    public void UpgradeLevelIndex() => levelIndex++;

    public TRJ2_LevelSettings GetLevelSettings() => levels[levelIndex];

    /// <summary>From the pause too: nothing moves until the level's panel has gone.</summary>
    public override void RestartGame()
    {
        isPlaying = isMoving = false;
        base.RestartGame();
    }
}
