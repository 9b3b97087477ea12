namespace Kelmo.Games.JesusCuraParalitico2;

/// <summary>Something that can hit the mat.</summary>
public interface IDanger
{
    /// <summary>Where the mat should go because of it: left, right or up; nothing while it doesn't matter.</summary>
    Vector2 WayAround(Vector2 mat);
}
