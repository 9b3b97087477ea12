namespace Kelmo.Games.MultiplicacaoDosPaes;

/// <summary>Leads through menu, game and final scene, and keeps the lives and the clock.</summary>
public sealed class MPP_GameManager : PrefixedManager
{
    public const int Lives = 3;

    public MPP_GameManager() => victoryScene = "Final";

    public static MPP_GameManager Instance => Running<MPP_GameManager>();

    /// <summary>Minutes and seconds that are left.</summary>
    public int min, seg;

    public int vidas = Lives;

    /// <summary>Kiro is falling, or being put back after a fall.</summary>
    public bool isDead;

    public void playScene() => GoToGame();

    public void restartScene() => GoToGame();

    public void exitGame() => GoToMenu();

    /// <summary>All are fed.</summary>
    public void final() => GoToVictory();

    public void setGame(bool playing) => SetGameState(playing);

    public bool verifyGame() => GetGameState();

    public void setDead(bool dead) => isDead = dead;

    public bool verifyDead() => isDead;

    public int Vidas() => vidas;

    public void setVidas() => vidas = Lives;

    public void decreaseVida() => vidas--;

    public int minutes() => min;

    public int seconds() => seg;

    public void resetTime() => (min, seg) = (3, 30);

    public void decreaseSeconds() => seg--;

    public void decreaseMinutes() => (min, seg) = (min - 1, 59);

    /// <summary>Nothing is left of the time, or of the lives.</summary>
    public bool gameOver() => (min <= 0 && seg <= 0) || vidas <= 0;

    /// <summary>Each visit of the game scene begins afresh, whatever was going on when the last one was left.</summary>
    public void Begin()
    {
        setVidas();
        resetTime();
        isPlaying = isDead = false;
        PlayMusic(menuTheme);
    }

    public override void GoToMenu()
    {
        PlayMusic(menuTheme, anew: true);
        base.GoToMenu();
    }
}
