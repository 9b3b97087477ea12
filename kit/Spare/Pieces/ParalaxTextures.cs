namespace Kelmo.Games.Generics;

/// <summary>Lets the wallpaper on its object run past.</summary>
public sealed class ParalaxTextures : Component
{
    /// <summary>Widths of the picture in a second.</summary>
    public float Speed = 2;

    Wallpaper m_renderer = null!;

    protected override void OnCreated() => m_renderer = Get<Wallpaper>();

    protected override void OnFrame() => m_renderer.Offset -= new Vector2(Time.Delta * Speed * m_renderer.Pictures.First().Size.X, 0);
}
