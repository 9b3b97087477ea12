namespace Kelmo.Games.Generics;

/// <summary>
/// White that comes over the whole screen and goes, for changes that nobody should see. As long as a trace of it is there, nothing
/// below can be tapped. It stands last in its canvas:
/// <code>cover.FadeTo(1, seconds: 1).Then(Change);</code>
/// </summary>
public sealed class Cover : SceneObject
{
    /// <param name="isClosed">All is white at first: the screen opens with <c>cover.FadeTo(0, seconds: 1)</c>.</param>
    public Cover(bool isClosed = false, SKColor? colour = null) : base("White")
    {
        Add(new Curtain(colour ?? Milk));
        Alpha = isClosed ? 1 : 0;
    }
}
