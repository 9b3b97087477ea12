namespace Dravon.Mechanics;

/// <summary>Something that a pool hands out and takes back.</summary>
public interface ISpawnable
{
    /// <summary>Its kind.</summary>
    string Key { get; set; }

    SpawnPoolController? Pool { get; set; }

    /// <summary>It is out of the pool.</summary>
    bool Spawned { get; set; }

    void Spawn();

    void Despawn();

    SceneObject GetObject();
}

public class BaseSpawnable : Component, ISpawnable
{
    /// <summary>A hit takes it back.</summary>
    public bool DespawnOnHit;

    public Action? onSpawned, onDespawned;

    public virtual string Key { get; set; } = "";

    public virtual SpawnPoolController? Pool { get; set; }

    public virtual bool Spawned { get; set; }

    public virtual void Spawn()
    {
        onSpawned?.Invoke();
        Object.Active = true;
        World.Current.Log.Write("Spawn: " + Object.Name);
        Spawned = true;
    }

    public virtual void Despawn()
    {
        onDespawned?.Invoke();
        Object.Active = false;
        Spawned = false;
    }

    public virtual SceneObject GetObject() => Object;

    public void Hit()
    {
        if (DespawnOnHit) Object.Components.OfType<ISpawnable>().First().Despawn();
    }
}

/// <summary>Takes its object back after a while.</summary>
public sealed class SpawnLifetime : Component
{
    /// <summary>Seconds.</summary>
    public float lifespan = 1;

    public void Despawn() => Get<BaseSpawnable>().Despawn();

    /// <summary>Counts anew from now.</summary>
    public void SetLifespan(float lifespan)
    {
        Object.CancelCalls(Despawn);
        this.lifespan = lifespan;
        Object.Later(lifespan, Despawn);
    }

    protected override void OnEnabled() => SetLifespan(lifespan);

    protected override void OnDisabled() => Object.CancelCalls(Despawn);
}
