namespace Kelmo.Games.Generics;

/// <summary>
/// The green button that leads on, the same in all games. It beckons, and counts one press. Who can't read what stands beside it
/// and taps elsewhere, or waits, gets a hand.
/// </summary>
public sealed class WayOn : SceneObject
{
    /// <summary>Where it stands on a screen without a panel.</summary>
    public static readonly Place Corner = Place.BottomRight(110, 110);

    /// <summary>Long enough to hear a page read aloud.</summary>
    const float Patience = 10;

    /// <param name="icon">An arrow where something goes on, <see cref="Icon.Play"/> where it begins.</param>
    public WayOn(Action goOn, Place at, float radius = 70, Icon icon = Icon.Next) : base("Next", at)
    {
        Add(new Beckon());
        Add(new RoundButton(icon, Olive, goOn, radius) { Key = Key.Right, OtherKey = Key.Enter, Once = true });
        Add(HandFor(this));
    }

    /// <summary>For a button of a game's own that leads on.</summary>
    /// <param name="helps">Not while another hand shows something.</param>
    /// <param name="anywhere">A tap beside it leads on, too.</param>
    public static SceneObject HandFor(SceneObject button, Func<bool>? helps = null, bool anywhere = false)
    {
        var hand = new PressHere(Patience) { CountsInPauses = true, IsOnlyWay = true };
        hand.Add(button, helps ?? (() => true), anywhere ? () => Input.AnythingHeld : null);
        return new("Help", order: 5) { hand };
    }
}
