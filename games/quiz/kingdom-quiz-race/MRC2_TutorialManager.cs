namespace Kelmo.Games.MaiorDoReino2;

/// <summary>The child chooses who it is, and plays.</summary>
sealed class MRC2_TutorialManager : Component
{
    readonly AudioClip m_click = Sounds.Effect("tap");
    readonly FirstOnly chosen = new();

    public void SelectPlayer(MRC2_PlayerInfo player)
    {
        if (!chosen.Take()) return;
        m_click.Play();
        MRC2_GameManager.Show(player);
    }
}
