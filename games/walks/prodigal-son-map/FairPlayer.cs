namespace Kelmo.Games.FilhoProdigo1;

/// <summary>Goes to the nearest wood, and with all of it over the bridge.</summary>
sealed class FairPlayer : IFairPlayer
{
    public void Play(IHand hand)
    {
        if (!hand.CanTap("Cross") || Scenes.Find("Player") is not SceneObject son) return;
        FP1_GameController game = FP1_GameController.instance;
        game.ways.Walk(hand, son, game.GoalFrom(son.WorldPosition));
    }
}
