namespace Kelmo.Games.RessurreicaoDeJesus2;

/// <summary>Brings an obstacle towards Mary. When it has been left behind, the next one comes.</summary>
public sealed class RJ2_ObjectiveScroller : Component
{
    public float startPosition, endPosition;

    /// <summary>For each sixtieth of a second.</summary>
    public float speed = Riverside.Pace;

    public AudioClip? passed;

    protected override void OnFrame()
    {
        if (!RJ2_ObstacleController.instance.Goes) return;
        Object.X = Smooth.Towards(Object.X, endPosition, speed * 60 * Time.Delta);
        if (Object.X > endPosition) return;
        passed.Play(0.5f);
        Object.Destroy();
        RJ2_ObstacleController.instance.Next();
    }
}
