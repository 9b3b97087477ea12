namespace Kelmo.Games.JesusCuraParalitico2;

/// <summary>Waits at one side of the house and crosses it when it is set off. One waits above until it has passed.</summary>
public abstract class Flyer : JCP2_BaseObstacleVehaviour, IDanger
{
    const float Beside = 1.3f, Gone = 11, Far = 8;

    public enum MoveDirection { Left, Right }

    public required float m_speed;

    /// <summary>So far above it the mat sets it off. One that is slow sets off early, so that all who just sink on meet it.</summary>
    public required float SetsOffAt { get; init; }

    public MoveDirection m_direction;

    public bool m_fired;

    /// <summary>Heard when it sets off.</summary>
    public required AudioClip Cry { get; init; }

    float Way => m_direction == MoveDirection.Left ? -1 : 1;

    protected virtual bool Hurts => true;

    bool IsUnderWay => m_fired && Hurts && Object.Active && Object.X * Way < House.Reach + 2;

    /// <summary>It can reach a mat that is there, now or in a moment.</summary>
    public bool IsNear(Vector2 mat) => MathF.Abs(mat.Y - Object.Y) < Far;

    public Vector2 WayAround(Vector2 mat)
    {
        bool isInItsWay = mat.Y > Object.Y + Beside && mat.Y < Object.Y + SetsOffAt + 1 && (Object.X - mat.X) * Way < 2;
        return IsUnderWay && isInItsWay ? Vector2.UnitY : default;
    }

    public void Fire()
    {
        if (m_fired) return;
        m_fired = true;
        Cry.Play();
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (!m_fired) return;
        Object.X += Way * m_speed * Time.Delta;
        if (Object.X * Way > Gone) Object.Active = false;
    }
}

/// <summary>A bird that was woken up and flies off in anger. Whom it hits it leaves behind, and flies on.</summary>
public sealed class JCP2_RageBirdBehaviour : Flyer
{
    public required Collider m_collider;

    protected override bool Hurts => m_collider.Enabled;

    protected override void OnPlayerCollision(JCP2_ParaliticoController player, Collider collision) => m_collider.Enabled = false;
}

/// <summary>A plank with a rocket on it, whose fire flickers. It bursts into splinters.</summary>
public sealed class JCP2_RocketPlankBehaviour : Flyer
{
    const float Flicker = 500;

    /// <summary>Its fire: stripes that run through a flame.</summary>
    public required Wallpaper m_material;

    protected override void OnFrame()
    {
        base.OnFrame();
        m_material.Offset = new Vector2(0, (float)(Time.Now * Flicker % Pictures.FireStripe));
    }
}
