using Managers;
using ObjectPool;
using Projectile;

namespace PlayerScripts;

/// <summary>Throws light. In some lessons a held button gathers a great one.</summary>
public abstract class PlayerAttack : PlayerMovement
{
    const float normalFirePointRot = 270, flippedFirePointRot = 90;

    static readonly Vector2 normalFirePointPos = new(0.5f, 0.95f), flippedFirePointPos = new(-0.5f, 0.95f);

    double attackSpeedTimestamp, attackAnimationTimeStamp;
    bool wasHeld;

    public bool hasSpecial { get; private set; }

    public bool castingSpecial { get; private set; }

    /// <summary>Seconds that he has gathered light.</summary>
    public float specialTime { get; private set; }

    /// <summary>Shown while he gathers it; it grows to its whole size.</summary>
    public SceneObject? specialParticles { get; init; }

    /// <summary>Has thrown a great light, and knows now how.</summary>
    public bool HasThrownGreat { get; private set; }

    /// <summary>When he threw last.</summary>
    public double LastShot { get; private set; } = -10;

    protected override void OnFirstFrame() => hasSpecial = AttributesManager.instance?.currentClass.HasSpecialAttack == true;

    protected override void Die(bool byWater)
    {
        base.Die(byWater);
        Gather(0);
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        bool isHeld = Controls.Now.Attack, isPressed = isHeld && !wasHeld;
        wasHeld = isHeld;
        if (Time.Now >= attackAnimationTimeStamp) attacking = false;
        if (!CanAct || Time.Now < attackSpeedTimestamp) return;
        if (!hasSpecial)
        {
            if (isPressed) Shoot(myAttributes.projectileTemplate);
        }
        else if (isHeld)
        {
            Gather(specialTime + Time.Delta);
            if (specialTime < myAttributes.specialThreshold) return;
            HasThrownGreat = true;
            Release(myAttributes.specialtemplate);
        }
        else if (castingSpecial) Release(myAttributes.projectileTemplate);
    }

    void Release(string template)
    {
        Gather(0);
        Shoot(template);
    }

    /// <summary>In the hand that will throw it.</summary>
    void Gather(float seconds)
    {
        const float Least = 0.25f;
        (specialTime, castingSpecial) = (seconds, seconds > 0);
        if (specialParticles is null) return;
        specialParticles.Active = castingSpecial;
        specialParticles.Position = (isFlipped ? flippedFirePointPos : normalFirePointPos) + new Vector2(0, 0.6f);
        specialParticles.Scale = new Vector2(Least + (1 - Least) * MathF.Min(1, seconds / myAttributes.specialThreshold));
    }

    void Shoot(string Template)
    {
        Vector2 firePoint = Object.WorldPosition + (isFlipped ? flippedFirePointPos : normalFirePointPos);
        SceneObject? shot = ObjectPooler.instance?.SpawnFromPool(Template, firePoint, isFlipped ? flippedFirePointRot : normalFirePointRot);
        shot?.Find<ProjectileScript>()?.FlipY(!isFlipped);
        BT_AudioHandler.Play(BT_AudioHandler.Shot);
        attacking = true;
        LastShot = Time.Now;
        attackAnimationTimeStamp = Time.Now + myAttributes.attackAnimationTime;
        attackSpeedTimestamp = Time.Now + myAttributes.attackSpeed;
    }
}
