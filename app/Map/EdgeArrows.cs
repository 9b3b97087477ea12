namespace Kelmo.App;

/// <summary>Arrows at the upper and the lower edge, for who doesn't know yet that the land can be pushed. Where it ends, there is none.</summary>
sealed class EdgeArrows(CameraDrag map, SceneObject up, SceneObject down) : Component
{
    const float Radius = 38, FromEdge = 50, Near = 10;

    /// <summary>The next two rows come, so that nothing is passed over.</summary>
    const float Step = 2 * Art.ThemeMap.RowHeight;

    /// <summary>For the map's own object: a finger that pushes the land may begin on them.</summary>
    public static SceneObject Build(CameraDrag map)
    {
        var up = new SceneObject("Up", at: Place.Top(FromEdge)) { new RoundButton(Icon.Up, Lake, () => map.Steer(Step), Radius) };
        var down = new SceneObject("Down", at: Place.Bottom(FromEdge)) { new RoundButton(Icon.Down, Lake, () => map.Steer(-Step), Radius) };
        return new SceneObject("Arrows") { new Parallax(1), up, down, new EdgeArrows(map, up, down) };
    }

    protected override void OnFrame()
    {
        up.Active = map.DestinationPosition.Y < map.maxHeigth - Near;
        down.Active = map.DestinationPosition.Y > Near;
    }
}
