namespace Brotevo;

/// <summary>Rolls to the left and pushes Kiro along.</summary>
public sealed class Fireball : Component, IContactListener
{
    /// <summary>Units a second, its own and those that Kiro gets: below 0 to the left.</summary>
    public float m_speed = 4, m_impactForce = -10;

    KiroController m_kiro = null!;

    public void OnContactBegin(Collider other)
    {
        if (other.Object.Tag == Tags.PLAYER_TAG && !m_kiro.Stands) m_kiro.m_velocity.X += m_impactForce;
    }

    protected override void OnCreated() => m_kiro = Scenes.Find<KiroController>()!;

    protected override void OnFrame() => Object.WorldPosition -= new Vector2(m_speed * Time.Delta, 0);
}

/// <summary>Only dust is left of it when it has hit him: it doesn't roll on against him.</summary>
public sealed class BreaksOnKiro : Component, IContactListener
{
    public required Template Dust;

    public void OnContactBegin(Collider other)
    {
        if (other.Object.Tag != Tags.PLAYER_TAG) return;
        Dust.Copy(at: Object.WorldPosition);
        Object.Destroy();
    }
}

/// <summary>Walks up and down while Kiro is near.</summary>
public sealed class LionBehavior : Component, IContactListener
{
    public LayerMask PlayerLayer = LayerMask.Of(Layers.Player);

    public required Animator m_anim;

    public required Oscilate m_oscilate;

    public void OnContactBegin(Collider other) => Notice(other, isNear: true);

    public void OnContactEnd(Collider other) => Notice(other, isNear: false);

    void Notice(Collider other, bool isNear)
    {
        if (!PlayerLayer.Has(other.Object.Layer)) return;
        m_oscilate.Enabled = isNear;
        m_anim.SetTrigger(isNear ? "Walk" : "Iddle");
    }
}

/// <summary>A heavy ball at the end of an arm that turns round.</summary>
public sealed class WreckingBallMovement : Component
{
    /// <summary>Degrees a second.</summary>
    public float m_rotateSpeed = 60;

    /// <summary>The end of the arm.</summary>
    public required SceneObject m_pivot;

    public required SceneObject m_ball;

    protected override void OnFrame()
    {
        m_ball.WorldPosition = m_pivot.WorldPosition;
        m_ball.Angle = Object.Angle;
        Object.Angle += m_rotateSpeed * Time.Delta;
    }
}

/// <summary>Lets something appear again and again, each for a second.</summary>
public sealed class SpawnManagerController : Component
{
    const float LifeSeconds = 1;

    public required SceneObject m_spawnPosition;

    /// <summary>Seconds from one to the next.</summary>
    public float m_spawnTimer = 2;

    public required Template Thing;

    float m_initialSpawnTimer;

    protected override void OnFirstFrame() => m_initialSpawnTimer = m_spawnTimer;

    protected override void OnFrame()
    {
        m_initialSpawnTimer -= Time.Delta;
        if (m_initialSpawnTimer > 0) return;
        SceneObject copy = Thing.Copy(at: m_spawnPosition.WorldPosition);
        copy.Later(LifeSeconds, copy.Destroy);
        m_initialSpawnTimer = m_spawnTimer;
    }
}
