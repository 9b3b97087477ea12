namespace Art;

/// <summary>
/// The same place at several hours, which fade into each other by one value: 0 shows the first, 1 the second, 1.5 the way to the third.
/// <code>new SceneObject("Land") { new Fading(() => game.Progress, Scenery.Hills, Scenery.Hills.In(Daylight.Evening)) }</code>
/// </summary>
public sealed class Fading(Func<float> now, params Picture[] pictures) : Visual
{
    public override IEnumerable<Picture> Pictures => pictures;

    public override SKRect Bounds => pictures[0].Bounds;

    public override void Draw(Painter painter)
    {
        float at = Math.Clamp(now(), 0, pictures.Length - 1);
        int shown = (int)at;
        painter.Draw(pictures[shown], Object, RestScale);
        if (at > shown) painter.Draw(pictures[shown + 1], Object, RestScale, opacity: at - shown);
    }
}
