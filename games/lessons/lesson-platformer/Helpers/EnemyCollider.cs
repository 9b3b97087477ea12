using Gameplay;
using Kelmo.Games.LessonPlatformer;
using Managers;
using ObjectPool;
using PlayerScripts;
using Projectile;

namespace EnemyScripts;

/// <summary>Throws drops of his bad mood when Kiro is near.</summary>
public abstract class EnemyAttack : EnemyMovement
{
    const float normalFirePointRot = 270, flippedFirePointRot = 90;

    static readonly Vector2 firePoint = new(0.6f, 0.85f);

    /// <summary>So long who is helped has, before the first drop, from one to the next, and after each light.</summary>
    const float GivesTime = 3;

    /// <summary>So near he waits for the light of who is helped.</summary>
    const float Polite = 6;

    double attackTimeStamp;
    bool wasAttacking;

    /// <summary>When he threw last.</summary>
    public double LastShot { get; private set; } = -10;

    /// <summary>Will throw again in a moment.</summary>
    public bool IsAboutToThrow => currentState == AiState.Attacking && CanAct && Time.Now > attackTimeStamp - 0.45 && Time.Now < attackTimeStamp;
    bool reachedPlayer;

    public override void ResetEnemy()
    {
        base.ResetEnemy();
        reachedPlayer = false;
    }

    /// <summary>His drops were bad mood too, and go with it: whom he no longer wants to hit isn't hit.</summary>
    public override void Die()
    {
        foreach (ProjectileScript drop in Scenes.FindAll<ProjectileScript>())
            if (drop.Thrower == this) drop.Vanish();
        base.Die();
    }

    public override void TakeDamage()
    {
        base.TakeDamage();
        GiveTime();
    }

    void GiveTime()
    {
        if (PlayerMovement.IsHelped) attackTimeStamp = Math.Max(attackTimeStamp, Time.Now + GivesTime);
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (!CanAct || player.isDead) return;                         // else he would still throw at him beside his lamp
        if (currentState == AiState.Attacking && !wasAttacking) GiveTime();
        wasAttacking = currentState == AiState.Attacking;
        float distance = Vector2.Distance(player.Object.WorldPosition, Object.WorldPosition);
        if (currentState == AiState.Attacking && Time.Now >= attackTimeStamp && !(PlayerMovement.IsHelped && distance < Polite)) Shoot();
        if (!reachedPlayer && distance <= myAttributes.attackRange)
        {
            reachedPlayer = true;
            currentState = AiState.Attacking;
            myRigidbody.Velocity = default;
        }
        else if (reachedPlayer && currentState == AiState.Attacking && myAttributes.hasMovement && distance >= myAttributes.attackRange)
        {
            reachedPlayer = false;
            currentState = AiState.Chasing;
        }
    }

    void Shoot()
    {
        BT_AudioHandler.Play(BT_AudioHandler.Shot);
        Vector2 from = Object.WorldPosition + firePoint with { X = firePoint.X * sightDirection };
        SceneObject? drop = ObjectPooler.instance?.SpawnFromPool(myAttributes.projectile, from, isFlipped ? normalFirePointRot : flippedFirePointRot);
        if (drop?.Get<ProjectileScript>() is ProjectileScript script) (script.Thrower, script.IsSlow) = (this, PlayerMovement.IsHelped);
        LastShot = Time.Now;
        attackTimeStamp = Time.Now + myAttributes.attackSpeed;
        GiveTime();
    }
}

/// <summary>All of a helper. Who runs into him goes back to his lamp; he himself paddles away when he falls into the water.</summary>
public sealed class EnemyCollider : EnemyAttack, IContactListener
{
    public void OnContactBegin(Collider other)
    {
        if (other.Object.Layer == Layers.Water || other.Object.Find<Trap>() is not null) Die();
        else if (other.Object.Find<PlayerCollider>() is PlayerCollider kiro)
        {
            currentState = AiState.Attacking;
            kiro.OnHurt?.Invoke(Object);
            kiro.StartDeath(false);
        }
    }
}
