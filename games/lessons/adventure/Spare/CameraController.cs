namespace Brotevo;

/// <summary>A camera that simply glides after something. Story scenes switch it off and move the view themselves.</summary>
public sealed class CameraController : Component
{
    static readonly PerRun<CameraController?> instance = new();

    /// <summary>Added to the target's place.</summary>
    public Vector2 Offset;

    /// <summary>Only its height counts: the view never goes higher.</summary>
    public Vector2 MaxX = new(0, float.MaxValue);

    public SceneObject? Target;

    /// <summary>The part of the way that is left which it goes in a second.</summary>
    public float Speed = 5;

    public static CameraController? Instance => m_instace = m_instace.Alive() ? m_instace : Scenes.Find<CameraController>();

    static ref CameraController? m_instace => ref instance.Value;

    /// <summary>Looks there at once, and glides on from there.</summary>
    public void SetCameraPosition(Vector2 position) => Camera.Position = position;

    protected override void OnAfterFrame()
    {
        if (!Target.Alive()) return;
        Vector2 goal = Target.WorldPosition + Offset;
        Camera.Position = Smooth.Approach(Camera.Position, goal with { Y = MathF.Min(goal.Y, MaxX.Y) }, Speed);
    }
}
