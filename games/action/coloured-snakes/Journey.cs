namespace Kelmo.Games.SnakeHit;

/// <summary>How far the child is: what lives on while each round is a scene of its own.</summary>
sealed class Journey
{
    static readonly PerRun<Journey> now = new(() => new Journey());

    readonly List<SignedColour> found = [];
    int before;

    public static Journey Now => now.Value;

    /// <summary>From 0 on.</summary>
    public int Round { get; private set; }

    /// <summary>In the order in which they were tapped; they are the links of the rainbow snake.</summary>
    public IReadOnlyList<SignedColour> Found => found;

    public static void Begin() => now.Value = new Journey();

    public void Find(SignedColour colour) => found.Add(colour);

    /// <summary>A round that is begun anew gives back what was found in it.</summary>
    public void BeginRound() => found.RemoveRange(before, found.Count - before);

    public void EndRound()
    {
        Round++;
        before = found.Count;
    }
}
