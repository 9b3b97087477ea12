namespace Dravon.Mekto;

/// <summary>A way that belongs to an object: it moves and turns with it.</summary>
public sealed class SplineContainer(Spline spline) : Component
{
    /// <summary>Its points count within the object.</summary>
    public Spline Spline { get; } = spline;

    /// <summary>In units of the world.</summary>
    public float Length => Spline.Length * Object.WorldScale;

    /// <summary>The place in the world after a share of the way, from 0 to 1.</summary>
    public Vector2 EvaluatePosition(float share) => Object.ToWorld(Spline.At(share));
}
