namespace Kelmo.Games.HistoriaDeJonas1;

/// <summary>Lets one fish after the other come in from the sides, never two in a row from the same place.</summary>
sealed class HJ1_FishSpawner : Component
{
    /// <summary>Until the next fish.</summary>
    public float spawnRate = 1.4f;

    /// <summary>A kind that stands here twice comes twice as often.</summary>
    public required Template[] allObjectsToSpawn;

    /// <summary>Beside the view, and always moving with it.</summary>
    public required SceneObject[] spawnPoints;

    public bool canSpawn;

    int previousSpawnNumber;
    float initialTimer;

    /// <summary>Whether a fish may come from there now. If none may from anywhere, the next one waits.</summary>
    public Func<SceneObject, bool> IsOpen { get; set; } = _ => true;

    /// <summary>The first one sets out at once: it is a while before it can be seen.</summary>
    protected override void OnFirstFrame() => (initialTimer, spawnRate) = (spawnRate, 0);

    protected override void OnFrame()
    {
        if (!canSpawn || (spawnRate -= Time.Delta) > 0) return;
        int[] open = [.. Enumerable.Range(0, spawnPoints.Length).Where(i => i != previousSpawnNumber && IsOpen(spawnPoints[i]))];
        if (open.Length == 0) return;
        spawnRate = initialTimer;
        previousSpawnNumber = open.GetRandomItem();
        allObjectsToSpawn.GetRandomItem().Copy(at: spawnPoints[previousSpawnNumber].WorldPosition);
    }
}
