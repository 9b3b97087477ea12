namespace Kelmo.Games.MaiorDoReino2;

/// <summary>First the child chooses who it is, then it sees how that one grows.</summary>
sealed class MRC2_TutorialManager : PageTurner
{
    readonly AudioClip m_click = Sounds.Effect("tap");

    MRC2_PlayerInfo m_playerInfo = MRC2_PlayerInfo.All[0];

    /// <summary>Shows the chosen child and its token on the page that follows.</summary>
    public required Action<MRC2_PlayerInfo> Choose { get; init; }

    public void SelectPlayer(MRC2_PlayerInfo player)
    {
        if (m_currentPanel > 0) return;
        m_playerInfo = player;
        Choose(player);
        Advance();
    }

    public void Advance()
    {
        m_click.Play();
        NextPanel();
    }

    protected override void OnLastPanelDone() => ShowGame();

    void ShowGame() => MRC2_GameManager.Show(m_playerInfo);
}
