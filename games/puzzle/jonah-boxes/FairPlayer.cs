namespace Kelmo.Games.HistoriaJonas2;

/// <summary>Fills the holes, then goes through the gate.</summary>
sealed class FairPlayer : IFairPlayer
{
    public void Play(IHand hand)
    {
        if (Scenes.Find<BoxYard>() is not BoxYard yard || !hand.CanTap("Cross") || yard.Play(hand)) return;
        yard.Ways.Walk(hand, Scenes.Find<HJ2_PlayerBehaviour>()!.Object, Scenes.Find("Way out")!.WorldPosition);
    }
}
