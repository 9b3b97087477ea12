namespace Kelmo.Games.NaufragioDePaulo2;

/// <summary>A long shadow under the water with a fin above it, which swims from point to point at a constant speed.</summary>
abstract class Shark : Component
{
    const float Step = 0.2f;

    /// <summary>Before it sets out.</summary>
    protected const float Waits = 2.5f;

    protected static NP2_GameManager Game => NP2_GameManager.instance;

    protected static NP2_PlayerBehaviour Paul => Game.Paul;

    protected Vector2[] myVector = [];
    protected int nextPosition;

    /// <summary>Lengths a second.</summary>
    protected abstract float Pace { get; }

    /// <summary>Degrees a second.</summary>
    protected virtual float Turning => 150;

    /// <summary>Where it will be within that time, if nothing changes its way.</summary>
    public IEnumerable<Vector2> Ahead(float seconds)
    {
        Vector2 here = Object.WorldPosition;
        yield return here;
        if (myVector.Length == 0) yield break;
        int next = nextPosition;
        for (float left = seconds * Pace * Wreck.Unit; left > 0; left -= Step * Wreck.Unit)
        {
            Vector2 way = myVector[next] - here;
            if (way.Length() < Step * Wreck.Unit) next = (next + 1) % myVector.Length;
            else here += Vector2.Normalize(way) * Step * Wreck.Unit;
            yield return here;
        }
    }

    /// <param name="pace">Lengths a second.</param>
    protected Tween SwimTo(Vector2 goal, float pace) => SwimIn(Vector2.Distance(goal, Object.WorldPosition) / (pace * Wreck.Unit), goal);

    protected Tween SwimIn(float seconds, Vector2 goal)
    {
        Object.StopTweens();
        Vector2 way = goal - Object.WorldPosition;
        float turn = MathF.IEEERemainder(float.RadiansToDegrees(MathF.Atan2(way.Y, way.X)) - Object.Angle, 360);
        Object.TurnTo(Object.Angle + turn, MathF.Abs(turn) / Turning, Ease.Linear);
        return Object.MoveTo(goal, seconds, Ease.Linear);
    }

    protected IEnumerator<Wait> Circle()
    {
        while (true)
        {
            yield return SwimTo(myVector[nextPosition], Pace);
            nextPosition = (nextPosition + 1) % myVector.Length;
        }
    }

    protected IEnumerator<Wait> CircleAfterAWhile()
    {
        yield return Wait.Seconds(Waits);
        yield return Run(Circle());
    }
}
