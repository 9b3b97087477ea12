namespace Kelmo.Games.Videira2;

/// <summary>Plays one board after the other, lets the water run as far as the tubes are joined, and sees when it has come past all grapes.</summary>
public sealed class V2_GridManager(EventDispatcher events, WaterWay water) : Component
{
    /// <summary>Seconds for the moles' shower.</summary>
    const float Shower = 2.6f;

    public required IReadOnlyList<V2_LevelGrid> m_levels { get; init; }

    int m_levelIndex;

    /// <summary>The board that is open; none before the first one.</summary>
    public V2_LevelGrid? m_currentLevel { get; private set; }

    /// <summary>Tubes can be laid and turned, and time runs. From a solved board to the next one nothing counts.</summary>
    public bool IsPlaying { get; private set; }

    protected override void OnCreated()
    {
        events.Subscribe<OnGameBegin>(_ => Go(0));
        events.Subscribe<OnLevelRestart>(_ =>
        {
            m_currentLevel?.Clear();
            Go(m_levelIndex);
        });
        events.Subscribe<OnGridUpdate>(_ => Look());
        events.Subscribe<OnTimerEnd>(_ => IsPlaying = false);
    }

    void Look()
    {
        if (m_currentLevel is not V2_LevelGrid grid) return;
        var visited = new List<V2_Slot>();
        int grapes = 0;
        bool isWhole = CheckConnections(grid, grid.InitialSlot, visited, ref grapes);
        water.Way = Flow(grid, visited);
        if (isWhole && IsPlaying) Run(Complete());
    }

    /// <summary>Follows the tubes. The last place isn't entered: who comes there with all grapes behind him has done it.</summary>
    static bool CheckConnections(V2_LevelGrid grid, V2_Slot slot, List<V2_Slot> visited, ref int grapes)
    {
        List<V2_Slot> connections = slot.GetConnections(grid);
        connections.RemoveAll(visited.Contains);
        visited.Add(slot);
        World.Current.Log.Write($"Slot: {slot.Id}Grape count: {grapes} total grapes: {grid.GrapeCount}");
        if (slot.HasGrape) grapes++;
        foreach (V2_Slot next in connections)
            if ((next.IsFinal || CheckConnections(grid, next, visited, ref grapes)) && grapes == grid.GrapeCount) return true;
        return false;
    }

    /// <summary>The water comes from below, and goes up to the vine if the last tube is joined.</summary>
    static List<(Pipe, Sides)> Flow(V2_LevelGrid grid, List<V2_Slot> joined)
    {
        joined.AddRange(joined[^1].GetConnections(grid).Where(slot => slot.IsFinal));
        return [.. joined.Select((slot, i) => (slot.Tube!.Pipe, i == 0 ? Sides.Down : PipePlan.Towards(slot.Id, joined[i - 1].Id)))];
    }

    IEnumerator<Wait> Complete()
    {
        IsPlaying = false;
        yield return Wait.Until(() => water.IsAtRest);
        events.Emit(new OnGridComplete());
        yield return Wait.Seconds(Shower);
        m_levelIndex++;
        if (m_levelIndex < m_levels.Count) Go(m_levelIndex);
        else events.Emit(new OnEndLevel());
    }

    void Go(int level)
    {
        IsPlaying = false;
        Run(Open(m_levels[level]));
    }

    IEnumerator<Wait> Open(V2_LevelGrid next)
    {
        if (m_currentLevel is V2_LevelGrid before) yield return Run(before.Deactivate());
        water.Way = [];
        m_currentLevel = next;
        yield return Run(next.Activate());
        IsPlaying = true;
        Look();                                                       // the spring runs already
        events.Emit(new OnBeginLevel(next));
    }
}
