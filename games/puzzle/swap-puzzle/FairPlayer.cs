namespace Kelmo.Games.DeusDesconhecido2;

/// <summary>Brings piece after piece to its place, and then asks whether all is right.</summary>
sealed class FairPlayer : IFairPlayer
{
    public bool? HasErred => Scenes.Find<DD2_LevelController>() is { Mistakes: > 0 };

    public void Play(IHand hand)
    {
        if (Scenes.Find<DD2_LevelController>() is not { CanVerify: true } level) return;
        if (Solver.Next(level.Board) is not var (lost, other)) hand.Tap("Press");
        else if (hand.CanTap(lost.Object))
        {
            hand.Tap(lost.Object);
            hand.Tap(other.Object);
        }
    }
}
