namespace Kelmo.Games.LoavesAndFishes;

/// <summary>Leads from level to level. Lives that are lost stay lost in the next one; a new try has those with which its level began.</summary>
public sealed class PMP_GameManager : PrefixedManager
{
    public const int AllLives = 5;

    public int indice, lives = AllLives;

    readonly PMP_GameSettings[] Niveis = PMP_GameSettings.Read();

    int livesAtStart = AllLives;

    public static PMP_GameManager Instance => Running<PMP_GameManager>();

    public PMP_GameSettings Nivel => Niveis[indice];

    public override void GoToGame()
    {
        livesAtStart = lives;
        isPlaying = false;
        PlayMusic(menuTheme);                                         // it has stopped if the last try was lost
        base.GoToGame();
    }

    public override void RestartGame()
    {
        lives = livesAtStart;
        GoToGame();
    }

    public void nextLevel()
    {
        if (++indice < Niveis.Length) GoToGame();
        else GoToVictory();
    }

    public override void GoToVictory()
    {
        StopMusic();
        base.GoToVictory();
    }

    public void StopMusic() => audioS.Stop();
}
