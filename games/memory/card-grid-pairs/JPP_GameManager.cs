namespace Kelmo.Games.CardGridPairs;

/// <summary>Leads from the menu to the game, and has its music.</summary>
public sealed class JPP_GameManager : PrefixedManager
{
    readonly AudioClip defeat = Sounds.Effect("time-up");

    public static JPP_GameManager Instance => Running<JPP_GameManager>();

    public void PlayDefeat()
    {
        audioS.Stop();
        defeat.Play();
    }

    public void PlayAgain() => PlayMusic(menuTheme, anew: true);
}
