namespace Brotevo;

/// <summary>The title: a way to the laboratory, and one back.</summary>
public sealed class MainManager : Component
{
    const float FadeSeconds = 2;

    public AudioClip? m_trilha, m_onClickSong;

    public float m_trilhaVolume = 0.4f;

    /// <summary>Covers the whole screen; hidden at first.</summary>
    public required SceneObject whiteTransition;

    bool m_clicked;

    public void OnPlayClick()
    {
        if (m_clicked) return;
        m_clicked = true;
        m_onClickSong.Play();
        whiteTransition.FadeTo(1, FadeSeconds).Then(() => BaseLaboratorySelection.Show(true));
    }

    public void OnCloseClick() => WayOut.ToShelf();

    protected override void OnEnabled()
    {
        AudioController.Instance.Stop();
        AudioController.Instance.Play(m_trilha, AudioController.SoundType.Music, m_trilhaVolume);
    }
}
