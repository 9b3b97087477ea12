namespace Kelmo.Games.CuraDeNaama1;

/// <summary>Flat stones on the road and tufts at its edge.</summary>
public sealed class CN1_Floor : Ground
{
    /// <summary>Nothing that lies flat is seen beyond this.</summary>
    const float Nearest = 1.1f;

    readonly List<(SceneObject Thing, float Lane, float Behind)> things = [];

    public static CN1_Floor instance => Scenes.Find<CN1_Floor>()!;

    /// <param name="lane">Its place across the road, counted as the lanes are.</param>
    /// <param name="part">Its place along the road, from 0 to 1.</param>
    public SceneObject Lay(Picture picture, float lane, float part)
    {
        var thing = new SceneObject("Thing", scale: 0) { new Image(picture) };
        things.Add((thing, lane, part * Length));
        return thing;
    }

    protected override void Show()
    {
        foreach (var (thing, lane, behind) in things)
        {
            float near = 1 / (1 / Nearest + ((behind - walked) % Length + Length) % Length);
            thing.Position = Road.At(lane, near);
            thing.Scale = new Vector2(near);
        }
    }
}
