namespace Kelmo.Games.TravessiaDoJordao1;

/// <summary>Counts the hearts of a level and leads from task to task.</summary>
public sealed class TRJ1_GameManager : Component
{
    public const int Hearts = 3;

    static readonly PerRun<bool> hasErred = new(false);

    public required int currentLevel;

    public required string sceneToGo;

    public required HeartRow lifesImage;

    public required SceneObject youWinPanel, youLosePanel;

    /// <summary>What follows when a task is done: another one of this level, or the next scene.</summary>
    public required Action goOn;

    /// <summary>A task of this level begins, counted from 0.</summary>
    public Action<int> onTask = _ => { };

    public int lifes = Hearts;

    readonly AudioClip youWinAudio = Sounds.Effect("level-up"), youLoseAudio = Sounds.Effect("heart-lost"), river = Sounds.Effect("splash");

    bool isDone;

    /// <summary>Since the explanation something was judged wrong.</summary>
    public static bool HasErred { get => hasErred.Value; set => hasErred.Value = value; }

    public static TRJ1_GameManager instance => Scenes.Find<TRJ1_GameManager>()!;

    public TRJ1_Validater? currentValidater { get; private set; }

    /// <summary>The child can carry things now.</summary>
    public bool IsPlaying => !isDone && lifes > 0 && currentValidater is { Object.IsActive: true };

    /// <summary>How many tasks of this level are done: the river sinks with each.</summary>
    public int Done { get; private set; }

    public void SetCurrentValidater(TRJ1_Validater validater)
    {
        currentValidater = validater;
        isDone = false;
        if (Done > 0) Let(Gesture.Idle);
        onTask(Done);
    }

    public void YouWin()
    {
        isDone = true;
        Let(Gesture.Cheer);
        Object.Later(1, () =>
        {
            Done++;
            youWinAudio.Play();
            river.Play(0.5f);
            youWinPanel.Active = true;
        });
    }

    public void YouLoseLife()
    {
        HasErred = true;
        lifes--;
        lifesImage.Show(lifes);
        youLoseAudio.Play();
    }

    /// <summary>Everything comes back, the right things too.</summary>
    public void BeginAnew()
    {
        if (currentLevel == 4)
        {
            TRJ1_Fase4Manager.instance.ClearAllLists();
            currentValidater!.ReturnAllDragedToInitialPosition();
            TRJ1_Fase4Manager.instance.ClearTexts();
        }
        else currentValidater!.ReturnAllDragedToInitialPosition();
        if (lifes <= 0) YouLoseGame();
    }

    public void YouLoseGame() => youLosePanel.Active = true;

    public void GoOn()
    {
        youWinPanel.Active = false;
        goOn();
    }

    public void GoToNextScene() => Scenes.Load(sceneToGo);

    public void RestartScene() => Scenes.Load($"Level{currentLevel}");

    /// <summary>All who stand at the river do the same.</summary>
    static void Let(Gesture gesture)
    {
        foreach (FigureView person in Scenes.FindAll<FigureView>()) person.Do(gesture);
    }
}
