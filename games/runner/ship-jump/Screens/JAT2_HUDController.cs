namespace Kelmo.Games.JesusAcalmaATempestade2;

/// <summary>What lies in front of the ship: tutorial, hearts, clock, jump button, and the panel of a lost game.</summary>
public sealed class JAT2_HUDController : FoundSingleton<JAT2_HUDController>
{
    const int Hearts = 3;
    const float FlashStep = 0.05f, TextStep = 0.01f;

    public required SceneObject m_hud, m_gameOver, m_tutorial, m_tutorial1, m_tutorial2, m_whiteFlash, m_final, m_finalText, m_pause;
    public required Label m_timerText;
    public required HeartRow m_hearts;
    public required SpokenText Voice { get; init; }

    public int m_tutorialScreen;

    public void ForwardTutorial()
    {
        m_tutorialScreen++;
        m_tutorial1.Active = false;
        m_tutorial2.Active = m_tutorialScreen == 1;
        if (m_tutorialScreen != 2) return;
        m_tutorial.Active = false;
        m_hud.Active = true;
        JAT2_GameController.instance.TutorialFinished();
    }

    public void OnJumpButtonPressed() => JAT2_GameController.instance.JumpPlayer();

    public void GameOverRestart() => JAT2_GameController.instance.ResetGame();

    public void SetGameOverVisibility(bool visible) => m_gameOver.Active = visible;

    public void SetPauseVisibility(bool visible) => m_pause.Active = visible;

    public void WhiteFlash() => Run(Flash());

    public void ShowFinal() => Run(FinalRoutine());

    /// <summary>None heals here.</summary>
    public void SetHealth(int lives) => m_hearts.Show(Math.Min(lives, m_hearts.Left));

    public void ResetHealth() => m_hearts.Show(Hearts);

    public void SetHUDVisibility(bool visible)
    {
        m_hud.Active = visible;
        if (visible) ResetHealth();
    }

    public IEnumerator<Wait> Flash()
    {
        m_whiteFlash.Active = true;
        for (float alpha = 0; alpha < 1; alpha += FlashStep)
        {
            m_whiteFlash.Alpha = alpha;
            yield return Wait.Frame;
        }
        for (float alpha = 1; alpha > 0; alpha -= FlashStep)
        {
            m_whiteFlash.Alpha = alpha;
            yield return Wait.Frame;
        }
        m_whiteFlash.Active = false;
    }

    public IEnumerator<Wait> FinalRoutine()
    {
        m_final.Active = true;
        Voice.Text = Texts.Get("calm");
        for (float alpha = 0; alpha < 1; alpha += TextStep)
        {
            m_finalText.Alpha = alpha;
            yield return Wait.Frame;
        }
    }

    /// <summary>Every second is shown at once, also the first one of another try.</summary>
    protected override void OnFrame() => m_timerText.Text = ClockText.Short(JAT2_GameController.Found?.GetTimer() ?? 0);
}
