namespace Kelmo.Games.Generics;

/// <summary>The signs that mean the same in every level with such a ground, and what they tell about a place.</summary>
public static class Sign
{
    public const char Air = ' ', Ground = '#', Planks = '=', Water = '~', WildWater = '^', Hero = '@';

    /// <summary>Ground and water go on where the file ends.</summary>
    public static LevelMap Read(string[] lines) => new(lines, endless: $"{Ground}{Water}{WildWater}");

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
