namespace Art;

/// <summary>What a world looks like in which the camera moves: a sky that goes along, and layers without an end.</summary>
public sealed record Vista(Picture Sky, Picture Far, Picture Middle, Picture Near);

/// <summary>
/// Endless scenery behind a game in which the camera runs. The far layers go along with it, so they seem far away.
/// Up and down it stays with the camera.
/// </summary>
public sealed class Panorama : SceneObject
{
    const float FarShare = 0.85f, MiddleShare = 0.65f, NearShare = 0.4f;

    /// <param name="scale">1/72 in worlds that count in small units.</param>
    public Panorama(Vista vista, float scale = 1) : base("Panorama", scale: scale, order: -1000)
    {
        Add(new SceneObject("Sky") { new Parallax(1 / scale), new Image(vista.Sky) });
        Add(Row("Far", vista.Far, FarShare / scale, 1 / scale));
        Add(Row("Middle", vista.Middle, MiddleShare / scale, 1 / scale));
        Add(Row("Near", vista.Near, NearShare / scale, 1 / scale));
    }

    static SceneObject Row(string name, Picture strip, float share, float upwards)
    {
        float width = strip.Size.X - 2 * Land.Overlap;
        return new SceneObject(name) { new Parallax(share, upwards), new EndlessRow(width), new Prop(strip), new Prop(strip, at: (width, 0)) };
    }
}
