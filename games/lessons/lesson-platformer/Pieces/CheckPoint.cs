using Kelmo.Games.LessonPlatformer;
using Managers;

/// <summary>A lamp on the way. Once lit it stays so, and Kiro comes back to it.</summary>
public sealed class CheckPoint : Component
{
    /// <summary>Higher numbers lie further on.</summary>
    public required int checkPointId { get; init; }

    public required SceneObject Dark { get; init; }

    public required SceneObject Light { get; init; }

    public required Collider myCollider { get; init; }

    /// <returns>Where he comes back.</returns>
    public Vector2 ActivateCheckPoint()
    {
        BT_AudioHandler.Play(BT_AudioHandler.Begin);
        (Dark.Active, Light.Active, myCollider.Enabled) = (false, true, false);
        LessonEvents.LampLit.Raise(checkPointId);
        return Object.WorldPosition;
    }
}
