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
/// <param name="width">Of one piece, in units of the object.</param>
public sealed class EndlessRow(float width) : Component
{
    /// <summary>Units a second to the right.</summary>
    public float Speed { get; set; }

    protected override void OnEnabled() => World.Current.Camera.Settled += Wrap;

    protected override void OnDisabled() => World.Current.Camera.Settled -= Wrap;

    protected override void OnFrame()
    {
        if (Speed == 0) return;
        for (int i = 0; i < Object.Children.Count; i++) Object.Children[i].X += Speed * Time.Delta;
    }

    void Wrap()
    {
        float middle = Object.ToOwn(Camera.Position).X, all = width * Object.Children.Count;
        for (int i = 0; i < Object.Children.Count; i++)
        {
            SceneObject piece = Object.Children[i];
            piece.X -= MathF.Round((piece.X - middle) / all) * all;
        }
    }
}
