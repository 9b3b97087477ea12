namespace Kelmo.Games.Videira2;

/// <summary>One board: it comes, and goes when it is done.</summary>
public sealed class V2_LevelGrid : Component
{
    const float Fade = 1;

    public required V2_Slot InitialSlot { get; init; }

    /// <summary>Row by row from the top; nothing where only leaves are.</summary>
    public required V2_Slot?[] m_grid { get; init; }

    public required int CollumCount { get; init; }

    /// <summary>So many tubes of each kind it gives; -1 is no limit.</summary>
    public required int StraightTubeCount { get; init; }

    public required int CurvedTubeCount { get; init; }

    /// <summary>Knows what belongs where, for who plays well and for the first example of the hand.</summary>
    public required PipePlan Board { get; init; }

    public int RowCount => m_grid.Length / CollumCount;

    public int GrapeCount => m_grid.Count(slot => slot is { HasGrape: true });

    public IEnumerable<V2_Slot> Slots => m_grid.OfType<V2_Slot>();

    public V2_Slot? this[(int X, int Y) id] => id.X >= 0 && id.Y >= 0 && id.X < CollumCount && id.Y < RowCount ? m_grid[id.X + id.Y * CollumCount] : null;

    /// <summary>The places to which the child must bring a tube, from the basin on.</summary>
    public IEnumerable<V2_Slot> Way => Board.Way.Select(id => this[id]!).Where(slot => slot.Fixed is null);

    /// <summary>The open sides of the tube that belongs there.</summary>
    public Sides Needs(V2_Slot slot) => Board.Needs(slot.Id);

    public IEnumerator<Wait> Activate()
    {
        (Object.Alpha, Object.Active) = (0, true);
        Object.FadeTo(1, Fade);
        foreach (V2_Slot slot in Slots)
        {
            slot.Object.Scale = default;
            slot.Object.ScaleTo(Vector2.One, Fade, Ease.OutBack);
        }
        yield return Wait.Seconds(Fade);
    }

    public IEnumerator<Wait> Deactivate()
    {
        yield return Object.FadeTo(0, Fade);
        foreach (V2_Slot slot in Slots.Where(slot => slot.Fixed is null)) slot.Tube?.Object.Destroy();         // the same board may open again
        Object.Active = false;
    }

    /// <summary>All that the child has laid goes back to the stock.</summary>
    public void Clear()
    {
        foreach (V2_Slot slot in Slots) slot.Place?.Clear();
    }
}
