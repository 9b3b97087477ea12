using Kelmo.Games.LessonPlatformer;
using ObjectPool;
using PlayerScripts;
using Settings.Enemy;

namespace EnemyScripts;

public enum AiState { Idle, Patrolling, Chasing, Attacking }

/// <summary>Somebody under a little thundercloud of bad mood. Light bursts it, and he goes home.</summary>
public abstract class EnemyBase : Component
{
    const float EyeHeight = 0.7f;

    /// <summary>Nobody sees through the ground.</summary>
    static readonly LayerMask sightMask = LayerMask.Of(Layers.Ground, Layers.Player);

    protected Body myRigidbody = null!;
    protected PlayerCollider player = null!;
    protected Vector2 spawnPosition;

    /// <summary>1 to the right, -1 to the left.</summary>
    protected float sightDirection = 1;

    bool gameStarted, gamePaused;

    public required EnemyAttributes myAttributes { get; init; }

    public AiState currentState { get; protected set; }

    public int currentHealth { get; private set; } = 1;

    /// <summary>Looks to the right. Who is placed so turns to the left at once, where Kiro comes from.</summary>
    public bool isFlipped { get; protected set; } = true;

    /// <summary>For Kiro will come from there.</summary>
    public bool LooksRight { get; init; }

    /// <summary>When a light met him that didn't burst his cloud.</summary>
    public double LastHit { get; private set; } = -10;

    protected bool CanAct => gameStarted && !gamePaused;

    public virtual void StartGame() => gameStarted = true;

    /// <summary>Raised when a talk begins, and again when it ends.</summary>
    public virtual void PauseEvent()
    {
        gamePaused = !gamePaused;
        if (gamePaused) myRigidbody.Velocity = default;
    }

    public virtual void TakeDamage()
    {
        LastHit = Time.Now;
        if (--currentHealth <= 0) Die();
        else if (currentState is AiState.Idle or AiState.Patrolling) currentState = AiState.Chasing;
    }

    public virtual void Die()
    {
        ObjectPooler.instance?.SpawnFromPool("Good mood", Object.WorldPosition);
        Object.Active = false;
    }

    public virtual void ResetEnemy()
    {
        if (player.CompareCheckPoint(myAttributes.checkPointId))
        {
            Object.Active = true;
            Object.WorldPosition = spawnPosition;
            (gameStarted, gamePaused, currentHealth) = (true, false, myAttributes.maxHealth);
        }
        currentState = AiState.Idle;
    }

    protected abstract void FlipEnemy();

    protected override void OnCreated() => (myRigidbody, spawnPosition, currentHealth) = (Get<Body>(), Object.WorldPosition, myAttributes.maxHealth);

    protected override void OnFirstFrame()
    {
        player = Scenes.Find<PlayerCollider>()!;
        if (isFlipped && !LooksRight) FlipEnemy();
    }

    protected override void OnFrame()
    {
        if (currentState is AiState.Idle or AiState.Patrolling && SeesPlayer()) currentState = myAttributes.hasMovement ? AiState.Chasing : AiState.Attacking;
    }

    bool SeesPlayer()
    {
        Vector2 eye = Object.WorldPosition + new Vector2(0, EyeHeight);
        float far = (player.Object.X - eye.X) * sightDirection;
        return far > 0 && far < myAttributes.sightDistance + 1
            && Colliders.Ray(eye, new Vector2(sightDirection, 0), myAttributes.sightDistance, sightMask) is { Collider.Object.Layer: Layers.Player };
    }
}
