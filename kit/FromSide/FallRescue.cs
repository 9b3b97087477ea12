using Engine.Physics;

namespace Kelmo.Games.Generics;

/// <summary>
/// A hero who falls into the water is soon back where he last stood firmly: that costs seconds, not the level.
/// <code>new FallRescue { Ground = LayerMask.Of(8), Lowest = 0.4f, Fell = Splash, Back = movement.BlinkEffect }</code>
/// </summary>
public sealed class FallRescue : Component
{
    public required LayerMask Ground;

    /// <summary>The height of his feet at which he is lost.</summary>
    public required float Lowest;

    public float Seconds = 0.7f;

    /// <summary>Ground that moves away is not firm.</summary>
    public Func<Collider, bool> IsFirm = _ => true;

    public Action? Fell, Back;

    PlatformerMovement movement = null!;
    Vector2 firm;
    bool isLost;

    protected override void OnFirstFrame() => (movement, firm) = (Get<PlatformerMovement>(), Object.WorldPosition);

    protected override void OnFrame()
    {
        if (isLost) return;
        Area body = Get<BoxCollider>().Bounds;
        if (Bears(body.Least) && Bears(new Vector2(body.Most.X, body.Least.Y))) firm = Object.WorldPosition;
        if (Object.WorldPosition.Y < Lowest) Run(Rescue());
    }

    /// <summary>The first and the last foot must stand, else he would come back on the very edge.</summary>
    bool Bears(Vector2 foot) => Colliders.Ray(foot + new Vector2(0, 0.1f), -Vector2.UnitY, 0.2f, Ground) is Hit hit && IsFirm(hit.Collider);

    IEnumerator<Wait> Rescue()
    {
        isLost = true;
        movement.Enabled = false;
        Fell?.Invoke();
        yield return Wait.Seconds(Seconds);
        movement.m_controller.BringBack(firm);
        movement.m_velocity = Vector2.Zero;
        movement.Enabled = true;
        isLost = false;
        Back?.Invoke();
    }
}
