namespace Kelmo.Games.LessonPlatformer;

/// <summary>Works out where Kiro comes down, for the fair player. It knows the map only, so what moves is where it begins.</summary>
sealed class Flight(LevelMap map, Func<int, bool> isShut)
{
    const float Step = 0.02f, Speed = 7.5f, Weight = 38.55f, HalfWide = 0.4f, High = 1.9f, Longest = 2.2f;

    public const float Jump = 16.2f, Fling = 23.6f;

    /// <summary>Solid from all sides.</summary>
    public bool IsWall(int x, int y) => map[x, y] == Sign.Ground || isShut(x);

    /// <summary>Solid from all sides, or only from above.</summary>
    public bool Bears(int x, int y) => map[x, y] is Sign.Ground or Sign.Planks || map[x, y] == 'm' || map[x - 1, y] == 'm' || map[x + 1, y] == 'm';

    /// <param name="up">His speed at first.</param>
    /// <param name="way">-1 or 1: held until he is so far from the start.</param>
    /// <returns>Where he stands afterwards, and the seconds until then; nothing in the water.</returns>
    public (Vector2 Place, float Seconds)? From(Vector2 start, float up, int way, float far)
    {
        Vector2 at = start;
        for (float time = 0; time < Longest; time += Step)
        {
            if (MathF.Abs(at.X - start.X) < far)
            {
                float next = at.X + way * Speed * Step;
                if (!IsBlocked(next, at.Y)) at.X = next;
            }
            up -= Weight * Step;
            float to = at.Y + up * Step;
            if (up > 0 && IsBlocked(at.X, to)) up = 0;
            else if (up <= 0 && Landing(at, to) is float floor) return (at with { Y = floor }, time);
            else at.Y = to;
            if (at.Y < Course.Ground - 0.6f) return null;
        }
        return null;
    }

    bool IsBlocked(float x, float y)
    {
        for (int column = (int)MathF.Floor(x - HalfWide); column <= (int)MathF.Floor(x + HalfWide); column++)
            for (int row = (int)MathF.Floor(y + 0.05f); row <= (int)MathF.Floor(y + High); row++)
                if (IsWall(column, row)) return true;
        return false;
    }

    float? Landing(Vector2 from, float to)
    {
        for (int top = (int)MathF.Floor(from.Y + 0.01f); top >= to; top--)
            for (int column = (int)MathF.Floor(from.X - HalfWide); column <= (int)MathF.Floor(from.X + HalfWide); column++)
                if (Bears(column, top - 1)) return top;
        return null;
    }
}
