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
    /// <param name="distant">Stands on the horizon, behind the nearer hills: a town whose windows wake.</param>
    public Panorama(Vista vista, float scale = 1, SceneObject? distant = null) : this(scale, () => 0, distant, vista) { }

    /// <summary>A land at several hours, which fade into each other: <paramref name="now"/> is 0 for the first, 1 for the second.</summary>
    public Panorama(float scale, Func<float> now, params Vista[] hours) : this(scale, now, null, hours) { }

    Panorama(float scale, Func<float> now, SceneObject? distant, params Vista[] hours) : base("Panorama", scale: scale, order: -1000)
    {
        Visual Layer(Func<Vista, Picture> part) => hours.Length == 1 ? new Image(part(hours[0])) : new Fading(now, [.. hours.Select(part)]);
        SceneObject Row(string name, Func<Vista, Picture> part, float share)
        {
            float width = part(hours[0]).Size.X - 2 * Land.Overlap;
            return new SceneObject(name)
            {
                new Parallax(share / scale, 1 / scale), new EndlessRow(width),
                new SceneObject("Strip") { Layer(part) }, new SceneObject("Strip", at: (width, 0)) { Layer(part) },
            };
        }
        Add(new SceneObject("Sky") { new Parallax(1 / scale), Layer(vista => vista.Sky) });
        Add(Row("Far", vista => vista.Far, FarShare));
        if (distant is not null) Add(new SceneObject("Distant") { new Parallax(1 / scale), distant });
        Add(Row("Middle", vista => vista.Middle, MiddleShare));
        Add(Row("Near", vista => vista.Near, NearShare));
    }
}
