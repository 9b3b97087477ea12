namespace Kelmo.Games.TrabalhadoresVinha1;

/// <summary>
/// What the red button is for: red arrows climb from the cloth to a wanted bunch that no common jump reaches. Who stands on them
/// sees a hand on the button. After a few such bunches the child knows it, and both are gone.
/// </summary>
sealed class WayUp(TV1_GrapeManager grapes, SceneObject worker) : Component
{
    const int Lessons = 3;
    const float Near = 60, Step = 96, Speed = 150, Lowest = Pergola.Mat + 20, Highest = 70;

    readonly Prop[] arrows = [.. Enumerable.Range(0, 4).Select(_ => new Prop(Pictures.UpArrow))];
    int fetched;

    /// <summary>Lies on the red button.</summary>
    public SceneObject Hand { get; } = new("Help to jump") { new SceneObject("Hand", active: false) { new PointingHand(default(Vector2)) } };

    /// <summary>From the worker to the lane below that bunch; nothing while there is none, or when he stands there.</summary>
    public float Aside { get; private set; }

    /// <summary>Where that bunch hangs.</summary>
    public float? Lane { get; private set; }

    protected override void OnCreated()
    {
        Object.Add(arrows);
        TV1_GameManager.Instance.Dispatcher.Subscribe<OnGrapeCollectedEvaluated>(caught => fetched += caught.Correct && caught.Grape.IsHigh ? 1 : 0);
    }

    protected override void OnAfterFrame()
    {
        float? lane = Lane = fetched < Lessons && grapes.IsRunning ? NearestLane() : null;
        float way = (lane ?? worker.X) - worker.X;
        bool isBelow = MathF.Abs(way) < Near;
        Aside = isBelow ? 0 : way;
        Hand.Child("Hand")!.Active = lane is not null && isBelow;
        for (int i = 0; i < arrows.Length; i++)
        {
            float height = (i * Step + (float)Time.Now * Speed) % (arrows.Length * Step);
            arrows[i].Active = lane is not null && Lowest + height < Highest;
            arrows[i].Position = new Vector2(lane ?? 0, Lowest + height);
        }
    }

    /// <summary>The nearest one to which he comes without touching a wrong bunch.</summary>
    float? NearestLane()
    {
        float? nearest = null;
        foreach (TV1_Grape grape in grapes.m_grapes)
        {
            if (!grape.IsHigh || !grape.IsRipe || grape.CurrentColor != grapes.Wanted) continue;
            float lane = grape.Object.WorldPosition.X;
            if (grapes.m_grapes.Exists(other => !other.IsHigh && other.IsRipe && other.CurrentColor != grapes.Wanted && IsBetween(other, lane))) continue;
            if (nearest is null || MathF.Abs(lane - worker.X) < MathF.Abs(nearest.Value - worker.X)) nearest = lane;
        }
        return nearest;
    }

    bool IsBetween(TV1_Grape grape, float lane) => MathF.Sign(grape.Object.WorldPosition.X - worker.X) == -MathF.Sign(grape.Object.WorldPosition.X - lane);
}
