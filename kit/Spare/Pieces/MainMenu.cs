
namespace Kelmo.Games.Generics;

/// <summary>A start menu that can fade to white while its game gets ready.</summary>
public sealed class MainMenu : Component
{
    const float FadeSeconds = 2;

    readonly FirstOnly m_clicked = new();

    public string GameSceneName = "Game";
    public AudioClip? m_trilha, m_onClickSong;
    public float m_trilhaVolume = 0.2f;

    /// <summary>Covers the screen when the game begins.</summary>
    public Cover? whiteTransition;

    public void OnPlayClick()
    {
        if (!m_clicked.Take()) return;
        m_onClickSong.Play();
        if (whiteTransition is null)
        {
            Scenes.Load(GameSceneName);
            return;
        }
        SceneLoad game = Scenes.Load(GameSceneName, hold: true);
        whiteTransition.FadeTo(1, FadeSeconds).Then(game.Activate);
    }

    public void OnCloseClick() => WayOut.ToShelf();

    protected override void OnFirstFrame()
    {
        AudioController.Instance.Stop();
        AudioController.Instance.Play(m_trilha, AudioController.SoundType.Music, m_trilhaVolume);
    }
}
