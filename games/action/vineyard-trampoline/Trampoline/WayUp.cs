namespace Kelmo.Games.TrabalhadoresVinha1;

/// <summary>
/// What the red button is for: red arrows climb from the cloth to a wanted bunch that no common jump reaches. Who stands on them
/// sees a hand on the button. After the first such bunch the child knows it, or after a while does without; then both are gone.
/// </summary>
sealed class WayUp(TV1_GrapeManager grapes, SceneObject worker) : Component
{
    /// <summary>So many colours are called until bunches rot as quickly for him as for everybody.</summary>
    const int Lessons = 6;
    const float Near = 60, Step = 96, Speed = 150, Lowest = Pergola.Mat + 20, Highest = 70;

    /// <summary>Seconds that a bunch must still hang there when a hand sends a small child aside, and when it tells him to jump.</summary>
    const float ToSteer = 2.8f, ToJump = 1.9f;

    /// <summary>So long all are ripe until the child knows it.</summary>
    const float Patience = 5;

    readonly float usual = grapes.m_grapeDecayTime;

    readonly Prop[] arrows = [.. Enumerable.Range(0, 4).Select(_ => new Prop(Pictures.UpArrow))];
    int called;

    /// <summary>He stands below it, and there is time.</summary>
    public bool IsTimeToJump { get; private set; }

    /// <summary>From the worker to the lane below that bunch; nothing while there is none, or when he stands there.</summary>
    public float Aside { get; private set; }

    protected override void OnCreated()
    {
        Object.Add(arrows);
        EventDispatcher events = TV1_GameManager.Instance.Dispatcher;
        events.Subscribe<OnGrapeCollectedEvaluated>(caught => { if (caught is { Correct: true, Grape.IsHigh: true }) Led.Manages(); });
        events.Subscribe<OnGrapeColorChanged>(_ => { if (++called > Lessons) Led.Manages(); });
    }

    protected override void OnAfterFrame()
    {
        grapes.m_grapeDecayTime = Led.Now ? Patience : usual;
        TV1_Grape? bunch = Led.Now && grapes.IsRunning ? Nearest() : null;
        float? lane = bunch?.Object.WorldPosition.X;
        float way = (lane ?? worker.X) - worker.X;
        bool isBelow = MathF.Abs(way) < Near;
        Aside = isBelow || bunch?.Left < ToSteer ? 0 : way;
        IsTimeToJump = isBelow && bunch?.Left > ToJump;
        for (int i = 0; i < arrows.Length; i++)
        {
            float height = (i * Step + (float)Time.Now * Speed) % (arrows.Length * Step);
            arrows[i].Active = lane is not null && Lowest + height < Highest;
            arrows[i].Position = new Vector2(lane ?? 0, Lowest + height);
        }
    }

    /// <summary>The nearest one to which he comes without touching a wrong bunch.</summary>
    TV1_Grape? Nearest()
    {
        TV1_Grape? nearest = null;
        foreach (TV1_Grape grape in grapes.m_grapes)
        {
            if (!grape.IsHigh || !grape.IsRipe || grape.CurrentColor != grapes.Wanted) continue;
            float lane = grape.Object.WorldPosition.X;
            if (grapes.m_grapes.Exists(other => !other.IsHigh && other.IsRipe && other.CurrentColor != grapes.Wanted && IsBetween(other, lane))) continue;
            if (nearest is null || MathF.Abs(lane - worker.X) < MathF.Abs(nearest.Object.WorldPosition.X - worker.X)) nearest = grape;
        }
        return nearest;
    }

    bool IsBetween(TV1_Grape grape, float lane) => MathF.Sign(grape.Object.WorldPosition.X - worker.X) == -MathF.Sign(grape.Object.WorldPosition.X - lane);
}
