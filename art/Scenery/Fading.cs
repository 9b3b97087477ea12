namespace Art;

/// <summary>
/// A place at several hours, which fade into each other by one value: 0 shows the first, 1 the second, 1.5 the way to the third.
/// The value may jump; the light follows in a moment.
/// <code>new SceneObject("Land") { new Fading(() => game.Progress, Scenery.Hills, Scenery.Hills.In(Daylight.Evening)) }</code>
/// </summary>
public sealed class Fading(Func<float> now, params Picture[] pictures) : Visual
{
    float shown;

    /// <summary>From one hour to the next, at least.</summary>
    public float Seconds { get; init; } = 2;

    public override IEnumerable<Picture> Pictures => pictures;

    public override SKRect Bounds => pictures[0].Bounds;

    public override void Draw(Painter painter)
    {
        int first = (int)shown;
        painter.Draw(pictures[first], Object, RestScale);
        if (shown > first) painter.Draw(pictures[first + 1], Object, RestScale, opacity: shown - first);
    }

    protected override void OnCreated() => shown = Goal;

    protected override void OnFrame() => shown = Smooth.Towards(shown, Goal, Time.Delta / Seconds);

    float Goal => Math.Clamp(now(), 0, pictures.Length - 1);
}
