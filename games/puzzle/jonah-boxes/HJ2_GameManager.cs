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

    /// <summary>Another land follows.</summary>
    public bool transitionLevel;

    public required string nextScene;

    public SceneObject? stateCanvas, youWinPanel, youLosePanel, tutorialCanvas;

    public AudioClip? music;

    /// <summary>Who begins a land again knows what to do.</summary>
    public static ref bool shouldDestroyTutorialCanvas => ref skips.Value;

    public void InitTimer() => (shouldStartTimer, timer) = (true, initialTimer);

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

    /// <summary>Once more, without the tutorial.</summary>
    public void ClickRestartButton() => Go(Scenes.Active.Name, skipsTutorial: true);

    public void ReloadScene() => Go(Scenes.Active.Name);

    public void GoToNextScene() => Go(nextScene);

    public void ReturnMenu() => Go("HistoriaDeJo2Main");

    protected override void TimeIsUp() => YouLose();

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        if (music is not null)
        {
            AudioController.Instance.Stop(AudioController.SoundType.Music);
            AudioController.Instance.Play(music, AudioController.SoundType.Music, loop: true);
        }
        if (tutorialCanvas is not null && !shouldDestroyTutorialCanvas) return;
        tutorialCanvas?.Destroy();
        InitTimer();
    }

    static void Go(string scene, bool skipsTutorial = false)
    {
        shouldDestroyTutorialCanvas = skipsTutorial;
        Scenes.Load(scene);
    }

    void Show(SceneObject? panel)
    {
        stateCanvas?.Active = true;
        panel?.Active = true;
    }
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
