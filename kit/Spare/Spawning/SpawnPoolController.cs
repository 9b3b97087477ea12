using Engine.Physics;

namespace Dravon.Mechanics;

/// <param name="key">Names the kind.</param>
/// <param name="spawnable">An object that carries a <see cref="BaseSpawnable"/>.</param>
/// <param name="bufferSize">How many there are.</param>
public sealed record BufferedObject(string key, Template spawnable, int bufferSize);

/// <summary>
/// Has things of several kinds ready and hands out any that is free: the more there are of a kind, the more often it
/// comes. Nothing is made during play.
/// </summary>
public sealed class SpawnPoolController : Component
{
    /// <summary>Things that already stand in <see cref="_customParent"/> belong to the pool.</summary>
    public bool PreBuildInstances;

    /// <summary>Holds all things. Set it: without one, whatever stands beside the pool goes with it.</summary>
    public SceneObject? _customParent;

    public List<BufferedObject> _spawnRates = [];
    public Action<BaseSpawnable>? onInstanciated;

    List<ISpawnable> _spawns = [];

    /// <summary>Nothing when all are out.</summary>
    /// <param name="position">In the world.</param>
    public BaseSpawnable? Spawn(Vector2 position, Vector2? scale = null)
    {
        ISpawnable[] free = [.. _spawns.Where(it => !it.Spawned)];
        if (free.Length == 0) return null;
        ISpawnable next = free[Chance.Whole(0, free.Length)];
        SceneObject thing = next.GetObject();
        thing.WorldPosition = position;
        if (scale is Vector2 size) thing.Scale = size;
        next.Pool = this;
        next.Spawn();
        return next as BaseSpawnable;
    }

    /// <summary>Takes back what a trigger has met, if it came from here.</summary>
    public void TryDespawnCollider(Collider collider)
    {
        if (collider.Object.Components.OfType<BaseSpawnable>().FirstOrDefault() is { Spawned: true } met && met.Pool == this) met.Despawn();
    }

    protected override void OnEnabled() => BuildPool();

    protected override void OnDisabled() => ClearPool();

    void BuildPool()
    {
        IEnumerable<SceneObject> inside = (_customParent ?? Object).Children.Where(child => !child.IsDoomed);
        _spawns = PreBuildInstances ? [.. inside.SelectMany(child => child.Components).OfType<ISpawnable>()] : [];
        foreach (BufferedObject kind in _spawnRates)
            for (int there = _spawns.Count(it => it.Key == kind.key); there < kind.bufferSize; there++) _spawns.Add(Make(kind));
    }

    BaseSpawnable Make(BufferedObject kind)
    {
        SceneObject copy = kind.spawnable.Copy(_customParent ?? Object.Parent);
        copy.Name = kind.key;
        copy.Active = false;
        var made = copy.Get<BaseSpawnable>();
        (made.Spawned, made.Key) = (false, kind.key);
        onInstanciated?.Invoke(made);
        return made;
    }

    void ClearPool()
    {
        foreach (SceneObject thing in (_customParent ?? Object.Parent)?.Children.ToArray() ?? []) thing.Destroy();
        _spawns = [];
    }
}
