namespace Kelmo.Games.ServoImpiedoso;

/// <summary>Straight steps on which no Grumo will be: for the fair player, and for the helping hand.</summary>
/// <param name="ahead">So many seconds it looks ahead.</param>
sealed class SafeSteps(Vector2 here, float ahead)
{
    const float Longest = 190, Near = 16, Clear = 88;

    readonly Vector2[] grumos = [.. Scenes.FindAll<PSI_GrumoController>().SelectMany(grumo => grumo.Ahead(ahead))];

    /// <summary>To the nearest coin that can be had, or out of a Grumo's way; nothing while it is better to wait.</summary>
    public Vector2 Next() => IsSafe(default) ? ToCoin() : Aside();

    public Vector2 Aside() => Legs(new Vector2(Longest)).Concat(Legs(new Vector2(-Longest))).Where(leg => Hall.Walk.Contains(here + leg))
        .MaxBy(leg => grumos.Min(grumo => Vector2.Distance(grumo, here + leg)));

    Vector2 ToCoin() => Scenes.FindAll<PSI_TimerCoin>().Where(coin => coin.Object.Alpha > 0.5f).Select(coin => coin.Object.WorldPosition - here)
        .OrderBy(way => way.Length()).SelectMany(Legs).FirstOrDefault(IsSafe);

    /// <summary>First along the longer side.</summary>
    static IEnumerable<Vector2> Legs(Vector2 way)
    {
        Vector2 aside = new(Math.Clamp(way.X, -Longest, Longest), 0), up = new(0, Math.Clamp(way.Y, -Longest, Longest));
        return new[] { aside, up }.Where(leg => leg.Length() > Near).OrderByDescending(leg => leg.Length());
    }

    bool IsSafe(Vector2 leg) => grumos.All(grumo => DistanceTo(grumo, leg) > Clear);

    float DistanceTo(Vector2 point, Vector2 leg)
    {
        float part = leg == default ? 0 : Math.Clamp(Vector2.Dot(point - here, leg) / leg.LengthSquared(), 0, 1);
        return Vector2.Distance(point, here + part * leg);
    }
}
