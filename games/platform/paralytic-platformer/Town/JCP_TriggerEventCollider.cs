namespace Kelmo.Games.JesusCuraParalitico1;

/// <summary>A place in the level where something happens as soon as somebody comes, whoever it is.</summary>
public sealed class JCP_TriggerEventCollider : WhenTouched
{
    public JCP_TriggerEventCollider(Action onEnter) : base(onEnter) => Layers = LayerMask.All;
}
