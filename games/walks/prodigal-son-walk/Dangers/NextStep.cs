namespace Kelmo.Games.OFilhoProdigo;

/// <summary>
/// From one place where nothing ever comes to the next, when the way there is free: for the fair player, and for the helping hand.
/// </summary>
static class NextStep
{
    /// <summary>So far ahead it looks: by then everything has come round once.</summary>
    const float Longest = 10, Look = 0.1f, Spare = 0.2f;

    const float Speed = FP2_PlayerBehavior.m_moveSpeed;

    static readonly Vector2[] sides = [Vector2.UnitX, -Vector2.UnitX, Vector2.UnitY, -Vector2.UnitY];

    /// <summary>One straight stretch; nothing while he had better wait.</summary>
    /// <param name="late">Seconds until he sets out, at most.</param>
    public static Vector2 Now(float late)
    {
        if (Scenes.Find<LevelClock>() is not LevelClock level || Scenes.Find<FP2_PlayerBehavior>() is not { IsGone: false, Object: SceneObject son }) return default;
        if ((Scenes.Find("Heart") ?? Scenes.Find("Exit") ?? Scenes.Find("Seen")) is not SceneObject goal) return default;
        Vector2 here = son.Position;
        IDanger[] dangers = [.. Scenes.FindAll<Component>().OfType<IDanger>()];
        if (level.Ways.Find(here, goal.WorldPosition) is not { Count: > 0 } way) return default;
        Vector2 all = Ways.Straight(here, way), side = Vector2.Normalize(all);
        for (Vector2 step = all; Vector2.Dot(step, side) > 0.5f; step -= side)
            if ((Ways.PlaceOf(here + step) == way[^1] || IsCalm(here + step)) && IsFree(step)) return step;
        return IsCalm(here) ? default : sides.Where(IsWalkable).FirstOrDefault(IsFree);

        bool IsWalkable(Vector2 side) => Ways.PlaceOf(here + side) is var (x, y) && level.Ways.IsFree(x, y);

        bool IsCalm(Vector2 place)
        {
            for (float later = 0; later < Longest; later += Look)
                if (Array.Exists(dangers, danger => danger.Hurts(place, later))) return false;
            return true;
        }

        bool IsFree(Vector2 step) => IsFreeIn(step, 0) && IsFreeIn(step, late / 2) && IsFreeIn(step, late + Spare);

        bool IsFreeIn(Vector2 step, float wait)
        {
            float seconds = step.Length() / Speed;
            for (float t = 0; t <= seconds + Look; t += Look / 2)
                if (Array.Exists(dangers, danger => danger.Hurts(here + step * MathF.Min(1, t / seconds), wait + t))) return false;
            return true;
        }
    }
}
