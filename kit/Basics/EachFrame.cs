namespace Kelmo.Games.Generics;

/// <summary>Does something small in every frame, where a component of its own would be longer than what it does.</summary>
public sealed class EachFrame(Action act) : Component
{
    protected override void OnFrame() => act();
}
