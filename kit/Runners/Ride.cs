namespace Kelmo.Games.Generics;

/// <summary>
/// Carries the view and all that stands on its object through a land that stands still: the hero, his buttons' hand, the place
/// where things appear. <code>new SceneObject("Ride") { new Ride(() => game.isPlaying ? 6 : 0) { Along = things }, hero }</code>
/// </summary>
/// <param name="speed">Units a second, asked in every frame.</param>
public class Ride(Func<float> speed) : Component
{
    /// <summary>In halves of the screen: what is so far behind its middle is out of sight, however wide it is.</summary>
    const float LeftBehind = 2;

    /// <summary>One long.</summary>
    public Vector2 Direction { get; init; } = Vector2.UnitX;

    /// <summary>What lies along the way. Each thing goes when it is left behind.</summary>
    public SceneObject? Along { get; init; }

    protected override void OnFirstFrame() => Camera.Position = Object.WorldPosition;

    protected override void OnFrame()
    {
        float way = speed() * Time.Delta;
        if (way == 0) return;
        Object.Position += Direction * way;
        Camera.Position = Object.WorldPosition;
        if (Along is null) return;
        float edge = -LeftBehind * MathF.Abs(Vector2.Dot(Camera.ScreenSize / Camera.Zoom / 2, Direction));
        for (int i = Along.Children.Count - 1; i >= 0; i--)
            if (Vector2.Dot(Along.Children[i].WorldPosition - Object.WorldPosition, Direction) < edge) Along.Children[i].Destroy();
    }
}
