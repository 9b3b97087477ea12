/*
 * Moves a cloud up and down around the height at which it was created, at most m_vRadius either
 * way.
 */
namespace Kelmo.Games.JesusAndaSobreAsAguas;

/// <summary>Clouds heave a little, each in its own time.</summary>
public sealed class JAA1_CloudsController : Component
{
    public float m_vRadius = 0.1f, m_speed = 0.6f;

    public Vector2 m_startPos;

    public float m_random;

    protected override void OnCreated() => (m_startPos, m_random) = (Object.WorldPosition, Chance.Between(0.2f, 0.8f));

    /// <summary>
    /// X stays as it is; m_random only shifts the start of the beat.
    /// </summary>
    protected override void OnFrame() =>
        Object.WorldPosition = Object.WorldPosition with { Y = m_startPos.Y + m_vRadius * (float)Math.Cos(Time.Now * m_speed + m_random) };
}
