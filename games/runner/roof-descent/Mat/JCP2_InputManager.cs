namespace Kelmo.Games.JesusCuraParalitico2;

/// <summary>Where the child pushes the mat. A push dies away by itself, so the mat swings out softly when a button is let go.</summary>
public sealed class JCP2_InputManager : Component
{
    static readonly PerRun<Vector2> direction = new();

    /// <summary>6 leaves a twentieth of a push after half a second.</summary>
    public float Drag = 6;

    /// <summary>Up to 1 to each side.</summary>
    public static Vector2 Direction { get => direction.Value; set => direction.Value = Vector2.Clamp(value, -Vector2.One, Vector2.One); }

    protected override void OnFrame() => Direction *= MathF.Max(0, 1 - Time.Delta * Drag);
}
