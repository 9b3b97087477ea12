using Brotevo;

/// <summary>James walks on along the shore when he has said what he had to say.</summary>
public sealed class GenericNPCBehaviorWeekFourteenTiago : GenericNPCBehaviour
{
    const float WalkSeconds = 10;

    /// <summary>Where he goes.</summary>
    public Vector2 goal = new(-54, 0.15f);

    public override void Finish()
    {
        base.Finish();
        Brotevo.BaseGameManager.Instance?.PlayGameplayMusic(null);
        FigureView sprt = Object.Find<FigureView>()!;
        sprt.FacesLeft = goal.X < Object.X;
        sprt.Do(Gesture.Walk);
        Object.MoveTo(goal, WalkSeconds, Ease.Linear).Then(() => sprt.Do(Gesture.Idle));
    }
}
