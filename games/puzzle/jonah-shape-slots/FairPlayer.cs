/*
 * Makes at most one move for each call of Play, and none while pieces can't be laid.
 */
namespace Kelmo.Games.JonasFormas;

/// <summary>Lays arrow after arrow, and asks for others when none fits.</summary>
sealed class FairPlayer : IFairPlayer
{
    public bool? HasErred => Scenes.Find<HJ2_LevelController>() is { life: < HJ2_LevelController.Hearts };

    public void Play(IHand hand)
    {
        if (Scenes.Find<HJ2_LevelController>() is not { CanLay: true } level) return;
        // Empty slots count as wrong, so here the row is full and right.
        if (!level.Wrong.Any())
        {
            if (hand.CanTap("Press")) hand.Tap("Press");
        }
        else if (Solver.Next(level, level.Wrong) is var (piece, slot))
        {
            if (hand.CanTap(piece)) hand.Drag(piece, slot.Object);
        }
        else if (hand.CanTap("Market")) hand.Tap("Market");
    }
}
