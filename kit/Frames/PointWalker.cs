namespace Kelmo.Games.Generics;

public enum WalkPlan { ToAndFro, Round, Once }

/// <summary>
/// Walks from point to point: a guard on his round, a fish in the reeds, a cart on its way home.
/// <code>new PointWalker { points = [new(-200, 0), new(200, 0)], speed = 120, onWay = way => view.FacesLeft = way.X &lt; 0 }</code>
/// </summary>
public class PointWalker : Component
{
    /// <summary>Places within the object's parent. It goes to the first one straight from where it stands.</summary>
    public IReadOnlyList<Vector2> points = [];

    public WalkPlan plan = WalkPlan.ToAndFro;

    /// <summary>Units a second.</summary>
    public float speed = 100;

    /// <summary>Seconds that it stays at each point.</summary>
    public float rest;

    /// <summary>Told the direction, one unit long, whenever it sets out for another point.</summary>
    public Action<Vector2>? onWay;

    /// <summary>Told the number of each point that it reaches.</summary>
    public Action<int>? onPoint;

    /// <summary>Told at the last point of a way that is walked once.</summary>
    public Action? onEnd;

    int step = 1;
    float resting;
    bool isOnWay;

    /// <summary>The number of the point that it walks to.</summary>
    public int Goal { get; private set; }

    public bool HasEnded => Goal >= points.Count;

    /// <summary>From the first point on again.</summary>
    public void Restart() => (Goal, step, resting, isOnWay) = (0, 1, 0, false);

    protected override void OnFrame()
    {
        resting -= Time.Delta;
        float left = speed * Time.Delta;                              // what is left at a corner leads on behind it
        for (int corner = 0; corner <= points.Count && left > 0 && resting <= 0 && !HasEnded; corner++) left = Walk(left);
    }

    float Walk(float left)
    {
        Vector2 way = points[Goal] - Object.Position;
        float distance = way.Length();
        if (!isOnWay && distance > 0) onWay?.Invoke(way / distance);
        isOnWay = true;
        if (distance > left)
        {
            Object.Position += way / distance * left;
            return 0;
        }
        Object.Position = points[Goal];
        Arrive();
        return left - distance;
    }

    void Arrive()
    {
        int here = Goal;
        isOnWay = false;
        resting = rest;
        if (plan == WalkPlan.ToAndFro && points.Count > 1 && (Goal + step < 0 || Goal + step >= points.Count)) step = -step;
        Goal = plan switch
        {
            WalkPlan.ToAndFro => Math.Clamp(Goal + step, 0, points.Count - 1),
            WalkPlan.Round => (Goal + 1) % points.Count,
            _ => Goal + 1,
        };
        onPoint?.Invoke(here);
        if (HasEnded) onEnd?.Invoke();
    }
}
