using Gameplay;

namespace Kelmo.Games.LessonPlatformer;

/// <summary>Works out where Kiro gets to.</summary>
/// <param name="isShut">Whether a door stands in that column.</param>
/// <param name="boards">Those that move, as they are now; left out, they are where the map shows them.</param>
sealed class Flight(LevelMap map, Func<int, bool> isShut, IReadOnlyList<FloatingPlataform>? boards = null)
{
    public const float Step = 0.02f, Jump = 16.2f, Fling = 23.6f, Speed = 7.5f;

    /// <summary>So near its goal a jump may end.</summary>
    public const float There = 0.9f;

    const float Weight = 38.55f, HalfWide = 0.4f, High = 1.9f, Longest = 2.2f, Sole = 0.01f, BoardHalf = 1.5f;

    /// <summary>So far he may hold on to his way in the air.</summary>
    public static IReadOnlyList<float> Ways { get; } = [.. Enumerable.Range(1, 45).Select(i => i * 0.25f)];

    /// <summary>Solid from all sides.</summary>
    public bool IsWall(int x, int y) => map[x, y] == Sign.Ground || isShut(x);

    /// <summary>Solid from all sides, or only from above.</summary>
    public bool Bears(int x, int y) =>
        map[x, y] is Sign.Ground or Sign.Planks || (boards is null && (map[x, y] == 'm' || map[x - 1, y] == 'm' || map[x + 1, y] == 'm'));

    /// <summary>Where he is in each step of the physics until he stands. In the water it ends without a last place.</summary>
    /// <param name="up">His speed at first.</param>
    /// <param name="way">-1 or 1: held until he is so far from the start.</param>
    public IEnumerable<(Vector2 Place, bool Stands)> Path(Vector2 start, float up, int way, float far)
    {
        Vector2 at = start;
        for (float time = 0; time < Longest; time += Step)
        {
            float next = at.X + way * Speed * Step;
            if (MathF.Abs(at.X - start.X) < far && !IsBlocked(next, at.Y)) at.X = next;
            up -= Weight * Step;
            float to = at.Y + up * Step;
            if (up > 0 && IsBlocked(at.X, to)) up = 0;
            else if (up <= 0 && Landing(at, to, time) is float floor)
            {
                yield return (at with { Y = floor }, true);
                yield break;
            }
            else at.Y = to;
            if (at.Y < Course.Ground - 0.6f) yield break;
            yield return (at, false);
        }
    }

    /// <returns>Where he stands afterwards, and the seconds until then; nothing in the water.</returns>
    public (Vector2 Place, float Seconds)? From(Vector2 start, float up, int way, float far)
    {
        int steps = 0;
        foreach (var (place, stands) in Path(start, up, way, far))
        {
            steps++;
            if (stands) return (place, steps * Step);
        }
        return null;
    }

    /// <summary>All ways that end there, the shortest first. A board may be higher or lower by then.</summary>
    public float[] WaysTo((int X, int Y) goal, Vector2 start, float up, int way) =>
        [.. Ways.Where(far => From(start, up, way, far) is var (place, _) && MathF.Abs(place.X - goal.X - 0.5f) < There && MathF.Abs(place.Y - goal.Y) < 2 && IsFirm(place))];

    /// <summary>He stands there with more than his toes.</summary>
    public bool IsFirm(Vector2 place)
    {
        foreach (FloatingPlataform board in boards ?? [])
            if (MathF.Abs(board.Object.X - place.X) < BoardHalf) return true;
        return Bears((int)MathF.Floor(place.X), (int)MathF.Round(place.Y) - 1);
    }

    bool IsBlocked(float x, float y)
    {
        for (int column = (int)MathF.Floor(x - HalfWide); column <= (int)MathF.Floor(x + HalfWide); column++)
            for (int row = (int)MathF.Floor(y + 0.05f); row <= (int)MathF.Floor(y + High); row++)
                if (IsWall(column, row)) return true;
        return false;
    }

    float? Landing(Vector2 from, float to, float inSeconds)
    {
        foreach (FloatingPlataform board in boards ?? [])
            if (MathF.Abs(board.Object.X - from.X) < BoardHalf + HalfWide && board.HeightIn(inSeconds) is float top && from.Y + 0.1f >= top && to <= top) return top;
        for (int top = (int)MathF.Floor(from.Y + Sole); top >= to; top--)
            for (int column = (int)MathF.Floor(from.X - HalfWide); column <= (int)MathF.Floor(from.X + HalfWide); column++)
                if (Bears(column, top - 1)) return top;
        return null;
    }
}
