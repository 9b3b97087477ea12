namespace Engine;

/// <summary>One frame's way towards a goal that may move. Nothing moves while time stands still.</summary>
public static class Smooth
{
    /// <summary>Like a spring that never swings over: gathers speed, slows down before the goal.</summary>
    /// <param name="speed">Kept by the caller from frame to frame.</param>
    /// <param name="seconds">About so long it lags behind.</param>
    public static float Damp(float now, float goal, ref float speed, float seconds, float mostSpeed = float.PositiveInfinity)
    {
        Vector2 both = new(speed, 0);
        float next = Damp(new Vector2(now, 0), new Vector2(goal, 0), ref both, seconds, mostSpeed).X;
        speed = both.X;
        return next;
    }

    public static Vector2 Damp(Vector2 now, Vector2 goal, ref Vector2 speed, float seconds, float mostSpeed = float.PositiveInfinity)
    {
        float passed = Time.Delta;
        if (passed == 0) return now;
        float stiffness = 2 / MathF.Max(seconds, 1e-4f), step = stiffness * passed;
        float rest = 1 / (1 + step + 0.48f * step * step + 0.235f * step * step * step);       // close to e to the power of -step
        Vector2 away = now - goal;
        float furthest = mostSpeed * seconds;
        if (away.Length() > furthest) away *= furthest / away.Length();
        Vector2 pull = (speed + away * stiffness) * passed;
        speed = (speed - pull * stiffness) * rest;
        Vector2 end = now - away, next = end + (away + pull) * rest;
        if (Vector2.Dot(goal - now, next - goal) <= 0) return next;
        speed = default;                                                                     // it would go past the goal
        return goal;
    }

    /// <summary>Goes so much of the rest in a second, fast at first and slower and slower: with 5, a twelfth in each frame.</summary>
    public static float Approach(float now, float goal, float perSecond) => now + (goal - now) * Math.Clamp(perSecond * Time.Delta, 0, 1);

    public static Vector2 Approach(Vector2 now, Vector2 goal, float perSecond) => now + (goal - now) * Math.Clamp(perSecond * Time.Delta, 0, 1);

    /// <summary>Goes at most so far, and lands exactly on the goal.</summary>
    public static float Towards(float now, float goal, float most) => MathF.Abs(goal - now) <= most ? goal : now + MathF.Sign(goal - now) * most;

    public static Vector2 Towards(Vector2 now, Vector2 goal, float most)
    {
        float distance = Vector2.Distance(now, goal);
        return distance <= most ? goal : now + (goal - now) * (most / distance);
    }

    /// <summary>Degrees from one direction to another, from -180 to 180.</summary>
    public static float Turn(float from, float to) => MathF.IEEERemainder(to - from, 360);
}
