namespace Kelmo.Games.OvelhaPerdida2;

/// <summary>Lies around the near end of a broken bridge. Each plank that is found anywhere lies in every bridge at once.</summary>
public sealed class OP2_Bridge : Component, IContactListener
{
    /// <summary>What a bridge tells with so many planks.</summary>
    static readonly string[] parts = ["title", "upper", "lower"];

    readonly EventDispatcher events;
    readonly BrokenBridge planks;
    bool m_pendingMessage = true;

    public OP2_Bridge(EventDispatcher events, BrokenBridge planks)
    {
        (this.events, this.planks) = (events, planks);
        events.Subscribe<OnPlankCollected>(_ =>
        {
            m_pendingMessage = true;
            planks.Lay();
        });
    }

    public void OnContactBegin(Collider other)
    {
        if (other.Object.Tag != "Player" || !m_pendingMessage) return;
        m_pendingMessage = false;
        string[] texts = [.. parts.Select(part => Texts.Get($"bridge.{planks.Laid}.{part}"))];
        events.Emit(new OnBridgeReached { Message = new(texts[0], texts[1], texts[2]), PlankCount = planks.Laid });
    }
}
