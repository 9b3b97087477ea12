namespace Kelmo.Games.MultiplicacaoDosPaes;

/// <summary>Comes towards Kiro while he runs, the faster the more people are fed.</summary>
/// <param name="share">1 for the ground; who stands behind the path comes more slowly.</param>
public sealed class MPP_GroundMovement(MPP_KiroController kiro, Func<float> score, float share = 1) : Component
{
    protected override void OnFrame()
    {
        if (kiro.verifyMoving()) Object.X -= share * Track.Speed(score()) * Time.Delta;
    }
}
