namespace Kelmo.Games.RessurreicaoDeJesus;

/// <summary>Each scene has one of its own, so the game always begins afresh.</summary>
public sealed class RJ_GameManager : PrefixedManager
{
    /// <summary>0 and 1 while a quote is built, 2 on the way to the cave.</summary>
    public int idLevel { get; private set; }

    public static RJ_GameManager instance => Running<RJ_GameManager>();

    protected override bool OutlivesScenes => false;

    public void setLevelID() => idLevel++;

    public void victory()
    {
        isPlaying = false;
        audioS.Stop();
        GoToVictory();
    }
}
