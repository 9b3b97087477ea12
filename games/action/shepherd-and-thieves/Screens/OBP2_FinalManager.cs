namespace Kelmo.Games.OBomPastor2;

/// <summary>The white fades away, and the shepherds are there with their sheep until the child goes on.</summary>
public sealed class OBP2_FinalManager : Component
{
    const float FadeSeconds = 1;

    public required SceneObject m_whiteImage;
    public required AudioClip m_finalTheme;

    public static void Show() => Scenes.Load("Final");

    public void OnContinueClicked() => Kelmo.Games.Generics.CongratulationsController.Show("GameSelection");

    protected override void OnFirstFrame()
    {
        AudioController.Instance.Play(m_finalTheme, AudioController.SoundType.Music);
        m_whiteImage.FadeTo(0, FadeSeconds);
    }
}
