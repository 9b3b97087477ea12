namespace Kelmo.Games.Generics;

/// <summary>One of the lanes: a finger on it, or on what stands in it, sends the rider there.</summary>
public sealed class LaneController(int number) : Component
{
    /// <summary>From the farthest lane, 0.</summary>
    public int Number => number;

    /// <summary>The height of its ground.</summary>
    public float Foot => LaneRun.Feet[number];

    /// <summary>What stands here is drawn so far in front.</summary>
    public int LayerID => number * LaneRun.LayersOfLane;

    public required Action<LaneController> Pressed { get; init; }

    /// <summary>Lets stars come along it.</summary>
    internal Oncoming Stars { get; set; } = null!;

    /// <summary>Where the helping hand lies: just ahead of the rider, where no danger is that he can still avoid.</summary>
    public required float HandX { get; init; }

    internal SceneObject Here { get; private set; } = null!;

    internal void Take(SceneObject it) => it.Order = LayerID;

    /// <summary>Things stand upwards from the ground of their lane, and so does the area for fingers; over the farthest one lies the sky.</summary>
    internal SceneObject Area()
    {
        const float Below = 0.45f, Sky = 3;
        float height = LaneRun.Breadth + (number == 0 ? Sky : 0);
        var area = new SceneObject("Area", at: (0, height / 2 - Below))
        {
            new TapArea(Camera.ScreenSize.X * LaneRun.Pixel, height), new Press(() => Pressed(this)),
        };
        area.Add(Here = new SceneObject("Here", at: HandAt(HandX, Foot) - new Vector2(0, Foot) - area.Position));
        return area;
    }

    /// <summary>Where a hand shows the lane with this ground, seen from the middle of the screen.</summary>
    internal static Vector2 HandAt(float x, float foot) => new(x, foot + 0.9f);
}
