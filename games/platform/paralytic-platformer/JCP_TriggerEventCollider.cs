using Engine.Physics;

namespace Kelmo.Games.JesusCuraParalitico1;

/// <summary>A place in the level where something happens as soon as somebody comes.</summary>
public sealed class JCP_TriggerEventCollider(Action onEnter) : Component, IContactListener
{
    /// <summary>Who counts as somebody.</summary>
    public LayerMask Layers { get; init; } = LayerMask.All;

    public void OnContactBegin(Collider other)
    {
        if (Layers.Has(other.Object.Layer)) onEnter();
    }
}
