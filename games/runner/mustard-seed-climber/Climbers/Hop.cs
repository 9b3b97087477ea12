namespace Kelmo.Games.GraoMostarda1;

/// <summary>Whoever changes the branch is there at once; this lets the eye see the way.</summary>
sealed class Hop : Component
{
    const float Quick = 14;

    float last;

    protected override void OnCreated() => last = Object.Parent!.X;

    protected override void OnFrame()
    {
        float now = Object.Parent!.X;
        Object.X += last - now;
        last = now;
        Object.X -= Object.X * MathF.Min(1, Quick * Time.Delta);
    }
}
