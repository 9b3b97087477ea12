/*
 * Swings the pivot it sits on between 30 and 150 degrees, and the bag, a child of the pivot, with
 * it. m_moving keeps OnFrame from starting a second swing; the end of each swing turns m_direction
 * round and clears it.
 */
namespace Kelmo.Games.JesusCuraParalitico2;

/// <summary>A heavy bag on a rope that swings to and fro. It turns its face to where it swings.</summary>
public sealed class JCP2_SandBagMovement : Component, IDanger
{
    const float ToRight = 150, ToLeft = 30, Below = 5, Room = 4.6f;

    public enum MoveDirection { Right, Left }

    public required SceneObject m_bagTransform;
    public required (Vector2 Position, float Angle) m_movingRightBagTransform, m_movingLeftBagTransform;
    public required float RopeLength { get; init; }

    public MoveDirection m_direction;
    public float m_duration = 1.9f, m_transitionDuration = 0.3f, m_transitionDelay = 0.15f;
    public bool m_moving;

    /// <summary>
    /// The lowest point of the swing, not where the bag is just now, so the advice to the mat
    /// doesn't waver.
    /// </summary>
    float BagY => Object.Y - RopeLength;

    public Vector2 WayAround(Vector2 mat) => House.Beside(new Vector2(Object.X, BagY), Room, Below, mat);

    protected override void OnFrame()
    {
        if (m_moving || Time.Delta == 0) return;
        m_moving = true;
        bool right = m_direction == MoveDirection.Right;
        var (place, angle) = right ? m_movingRightBagTransform : m_movingLeftBagTransform;
        // The bag turns round early in the swing: done after 0.15 + 0.3 = 0.45 of 1.9 seconds.
        m_bagTransform.SlideTo(place, m_transitionDuration).After(m_transitionDelay);
        m_bagTransform.TurnTo(angle, m_transitionDuration).After(m_transitionDelay);
        m_bagTransform.ScaleTo(new Vector2(right ? 1 : -1, 1), m_transitionDuration).After(m_transitionDelay);
        Object.TurnTo(right ? ToRight : ToLeft, m_duration, Ease.InOutQuad)
            .Then(() => (m_direction, m_moving) = (right ? MoveDirection.Left : MoveDirection.Right, false));
    }
}
