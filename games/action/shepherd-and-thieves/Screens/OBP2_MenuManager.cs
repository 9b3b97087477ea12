namespace Kelmo.Games.OBomPastor2;

/// <summary>From the menu the game is always explained first.</summary>
public sealed class OBP2_MenuManager : Component
{
    static readonly AudioClip m_trilha = Songs.Dawn;

    readonly FirstOnly m_clicked = new();

    public float m_trilhaVolume = 0.4f;

    public void OnPlayClick()
    {
        if (m_clicked.Take()) OBP2_GameManager.Show(true);
    }

    public void OnCloseClick() => WayOut.ToShelf();

    protected override void OnFirstFrame() => AudioController.Instance.Play(m_trilha, AudioController.SoundType.Music, m_trilhaVolume);
}
