namespace Kelmo.Games.ServoImpiedoso;

/// <summary>Keeps what is counted: Kiro's lives and his coins.</summary>
public sealed class PSI_GameManager : PrefixedManager
{
    const int Lives = 3;

    public required AudioClip gameplay, final_, changeLevel;

    /// <summary>So many coins fill both bags.</summary>
    public int coinsToGet = 40;

    public int lives, collectedCoins;

    public static PSI_GameManager instance => Running<PSI_GameManager>();

    /// <summary>All hearts and no coins, as at the beginning.</summary>
    public void setGame()
    {
        (lives, collectedCoins) = (Lives, 0);
        isPlaying = false;
    }

    public override void GoToGame()
    {
        setGame();
        PlayMusic(gameplay);
        base.GoToGame();
    }

    public override void RestartGame() => GoToGame();

    public void setVictoryMusic() => PlayMusic(final_);

    public void changedLevel() => changeLevel.Play();

    protected override void OnStart() => setGame();
}
