namespace Kelmo.Games.JesusAndaSobreAguas;

/// <summary>Whether the play runs, what may come, and how it ends: Jesus comes, and the story goes on.</summary>
public sealed class JAA1_GameController : FoundSingleton<JAA1_GameController>
{
    const float LastSeconds = 10, Meeting = 6, Flashing = 0.5f;

    /// <summary>Obstacles travel, and hits count.</summary>
    public bool m_playable;

    public required Template[] m_spawnObjects;

    public required JAA1_JesusBehav m_finishedJesus;

    public bool GetPlayable() => m_playable;

    public void SetPlayable(bool playable) => m_playable = playable;

    /// <summary>Nothing new comes in the last seconds.</summary>
    public bool Sends => m_playable && JAA1_HudController.Found?.GetTime() is not < LastSeconds;

    /// <param name="panel">Told what is to be done, and goes now.</param>
    public void PlayGame(SceneObject panel)
    {
        if (m_playable) return;
        Begin();
        panel.Active = false;
    }

    public void StartEnd()
    {
        if (!m_playable) return;
        m_playable = false;
        m_finishedJesus.SetFinish();
        JAA1_RainController.instance.SetFinish();
        Run(EndGame());
    }

    protected override void OnFrame()
    {
        if (TestKeys.Pressed(Key.P) && !m_playable) Begin();
        if (TestKeys.Pressed(Key.W)) StartEnd();
    }

    void Begin()
    {
        m_playable = true;
        if (JAA1_HudController.Found is null) Scenes.Add("HUD");
    }

    static IEnumerator<Wait> EndGame()
    {
        JAA1_HudController.instance.DisappearHUD();
        yield return Wait.Seconds(Meeting);
        JAA1_HudController.instance.ActivateWhiteImage();
        yield return Wait.Seconds(Flashing);
        Scenes.Load("Drowning");
    }
}
