namespace Kelmo.Games.Casamento1;

/// <summary>A house. Somebody lives behind each of its windows.</summary>
public sealed class PBC1_Building : Component
{
    public required List<PBC1_WindowSlot> m_slots;

    /// <summary>Who can live there. Asked for each window: it matters who lives in the others.</summary>
    public required Func<PBC1_Window[]> m_windows;

    public required float Width { get; init; }

    /// <summary>Where guests come out, from the left edge.</summary>
    public required float Door { get; init; }

    protected override void OnCreated()
    {
        foreach (PBC1_WindowSlot slot in m_slots) slot.Setup(m_windows().GetRandomItem(), Judge);
    }

    /// <summary>What was still in the air at the end of the level arrives unheard.</summary>
    static void Judge(PBC1_WindowSlot slot)
    {
        if (!PBC1_GameManager.Instance.IsOver) PBC1_GameManager.Instance.Dispatcher.Emit(new OnWindowHit(slot.Settings.Correct, slot));
    }
}
