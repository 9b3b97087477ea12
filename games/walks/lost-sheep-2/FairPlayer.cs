namespace Kelmo.Games.OvelhaPerdida2;

/// <summary>Takes each plank that he can reach, solves a yard for the next one, then crosses the brook to the sheep.</summary>
sealed class FairPlayer : IFairPlayer
{
    public void Play(IHand hand)
    {
        if (hand.Scene is not "Game" || !hand.CanTap("Cross") || Scenes.Find<OP2_PlayerController>() is not OP2_PlayerController shepherd) return;
        Ways ways = Scenes.Find<BoxYard>()!.Ways;
        if (!NextGoal.Places.Any(goal => ways.Walk(hand, shepherd.Object, goal))) NextGoal.YardFor(shepherd.Object.Position)?.Play(hand);
    }
}
