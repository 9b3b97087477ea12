namespace Kelmo.Games.OvelhaPerdida1;

/// <summary>Pushes the box into its hole, and goes where the bell rings, far around the bears.</summary>
sealed class FairPlayer : IFairPlayer
{
    public void Play(IHand hand)
    {
        if (!hand.CanTap("Cross") || OP1_GameManager.Found is not { GameRunning: true }) return;
        if (Scenes.Find<OP1_PlayerController>() is not { Object: SceneObject shepherd }) return;
        var ravine = hand.Find<Ravine>();
        if (ravine.Next(shepherd.Position) is Vector2 next) ravine.Ways.Walk(hand, shepherd, next);
        else Scenes.Find<BoxYard>()!.Play(hand);
    }
}
