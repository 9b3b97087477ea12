namespace Kelmo.Games.RessurreicaoDeJesus2;

/// <summary>A layer of the land that runs past while Mary walks, and begins again at its end.</summary>
public sealed class RJ2_BackgroundScroller : Component
{
    public float startPosition, endPosition;

    /// <summary>For each sixtieth of a second.</summary>
    public float speed;

    protected override void OnFrame()
    {
        if (!RJ2_ObstacleController.instance.Goes) return;
        Object.X -= speed * 60 * Time.Delta;
        if (Object.X <= endPosition) Object.X += startPosition - endPosition;
    }
}
