namespace Kelmo.Games.LessonPlatformer;

/// <summary>Where a jump leads that somebody asks for who has only a mouse, and can't steer him meanwhile.</summary>
/// <param name="Side">-1 or 1.</param>
/// <param name="Far">So far he flies there.</param>
/// <param name="Waits">He had better wait: something is in the way, or what he jumps onto isn't there yet.</param>
/// <param name="RunsOn">The way leads back along the ground: he goes on there, also when a low roof has ended the jump.</param>
readonly record struct JumpPlan(int Side, float Far, bool Waits, bool RunsOn = false)
{
    /// <summary>From so near the next jump is the one that is meant. Who stands further off only comes near.</summary>
    const float Near = 4, Here = 0.6f;

    /// <param name="faces">-1 or 1. Where the way doesn't go on with a jump, he hops over what is there.</param>
    /// <param name="turns">Whether he may turn round for the way.</param>
    public static JumpPlan From(Vector2 at, int faces, bool turns, Journey journey)
    {
        Flight flight = journey.Guide.FlightFrom(at);
        return LeadsOn() is JumpPlan way && (turns || way.Side == faces) ? way : Hop();

        JumpPlan? LeadsOn()
        {
            Leg? next = journey.Guide.NextJump(at);
            if (journey.Guide.Next(at) is { Up: 0, Way: -1 } && (next is null || at.X - next.Value.Start > Near)) return Over(-1, Near) with { RunsOn = true };
            if (next is not Leg jump) return null;
            if (flight.WaysTo(jump.To, at, Flight.Jump, jump.Way) is { Length: > 0 } all) return Onto(jump, all);
            float off = jump.Start - at.X;
            return MathF.Abs(off) < Here ? new(jump.Way, jump.Far, Waits: true) : Over(MathF.Sign(off), MathF.Abs(off));
        }

        JumpPlan Onto(Leg jump, float[] all)
        {
            float usual = all[all.Length / 2];
            foreach (float far in all.OrderBy(far => MathF.Abs(far - usual)).Concat(Flight.Ways.Where(GoesOn)))
                if (IsFree(jump.Way, far)) return new(jump.Way, far, Waits: false);
            return new(jump.Way, usual, Waits: true);

            bool GoesOn(float far) => flight.From(at, Flight.Jump, jump.Way, far) is var (place, _)
                && (place.X - jump.To.X - 0.5f) * jump.Way > -Flight.There && place.Y > jump.To.Y - 0.5f;
        }

        // On the spot, unless something comes from there: afterwards it would still be there.
        JumpPlan Hop()
        {
            const float Past = 3;
            if (!journey.Dangers.IsAhead(at, faces)) return Over(faces, 0);
            float past = Flight.Ways.LastOrDefault(far => far >= Past && IsFree(faces, far));
            return new(faces, past, Waits: past == 0);
        }

        JumpPlan Over(int side, float far) => new(side, far, Waits: !IsFree(side, far));

        bool IsFree(int side, float far) => journey.Dangers.IsFree(flight, at, Flight.Jump, side, far);
    }
}
