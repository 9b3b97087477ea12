namespace Kelmo.Games.SonhosDeJose1;

/// <summary>Leads through the eight dreams. Each begins with three lives, and has one end.</summary>
public sealed class VJ_GameManager : PanelGame
{
    public const int Levels = 8;

    const int Lives = 3;

    const float NextAfter = 1.5f;

    /// <summary>Outlives the scene, so that who begins anew in the pause begins the same dream.</summary>
    static readonly PerRun<int> level = new(1);

    readonly FirstOnly end = new();

    /// <summary>Lives that are left in this dream.</summary>
    public int vidas = Lives;

    public required HeartRow vidasSceneItem;

    /// <summary>What explains each dream.</summary>
    public required IReadOnlyList<SceneObject> tutorials;

    /// <summary>What is played in each dream.</summary>
    public IReadOnlyList<SceneObject> gameplays = [];

    /// <summary>Seconds for each dream.</summary>
    public required IReadOnlyList<float> seconds;

    public required EndPanel youLoseTurnPanel, youLoseTimePanel, youLoseGamePanel;

    /// <summary>Each dream has its own words.</summary>
    public required IReadOnlyList<EndPanel> youWinPanel;

    public required AudioClip youWinSound, wrongWaySound, timeEndSound, gameOverSound;

    /// <summary>The dream that is open, while it is.</summary>
    public VJ_SeteErrosManager? currentSeteErrosManager;

    public VJ_LabirintoManager? currentLabirintoManager;

    /// <summary>From 1 to 8.</summary>
    public static ref int currentLevel => ref level.Value;

    /// <summary>A dead end was chosen, or something that is the same in both pictures.</summary>
    public bool HasErred { get; set; }

    SceneObject Tutorial => tutorials[currentLevel - 1];

    public void StartTimer(float initialTimer) => (timer, shouldStartTimer) = (initialTimer, true);

    /// <summary>From the page that explains it.</summary>
    public void Play()
    {
        Tutorial.Active = false;
        end.Reset();
        StartTimer(seconds[currentLevel - 1]);
    }

    public void YouLoseTime() => LoseLife(youLoseTimePanel, timeEndSound);

    public void YouLoseTurn() => LoseLife(youLoseTurnPanel, wrongWaySound);

    public void YouWin()
    {
        if (!End()) return;
        youWinSound.Play();
        youWinPanel[currentLevel - 1].Active = true;
        currentLevel++;
    }

    public void StartNextLevel() => Run(GoOn());

    /// <summary>Begins this dream again; after the last life with all three.</summary>
    public void RestartLevel()
    {
        CloseLost();
        if (vidas == 0) StartLevel();
        else Explain();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        StartLevel();
    }

    protected override void TimeIsUp() => YouLoseTime();

    void StartLevel()
    {
        Led.Level = currentLevel - 1;
        vidas = Lives;
        vidasSceneItem.Show(vidas);
        for (int i = 0; i < Levels; i++) gameplays[i].Active = i == currentLevel - 1;
        Explain();
    }

    void Explain()
    {
        ShowTime(ClockText.Long(seconds[currentLevel - 1]));
        currentLabirintoManager?.RestartButtons();
        currentSeteErrosManager?.Restart();
        Tutorial.Active = true;
    }

    /// <summary>Without a time there is no clock either.</summary>
    void ShowTime(string time)
    {
        timerText!.Text = time;
        timerText.Object.Parent!.Alpha = time == "" ? 0 : 1;
    }

    /// <summary>Only the last life's end says that it was the last.</summary>
    void LoseLife(EndPanel panel, AudioClip sound)
    {
        if (!End()) return;
        ShowTime("");
        vidasSceneItem.Show(--vidas);
        (vidas > 0 ? sound : gameOverSound).Play();
        (vidas > 0 ? panel : youLoseGamePanel).Active = true;
    }

    bool End()
    {
        if (!end.Take()) return false;
        shouldStartTimer = false;
        currentLabirintoManager?.RemoveHero();
        return true;
    }

    void CloseLost() => youLoseTurnPanel.Active = youLoseTimePanel.Active = youLoseGamePanel.Active = false;

    IEnumerator<Wait> GoOn()
    {
        foreach (EndPanel panel in youWinPanel) panel.Active = false;
        yield return Wait.Seconds(NextAfter);
        if (currentLevel > Levels) Scenes.Load("VidaDeJose_Victory");
        else StartLevel();
    }
}
