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

    /// <summary>The first toy isn't found yet, and nothing went wrong: so it is shown how.</summary>
    public bool ShowsHow => TakesTaps && IsNew;

    /// <summary>Whose blocks are looked for; -1 is nobody.</summary>
    public int Sought { get; private set; } = -1;

    /// <summary>Three blocks that don't belong together were stopped.</summary>
    public bool HasErred { get; protected set; }

    /// <summary>Whose three blocks have been found.</summary>
    protected HashSet<int> Found { get; } = [];

    public bool IsFound(int toy) => Found.Contains(toy);

    protected bool AllStopped => Rows.All(row => row.IsStopped);

    /// <summary>Who taps right after a turn means what was there before: the finger is slower than the eye.</summary>
    protected void Stop(Row row)
    {
        if (!row.IsSettled && !IsFound(row.Before)) row.Show(row.Before);
        row.IsStopped = true;
    }

    /// <summary>The toy whose blocks are looked for stands out.</summary>
    /// <param name="toy">Nobody's, if it is no toy's number. At the beginning it is the first one.</param>
    protected void Want(int toy)
    {
        Sought = toy < 0 && IsNew ? 0 : toy;
        foreach (var (i, it) in Waiting.Index()) it.IsWanted = i == Sought;
    }

    /// <summary>A turn begins; at the very first one it is said what to do.</summary>
    protected void BeginWanting()
    {
        Want(-1);
        if (IsNew) Voice.Text = Texts.Get("stop");
    }

    bool IsNew => Found.Count == 0 && !HasErred;

    protected void Light(Picture lamp)
    {
        foreach (Row row in Rows) row.Light = lamp;
    }
}
