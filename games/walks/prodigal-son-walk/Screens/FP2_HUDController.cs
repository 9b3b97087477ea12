namespace Kelmo.Games.OFilhoProdigo;

/// <summary>Arrows, hearts and the way home. Seen only in the levels.</summary>
public sealed class FP2_HUDController : FoundSingleton<FP2_HUDController>
{
    public required SceneObject m_hud, m_gameOver;

    public required SteerCross cross;

    public required Label m_heartText;

    bool isWanted = true;

    public void SetHealthText(int hearts) => m_heartText.Text = $"{hearts}";

    public void SetHUDVisibility(bool isSeen) => isWanted = isSeen;

    public void SetGameOverVisibility(bool isSeen)
    {
        SetHUDVisibility(!isSeen);
        m_gameOver.Active = isSeen;
    }

    public void RestartGame() => FP2_GameController.instance.RestartLevel();

    protected override void OnFrame()
    {
        if (FP2_GameController.Found is not FP2_GameController game) return;
        bool isSeen = isWanted && game.GetPlayer() is not null;
        if (isSeen && !m_hud.Active) SetHealthText(game.m_hearts);
        m_hud.Active = isSeen;
        if (isSeen && cross.Way != default) game.MovePlayer(cross.Way);
        else game.StopPlayer();
    }
}
