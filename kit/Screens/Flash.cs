namespace Kelmo.Games.Generics;

/// <summary>
/// The whole screen lights up and fades; taps pass through it. It stands in the canvas, last of all:
/// <code>flash.Now(Coral);</code>
/// </summary>
public sealed class Flash : SceneObject
{
    readonly Curtain light = new(Milk) { Touchable = false };

    public Flash() : base("Flash", active: false) => Add(light);

    /// <param name="strength">1 hides everything for a moment.</param>
    public void Now(SKColor? colour = null, float strength = 0.6f, float seconds = 0.5f)
    {
        light.Colour = colour ?? Milk;
        Active = true;
        this.StopTweens();
        Alpha = strength;
        this.FadeTo(0, seconds).Then(() => Active = false);
    }
}
