/// <summary>Lets an animation call an operation that is set by code.</summary>
public sealed class GenericEventTrigger : Component
{
    public Action? Callback;

    public void DoAction() => Callback?.Invoke();
}
