namespace Kelmo.Games.FiguraMaluca;

/// <summary>Which blocks are still on a drum, and how it comes to the next one.</summary>
/// <param name="helpsAfter">So many turns beside a drum that stands, and it comes to that one's toy.</param>
sealed class Strip(Row row, int helpsAfter)
{
    /// <summary>The toys behind its places, Grumo always last.</summary>
    readonly List<int> toys = [.. Enumerable.Range(0, Board.Grumo + 1)];

    int turns;

    /// <summary>The place that it showed last.</summary>
    public int Last { get; private set; }

    public bool IsStopped => row.IsStopped;

    public int Draw() => Chance.Whole(0, toys.Count);

    /// <param name="place">Was drawn; the next one is taken when it is one of those to avoid.</param>
    public void Turn(int place, Strip? stopped, params ReadOnlySpan<int> avoided)
    {
        if (avoided.Contains(place)) place = (place + 1) % toys.Count;
        if (stopped is not null && ++turns >= helpsAfter)
        {
            turns = 0;
            place = toys.IndexOf(stopped.Shown);
        }
        Last = place;
        row.Show(toys[place]);
    }

    public void Remove(int toy) => toys.Remove(toy);

    int Shown => row.Shown;
}
