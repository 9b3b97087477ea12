namespace Kelmo.Games.ServoImpiedoso;

/// <summary>Marches round his carpet, always on its golden hem, always the same way.</summary>
public sealed class PSI_GrumoController : Component
{
    /// <summary>Seconds between two looks ahead.</summary>
    internal const float Step = 0.1f;

    /// <summary>Which carpet is his: 1 to 3.</summary>
    public required int id;

    /// <summary>Two looks: he comes, or he walks away from the child.</summary>
    public required SceneObject front, back;

    /// <summary>Units a second.</summary>
    public float speed = 100;

    protected override void OnFrame()
    {
        if (!PSI_GameManager.instance.isPlaying || !PSI_UIController.Instance.Move.IsMade) return;
        Vector2 way = WayFrom(Object.Position, Hall.Carpet(id));
        Object.Position += way * speed * Time.Delta;
        (back.Active, front.Active) = (way.Y > 0, way.Y <= 0);
    }

    /// <summary>Where he will be in each tenth of a second, for who looks ahead.</summary>
    internal IEnumerable<Vector2> Ahead(float seconds)
    {
        Vector2 at = Object.WorldPosition;
        for (float time = 0; time <= seconds; time += Step)
        {
            yield return at;
            at += WayFrom(at, Hall.Carpet(id)) * speed * Step;
        }
    }

    /// <summary>Up on the left, along the top, down on the right, back along the bottom. From within he first goes to the left.</summary>
    internal static Vector2 WayFrom(Vector2 at, Area carpet) =>
        at.X < carpet.Least.X && at.Y < carpet.Most.Y ? Vector2.UnitY
        : at.Y >= carpet.Most.Y && at.X < carpet.Most.X ? Vector2.UnitX
        : at.X >= carpet.Most.X && at.Y > carpet.Least.Y ? -Vector2.UnitY
        : -Vector2.UnitX;
}
