namespace Kelmo.Games.PreciosoPresente;

/// <summary>Passes on a moment of an animation.</summary>
public sealed class AnimEventTrigger : Component
{
    public Action? callback;

    public void DoTrigger() => callback?.Invoke();
}
