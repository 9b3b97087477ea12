namespace Kelmo.Games.JesusCuraParalitico2;

/// <summary>A height in the house at which something happens when the mat comes there.</summary>
public sealed class JCP2_TriggerEvent(Action enter) : Component, IContactListener
{
    public LayerMask Mask = LayerMask.Of(House.Mat);

    public void OnContactBegin(Collider other)
    {
        if (Mask.Has(other.Object.Layer)) enter();
    }
}
