namespace Kelmo.Games.OFilhoProdigo;

/// <summary>Waits where nothing ever comes, and runs to the next such place when the way there is free.</summary>
sealed class FairPlayer : IFairPlayer
{
    public void Play(IHand hand)
    {
        Vector2 step = hand.CanTap("Cross") ? NextStep.Now(hand.Late) : default;
        if (step == default) return;
        hand.Press(step.X > 0 ? Key.Right : step.X < 0 ? Key.Left : step.Y > 0 ? Key.Up : Key.Down, step.Length() / FP2_PlayerBehavior.m_moveSpeed);
    }
}
