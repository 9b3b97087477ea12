using Engine.Physics;

namespace Kelmo.Games.Generics;

/// <summary>
/// A box that feels its way with rays, for heroes and lifts whose numbers count in small units (ten are the height of the
/// screen). The rays start a little inside its edges, so that a box that rests against a wall still finds it.
/// </summary>
public abstract class RaycastController : Component
{
    public const float m_skinWidth = 0.1f;

    /// <summary>What stops the box.</summary>
    public LayerMask m_layerMask;

    public int m_hRays = 4, m_vRays = 4;

    public float m_hSpacing, m_vSpacing;

    public BoxCollider m_collider = null!;

    public RaycastOrigins m_raycasts;

    /// <summary>The corners of the box, a skin further in.</summary>
    public record struct RaycastOrigins(Vector2 m_topLeft, Vector2 m_topRight, Vector2 m_bottomLeft, Vector2 m_bottomRight);

    /// <summary>Spreads the rays over the box: again whenever it has another size.</summary>
    public void CalculateSpacing()
    {
        m_hRays = Math.Max(m_hRays, 2);
        m_vRays = Math.Max(m_vRays, 2);
        Vector2 size = m_collider.Bounds.Size - new Vector2(2 * m_skinWidth);
        m_hSpacing = size.Y / (m_hRays - 1);
        m_vSpacing = size.X / (m_vRays - 1);
    }

    public void UpdateRaycast()
    {
        Vector2 least = m_collider.Bounds.Least + new Vector2(m_skinWidth), most = m_collider.Bounds.Most - new Vector2(m_skinWidth);
        m_raycasts = new RaycastOrigins(new(least.X, most.Y), most, least, new(most.X, least.Y));
    }

    protected override void OnCreated() => m_collider = Get<BoxCollider>();

    protected override void OnFirstFrame()
    {
        CalculateSpacing();
        UpdateRaycast();
    }

    /// <summary>A ray to the left (-1) or right (1); number 0 runs along the lower edge.</summary>
    protected Hit? RayAside(int number, float side, float length, LayerMask layers) =>
        Colliders.Ray((side < 0 ? m_raycasts.m_bottomLeft : m_raycasts.m_bottomRight) + new Vector2(0, m_hSpacing * number), new Vector2(side, 0), length, layers);

    /// <summary>A ray down (-1) or up (1); number 0 runs along the left edge.</summary>
    protected Hit? RayUpright(int number, float side, float length, LayerMask layers, float ahead = 0) =>
        Colliders.Ray((side < 0 ? m_raycasts.m_bottomLeft : m_raycasts.m_topLeft) + new Vector2(m_vSpacing * number + ahead, 0), new Vector2(0, side), length, layers);
}
