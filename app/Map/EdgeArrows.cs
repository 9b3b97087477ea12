namespace Kelmo.App;

/// <summary>Arrows at the upper and the lower edge, for who doesn't know yet that the land can be pushed. Where it ends, there is none.</summary>
sealed class EdgeArrows(CameraDrag map, SceneObject up, SceneObject down) : Component
{
    const float Radius = 38, FromEdge = 50, Near = 10;

    /// <summary>The next two rows come, so that nothing is passed over.</summary>
    const float Step = 2 * Art.ThemeMap.RowHeight;

    /// <summary>Seconds within which a second click belongs to the first: it would pass over two rows that nobody has seen.</summary>
    const float DoubleClick = 0.3f;

    double stepped = double.MinValue;

    /// <summary>For the map's own object: a finger that pushes the land may begin on them.</summary>
    public static SceneObject Build(CameraDrag map)
    {
        SceneObject up = new("Up", at: Place.Top(FromEdge)), down = new("Down", at: Place.Bottom(FromEdge));
        var arrows = new EdgeArrows(map, up, down);
        up.Add(new RoundButton(Icon.Up, Lake, () => arrows.Go(Step), Radius));
        down.Add(new RoundButton(Icon.Down, Lake, () => arrows.Go(-Step), Radius));
        return new SceneObject("Arrows") { new Parallax(1), up, down, arrows };
    }

    protected override void OnFrame()
    {
        up.Active = map.DestinationPosition.Y < map.maxHeigth - Near;
        down.Active = map.DestinationPosition.Y > Near;
    }

    void Go(float step)
    {
        if (Time.RealNow < stepped + DoubleClick) return;
        stepped = Time.RealNow;
        map.Steer(step);
    }
}
