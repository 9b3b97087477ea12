namespace Kelmo.Games.TransfiguracaoJesus2;

/// <summary>Counts hearts and right answers. With the eighth the whole picture lights up, and the story goes on.</summary>
sealed class TJ2_GameController : FoundSingleton<TJ2_GameController>
{
    public const int Puffs = 8, Lives = 3;

    const float FadeSeconds = 2, SecondsToLook = 3;

    readonly FirstOnly m_onceFinal = new();
    bool m_goFinal;

    public required HeartRow m_hearts;

    /// <summary>Can't be seen at first.</summary>
    public required SceneObject m_finalImage;

    /// <summary>Told when it begins to light up.</summary>
    public required Action OnWhole { get; init; }

    public int m_lives { get; private set; } = Lives;

    public int m_questionCounter { get; private set; }

    public void IncreaseQuestionCounter() => m_questionCounter++;

    public void DecreaseLifeCounter() => m_hearts.Show(--m_lives);

    public void GoFinal()
    {
        m_goFinal = m_finalImage.Active = true;
        m_finalImage.Alpha = 0;
        OnWhole();
    }

    protected override void OnFrame()
    {
        if (!m_goFinal || m_finalImage.Alpha >= 1) return;
        m_finalImage.Alpha = MathF.Min(1, m_finalImage.Alpha + Time.Delta / FadeSeconds);
        if (m_finalImage.Alpha >= 1 && m_onceFinal.Take()) Object.Later(SecondsToLook, GoOn);
    }

    static void GoOn()
    {
        AudioController.Instance.Stop(AudioController.SoundType.Music);
        Scenes.Load(ClosingStory.Name);
    }
}
