namespace Kelmo.Games.ParesNaArca;

/// <summary>Looks at the deck as a child does: who stands in the way from one stall to another?</summary>
static class Passage
{
    /// <summary>The stalls that a way crosses between its ends.</summary>
    public static IEnumerable<(int X, int Y)> Crossed(Vector2[] way)
    {
        for (int i = 1; i < way.Length; i++)
        {
            Vector2 step = way[i] - way[i - 1];
            int length = (int)MathF.Round(step.Length());
            for (int part = i == 1 ? 1 : 0; part < length; part++) yield return Round(way[i - 1] + step * part / length);
        }
    }

    /// <summary>The way of at most three straight pieces on which the fewest stand; of several the shortest.</summary>
    public static Vector2[] Best(Ends ends, Func<(int X, int Y), bool> isTaken)
    {
        var ways = new List<Vector2[]>();
        for (float y = ends.Low.Y; y <= ends.High.Y; y++) ways.Add(Shapes.Over(ends, y));
        for (float x = ends.Low.X; x <= ends.High.X; x++) ways.Add(Shapes.Beside(ends, x));
        (int X, int Y) from = Round(ends.A), to = Round(ends.B);
        return ways.Where(way => !Crossed(way).Any(place => place == from || place == to) || Length(way) == Vector2.Distance(ends.A, ends.B))
            .MinBy(way => (Crossed(way).Distinct().Count(place => place != from && place != to && isTaken(place)), Length(way)))!;
    }

    static float Length(Vector2[] way) => Enumerable.Range(1, way.Length - 1).Sum(i => Vector2.Distance(way[i - 1], way[i]));

    static (int X, int Y) Round(Vector2 place) => ((int)MathF.Round(place.X), (int)MathF.Round(place.Y));
}
