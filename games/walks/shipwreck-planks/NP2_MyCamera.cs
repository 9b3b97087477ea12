namespace Kelmo.Games.NaufragioDePaulo2;

/// <summary>Two views: all letters from high above, and Paul from close by.</summary>
sealed class NP2_MyCamera(SceneObject paul) : Component
{
    /// <summary>Half the height of what is seen.</summary>
    public const float Close = 430, Wide = 1120;

    const float Flight = 0.9f;

    /// <summary>More is seen to the left, where the stick covers the water. His head stays clear of the letters above.</summary>
    static readonly Vector2 aside = new(-70, 15);

    readonly FollowCamera vcamWide = new() { HalfHeight = Wide, Seconds = Flight, Priority = 2 };
    readonly FollowCamera vcamClose = new(paul) { HalfHeight = Close, Offset = aside, Seconds = 0.2f, Priority = 1 };

    public void ZoomIn() => vcamWide.Priority = 0;

    public void ZoomOut() => vcamWide.Priority = 2;

    protected override void OnCreated()
    {
        World.Current.Camera.HalfHeight = Close;                      // the view in which one plays
        World.Current.Camera.PaintInSteps();
        vcamWide.Target = Object;
        Object.Add(vcamClose);
        Object.Add(vcamWide);
    }
}
