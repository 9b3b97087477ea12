using Dravon.Mekto;

namespace Dravon.Mechanics;

public enum SpawnAxis { Horizontal, Vertical }

/// <summary>Takes things out of a pool for ever and puts them somewhere on a line: clouds, coins, fish.</summary>
public sealed class EndlessSpawner : EndlessRhythm
{
    public required SpawnPoolController _pool;

    /// <summary>Half the line, to both sides of the object.</summary>
    public float _spawnRange = 2;

    public SpawnAxis _axis = SpawnAxis.Horizontal;
    public int _spawnsPerInterval = 1;
    public Action<BaseSpawnable>? onSpawned;

    /// <summary>What came out of the pool this time.</summary>
    public IReadOnlyList<BaseSpawnable> Spawn()
    {
        var spawned = new List<BaseSpawnable>();
        for (int i = 0; i < _spawnsPerInterval; i++)
        {
            if (!IsLucky) continue;
            float aside = Chance.Between(-_spawnRange, _spawnRange);
            Vector2 place = Object.WorldPosition + (_axis == SpawnAxis.Horizontal ? new Vector2(aside, 0) : new Vector2(0, aside));
            if (_pool.Spawn(place, Object.Scale) is not BaseSpawnable thing)
            {
                World.Current.Log.Write("There is no object in the pool. Instantiation of new objects acn consume a bit from processing. Add extra size from startup.");
                continue;
            }
            LeadAlongOwnWay(thing);
            onSpawned?.Invoke(thing);
            spawned.Add(thing);
        }
        return spawned;
    }

    protected override void OnTurn() => Spawn();

    void LeadAlongOwnWay(BaseSpawnable thing)
    {
        if (thing.Object.Components.OfType<SplineFollower>().FirstOrDefault() is not SplineFollower follower) return;
        if (Object.Components.OfType<SplineContainer>().FirstOrDefault() is SplineContainer way) follower.Begin(way.Spline, way.Object);
    }
}
