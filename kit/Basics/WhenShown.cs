namespace Kelmo.Games.Generics;

/// <summary>Does something small each time when its object is shown.</summary>
public sealed class WhenShown(Action act) : Component
{
    protected override void OnEnabled() => act();
}
