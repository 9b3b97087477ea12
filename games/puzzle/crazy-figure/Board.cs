namespace Kelmo.Games.FiguraMaluca;

/// <summary>What both boards have: three rows, which a tap stops and lets go again.</summary>
abstract class Board : Component
{
    /// <summary>The last picture of each row, behind the five toys.</summary>
    public const int Grumo = Week.Toys;

    public required Row[] Rows { get; init; }

    public required ShelfToy[] Shelf { get; init; }

    public required Walker Walker { get; init; }

    public required SpokenText Voice { get; init; }

    /// <summary>A tap on a row counts now.</summary>
    public abstract bool TakesTaps { get; }

    /// <summary>Three blocks that don't belong together were stopped.</summary>
    public bool HasErred { get; protected set; }

    /// <summary>Whose three blocks have been found.</summary>
    public abstract bool IsFound(int toy);

    protected bool AllStopped => Rows.All(row => row.IsStopped);

    protected void Light(Picture lamp)
    {
        foreach (Row row in Rows) row.Light = lamp;
    }
}
