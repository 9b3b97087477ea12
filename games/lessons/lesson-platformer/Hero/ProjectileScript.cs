using EnemyScripts;
using Kelmo.Games.LessonPlatformer;
using ObjectPool;
using PlayerScripts;

namespace Projectile;

/// <summary>Light that Kiro throws, or a drop of somebody's bad mood.</summary>
public sealed class ProjectileScript : Component, IPooledObjects, IContactListener
{
    const float FadeSeconds = 0.25f;

    /// <summary>A great light bursts into stars where it hits.</summary>
    static readonly Template specialHitEffect = Bursts.Stars(Looks.Pixel);

    double vanishTimeStamp;
    bool isVanishing;
    Image look = null!;

    /// <summary>Counts for one step of the physics: 700 are 14 places a second.</summary>
    public float projectilePower { get; init; } = 700;

    public bool damagesPlayer { get; init; }

    /// <summary>Clears any cloud at once.</summary>
    public bool specialProjectile { get; init; }

    /// <summary>Seconds of flight: what nobody sees isn't hit.</summary>
    public float vanishTime { get; init; } = 1.2f;

    /// <summary>Who is helped sees a drop come for longer, and from afar it doesn't reach him.</summary>
    public bool IsSlow { get; set; }

    /// <summary>Whose drop it is.</summary>
    public EnemyBase? Thrower { get; set; }

    public void FlipY(bool Flip) => look.Flip = Flip;

    public void OnObjectSpawn()
    {
        vanishTimeStamp = Time.Now + vanishTime;
        isVanishing = false;
        Object.StopTweens();
        Object.Alpha = 1;
    }

    public void OnContactBegin(Collider other)
    {
        if (isVanishing) return;
        if (damagesPlayer && other.Object.Find<PlayerCollider>() is PlayerCollider kiro) kiro.StartDamage(Object);
        else if (!damagesPlayer && other.Object.Find<EnemyCollider>() is EnemyCollider enemy)
        {
            if (specialProjectile) enemy.Die();
            else enemy.TakeDamage();
        }
        else if (other.Object.Layer != Layers.Ground || !other.IsSolid) return;
        if (specialProjectile) specialHitEffect.Copy(at: Object.WorldPosition);
        Vanish();
    }

    /// <summary>Places a second.</summary>
    public Vector2 Speed
    {
        get
        {
            var (sin, cos) = MathF.SinCos(Object.Angle * MathF.PI / 180);
            return new Vector2(-sin, cos) * (projectilePower * Clock.PhysicsSeconds * (IsSlow ? 0.5f : 1));
        }
    }

    protected override void OnCreated() => look = Object.Find<Image>()!;

    protected override void OnPhysicsStep()
    {
        if (!isVanishing) Object.WorldPosition += Speed * Clock.PhysicsSeconds;
    }

    protected override void OnFrame()
    {
        if (Time.Now >= vanishTimeStamp) Vanish();
    }

    public void Vanish()
    {
        if (isVanishing) return;
        isVanishing = true;
        Object.FadeTo(0, FadeSeconds).Then(() => Object.Active = false);
    }
}
