namespace Brotevo;

/// <summary>Tells when something bumps against it.</summary>
public sealed class EventCollider : Component, IContactListener
{
    public Action? OnTrigger;

    public void OnContactBegin(Collider other)
    {
        if (Layers.IsKiro(other)) OnTrigger?.Invoke();
    }
}
