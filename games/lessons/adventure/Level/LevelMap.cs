namespace Brotevo;

/// <summary>A week's level.txt, and which of its signs can be stood upon or swum in.</summary>
sealed class LevelMap(string[] lines) : Kelmo.Games.Generics.LevelMap(lines, endless: "#~^")
{
    public const char Ground = '#', Planks = '=', Water = '~', WildWater = '^', Kiro = '@';

    public bool IsSolid(int x, int y) => this[x, y] is Ground or Planks;

    /// <summary>Water goes on behind what stands in it: a star or a fish after "~" has water around it.</summary>
    public bool IsWater(int x, int y, char water)
    {
        while (this[x, y] is not (Air or Ground or Planks or Water or WildWater)) x--;
        return this[x, y] == water;
    }

    /// <summary>The height on which one stands at a place, seen from there downwards.</summary>
    public int Floor(int x, int from)
    {
        int y = from;
        while (y > 0 && !IsSolid(x, y - 1)) y--;
        return y;
    }
}
