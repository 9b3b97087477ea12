namespace Kelmo.Games.Generics;

/// <summary>A box that a hero pushes along from inside. As long as he only moves about in it, the camera rests.</summary>
public sealed class FocusArea(Area target, Vector2 size, bool followVertical, bool shouldLookDown)
{
    const float HeightPerSecond = 5;

    public float m_left = target.Middle.X - size.X / 2, m_right = target.Middle.X + size.X / 2;

    public float m_bottom = target.Least.Y, m_top = target.Least.Y + size.Y;

    /// <summary>What the camera looks at. It goes up and down more slowly than the box.</summary>
    public Vector2 m_center = new(target.Middle.X, target.Least.Y + size.Y / 2);

    /// <summary>How far the box was pushed by its last update.</summary>
    public Vector2 m_velocity;

    /// <summary>Where the camera looks when it looks down; else it is the middle of the box.</summary>
    public Func<FocusArea, float> LowPoint { get; init; } = area => area.m_bottom;

    public void SetFocusPoint(bool value) => shouldLookDown = value;

    public void UpdateFocus(Area bounds)
    {
        m_velocity = new Vector2(
            Push(bounds.Least.X, bounds.Most.X, m_left, m_right),
            followVertical ? Push(bounds.Least.Y, bounds.Most.Y, m_bottom, m_top) : 0);
        m_left += m_velocity.X;
        m_right += m_velocity.X;
        m_bottom += m_velocity.Y;
        m_top += m_velocity.Y;
        m_center = new Vector2((m_left + m_right) / 2, Smooth.Approach(m_center.Y, shouldLookDown ? LowPoint(this) : (m_top + m_bottom) / 2, HeightPerSecond));
    }

    static float Push(float least, float most, float from, float to) => least < from ? least - from : most > to ? most - to : 0;
}
