/*
 * Shows the child where the water has stopped. Each frame asks the grid manager for the open end:
 * a pipe, its side and the place behind. The shine follows that place and pulses, while the drips
 * are rebuilt only when the pipe or the side changes.
 */
namespace Kelmo.Games.Videira2;

/// <summary>Where the water can't run on it drips, and the place behind it shines: there the next tube belongs.</summary>
sealed class OpenEnd(V2_GridManager grids) : Component
{
    /// <summary>
    /// The shine's size swings by 4 percent, between 0.96 and 1.04 of the pipe's.
    /// </summary>
    const float Growth = 0.04f, Speed = 4;

    readonly Prop next = new(Pictures.Next, active: false);

    (Pipe Pipe, Sides Side)? shown;
    SceneObject? drips;

    protected override void OnCreated() => Object.Add(next);

    protected override void OnFrame()
    {
        // Until the last pipe is full, or when nobody plays, the default leaves all parts null,
        // which hides the shine and removes the drips.
        var end = grids is { IsPlaying: true, OpenEnd: { Pipe.Water: >= 1 } it } ? it : default;
        next.Active = end.Place is not null;
        if (end.Place is V2_Slot place)
        {
            next.Position = place.Object.WorldPosition;
            next.Scale = new Vector2(end.Pipe.WorldScale * (1 + Growth * (float)Math.Sin(Time.Now * Speed)));
        }
        (Pipe, Sides)? now = end.Pipe is null ? null : (end.Pipe, end.Side);
        // Without this the particles would start again in each frame.
        if (now == shown) return;
        shown = now;
        drips?.Destroy();
        drips = null;
        if (end.Pipe is not null) Object.Add(drips = Drips(end.Pipe, end.Side));
    }

    static SceneObject Drips(Pipe pipe, Sides side)
    {
        // A step towards the open side, with y upwards; Atan2 makes the drops' direction from it,
        // 90 degrees for Up and 180 for Left.
        var (x, y) = side switch { Sides.Left => (-1, 0), Sides.Right => (1, 0), Sides.Up => (0, 1), _ => (0, -1) };
        Vector2 end = pipe.WorldPosition + new Vector2(x, y) * Things.PipeLength / 2 * pipe.WorldScale;
        return new SceneObject("Drips", at: (end.X, end.Y), scale: pipe.WorldScale, order: 1)
        {
            new Particles(Bursts.Drop)
            {
                Rate = 14, Room = new Vector2(20), Seconds = 0.55f, IsUnderWay = true,
                Speed = 120, Direction = MathF.Atan2(y, x) * 180 / MathF.PI, Spread = 60, Gravity = new Vector2(0, -600),
            },
        };
    }
}
