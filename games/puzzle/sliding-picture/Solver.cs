namespace Kelmo.Games.CaminhoVerdadeVida1;

/// <summary>
/// Knows of every order of the panels how many moves it is away from the whole picture. An order names the part in each cell, row by
/// row; the last part is the missing one.
/// </summary>
public sealed class Solver
{
    /// <summary>For a board with so many panels in a row.</summary>
    public static readonly Solver Of2 = new(2), Of3 = new(3);

    readonly Lazy<Task<Dictionary<int, byte>>> distances;

    Solver(int side)
    {
        Side = side;
        distances = new(() => Task.Run(Explore));
    }

    public int Side { get; }

    public int Missing => Side * Side - 1;

    /// <summary>Begins to find out, beside the game.</summary>
    public void Prepare() => _ = distances.Value;

    public int MovesFrom(int[] order) => distances.Value.Result[Code(order)];

    /// <summary>The cell whose panel is to be pushed into the gap next; nothing when the picture is whole.</summary>
    public int? Next(int[] order)
    {
        int moves = MovesFrom(order);
        return moves == 0 ? null : Beside(Array.IndexOf(order, Missing)).First(cell => MovesFrom(After(order, cell)) < moves);
    }

    /// <summary>Pushes panels about until the picture is exactly so many moves away: so it can always be solved.</summary>
    public int[] Mix(int moves)
    {
        int[] order = [.. Enumerable.Range(0, Missing + 1)];
        while (MovesFrom(order) != moves)
        {
            int[] free = [.. Beside(Array.IndexOf(order, Missing))];
            order = After(order, free[Chance.Whole(0, free.Length)]);
        }
        return order;
    }

    /// <summary>Where the gap has been when the whole picture slides apart into this order on the shortest way.</summary>
    public List<int> GapsOnTheWayTo(int[] order)
    {
        var gaps = new List<int>();
        for (; Next(order) is int pushed; order = After(order, pushed)) gaps.Insert(0, Array.IndexOf(order, Missing));
        return gaps;
    }

    /// <summary>The cells that share a side with this one.</summary>
    public IEnumerable<int> Beside(int cell)
    {
        if (cell % Side > 0) yield return cell - 1;
        if (cell % Side < Side - 1) yield return cell + 1;
        if (cell >= Side) yield return cell - Side;
        if (cell < Side * (Side - 1)) yield return cell + Side;
    }

    int[] After(int[] order, int pushed)
    {
        int[] after = [.. order];
        int gap = Array.IndexOf(order, Missing);
        (after[gap], after[pushed]) = (after[pushed], after[gap]);
        return after;
    }

    static int Code(int[] order) => order.Aggregate(0, (code, part) => code * order.Length + part);

    Dictionary<int, byte> Explore()
    {
        int[] whole = [.. Enumerable.Range(0, Missing + 1)];
        var known = new Dictionary<int, byte> { [Code(whole)] = 0 };
        var waiting = new Queue<(int[] Order, byte Moves)>([(whole, 0)]);
        while (waiting.TryDequeue(out var now))
            foreach (int cell in Beside(Array.IndexOf(now.Order, Missing)))
            {
                int[] next = After(now.Order, cell);
                byte moves = (byte)(now.Moves + 1);
                if (known.TryAdd(Code(next), moves)) waiting.Enqueue((next, moves));
            }
        return known;
    }
}
