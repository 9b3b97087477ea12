using System.Collections.Concurrent;

namespace Kelmo.Games.Generics;

/// <summary>The signs that mean the same in every level with such a ground, and what they tell about a place.</summary>
public static class Sign
{
    public const char Air = ' ', Ground = '#', Planks = '=', Water = '~', WildWater = '^', Hero = '@';

    static readonly ConcurrentDictionary<string, WeakReference<LevelMap>> known = [];

    /// <summary>
    /// Ground and water go on where the file ends. Who opens a level again gets the same map as long as something is painted that belongs
    /// to it: its ground needn't be painted anew.
    /// </summary>
    public static LevelMap Read(string[] lines)
    {
        string text = string.Join('\n', lines);
        if (known.TryGetValue(text, out var last) && last.TryGetTarget(out LevelMap? map)) return map;
        foreach (var (other, it) in known)
            if (!it.TryGetTarget(out _)) known.TryRemove(other, out _);
        map = new LevelMap(lines, endless: $"{Ground}{Water}{WildWater}");
        known[text] = new(map);
        return map;
    }

    public static bool IsSolid(this LevelMap map, int x, int y) => map[x, y] is Ground or Planks;

    /// <summary>Water goes on behind what stands in it: a star or a fish after "~" has water around it.</summary>
    public static bool IsWater(this LevelMap map, int x, int y, char water = Water)
    {
        while (map[x, y] is not (Air or Ground or Planks or Water or WildWater)) x--;
        return map[x, y] == water;
    }

    /// <summary>The height on which one stands at a place, seen from there downwards.</summary>
    public static int Floor(this LevelMap map, int x, int from)
    {
        int y = from;
        while (y > 0 && !map.IsSolid(x, y - 1)) y--;
        return y;
    }
}
