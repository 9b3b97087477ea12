using Brotevo;

/// <summary>James walks on along the shore when he has said what he had to say.</summary>
public sealed class GenericNPCBehaviorWeekFourteenTiago : GenericNPCBehaviour
{
    const float WalkSeconds = 10;

    static readonly Vector2 goal = new(-54, 0.15f);

    public required FigureView sprt;

    public override void Finish()
    {
        base.Finish();
        Brotevo.BaseGameManager.Instance?.PlayGameplayMusic(null);
        sprt.FacesLeft = true;
        Object.MoveTo(goal, WalkSeconds);
    }
}
