namespace Brotevo;

/// <summary>Tells when something comes into its area, and when it leaves.</summary>
public sealed class TriggerEventCollider : Component, IContactListener
{
    public Action? OnTrigger, OnExit;

    public void OnContactBegin(Collider other)
    {
        if (Layers.IsKiro(other)) OnTrigger?.Invoke();
    }

    public void OnContactEnd(Collider other)
    {
        if (Layers.IsKiro(other)) OnExit?.Invoke();
    }
}
