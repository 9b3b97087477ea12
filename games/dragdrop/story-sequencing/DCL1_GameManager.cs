namespace Kelmo.Games.DanielNaCova;

/// <summary>Leads from the menu through the game to the lions that lie around Daniel.</summary>
public sealed class DCL1_GameManager : PrefixedManager
{
    public static DCL1_GameManager instance => Running<DCL1_GameManager>();

    /// <summary>The party leads back to the game's own menu: the story can be told again.</summary>
    public override void FinishGame()
    {
        audioS.Stop();
        CongratulationsController.Show(menuScene);
    }
}
