namespace Kelmo.Games.TrabalhadoresVinha1;

/// <summary>Tells how many grapes were caught.</summary>
public sealed class TV1_FinalManager : Component
{
    const float WhiteFade = 1;

    static readonly PerRun<int> score = new(0);

    public required Label m_scoreText;
    public required SceneObject m_whiteImage;
    public required AudioClip m_finalTheme;

    /// <summary>Of the last game.</summary>
    public static ref int s_score => ref score.Value;

    public static void Show(int score)
    {
        s_score = score;
        Scenes.Load("Final");
    }

    protected override void OnFirstFrame()
    {
        AudioController.Instance.Play(m_finalTheme, AudioController.SoundType.Music);
        m_scoreText.Text = string.Format(m_scoreText.Text, s_score);
        m_whiteImage.FadeTo(0, WhiteFade);
    }
}
