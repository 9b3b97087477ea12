namespace Kelmo.Games.ServoImpiedoso;

/// <summary>
/// Goes to the nearest coin in straight stretches, on which no Grumo will be, and steps aside when one comes. Until his first step the
/// Grumos stand still, also in his way, so he takes it in any case.
/// </summary>
sealed class FairPlayer : IFairPlayer
{
    const float Longest = 190, Near = 16, Clear = 88, Ahead = 1.6f;

    public void Play(IHand hand)
    {
        if (hand.Scene != "Game" || !PSI_GameManager.instance.isPlaying || hand.Find<PSI_KiroController>() is not { } kiro || kiro.isParalised()) return;
        Vector2 here = kiro.Object.WorldPosition;
        Vector2[] grumos = [.. Scenes.FindAll<PSI_GrumoController>().SelectMany(grumo => grumo.Ahead(Ahead))];
        bool IsSafe(Vector2 leg) => grumos.All(grumo => DistanceTo(grumo, here, here + leg) > Clear);
        Vector2 ToCoin() => Scenes.FindAll<PSI_TimerCoin>().Where(coin => coin.Object.Alpha > 0.5f).Select(coin => coin.Object.WorldPosition - here)
            .OrderBy(way => way.Length()).SelectMany(Legs).FirstOrDefault(IsSafe);
        Vector2 Aside() => Legs(new Vector2(Longest)).Concat(Legs(new Vector2(-Longest))).Where(leg => Hall.Walk.Contains(here + leg))
            .MaxBy(leg => grumos.Min(grumo => Vector2.Distance(grumo, here + leg)));

        Vector2 next = IsSafe(default) ? ToCoin() : Aside();
        if (next == default && !PSI_UIController.Instance.Move.IsMade) next = Aside();
        if (next != default) hand.Press(next.X > 0 ? Key.Right : next.X < 0 ? Key.Left : next.Y > 0 ? Key.Up : Key.Down, next.Length() / kiro.speed);
    }

    /// <summary>First along the longer side.</summary>
    static IEnumerable<Vector2> Legs(Vector2 way)
    {
        Vector2 aside = new(Math.Clamp(way.X, -Longest, Longest), 0), up = new(0, Math.Clamp(way.Y, -Longest, Longest));
        return new[] { aside, up }.Where(leg => leg.Length() > Near).OrderByDescending(leg => leg.Length());
    }

    static float DistanceTo(Vector2 point, Vector2 from, Vector2 to)
    {
        Vector2 way = to - from;
        float part = way == default ? 0 : Math.Clamp(Vector2.Dot(point - from, way) / way.LengthSquared(), 0, 1);
        return Vector2.Distance(point, from + part * way);
    }
}
