namespace Kelmo.Games.HistoriaNaama2;

/// <summary>Keeps him on the left, so that one sees what comes.</summary>
public sealed class HN2_CameraFollow(SceneObject objectToFollow) : Component
{
    protected override void OnFirstFrame() => Look();

    protected override void OnAfterFrame() => Look();

    void Look() => Camera.Position = new Vector2(objectToFollow.DrawnPosition.X + 7 * Hill.Unit, 0);
}
