namespace Kelmo.Games.JesusAndaSobreAguas;

/// <summary>Clock, hearts, and what Kiro says when Jesus comes.</summary>
public sealed class JAA1_HudController : FoundSingleton<JAA1_HudController>
{
    const float Unrolling = 3;

    readonly SpokenText voice = new();

    public float m_startTime = 120, m_time;

    public int m_life = 3;

    /// <summary>The first jump. The time runs, and dangers come, from there on.</summary>
    public FirstMove Move { get; } = new(() => JAA1_GameController.Found?.GetPlayable() == true);

    public required HeartRow m_hearts;
    public required JAA1_DestroyItself m_whiteHit;
    public required Label m_timerText;

    /// <summary>All that is no longer needed at the end.</summary>
    public required SceneObject m_nonWhiteImage;

    public required SpeechBubble m_kiroText;

    public bool m_finalShowing;

    public int GetLife() => m_life;

    public float GetTime() => m_startTime - m_time;

    public void Jump() => JAA1_PlayerScript.instance.Jump();

    public void ActivateWhiteImage() => m_whiteHit.Play();

    public void BreakHeart()
    {
        ActivateWhiteImage();
        if (m_life < 1) return;
        m_hearts.Show(--m_life);
    }

    public void DisappearHUD()
    {
        m_nonWhiteImage.Active = false;
        m_finalShowing = true;
        voice.Text = Texts.Get("met");
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Object.Add(voice);
        Object.Add(Move);
        m_kiroText.Fill = 0;
        m_kiroText.Words.Active = false;
    }

    protected override void OnFrame()
    {
        if (m_finalShowing)
        {
            if (m_kiroText.Fill < 1) m_kiroText.Fill += Unrolling * Time.Delta;
            else m_kiroText.Words.Active = true;
            return;
        }
        if (Move.IsMade) m_time += Time.Delta;
        m_timerText.Text = ClockText.Long(MathF.Max(0, GetTime()));
        if (GetTime() < 1 && m_life > 0) JAA1_GameController.instance.StartEnd();       // who has just lost the last heart has lost
    }
}
