namespace Kelmo.Games.CuraDeNaama1;

/// <summary>Builds the land of a level, and sends things along the lane in which Kiro walks, sometimes along the next one too.</summary>
public sealed class CN1_LevelController : Component
{
    public required List<Template> levels;

    /// <summary>Its first child is the land.</summary>
    public required SceneObject levelSpawner;

    /// <summary>One for each lane, from left to right.</summary>
    public required List<SceneObject> spawners;

    public required SceneObject scenarioLeftSpawner, scenarioRightSpawner;

    /// <summary>Seconds between two turns. What came before has just been passed then: nobody steps aside into it.</summary>
    public List<float> timeSpawnPerLevel = [3.1f, 2.4f, 1.65f];

    /// <summary>The lane in which Kiro is.</summary>
    public int nextIndex = Road.Middle;

    public static CN1_LevelController instance => Scenes.Find<CN1_LevelController>()!;

    static CN1_GameManager Game => CN1_GameManager.instance;

    /// <summary>Seconds in which the land of a level passes by.</summary>
    public static float Crossing(int level) => level switch { 0 => 3, 1 => 2.3f, _ => 1.5f };

    public void CreateLevel()
    {
        ShowLand();
        StartSpawns();
    }

    /// <summary>It already lies there while its story is told.</summary>
    public void ShowLand()
    {
        StopRoutines();
        Clear(levelSpawner);
        ClearRoad();
        levels[Game.indexLevel].Copy(levelSpawner);
        foreach (SceneObject side in new[] { scenarioLeftSpawner, scenarioRightSpawner })
        {
            Clear(side);
            side.Get<CN1_ScenarioSpawner>().Fill();
        }
    }

    /// <summary>Nothing is left that could come or look out from behind a panel.</summary>
    public void ClearRoad()
    {
        foreach (SceneObject spawner in spawners) Clear(spawner);
    }

    public void StartSpawns()
    {
        StopRoutines();
        Run(SendObstacles());
        scenarioLeftSpawner.Get<CN1_ScenarioSpawner>().StartSpawns();
        scenarioRightSpawner.Get<CN1_ScenarioSpawner>().StartSpawns();
    }

    /// <summary>The first one waits until the child has made its first move.</summary>
    IEnumerator<Wait> SendObstacles()
    {
        yield return Wait.Until(() => CN1_UIController.instance.Move.IsMade);
        while (Game.IsWalking)
        {
            yield return Wait.Seconds(timeSpawnPerLevel[Game.indexLevel]);
            if (!Game.IsWalking) yield break;
            int lane = nextIndex;
            bool isPair = Chance.Whole(0, 3) == 0;
            Spawn(lane);
            if (isPair) Spawn((lane + 1) % Road.Lanes);
        }
    }

    void Spawn(int lane) => spawners[lane].Get<CN1_ObstacleSpawner>().SpawnObject();

    static void Clear(SceneObject place)
    {
        for (int i = place.Children.Count - 1; i >= 0; i--) place.Children[i].Destroy();
    }
}
