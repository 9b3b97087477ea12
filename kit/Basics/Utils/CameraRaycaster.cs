using Engine.Physics;

namespace GamesCommon.Generics;

/// <summary>Finds what lies under a point of the screen, by colliders.</summary>
public sealed class CameraRaycaster : Component
{
    public LayerMask TriggerMask = LayerMask.All;

    /// <param name="screenPosition">In units from the middle of the screen.</param>
    public Hit? Raycast(Vector2 screenPosition)
    {
        Vector2 point = Camera.ToWorld(screenPosition);
        return Colliders.At(point, TriggerMask) is Collider there ? new Hit(there, point, 0, default) : null;
    }
}
