namespace Kelmo.Games.RessurreicaoDeJesus2;

/// <summary>Leads from the menu along the river into the city.</summary>
public sealed class RJ2_GameManager : PrefixedManager
{
    public static RJ2_GameManager Instance => Running<RJ2_GameManager>();

    /// <summary>The whole way once more, beginning with the explanation.</summary>
    public override void RestartGame()
    {
        isPlaying = false;
        base.RestartGame();
    }

    protected override void Leave() => LoadingController.Show("GameSelection", ScreenOrientation.Portrait);
}
