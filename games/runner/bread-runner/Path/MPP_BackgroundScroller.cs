namespace Kelmo.Games.MultiplicacaoDosPaes;

/// <summary>Hill and lake pass by behind the way, more slowly than the ground, while Kiro runs.</summary>
/// <param name="share">Of the ground's speed.</param>
public sealed class MPP_BackgroundScroller(MPP_KiroController kiro, Func<float> score, float share) : Component
{
    protected override void OnFrame()
    {
        if (kiro.verifyMoving()) Object.X -= share * Track.Speed(score()) * Time.Delta;
    }
}
