namespace Kelmo.Games.JesusCuraParalitico2;

/// <summary>Something that can hit the mat.</summary>
public interface IDanger
{
    /// <summary>It is moving, and would hurt whom it meets.</summary>
    bool IsUnderWay { get; }

    /// <summary>Whether it can reach a mat that is there, now or in a moment.</summary>
    bool IsNear(Vector2 mat);

    /// <summary>Where the mat should go because of it: left, right or up; nothing while it doesn't matter.</summary>
    Vector2 WayAround(Vector2 mat);
}
