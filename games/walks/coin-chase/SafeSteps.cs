namespace Kelmo.Games.ServoImpiedoso;

/// <summary>Straight steps on which he meets no Grumo, nor while he then stands there: for the fair player, and for the helping hand.</summary>
/// <param name="late">Seconds until he sets out, at most.</param>
/// <param name="stands">Seconds until the step after it.</param>
sealed class SafeSteps(PSI_KiroController kiro, float late, float stands)
{
    const float Longest = 190, Shorter = 110, Near = 16, Clear = 80;

    readonly Vector2 here = kiro.Object.WorldPosition;
    readonly Vector2[][] grumos = [.. Scenes.FindAll<PSI_GrumoController>().Select(grumo => grumo.Ahead(late + Longest / kiro.speed + stands).ToArray())];

    /// <summary>To the nearest coin that can be had, or out of a Grumo's way; nothing while it is better to wait.</summary>
    public Vector2 Next() => ToCoin() is var step && (step != default || IsSafe(default)) ? step : Aside();

    public Vector2 Aside() => new[] { Longest, -Longest, Shorter, -Shorter }.SelectMany(far => Legs(new Vector2(far))).Where(leg => Hall.Walk.Contains(here + leg)).MaxBy(Room);

    public bool IsSafe(Vector2 leg) => Room(leg) > Clear;

    Vector2 ToCoin() => Scenes.FindAll<PSI_TimerCoin>().Where(coin => coin.Object.Alpha > 0.5f).Select(coin => coin.Object.WorldPosition - here)
        .OrderBy(way => way.Length()).SelectMany(Legs).FirstOrDefault(IsSafe);

    /// <summary>First along the longer side.</summary>
    static IEnumerable<Vector2> Legs(Vector2 way)
    {
        Vector2 aside = new(Math.Clamp(way.X, -Longest, Longest), 0), up = new(0, Math.Clamp(way.Y, -Longest, Longest));
        return new[] { aside, up }.Where(leg => leg.Length() > Near).OrderByDescending(leg => leg.Length());
    }

    /// <summary>So near a Grumo comes to him at most, whether he goes at once or late.</summary>
    float Room(Vector2 leg) => MathF.Min(Room(leg, 0), Room(leg, late));

    float Room(Vector2 leg, float wait)
    {
        float walks = MathF.Max(leg.Length() / kiro.speed, PSI_GrumoController.Step);
        return grumos.Min(grumo => grumo.Select((at, i) => Vector2.Distance(at, here + leg * Math.Clamp((i * PSI_GrumoController.Step - wait) / walks, 0, 1))).Min());
    }
}
