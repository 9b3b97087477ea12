using Kelmo.Games.LessonPlatformer;
using ObjectPool;
using PlayerScripts;

namespace Scenario;

/// <summary>Flies or rolls along, perhaps to and fro. Each time it is handed out it begins anew.</summary>
public sealed class PropsMovement : Component, IPooledObjects
{
    float leftPosition, rightPosition, moveSpeed;

    /// <summary>Places a second, below 0 to the left.</summary>
    public float velocity { get; init; }

    public bool patrols { get; init; }

    /// <summary>Offsets from where it starts.</summary>
    public float minPosition { get; init; }
    public float maxPosition { get; init; }

    public bool sinousMovement { get; init; }
    public float sinuousFrequency { get; init; }
    public float sinuousMagnitude { get; init; }

    public void OnObjectSpawn() => (leftPosition, rightPosition, moveSpeed) = (Object.X + minPosition, Object.X + maxPosition, velocity);

    /// <summary>Where it will be then; it may turn on the way.</summary>
    public float PlaceIn(float seconds)
    {
        float x = Object.X + moveSpeed * seconds;
        return !patrols ? x : x > rightPosition ? 2 * rightPosition - x : x < leftPosition ? 2 * leftPosition - x : x;
    }

    protected override void OnCreated() => OnObjectSpawn();

    protected override void OnPhysicsStep()
    {
        if (patrols && (moveSpeed > 0 ? Object.X >= rightPosition : Object.X <= leftPosition)) moveSpeed = -moveSpeed;
        float up = sinousMovement ? sinuousMagnitude * MathF.Sin((float)Time.Now * sinuousFrequency) : 0;
        Object.Position += new Vector2(moveSpeed * Clock.PhysicsSeconds, up);
    }
}

/// <summary>Lets something come out again and again, as long as Kiro is near, but never right in front of him or behind his back.</summary>
public sealed class PropSpawner : Component
{
    const float Near = 40, TooNear = 6;

    double spawnTimeStamp;
    PlayerCollider? kiro;

    public required string propTemplate { get; init; }

    public float minSpawnTime { get; init; } = 1.4f;
    public float maxSpawnTime { get; init; } = 1.9f;

    protected override void OnFrame()
    {
        if (Time.Now < spawnTimeStamp) return;
        if (!kiro.Alive()) kiro = Scenes.Find<PlayerCollider>();
        if (kiro is null || Object.X - kiro.Object.X is < TooNear or > Near) return;
        ObjectPooler.instance?.SpawnFromPool(propTemplate, Object.WorldPosition);
        spawnTimeStamp = Time.Now + Chance.Between(minSpawnTime, maxSpawnTime);
    }
}

/// <summary>Walks no further than the ground goes, be it in the best of moods.</summary>
public sealed class StaysAshore : Component, IPooledObjects
{
    const float Ahead = 0.5f, Knee = 0.4f;

    static readonly LayerMask ground = LayerMask.Of(Layers.Ground);

    float stood;

    public void OnObjectSpawn() => stood = Object.X;

    protected override void OnPhysicsStep()
    {
        if (Colliders.Ray(Object.WorldPosition + new Vector2(Ahead, Knee), -Vector2.UnitY, 2 * Knee, ground) is null) Object.X = stood;
        else stood = Object.X;
    }
}

/// <summary>Rolls on as long as there is ground; what rolls into the water is gone.</summary>
public sealed class Sinks : Component, IPooledObjects
{
    const float Gravity = 40, Below = 0.7f, Deep = 0.8f;

    static readonly LayerMask ground = LayerMask.Of(Layers.Ground);

    float falls, fallen;

    public void OnObjectSpawn() => (falls, fallen) = (0, 0);

    protected override void OnPhysicsStep()
    {
        if (fallen == 0 && Colliders.Ray(Object.WorldPosition, -Vector2.UnitY, Below, ground) is not null) return;
        falls += Gravity * Clock.PhysicsSeconds;
        fallen += falls * Clock.PhysicsSeconds;
        Object.Y -= falls * Clock.PhysicsSeconds;
        if (fallen < Deep) return;
        ObjectPooler.instance?.SpawnFromPool("Splash Kill", Object.WorldPosition);
        Object.Active = false;
    }
}
