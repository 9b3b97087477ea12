namespace Kelmo.Games.OvelhaPerdida1;

/// <summary>On what lies over the ravine: it grows pale while a bear is behind it, for that is what a child has to see.</summary>
/// <param name="pale">What is left of it then.</param>
public sealed class MakesRoom(float pale = 0.2f) : Component
{
    const float PerSecond = 5;

    /// <summary>Around a bear's feet, in places.</summary>
    static readonly Area bear = new(new Vector2(-2.1f, -0.9f), new Vector2(2.1f, 2.6f));

    protected override void OnAfterFrame()
    {
        bool hidesBear = Scenes.Find("Bears") is SceneObject bears && bears.Children.Any(it => bear.Contains(Object.WorldPosition - it.Position));
        Object.Alpha = Smooth.Towards(Object.Alpha, hidesBear ? pale : 1, PerSecond * Time.RealDelta);
    }
}
