using Engine.Physics;

namespace Kelmo.Games.Generics;

/// <summary>
/// A platform that goes from point to point and back, or round in a circle. It takes along who stands on it and pushes
/// who is in its way.
/// </summary>
public class PlatformerController : RaycastController
{
    /// <summary>Whom it carries and pushes.</summary>
    public LayerMask m_passengerMask;

    /// <summary>Units a second.</summary>
    public float m_speed;

    /// <summary>The way, seen from where the platform begins; none, and it stands still.</summary>
    public Vector2[] m_localWaypoints = [];

    public Vector2[] m_globalWaypoints = [];

    /// <summary>Goes round its first point instead; the offset gives the circle's size, four units for each 1.</summary>
    public bool m_wheel;

    public Vector2 m_offset;

    public int m_fromPointIndex;

    /// <summary>From 0 to 1.</summary>
    public float m_percentBetweenPoints;

    readonly HashSet<SceneObject> moved = [];

    /// <summary>In units a second, at this moment.</summary>
    public Vector2 Velocity { get; private set; }

    /// <summary>It will still be there when somebody who jumps now comes down.</summary>
    public virtual bool IsFirm => true;

    public bool GetWheel() => m_wheel;

    /// <summary>The way of this frame.</summary>
    public Vector2 CalculatePlatformerMovement()
    {
        Vector2 from = m_globalWaypoints[m_fromPointIndex], to = m_globalWaypoints[m_fromPointIndex + 1];
        m_percentBetweenPoints += Time.Delta * m_speed / MathF.Max(Vector2.Distance(from, to), 1e-6f);
        Vector2 goal = Vector2.Lerp(from, to, Math.Clamp(m_percentBetweenPoints, 0, 1));
        if (m_percentBetweenPoints >= 1) Arrive();
        if (m_wheel)
        {
            var (sin, cos) = Math.SinCos(Time.Now);
            goal = m_globalWaypoints[0] + 4 * m_offset * new Vector2((float)sin, (float)cos);
        }
        return goal - Object.Position;
    }

    /// <summary>Each passenger is moved once, whichever rays find him.</summary>
    public void MovePassengers(Vector2 velocity)
    {
        moved.Clear();
        if (velocity.Y > 0)
            for (int i = 0; i < m_vRays; i++)
                if (RayUpright(i, 1, velocity.Y + m_skinWidth, m_passengerMask) is Hit lifted)
                    Carry(lifted, PushedBy(new Vector2(velocity.X, velocity.Y - (lifted.Distance - m_skinWidth))));
        float side = velocity.X < 0 ? -1 : 1;
        if (velocity.X != 0)
            for (int i = 0; i < m_hRays; i++)
                if (RayAside(i, side, MathF.Abs(velocity.X) + m_skinWidth, m_passengerMask) is Hit pushed)
                    Carry(pushed, PushedBy(new Vector2(velocity.X - (pushed.Distance - m_skinWidth) * side, 0)));
        if (velocity.Y < 0 || (velocity.X != 0 && velocity.Y == 0))
            for (int i = 0; i < m_vRays; i++)
                if (RayUpright(i, 1, 2 * m_skinWidth, m_passengerMask) is Hit rider)
                    Carry(rider, PushedBy(velocity));
    }

    /// <summary>The collider may get the size of its picture only after the start.</summary>
    public IEnumerator<Wait> NewBoxCollider()
    {
        yield return Wait.Seconds(0.5f);
        m_collider = Get<BoxCollider>();
        yield return Wait.Seconds(0.5f);
        CalculateSpacing();
        UpdateRaycast();
        yield return Wait.Seconds(5);
        m_collider = Get<BoxCollider>();
    }

    /// <summary>A slippery back moves its riders only up and down.</summary>
    protected virtual Vector2 PushedBy(Vector2 way) => way;

    /// <summary>It has reached a point: the last one, when it is about to turn back.</summary>
    protected virtual void OnPoint(bool isLast) { }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_globalWaypoints = [.. m_localWaypoints.Select(point => point + Object.Position)];
        Run(NewBoxCollider());
    }

    protected override void OnFrame()
    {
        if (m_globalWaypoints.Length < 2) return;
        UpdateRaycast();
        Vector2 way = CalculatePlatformerMovement();
        MovePassengers(way);
        Object.Position += way;
        if (Time.Delta > 0) Velocity = way / Time.Delta;
    }

    void Arrive()
    {
        m_percentBetweenPoints = 0;
        m_fromPointIndex++;
        bool isLast = m_fromPointIndex >= m_globalWaypoints.Length - 1;
        if (isLast)
        {
            m_fromPointIndex = 0;
            if (!m_wheel) Array.Reverse(m_globalWaypoints);
        }
        OnPoint(isLast);
    }

    void Carry(Hit hit, Vector2 way)
    {
        if (moved.Add(hit.Collider.Object)) hit.Collider.Object.WorldPosition += way;
    }
}
