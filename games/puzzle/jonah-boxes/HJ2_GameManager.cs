namespace Kelmo.Games.HistoriaJonas2;

/// <summary>Opens the fence when all holes are full, and knows both ends of a land.</summary>
public sealed class HJ2_GameManager : PanelGame
{
    static readonly PerRun<bool> skips = new();

    readonly FirstOnly end = new();

    /// <summary>Opens when all holes are full.</summary>
    public required SceneObject fance;

    /// <summary>Stands in the opening until then.</summary>
    public required SceneObject rightCollider;

    /// <summary>Which land it is, from 0 on.</summary>
    public required int number;

    /// <summary>Another land follows.</summary>
    public bool transitionLevel;

    public required string nextScene;

    public required SceneObject youWinPanel, youLosePanel;

    /// <summary>Only the first land has one.</summary>
    public SceneObject? tutorialCanvas;

    /// <summary>Holds the panels of both ends.</summary>
    public readonly SceneObject stateCanvas = new("State", active: false);

    public AudioClip? music;

    /// <summary>Who begins a land again knows what to do.</summary>
    public static ref bool shouldDestroyTutorialCanvas => ref skips.Value;

    public void InitTimer() => (shouldStartTimer, timer) = (true, initialTimer);

    public void CloseTutorial()
    {
        tutorialCanvas?.Destroy();
        InitTimer();
    }

    public void OpenFence()
    {
        fance.Find<Animator>()!.SetBool("Open", true);
        rightCollider.Destroy();
    }

    /// <summary>Jonah has gone through the fence.</summary>
    public void CollisionWin()
    {
        if (!end.Take()) return;
        shouldStartTimer = false;
        Scenes.Find<HJ2_Sounds>()?.victorySound.Play();
        if (transitionLevel) ScreenFade.Through(GoToNextScene);
        else Show(youWinPanel);
    }

    public void YouLose()
    {
        if (!end.Take()) return;
        Scenes.Find<HJ2_Sounds>()?.loseSound.Play();
        Show(youLosePanel);
    }

    /// <summary>Once more, without the tutorial. Who has to begin again is led.</summary>
    public void ClickRestartButton()
    {
        Led.Loses();
        Go(Scenes.Active.Name, skipsTutorial: true);
    }

    public void ReloadScene() => Go(Scenes.Active.Name);

    public void GoToNextScene() => Go(nextScene);

    public void ReturnMenu() => Go("HistoriaDeJo2Main");

    protected override void TimeIsUp() => YouLose();

    protected override void OnCreated() => stateCanvas.Add([youWinPanel, youLosePanel]);

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        Led.Level = number;
        AudioController.Instance.Play(music, AudioController.SoundType.Music, loop: true);        // from land to land it simply goes on
        if (tutorialCanvas is null || shouldDestroyTutorialCanvas) CloseTutorial();
    }

    static void Go(string scene, bool skipsTutorial = false)
    {
        shouldDestroyTutorialCanvas = skipsTutorial;
        Scenes.Load(scene);
    }

    void Show(SceneObject panel) => stateCanvas.Active = panel.Active = true;
}

/// <summary>What is heard at the ends of a land.</summary>
public sealed class HJ2_Sounds : Component
{
    public AudioClip? victorySound, loseSound;
}

public sealed class HJ2_MenuManager : PanelMenu;

public sealed class HJ2_VictoryManager : PanelVictory
{
    public void EndGame() => Congratulations();
}
