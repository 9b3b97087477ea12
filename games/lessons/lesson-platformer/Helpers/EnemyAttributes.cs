namespace Settings.Enemy;

/// <summary>What kind of helper somebody is. Speeds count for one step of the physics.</summary>
public sealed record EnemyAttributes
{
    /// <summary>Throws of light until the bad mood is gone.</summary>
    public int maxHealth { get; init; } = 1;

    /// <summary>The number of the next lamp: as long as Kiro hasn't reached it, they come back with him.</summary>
    public int checkPointId { get; init; }

    public bool hasMovement { get; init; }
    public float movementSpeed { get; init; } = 125;

    /// <summary>From where they start, to both sides.</summary>
    public float maxTravelDistance { get; init; } = 1.5f;
    public float minTravelDistance { get; init; } = -1.5f;
    public float directionChangeCooldown { get; init; } = 0.5f;
    public float minPatrolDuration { get; init; } = 1;
    public float maxPatrolDuration { get; init; } = 2;
    public float minPatrolIdleDuration { get; init; } = 0.5f;
    public float maxPatrolIdleDuration { get; init; } = 1.5f;

    /// <summary>On his own height, and as far as no ground is between.</summary>
    public float sightDistance { get; init; } = 8;

    /// <summary>So near he notices Kiro without seeing him. A storey is higher: else drops would fly before anybody is there.</summary>
    public float attackRange { get; init; } = 2.5f;

    /// <summary>Seconds from one drop to the next.</summary>
    public float attackSpeed { get; init; } = 2.2f;

    public string projectile { get; init; } = "Drop";
}
