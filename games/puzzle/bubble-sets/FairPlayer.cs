using Dravon.Mekto;

namespace Kelmo.Games.SauloJesus1;

/// <summary>Tries in its mind where the three bubbles fit best, turns them, takes them there and lets them go.</summary>
sealed class FairPlayer : IFairPlayer
{
    const int Columns = BubblePileBoard.Columns, Rows = BubblePileBoard.Rows;

    /// <summary>Where the first bubble is after each quarter turn, seen from the middle one; the third is on the other side.</summary>
    static readonly (int X, int Y)[] first = [(0, -1), (-1, 0), (0, 1), (1, 0)];

    Actor? planned;
    (int Turns, int Row) plan;

    public void Play(IHand hand)
    {
        if (!hand.CanTap("Let go") || Scenes.Find<BubblePileBoard>() is not { IsReady: true, controlledSet.actors: [Actor one, Actor middle, Actor third] } board) return;
        if (!ReferenceEquals(planned, middle))
        {
            planned = middle;
            plan = Best(board.Table, [.. new[] { one, middle, third }.Select(it => BubblePileBoard.ColourOf(it)!)], [.. board.Next]);
        }
        int turns = ((int)MathF.Round(board.controlledSet.Object.Angle / 90) % 4 + 4) % 4, row = board.grid.GetNearGridIndex(middle.Object.WorldPosition).Y;
        if (turns != plan.Turns) hand.Tap("Turn");
        else if (row != plan.Row) hand.Press(row > plan.Row ? Key.Up : Key.Down);
        else hand.Tap("Let go");
    }

    static (int Turns, int Row) Best(SignedColour?[,] now, SignedColour[] colours, SignedColour[] next) =>
        Ways().MaxBy(way => After(now, colours, way) is var (table, score) ? score + Ways().Max(then => After(table, next, then).Score) : 0);

    static IEnumerable<(int Turns, int Row)> Ways() =>
        from turns in Enumerable.Range(0, 4) from row in Enumerable.Range(1 - turns % 2, Rows - 2 * (1 - turns % 2)) select (turns, row);

    static (SignedColour?[,] Table, int Score) After(SignedColour?[,] before, SignedColour[] colours, (int Turns, int Row) way)
    {
        var table = (SignedColour?[,])before.Clone();
        var (x, y) = first[way.Turns];
        (int X, int Y)[] cells = [(1 + x, way.Row + y), (1, way.Row), (1 - x, way.Row - y)];
        if (!IsFree(0)) return (before, -100000);
        int on = 0;
        while (IsFree(on + 1)) on++;
        for (int i = 0; i < cells.Length; i++) table[cells[i].X + on, cells[i].Y] = colours[i];
        int score = 0;
        for (List<(int X, int Y)> gone = Foam.Matches(table); gone.Count > 0; gone = Foam.Matches(table))
        {
            score += 200;
            foreach (var (column, row) in gone) table[column, row] = null;
            Foam.Drift(table);
        }
        for (int column = 0; column < Columns; column++)
            for (int row = 0; row < Rows; row++)
            {
                if (table[column, row] is not SignedColour colour) continue;
                score -= (Columns - column) * (Columns - column);
                if (column + 1 < Columns && table[column + 1, row] == colour) score += 5;
                if (row + 1 < Rows && table[column, row + 1] == colour) score += 5;
            }
        return (table, score);

        bool IsFree(int on) => cells.All(cell => cell.X + on < Columns && table[cell.X + on, cell.Y] is null);
    }
}
