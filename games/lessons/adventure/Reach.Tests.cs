using Brotevo;

namespace Kelmo.Tests.Games;

public sealed class AdventureReachTests
{
    /// <summary>The fair player keeps to the easy way, so he never notices a star that hangs too high.</summary>
    [Theory, MemberData(nameof(AdventureTests.SteeredWeeks), MemberType = typeof(AdventureTests))]
    public void Every_star_can_be_reached(int number)
    {
        using var world = new World();
        Week week = Week.Playable.First(it => it.Number == number);
        LevelMap map = Sign.Read(week.ReadLevel());
        Dictionary<char, string> signs = week.Read().Meanings;
        var reach = new Reach(map, signs);
        string lost = string.Join("; ", map.Signs.Where(it => Mechanics.IsStar(signs.GetValueOrDefault(it.Sign)) && !reach.Touches(it.X, it.Y))
            .Select(it => $"{it.Sign} in {map.StretchAt(it.X).Name} at {it.X - map.StretchAt(it.X).From}, {it.Y}"));
        Assert.True(lost == "", $"too high or walled in: {lost}");
    }
}

/// <summary>Where Kiro can get to in a level, in whole places. What moves counts as if it were everywhere on its way.</summary>
sealed class Reach
{
    const int Stroke = 1, Jump = 3, Fling = 7, Tall = 2;

    readonly LevelMap map;
    readonly bool[,] isFree, isReached, isTouched;
    readonly int[,] leaps;                                            // how high he gets from where he can stand, hang or swim

    /// <summary>Begins where Kiro and the people stand: all of them are on the way through the level.</summary>
    public Reach(LevelMap map, Dictionary<char, string> signs)
    {
        this.map = map;
        (int wide, int high) = (map.Width, map.Height + Fling);
        (isFree, isReached, isTouched, leaps) = (new bool[wide, high], new bool[wide, high], new bool[wide, high + Tall], new int[wide, high]);
        for (int x = 0; x < wide; x++)
            for (int y = 0; y < high; y++) isFree[x, y] = !map.IsSolid(x, y) && !map.IsSolid(x, y + 1);
        for (int x = 0; x < wide; x++)
            for (int y = 1; y < high; y++)
                if (map.IsWater(x, y)) Hold(x, y, Stroke);
                else if (map.IsSolid(x, y - 1) || map[x, y - 1] == Sign.WildWater) Hold(x, y);      // something leads over wild water
        foreach (var (x, y, sign) in map.Signs) HoldOn(signs.GetValueOrDefault(sign, ""), x, y);

        var next = new Stack<(int X, int Y)>(map.Signs.Where(it => it.Sign == Sign.Hero || char.IsAsciiDigit(it.Sign)).Select(it => (it.X, it.Y)));
        while (next.TryPop(out var from))
        {
            if (isReached[from.X, from.Y]) continue;
            isReached[from.X, from.Y] = true;
            foreach (var (x, y) in Leap(from.X, from.Y))
            {
                for (int i = 0; i <= Tall; i++) isTouched[x, y + i] = true;          // a jump is a little higher than three places
                if (leaps[x, y] > 0 && !isReached[x, y]) next.Push((x, y));
            }
        }
    }

    public bool Touches(int x, int y) => isTouched[x, y];

    void HoldOn(string piece, int x, int y)
    {
        if (piece is "trampoline" or "bouncing leaf" || piece.StartsWith("bounce ", StringComparison.Ordinal)) Hold(x, y, Fling);
        else if (piece.StartsWith("huge ", StringComparison.Ordinal) && !piece.EndsWith("hide in", StringComparison.Ordinal)) HoldOnHuge(piece, x, y);
        else if (piece is "ladder") Hold(x, y + 1);
        else if (piece is "raft" or "basket boat") for (int end = x; map[end, y] != '>'; end++) Hold(end, y);
        else if (piece is "vine") for (int down = 1; down <= 4; down++) Hold(x, y - down, Fling);
        else if (piece is "seesaw") for (int side = -2; side <= 2; side++) Hold(x + side, y + 1);
        else if (piece is "wheel") for (int i = 0; i < 49; i++) Hold(x - 3 + i % 7, y + 1 + i / 7);
    }

    void HoldOnHuge(string piece, int x, int y)
    {
        const int Bounce = 5;
        bool isRidden = piece.EndsWith("ride", StringComparison.Ordinal);
        var (left, steps) = Mechanics.Profile(piece);
        if (isRidden)
            for (int at = x; map[at, y] != '>'; at++) Hold(at, y + (map[x + 1, y - 1] is Sign.Water or Sign.WildWater ? 0 : (int)MathF.Round(steps[0])));
        int jump = piece.EndsWith("bounce on", StringComparison.Ordinal) ? Bounce : Jump;
        for (int i = 0; i < steps.Length && !isRidden; i++) Hold((int)(x + 0.5f + left + i + 0.5f), y + (int)MathF.Round(steps[i]), jump);
    }

    void Hold(int x, int y, int high = Jump)
    {
        if (IsFree(x, y)) leaps[x, y] = high;
    }

    bool IsFree(int x, int y) => x >= 0 && x < map.Width && y >= 0 && isFree[x, y];

    /// <summary>All places of his feet: up, to a side, and down again.</summary>
    IEnumerable<(int X, int Y)> Leap(int x, int y)
    {
        int high = leaps[x, y];
        for (int up = 0; up <= high && IsFree(x, y + up); up++)
            foreach (int side in (int[])[-1, 1])
                for (int far = 0; far <= Far(high, up) && IsFree(x + side * far, y + up); far++)
                    for (int down = y + up; IsFree(x + side * far, down); down--) yield return (x + side * far, down);
    }

    /// <summary>Over a gap of six places on one height, over four at the top of a jump; a fling lasts longer.</summary>
    static int Far(int high, int up) => high == Fling ? 8 : 7 - up * 2 / 3;
}
