namespace Kelmo.Games.Generics;

/// <summary>Looks for ways through anything that has steps: places in a land, positions of a riddle. The shortest is found first.</summary>
public static class Search
{
    /// <summary>All steps after <paramref name="from"/>, the goal being the last one; nothing if it can't be reached.</summary>
    public static T[]? Way<T>(T from, Func<T, bool> isGoal, Func<T, IEnumerable<T>> next) where T : notnull
    {
        Dictionary<T, T> before = Spread(from, next, isGoal);
        return before.Keys.Where(isGoal).Select(goal => Back(goal).Reverse().ToArray()).FirstOrDefault();

        IEnumerable<T> Back(T at)
        {
            for (; !at.Equals(from); at = before[at]) yield return at;
        }
    }

    /// <summary>Everything that can be reached, each with the step before it; the first has itself. Nothing is looked at beyond the end.</summary>
    public static Dictionary<T, T> Spread<T>(T from, Func<T, IEnumerable<T>> next, Func<T, bool>? isEnd = null) where T : notnull
    {
        var before = new Dictionary<T, T> { [from] = from };
        var waiting = new Queue<T>([from]);
        while (waiting.TryDequeue(out T? at) && isEnd?.Invoke(at) != true)
            foreach (T there in next(at))
                if (before.TryAdd(there, at)) waiting.Enqueue(there);
        return before;
    }
}
