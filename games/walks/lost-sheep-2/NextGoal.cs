namespace Kelmo.Games.OvelhaPerdida2;

/// <summary>
/// What comes next: each plank that can be reached, a yard that bars the way to one, then the sheep beyond the brook. For the fair player, and
/// for the helping hand.
/// </summary>
static class NextGoal
{
    public static IEnumerable<Vector2> Places => [.. Scenes.FindAll<OP2_Plank>().Select(plank => plank.Object.Position), Scenes.Find<OP2_Sheep>()!.Object.Position];

    /// <summary>The one in which he is, or the nearest.</summary>
    public static BoxYard? YardFor(Vector2 here) => Scenes.FindAll<OP2_Puzzle>().Where(it => !it.Yard.IsSolved)
        .OrderByDescending(it => it.IsOpen).ThenBy(it => Vector2.Distance(it.Yard.Middle, here)).FirstOrDefault()?.Yard;

    /// <summary>The next straight stretch, or push.</summary>
    public static Vector2 WayFrom(Vector2 here)
    {
        Ways ways = Scenes.Find<BoxYard>()!.Ways;
        Vector2 way = Places.Select(goal => ways.Straight(here, goal)).FirstOrDefault(it => it != default);
        return way != default ? way : YardFor(here)?.WayToPush(here) ?? default;
    }
}
