namespace Kelmo.Games.JesusCuraParalitico2;

/// <summary>White comes over the roof, and behind it the house opens.</summary>
public sealed class JCP2_MenuManager : Component
{
    const float Whitening = 2;

    public AudioClip? m_trilha, m_onClickSong;
    public float m_trilhaVolume = 0.4f;
    public bool m_clicked;

    public required SceneObject whiteTransition;

    SceneLoad? m_async;

    public void OnPlayClick()
    {
        if (m_clicked) return;
        m_clicked = true;
        m_onClickSong.Play();
        m_async = JCP2_GameManager.Show(JCP2_GameManager.GameState.Start, hold: true);
        whiteTransition.FadeTo(1, Whitening).Then(m_async.Activate);
    }

    public void OnCloseClick() => WayOut.ToShelf();

    protected override void OnFirstFrame()
    {
        AudioController.Instance.Stop(AudioController.SoundType.Music);
        AudioController.Instance.Play(m_trilha, AudioController.SoundType.Music, m_trilhaVolume);
    }
}
