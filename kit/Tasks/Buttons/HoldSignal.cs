namespace Kelmo.Games.Generics;

/// <summary>Tells when a button goes down and when it comes up again, by a finger or by its key.</summary>
/// <param name="button">On the same object or anywhere else.</param>
public sealed class HoldSignal(Button button) : Component
{
    bool wasHeld;

    public Action OnDown { get; set; } = () => { };

    public Action OnUp { get; set; } = () => { };

    protected override void OnFrame()
    {
        if (button.IsHeld != wasHeld) Tell();
    }

    /// <summary>Hidden with its button, it would never hear of the end.</summary>
    protected override void OnDisabled()
    {
        if (wasHeld) Tell();
    }

    void Tell()
    {
        wasHeld = !wasHeld;
        if (wasHeld) OnDown();
        else OnUp();
    }
}
