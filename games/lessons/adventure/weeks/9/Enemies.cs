namespace Brotevo;

/// <summary>Is in Kiro's way until he is driven off. Nobody is hurt: he vanishes in a puff.</summary>
public abstract class BaseEnemyBehaviour : Component
{
    const float SmokeSeconds = 5, HopSeconds = 0.15f;

    public AudioClip? m_enemyMusic;

    public Template? SmokeTemplate;

    /// <summary>Seconds from one attack to the next.</summary>
    public float m_attackCooldown = 0.5f;

    float m_cooldownTimer;
    bool m_isActive;

    /// <summary>The first attack comes at once, while Kiro is still far away: so one sees what to do.</summary>
    public void ActivateEnemy()
    {
        if (m_isActive) return;
        m_cooldownTimer = m_attackCooldown;
        BaseGameManager.Instance!.PlayGameplayMusic(m_enemyMusic);
        m_isActive = true;
    }

    public virtual void Damage()
    {
        if (SmokeTemplate?.Copy(at: Object.WorldPosition + Vector2.UnitY) is SceneObject smoke) smoke.Later(SmokeSeconds, smoke.Destroy);
        BaseGameManager.Instance!.PlayGameplayMusic(null);
        Object.Destroy();
    }

    /// <summary>He jerks forward, so that one sees who does it.</summary>
    protected virtual void Attack()
    {
        SceneObject look = Object.Find<LivingView>()!.Object;
        look.SlideTo(new Vector2(-0.5f, 0.3f), HopSeconds).Then(() => look.SlideTo(default, HopSeconds));
        OnAttack();
    }

    protected abstract bool ShouldAttack();

    protected abstract void OnAttack();

    protected override void OnFrame()
    {
        if (!m_isActive) return;
        m_cooldownTimer += Time.Delta;
        if (m_cooldownTimer <= m_attackCooldown || !ShouldAttack()) return;
        m_cooldownTimer = 0;
        Attack();
    }
}

/// <summary>A bird that throws little stones.</summary>
public sealed class ArcherEnemyBehaviour : BaseEnemyBehaviour
{
    public required Template m_arrowTemplate;

    public AudioClip? m_bowSound;

    protected override bool ShouldAttack() => true;

    protected override void OnAttack()
    {
        m_arrowTemplate.Copy(at: Object.WorldPosition - Vector2.UnitX);
        AudioController.Instance.Play(m_bowSound, AudioController.SoundType.SoundEffect2D, pitch: Chance.Between(0.8f, 1.2f));
    }
}

/// <summary>What the bird throws.</summary>
public sealed class ArrowBehaviour : Component, IContactListener
{
    const float LifeSeconds = 4;

    /// <summary>Units a second.</summary>
    public float Speed = 10;

    public void OnContactBegin(Collider other)
    {
        if (other.Object.Tag != Tags.PLAYER_TAG) return;
        other.Object.Get<BrotevoPlayer>().Damage();
        Object.Destroy();
    }

    protected override void OnFirstFrame() => Object.Later(LifeSeconds, Object.Destroy);

    protected override void OnFrame() => Object.X -= Speed * Time.Delta;
}

/// <summary>Grumo among his thorns: swings his arms when Kiro comes near, and pushes who comes nearer.</summary>
public sealed class WarriorEnemyBehaviour : BaseEnemyBehaviour
{
    const float Sees = 3, Reaches = 2, Deep = 0.5f;

    public AudioClip? m_attackSound;

    BrotevoPlayer m_target = null!;

    float Distance => Vector2.Distance(m_target.Object.WorldPosition, Object.WorldPosition);

    protected override void OnCreated() => m_target = Scenes.Find<BrotevoPlayer>()!;

    protected override bool ShouldAttack() => Distance < Sees;

    protected override void OnAttack()
    {
        AudioController.Instance.Play(m_attackSound, AudioController.SoundType.SoundEffect2D, pitch: Deep);
        if (Distance < Reaches) m_target.Damage();
    }
}

/// <summary>For what is seen once, such as the gust of a strike: its end calls this.</summary>
public sealed class DestroyAfterFinished : Component
{
    public void FinishAndDestroy() => Object.Destroy();
}
