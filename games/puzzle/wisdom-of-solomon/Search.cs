namespace Kelmo.Games.SabedoriaRavevod2;

/// <summary>Finds the shortest way through a riddle, whose positions are written as words.</summary>
static class Search
{
    /// <summary>All positions after <paramref name="from"/>, up to the goal; nothing if it can't be reached any more.</summary>
    public static string[]? Way(string from, string goal, Func<string, IEnumerable<string>> next)
    {
        var before = new Dictionary<string, string> { [from] = "" };
        var open = new Queue<string>([from]);
        while (open.TryDequeue(out string? here) && here != goal)
            foreach (string there in next(here))
                if (before.TryAdd(there, here)) open.Enqueue(there);
        if (!before.ContainsKey(goal)) return null;
        var way = new Stack<string>();
        for (string place = goal; place != from; place = before[place]) way.Push(place);
        return [.. way];
    }
}
