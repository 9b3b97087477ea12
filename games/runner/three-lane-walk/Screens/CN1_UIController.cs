namespace Kelmo.Games.CuraDeNaama1;

/// <summary>Story, aim and play of each level one after the other; counts what has been passed, and the two minutes.</summary>
public sealed class CN1_UIController : TimedHud
{
    const int LastLevel = 2, MoreEachLevel = 15, Minutes = 2;

    const float TickHeight = 290;

    /// <summary>Each has a child for each level.</summary>
    public required SceneObject historyGO, objectiveGO, victoryGO;

    public required SceneObject gameplayGO, defeatGO;
    public required SunOverTown progressBar;
    public required Label timer;
    public AudioClip? gameOverSound, victorySound, makePointSound;

    public int objectsToComplete = 10, objectsPassed;

    public CN1_UIController() => min = Minutes;

    public static CN1_UIController instance => Running<CN1_UIController>();

    /// <summary>Shown for a moment on each thing that was passed.</summary>
    public required Template Tick { get; init; }

    /// <summary>For what tells how many things were passed, and how many there were.</summary>
    public required Action<int, int> ShowReached { get; init; }

    protected override Label ClockLabel => timer;

    static CN1_GameManager Game => CN1_GameManager.instance;

    static CN1_LevelController Level => CN1_LevelController.instance;

    public void GoToHistory()
    {
        Show(historyGO);
        objectiveGO.Active = gameplayGO.Active = victoryGO.Active = false;
        Level.ShowLand();
    }

    public void GoToObjective()
    {
        historyGO.Active = false;
        Show(objectiveGO);
    }

    public void GoToGameplay()
    {
        objectiveGO.Active = false;
        gameplayGO.Active = true;
        Game.SetGameState(true);
        Level.CreateLevel();
        CN1_KiroCollider.instance.Do(Gesture.WalkUp);
        progressBar.Value = 0;
        objectsPassed = 0;
        SetClock(Minutes, 0);
    }

    public void PassedThroughObstacle()
    {
        if (!Game.isPlaying) return;
        objectsPassed++;
        progressBar.Value = objectsPassed / (float)objectsToComplete;
        makePointSound.Play(0.6f);
        progressBar.PunchScale(new Vector2(0.08f), 0.3f);
        SceneObject kiro = CN1_KiroCollider.instance.Look;             // on the thing it would say: fetch this
        Tick.Copy(kiro, at: kiro.WorldPosition + new Vector2(0, TickHeight));
        if (objectsPassed < objectsToComplete) return;
        Game.SetGameState(false);
        Level.ClearRoad();
        CN1_KiroCollider.instance.Do(Gesture.Cheer);
        Show(victoryGO);
        victorySound.Play();
    }

    public void CloseVictory()
    {
        if (Game.indexLevel == LastLevel)
        {
            Game.GoToVictory();
            return;
        }
        Game.AddIndexLevel();
        objectsToComplete += MoreEachLevel;
        Game.SetLevelSong();
        GoToHistory();
    }

    /// <summary>The story of the level is told again, and nothing runs meanwhile.</summary>
    public override void RestartGame()
    {
        Game.SetGameState(false);
        Game.proxScene = Game.gameScene;
        base.RestartGame();
    }

    protected override void OnFirstFrame()
    {
        Game.SetGameState(false);
        Game.SetStopState(false);                                     // whoever leaves while Kiro is dizzy isn't dizzy for ever
        GoToHistory();
    }

    protected override void OnTimeUp()
    {
        Game.SetGameState(false);
        ShowReached(objectsPassed, objectsToComplete);
        defeatGO.Active = true;
        gameOverSound.Play();
    }

    static void Show(SceneObject panels)
    {
        for (int i = 0; i < panels.Children.Count; i++) panels.Children[i].Active = i == Game.indexLevel;
        panels.Active = true;
    }
}
