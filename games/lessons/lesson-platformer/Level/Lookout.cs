using PlayerScripts;

namespace Kelmo.Games.LessonPlatformer;

/// <summary>
/// Looks out for who is helped, since he has only one finger and can't run and jump at once: Kiro stops before what would hurt him and where
/// the way leads up, doesn't fly on into the water, and comes down where the way goes on when he was flung up.
/// </summary>
sealed class Lookout(SceneObject kiro, Journey journey)
{
    (float From, int Way, float Far)? fling;

    Vector2 At => kiro.WorldPosition;

    /// <summary>He had better not run there: the way leads elsewhere, or he is helped and would soon meet something.</summary>
    public bool Stops(int side)
    {
        const float Soon = 0.35f;
        return journey.Guide.LeadsElsewhere(At, side)
            || (PlayerMovement.IsHelped && !journey.Dangers.IsFree(journey.Guide.FlightFrom(At), At, 0, side, Soon * Flight.Speed));
    }

    /// <summary>What he needs lies behind him.</summary>
    public bool LeadsBack => journey.Guide.LeadsBack(At);

    /// <summary>He had better come down here: whoever flies on falls into the water, and whoever doesn't stands on the ground.</summary>
    public bool FliesTooFar(int side)
    {
        const float Next = 0.3f, Step = 0.5f, Furthest = 8;
        if (fling is not null) return false;
        Flight flight = journey.Guide.FlightFrom(At);
        float up = kiro.Get<Body>().Velocity.Y;
        if (!Lands(0)) return false;
        for (float far = Next; far < Furthest; far += Step)
            if (Lands(far)) return false;
        return true;

        bool Lands(float far) => flight.From(At, up, side, far) is var (place, _) && flight.IsFirm(place) && !journey.Dangers.IsAmongPrickles(place);
    }

    /// <summary>Something flings him up: where to?</summary>
    public void StartFling() => fling = Flung() is var (way, far) ? (At.X, way, far) : null;

    public void Land() => fling = null;

    /// <summary>Where he flies by himself after he was flung up; nothing if nobody has flung him.</summary>
    public int? Flies => fling is var (from, way, far) ? (At.X - from) * way < far ? way : 0 : null;

    (int Way, float Far)? Flung()
    {
        const int Beside = 2;
        Vector2 at = At;
        int y = (int)MathF.Round(at.Y);
        for (int x = (int)MathF.Floor(at.X) - Beside; x <= at.X + Beside; x++)
        {
            if (journey.Course.Map[x, y] != '_') continue;
            foreach (int from in (int[])[x - Beside, x + Beside])
                if (journey.Guide.Next(new(from + 0.5f, y)) is { Up: Flight.Fling } leg)
                {
                    float[] all = journey.Guide.FlightFrom(at).WaysTo(leg.To, at, Flight.Fling, leg.Way);
                    return (leg.Way, all.Length > 0 ? all[all.Length / 2] : leg.Far);
                }
        }
        return null;
    }
}
