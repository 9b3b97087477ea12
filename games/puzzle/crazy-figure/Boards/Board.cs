namespace Kelmo.Games.FiguraMaluca;

/// <summary>What both boards have: three rows, which a tap stops and lets go again.</summary>
abstract class Board : Component
{
    /// <summary>The last picture of each row, behind the five toys.</summary>
    public const int Grumo = Week.Toys;

    public required Row[] Rows { get; init; }

    public required WaitingToy[] Waiting { get; init; }

    public required Walker Walker { get; init; }

    public required SpokenText Voice { get; init; }

    /// <summary>A tap on a row counts now.</summary>
    public abstract bool TakesTaps { get; }

    /// <summary>Three blocks that don't belong together were stopped.</summary>
    public bool HasErred { get; protected set; }

    /// <summary>Whose three blocks have been found.</summary>
    protected HashSet<int> Found { get; } = [];

    public bool IsFound(int toy) => Found.Contains(toy);

    protected bool AllStopped => Rows.All(row => row.IsStopped);

    /// <summary>What is seen stands still. While the next block still slides in, that is the one before.</summary>
    protected void Stop(Row row)
    {
        if (row.IsTurning && !IsFound(row.Before)) row.Show(row.Before);
        row.IsStopped = true;
    }

    /// <summary>The toy whose blocks are looked for stands out.</summary>
    /// <param name="toy">Nobody's, if it is no toy's number. At the beginning it is the first one.</param>
    protected void Want(int toy)
    {
        int sought = toy < 0 && Found.Count == 0 && !HasErred ? 0 : toy;
        foreach (var (i, it) in Waiting.Index()) it.IsWanted = i == sought;
    }

    protected void Light(Picture lamp)
    {
        foreach (Row row in Rows) row.Light = lamp;
    }
}
