namespace Brotevo;

/// <summary>A background without an end that runs as its target does.</summary>
public sealed class ParallaxContinuousBackground : Component
{
    public required SceneObject m_target;

    /// <summary>Units of the wallpaper for each unit of the target's way.</summary>
    public float m_speed = 1;

    Wallpaper m_material = null!;

    protected override void OnCreated() => m_material = Get<Wallpaper>();

    protected override void OnAfterFrame() => m_material.Offset = new Vector2(-m_target.WorldPosition.X * m_speed, 0);
}

/// <summary>Lets the wallpaper on its object run past, by itself.</summary>
public sealed class OffsetTextureMovement : Component
{
    /// <summary>Widths of the picture in a second, and in which direction one looks along it.</summary>
    public float speed = 0.1f;

    public Vector2 dir = Vector2.UnitX;

    Wallpaper m_image = null!;
    Vector2 m_current;

    protected override void OnFirstFrame() => m_image = Get<Wallpaper>();

    protected override void OnFrame()
    {
        m_current += dir * speed * Time.Delta;
        m_image.Offset = -m_current * m_image.Pictures.First().Size;
    }
}
