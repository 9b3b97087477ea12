/*
 * Copies a random template into its lane and sends it off with a crossing time and the present
 * level's number.
 */
namespace Kelmo.Games.CuraDeNaama1;

/// <summary>The far end of a lane, where things appear.</summary>
public sealed class CN1_ObstacleSpawner(int lane) : Component
{
    const int LastLevel = 2;

    public required List<Template> objects;

    static CN1_GameManager Game => CN1_GameManager.instance;

    public void SpawnObject()
    {
        if (Game.IsStopped()) return;
        bool isSlow = Chance.Whole(0, 3) == 0;
        // Only the last level draws between two speeds; elsewhere isSlow has no effect.
        float seconds = Game.indexLevel == LastLevel ? isSlow ? 1.5f : 1 : CN1_LevelController.Crossing(Game.indexLevel);
        objects.GetRandomItem().Copy(Object).Get<CN1_ObstacleMovement>().Come(lane, seconds, Game.indexLevel);
    }
}
