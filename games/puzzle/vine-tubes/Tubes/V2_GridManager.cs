namespace Kelmo.Games.Videira2;

/// <summary>Plays one board after the other, lets the water run as far as the tubes are joined, and sees when it has come past all grapes.</summary>
public sealed class V2_GridManager(EventDispatcher events, WaterWay water) : Component
{
    /// <summary>Seconds for the mole's shower.</summary>
    const float Shower = 2.6f;

    public required IReadOnlyList<V2_LevelGrid> m_levels { get; init; }

    int m_levelIndex;

    /// <summary>The board that is open; none before the first one.</summary>
    public V2_LevelGrid? m_currentLevel { get; private set; }

    /// <summary>Tubes can be laid and turned, and time runs. From a solved board to the next one nothing counts.</summary>
    public bool IsPlaying { get; private set; }

    /// <summary>Where the water could run on: the open end of the last tube that is joined.</summary>
    public (Pipe Pipe, Sides Side, V2_Slot? Place)? OpenEnd { get; private set; }

    /// <summary>The way leads to the tub and has left out a bunch: the last tube stays shut.</summary>
    public bool IsShut { get; private set; }

    /// <summary>The water has come past every bunch into the tub.</summary>
    public bool IsWatered { get; private set; }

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
        (IsShut, OpenEnd) = (false, null);
        if (isWhole) visited.Add(grid.Slots.Single(slot => slot.IsFinal));
        else FindEnd(grid, visited);
        water.Way = [.. visited.Select((slot, i) => (slot.Tube!.Pipe, i == 0 ? Sides.Up : PipePlan.Towards(slot.Id, visited[i - 1].Id)))];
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

    void FindEnd(V2_LevelGrid grid, List<V2_Slot> joined)
    {
        V2_Slot last = joined[^1];
        (int X, int Y) from = joined.Count > 1 ? joined[^2].Id : (last.Id.X, last.Id.Y - 1);
        (int X, int Y) to = last.GetNextId() == from ? last.GetPreviousId() : last.GetNextId();
        IsShut = last.GetConnections(grid).Any(slot => slot.IsFinal);
        if (!IsShut) OpenEnd = (last.Tube!.Pipe, PipePlan.Towards(last.Id, to), grid[to] is { Fixed: null } place ? place : null);
    }

    IEnumerator<Wait> Complete()
    {
        IsPlaying = false;
        yield return Wait.Until(() => water.IsAtRest);
        IsWatered = true;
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
        (water.Way, IsWatered) = ([], false);
        m_currentLevel = next;
        yield return Run(next.Activate());
        IsPlaying = true;
        Look();                                                       // the first tube has water already
        events.Emit(new OnBeginLevel(next));
    }
}
