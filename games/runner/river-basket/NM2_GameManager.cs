namespace Kelmo.Games.NascimentoDeMoises2;

/// <summary>Leads from the menu down the river to the princess.</summary>
public sealed class NM2_GameManager : PrefixedManager
{
    public static NM2_GameManager instance => Running<NM2_GameManager>();

    /// <summary>The story is told again before the basket floats.</summary>
    public override void RestartGame()
    {
        isPlaying = false;
        base.RestartGame();
    }
}
