using Engine.Physics;

namespace Kelmo.Games.Generics;

/// <summary>
/// The camera of the platform games: rests while the hero moves about in a box, looks ahead while the child keeps
/// walking, and never leaves the level.
/// </summary>
public class CameraFollow : Component
{
    /// <summary>The hero's box.</summary>
    public required BoxCollider m_target;

    /// <summary>Where the child steers: below 0 to the left, above 0 to the right, 0 nowhere.</summary>
    public required Func<float> m_inputs;

    /// <summary>Width and height of the box in which the hero moves freely.</summary>
    public required Vector2 m_focusArea;

    public FocusArea m_focus = null!;

    public float m_verticalOffset = 1;

    public bool m_shouldCameraFollowVertical, m_lookDown;

    public float m_lookAheadDistanceX = 4, m_lookSmoothTimeX = 0.2f;

    public float m_leftLimit = float.MinValue, m_rightLimit = float.MaxValue, m_bottomLimit = -3.79f, m_topLimit = 20;

    float m_currentLookAheadX, m_targetLookAheadX, m_smoothLookVelocityX;
    bool m_lookAheadStopped;

    /// <summary>Looks lower in a part of the level, or straight again.</summary>
    public void SetCameraPoint(bool value)
    {
        m_lookDown = value;
        m_focus.SetFocusPoint(value);
    }

    protected virtual FocusArea MakeFocus() => new(m_target.Bounds, m_focusArea, m_shouldCameraFollowVertical, m_lookDown);

    protected override void OnFirstFrame()
    {
        m_focus = MakeFocus();
        Look();
    }

    protected override void OnAfterFrame()
    {
        m_focus.UpdateFocus(m_target.Bounds);
        if (m_focus.m_velocity.X != 0) LookAhead(MathF.Sign(m_focus.m_velocity.X));
        m_currentLookAheadX = Smooth.Damp(m_currentLookAheadX, m_targetLookAheadX, ref m_smoothLookVelocityX, m_lookSmoothTimeX);
        Look();
    }

    /// <summary>Once the child lets go, the view goes on only a quarter of the way that is left.</summary>
    void LookAhead(int side)
    {
        float whole = side * m_lookAheadDistanceX;
        bool isSteered = MathF.Sign(m_inputs()) == side;
        if (isSteered) m_targetLookAheadX = whole;
        else if (!m_lookAheadStopped) m_targetLookAheadX = m_currentLookAheadX + (whole - m_currentLookAheadX) / 4;
        m_lookAheadStopped = !isSteered;
    }

    void Look()
    {
        Vector2 place = m_focus.m_center + new Vector2(m_currentLookAheadX, m_verticalOffset);
        Camera.Position = Vector2.Clamp(place, new Vector2(m_leftLimit, m_bottomLimit), new Vector2(m_rightLimit, m_topLimit));
    }
}
