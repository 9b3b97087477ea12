namespace Kelmo.Games.FilhoProdigo1;

/// <summary>Goes to the nearest wood, and with all of it over the bridge.</summary>
sealed class FairPlayer : IFairPlayer
{
    public void Play(IHand hand)
    {
        if (!hand.CanTap("Cross") || Scenes.Find("Player") is not SceneObject son) return;
        Ways ways = FP1_GameController.instance.ways;
        Vector2 here = son.WorldPosition;
        Vector2? log = Scenes.Find("Logs")!.Children.Select(it => (Vector2?)it.WorldPosition).MinBy(it => ways.Find(here, it!.Value).Count);
        ways.Walk(hand, son, log ?? Scenes.Find("Meeting")!.WorldPosition + Vector2.UnitX);
    }
}
