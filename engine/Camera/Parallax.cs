namespace Engine;

/// <summary>
/// A layer of scenery that seems further away: it goes along with a part of the camera's way.
/// <code>new SceneObject("Hills") { new Parallax(0.6f), ... }</code>
/// </summary>
/// <param name="share">0 stands in the world, 1 goes with the camera like the sky.</param>
/// <param name="upwards">The same for up and down; left out, it is the same share.</param>
public sealed class Parallax(float share, float? upwards = null) : Component
{
    Vector2 rest;

    protected override void OnCreated() => rest = Object.Position;

    protected override void OnEnabled() => World.Current.Camera.Settled += Follow;

    protected override void OnDisabled() => World.Current.Camera.Settled -= Follow;

    void Follow() => Object.Position = rest + Camera.Position * new Vector2(share, upwards ?? share);
}

/// <summary>
/// Scenery without an end: the pieces below its object stand side by side, and one that has left the view comes back on
/// the other side. For worlds in which the camera runs, and for ground that runs by itself. Let the pieces overlap by a
/// unit or two, else a line of sky shows between them in some windows.
/// </summary>
/// <param name="width">From one piece to the next, in units of the object, for a row to the right.</param>
/// <param name="height">The same for a row that goes up, as for a river seen from above.</param>
public sealed class EndlessRow(float width = 0, float height = 0) : Component
{
    readonly Vector2 step = new(width, height);

    /// <summary>Units a second along the row; below 0 it runs towards the child.</summary>
    public float Speed { get; set; }

    protected override void OnEnabled() => World.Current.Camera.Settled += Wrap;

    protected override void OnDisabled() => World.Current.Camera.Settled -= Wrap;

    protected override void OnFrame()
    {
        if (Speed == 0) return;
        Vector2 way = Vector2.Normalize(step) * (Speed * Time.Delta);
        for (int i = 0; i < Object.Children.Count; i++) Object.Children[i].Position += way;
    }

    void Wrap()
    {
        Vector2 middle = Object.ToOwn(Camera.Position), all = step * Object.Children.Count;
        for (int i = 0; i < Object.Children.Count; i++)
        {
            SceneObject piece = Object.Children[i];
            float rounds = Vector2.Dot(piece.Position - middle, all) / all.LengthSquared();
            piece.Position -= MathF.Round(rounds) * all;
        }
    }
}
