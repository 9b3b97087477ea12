namespace Kelmo.Games.OFilhoProdigo;

/// <summary>
/// Where the helping hand sends the son: nearer to the next heart or to the way out, and only where nobody meets him before he is told
/// to go on. A small child holds an arrow for a moment, and not just as long as it takes.
/// </summary>
static class NextStep
{
    const float Late = 0.7f, Look = 0.1f, Far = 0.5f * FP2_PlayerBehavior.m_moveSpeed;

    /// <summary>So long he stands there until the next step.</summary>
    const float Stands = 1.5f;

    /// <summary>So near he takes what he passes.</summary>
    const float Takes = 0.5f;

    static readonly Vector2[] sides = [Vector2.UnitX, -Vector2.UnitX, Vector2.UnitY, -Vector2.UnitY];

    public static Vector2 Now()
    {
        if (Scenes.Find<LevelClock>() is not LevelClock level || Scenes.Find<FP2_PlayerBehavior>() is not { IsGone: false, Object: SceneObject son }) return default;
        if ((Scenes.Find("Heart") ?? Scenes.Find("Exit") ?? Scenes.Find("Seen")) is not SceneObject goal) return default;
        Vector2 here = son.Position, to = goal.WorldPosition;
        IDanger[] dangers = [.. Scenes.FindAll<Component>().OfType<IDanger>()];
        var steps = sides.Select(side => (Side: side, End: EndOf(level.Ways, here, side))).Where(step => Vector2.Distance(step.End, here) > Takes)
            .Select(step => (step.Side, step.End, Left: Left(step.End))).OrderBy(step => step.Left).ToList();
        bool isSafeHere = IsSafe(here);
        if (steps.Count > 0 && steps[0].Left < Left(here) && isSafeHere) steps.RemoveAll(step => step.Left >= Left(here));          // else he had better wait
        return steps.Find(step => IsSafe(step.End)).Side;

        int Left(Vector2 place)
        {
            for (float part = 0; part <= 1; part += 0.1f)
                if (Vector2.Distance(Vector2.Lerp(here, place, part), to) < Takes) return 0;
            return level.Ways.Find(place, to) is { Count: > 0 } way ? way.Count : int.MaxValue;
        }

        bool IsSafe(Vector2 end) => IsFree(end, 0) && IsFree(end, Late);

        bool IsFree(Vector2 end, float late)
        {
            float walks = Vector2.Distance(here, end) / FP2_PlayerBehavior.m_moveSpeed;
            for (float t = 0; t <= walks + Stands; t += Look)
                if (Array.Exists(dangers, danger => danger.Hurts(Vector2.Lerp(here, end, walks == 0 ? 1 : MathF.Min(1, t / walks)), late + t))) return false;
            return true;
        }
    }

    /// <summary>A wall stops him in the middle of the last place before it.</summary>
    static Vector2 EndOf(Ways ways, Vector2 here, Vector2 side)
    {
        Vector2 end = here;
        for (float far = 0.5f; far <= Far; far += 0.5f)
        {
            var (x, y) = Ways.PlaceOf(here + side * far);
            if (!ways.IsFree(x, y)) return Ways.PlaceOf(end) is var last && side.X != 0 ? end with { X = last.X + 0.5f } : end with { Y = last.Y + 0.5f };
            end = here + side * far;
        }
        return end;
    }
}
