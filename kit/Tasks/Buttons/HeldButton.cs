namespace Kelmo.Games.Generics;

/// <summary>
/// Steers: what it does is done in every frame as long as a finger or its key holds it.
/// <code>new HeldButton("Left", Place.BottomLeft(100, 100), Icon.Left, boat.GoLeft, Key.Left, Key.A)</code>
/// </summary>
public sealed class HeldButton : SceneObject
{
    readonly RoundButton button;

    /// <param name="hold">A game may have its own way to hold a button.</param>
    public HeldButton(string name, Place at, Icon icon, Action act, Key key, Key otherKey = Key.None, Func<Button, Action, Component>? hold = null) : base(name, at)
    {
        button = new RoundButton(icon, Denim, () => { }, radius: 72) { Key = key, OtherKey = otherKey, Sound = null, HandsOver = true };
        Add(button);
        Add(hold?.Invoke(button, act) ?? new Kelmo.Generics.HoldDownButton(button, act));
    }

    public bool IsHeld => button.IsHeld;
}
