namespace Kelmo.Games.GraoMostarda1;

/// <summary>Comes down with the tree, faster what is near and slower what is far. What has gone out below comes in again above.</summary>
/// <param name="pace">1 is that of the tree.</param>
/// <param name="lift">So far up again; nothing, and it is gone for good.</param>
sealed class Passing(float pace = 1, float lift = 0) : Component
{
    const float Lowest = -8.5f;

    protected override void OnFrame()
    {
        Object.Y -= GM1_GameController.instance.GetSpeed() * pace * Time.Delta;
        if (Object.Y >= Lowest) return;
        if (lift > 0) Object.Y += lift;
        else Object.Destroy();
    }
}
