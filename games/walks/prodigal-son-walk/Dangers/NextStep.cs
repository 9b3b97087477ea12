namespace Kelmo.Games.OFilhoProdigo;

/// <summary>
/// Where the helping hand sends the son: a little nearer to the next heart or to the way out, and only where nobody meets him before he is
/// told to go on.
/// </summary>
static class NextStep
{
    const float Late = 0.7f, Look = 0.1f;

    /// <summary>So long he stands there until the next step.</summary>
    const float Stands = 1.5f;

    /// <summary>Places at once.</summary>
    const int Most = 2;

    static readonly (int X, int Y)[] sides = [(1, 0), (-1, 0), (0, 1), (0, -1)];

    public static Vector2 Now()
    {
        if (Scenes.Find<LevelClock>() is not LevelClock level || Scenes.Find<FP2_PlayerBehavior>() is not { IsGone: false, Object: SceneObject son }) return default;
        if ((Scenes.Find("Heart") ?? Scenes.Find("Exit") ?? Scenes.Find("Seen")) is not SceneObject goal) return default;
        Vector2 here = son.Position;
        IDanger[] dangers = [.. Scenes.FindAll<Component>().OfType<IDanger>()];
        if (level.Ways.Find(here, goal.WorldPosition) is { Count: > 0 } way)
            for (int far = Most; far > 0; far--)
                if (Ways.Straight(here, way, far) is var step && IsSafe(step)) return step;
        if (IsSafe(default)) return default;                          // he had better wait
        (int X, int Y) at = Ways.PlaceOf(here);
        return sides.Where(side => level.Ways.IsFree(at.X + side.X, at.Y + side.Y)).Select(side => new Vector2(side.X, side.Y)).FirstOrDefault(IsSafe);

        bool IsSafe(Vector2 step) => IsFree(step, 0) && IsFree(step, Late);

        bool IsFree(Vector2 step, float late)
        {
            float walks = step.Length() / FP2_PlayerBehavior.m_moveSpeed;
            for (float t = 0; t <= walks + Stands; t += Look)
                if (Array.Exists(dangers, danger => danger.Hurts(here + step * (walks == 0 ? 1 : MathF.Min(1, t / walks)), late + t))) return false;
            return true;
        }
    }
}
