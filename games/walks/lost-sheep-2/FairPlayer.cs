namespace Kelmo.Games.OvelhaPerdida2;

/// <summary>Takes each plank that he can reach, solves a yard for the next one, then crosses the brook to the sheep.</summary>
sealed class FairPlayer : IFairPlayer
{
    public void Play(IHand hand)
    {
        if (hand.Scene is not "Game" || !hand.CanTap("Cross") || Scenes.Find<OP2_PlayerController>() is not OP2_PlayerController shepherd) return;
        Ways ways = Scenes.Find<BoxYard>()!.Ways;
        SceneObject[] goals = [.. Scenes.FindAll<OP2_Plank>().Select(plank => plank.Object), Scenes.Find<OP2_Sheep>()!.Object];
        foreach (SceneObject goal in goals)
            if (ways.Walk(hand, shepherd.Object, goal.WorldPosition)) return;
        OP2_Puzzle? puzzle = Scenes.FindAll<OP2_Puzzle>().Where(it => !it.Yard.IsSolved)
            .OrderByDescending(it => it.IsOpen).ThenBy(it => Vector2.Distance(it.Object.WorldPosition, shepherd.Object.WorldPosition)).FirstOrDefault();
        puzzle?.Yard.Play(hand);
    }
}
