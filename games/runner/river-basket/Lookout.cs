namespace Kelmo.Games.NascimentoDeMoises2;

/// <summary>For the hand that helps: on which side the basket can pass what comes next.</summary>
static class Lookout
{
    const float LooksAhead = 5.5f, Room = 1.6f;

    /// <summary>Below 0 the way around is on the left, above it on the right; 0 while nothing is in the way.</summary>
    public static int WayAround()
    {
        if (!NM2_GameManager.instance.isPlaying) return 0;
        Vector2 basket = NM2_MoisesManager.instance.Object.WorldPosition;
        float? danger = Scenes.FindAll<NM2_LooseLife>()
            .Select(it => it.Object.WorldPosition - basket)
            .Where(way => way.Y is > 0 and < LooksAhead && MathF.Abs(way.X) < Room)
            .OrderBy(way => way.Y).Select(way => (float?)way.X).FirstOrDefault();
        return danger is null ? 0 : danger < 0 ? 1 : -1;
    }
}
