namespace Kelmo.Games.FilhoProdigo1;

/// <summary>Buttons, clock, the found wood, the map, and what is told after each find.</summary>
public sealed class FP1_HudController : FoundSingleton<FP1_HudController>
{
    public const int Logs = 5;

    const float m_startTime = 300;

    /// <summary>So long it can be seen what was found, and at least until all has been said.</summary>
    const float Told = 4, AfterVoice = 0.5f;

    /// <summary>Until the new board lies in the bridge. Who walks on then doesn't wait for the rest.</summary>
    const float Laid = 1.5f;

    readonly FirstMove move = new(() => FP1_GameController.Found?.IsPlaying == true);

    /// <summary>Seconds since the first step.</summary>
    public float m_time;

    double toldAt;

    public required SceneObject m_minimap, m_hud, m_progress;

    public required FoundRow m_logs, m_logsProgress;

    public required Label m_logText, m_logText2, m_timerText;

    public required SpokenText voice;

    public int m_logCounter { get; private set; }

    /// <summary>How much of the time is over, from 0 to 1.</summary>
    public float Late => Math.Clamp(m_time / m_startTime, 0, 1);

    public void MovePlayerHorizontal(int direction) => Son?.MoveHorizontal(direction);

    public void MovePlayerVertical(int direction) => Son?.MoveVertical(direction);

    public void ShowMinimap() => (m_hud.Active, m_minimap.Active) = (false, true);

    public void HideMinimap() => (m_hud.Active, m_minimap.Active) = (true, false);

    public void AddLog()
    {
        if (m_logCounter >= Logs) return;
        Led.Manages();                                                // he has found the first one, and explores by himself
        m_logs.FindNext();
        m_logsProgress.FindNext();
        ShowProgress();
        m_logCounter++;
    }

    public void HideProgress()
    {
        Object.CancelCalls(HideProgress);
        (m_hud.Active, m_progress.Active) = (true, false);
    }

    protected override void OnCreated() => Object.Add(move);

    protected override void OnFrame()
    {
        if (m_progress.Active && Time.Now > toldAt + Laid && Input.AnythingPressed) HideProgress();
        if (FP1_GameController.Found is not { IsPlaying: true } game) return;
        if (move.IsMade) m_time += Time.Delta;
        float left = m_startTime - m_time;
        m_timerText.Text = ClockText.Long(MathF.Max(0, left));
        if (left >= 1 || !game.End()) return;
        Scenes.Remove("HUD");
        game.StopMusic();
        GameOverModal.Show("Game", "Menu", new Why(Why.Time, LastPicture.ByTheBridge()));
    }

    static FP1_PlayerScript? Son => Scenes.Find<FP1_PlayerScript>();

    void ShowProgress()
    {
        (m_hud.Active, m_progress.Active) = (false, true);
        toldAt = Time.Now;
        m_logText.Text = Texts.Get($"log.{m_logCounter}");
        m_logText2.Text = Texts.Get(m_logCounter == Logs - 1 ? "cross" : "explore");
        voice.Text = $"{m_logText.Text} {m_logText2.Text}";
        Object.Later(MathF.Max(Told, voice.Seconds + AfterVoice), HideProgress);
    }
}
