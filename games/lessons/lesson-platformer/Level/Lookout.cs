using PlayerScripts;

namespace Kelmo.Games.LessonPlatformer;

/// <summary>
/// Looks out for who has only one finger, and can't run and jump at once: Kiro stops before what would hurt him and where the way leads up,
/// doesn't fly on into the water, and jumps when the way is free. Keys know nothing of it.
/// </summary>
sealed class Lookout(PlayerCollider kiro, Guide guide, Func<bool> isSteered)
{
    (float From, int Way, float Far)? fling;

    Vector2 At => kiro.Object.WorldPosition;

    /// <summary>He had better not run there.</summary>
    public bool Stops(int side) => guide.LeadsElsewhere(At, side) || guide.MeetsSomething(At, side);

    /// <summary>What he needs lies behind him.</summary>
    public bool LeadsBack => guide.LeadsBack(kiro.Get<BoxCollider>());

    /// <summary>He had better come down here.</summary>
    public bool FliesTooFar(int side) => fling is null && isSteered() && guide.FliesTooFar(At, kiro.Get<Body>().Velocity.Y, side);

    public void StartFling() => fling = guide.Flung(At) is var (way, far) ? (At.X, way, far) : null;

    public void Land() => fling = null;

    /// <summary>Where he flies by himself after he was flung up; nothing if nobody has flung him.</summary>
    public int? Flies => fling is var (from, way, far) ? (At.X - from) * way < far ? way : 0 : null;
}
