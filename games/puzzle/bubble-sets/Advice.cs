using Dravon.Mekto;

namespace Kelmo.Games.SauloJesus1;

/// <summary>Tries in its mind where the three bubbles fit best: for the fair player, and for the hand that leads whoever hesitates.</summary>
sealed class Advice(BubblePileBoard board)
{
    public const string Turn = "Turn", Left = "Left", Right = "Right", LetGo = "Let go";

    const int Columns = BubblePileBoard.Columns, Rows = BubblePileBoard.Rows;

    /// <summary>Where the first bubble is after each quarter turn, seen from the middle one; the third is on the other side.</summary>
    static readonly (int X, int Y)[] first = [(0, -1), (1, 0), (0, 1), (-1, 0)];

    Actor? planned;
    (int Turns, int Column) plan;

    /// <summary>The button that helps now; none while something moves. The very first three need only be let go.</summary>
    public string? Next
    {
        get
        {
            if (board is not { IsReady: true, controlledSet.actors: [Actor one, Actor middle, Actor third] }) return null;
            if (!ReferenceEquals(planned, middle))
            {
                planned = middle;
                plan = !board.HasRisen ? (0, BubblePileBoard.Start.X) : Best(board.Table, [.. new[] { one, middle, third }.Select(it => BubblePileBoard.ColourOf(it)!)], [.. board.Next]);
            }
            int turns = ((int)MathF.Round(board.controlledSet.Object.Angle / 90) % 4 + 4) % 4;
            if (turns != plan.Turns) return board.Column == 0 ? Right : board.Column == Columns - 1 ? Left : Turn;      // at the wall there is no room to turn
            return board.Column > plan.Column ? Left : board.Column < plan.Column ? Right : LetGo;
        }
    }

    static (int Turns, int Column) Best(SignedColour?[,] now, SignedColour[] colours, SignedColour[] next) =>
        Ways().MaxBy(way => After(now, colours, way) is var (table, score) ? score + Ways().Max(then => After(table, next, then).Score) : 0);

    static IEnumerable<(int Turns, int Column)> Ways() =>
        from turns in Enumerable.Range(0, 4) from column in Enumerable.Range(turns % 2, Columns - 2 * (turns % 2)) select (turns, column);

    static (SignedColour?[,] Table, int Score) After(SignedColour?[,] before, SignedColour[] colours, (int Turns, int Column) way)
    {
        var table = (SignedColour?[,])before.Clone();
        var (x, y) = first[way.Turns];
        (int X, int Y)[] cells = [(way.Column + x, 1 + y), (way.Column, 1), (way.Column - x, 1 - y)];
        if (Foam.Flight(table, cells) is not int up) return (before, -100000);
        for (int i = 0; i < cells.Length; i++) table[cells[i].X, cells[i].Y + up] = colours[i];
        int score = 0;
        for (List<(int X, int Y)> gone = Foam.Matches(table); gone.Count > 0; gone = Foam.Matches(table))
        {
            score += 200;
            foreach (var (column, row) in gone) table[column, row] = null;
            Foam.Rise(table);
        }
        for (int column = 0; column < Columns; column++)
            for (int row = 0; row < Rows; row++)
            {
                if (table[column, row] is not SignedColour colour) continue;
                score -= (Rows - row) * (Rows - row);
                if (column + 1 < Columns && table[column + 1, row] == colour) score += 5;
                if (row + 1 < Rows && table[column, row + 1] == colour) score += 5;
            }
        return (table, score);
    }
}
