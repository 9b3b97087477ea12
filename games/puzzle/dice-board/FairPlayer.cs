/*
 * Makes at most one move per call of Play: pulls the lever, drags the right number to the first
 * wrong slot, or presses when no slot is wrong.
 */
namespace Kelmo.Games.EliasEliseu2;

/// <summary>Throws the dice, reckons, and lays number after number.</summary>
sealed class FairPlayer : IFairPlayer
{
    /// <summary>
    /// False, not null, while there is no level controller.
    /// </summary>
    public bool? HasErred => Scenes.Find<EE2_LevelController>() is { Mistakes: > 0 };

    public void Play(IHand hand)
    {
        if (Scenes.Find<EE2_LevelController>() is not EE2_LevelController level) return;
        // Comes first, since without a roll empty slots don't count as wrong.
        if (level.CanPull)
        {
            if (hand.CanTap("Pull")) hand.Tap("Pull");
        }
        else if (!level.IsAsking) return;
        else if (level.Wrong.FirstOrDefault() is not EE2_SlotInfo slot)
        {
            if (hand.CanTap("Press")) hand.Tap("Press");
        }
        else if (Scenes.Find($"Number {level.Answer(slot)}") is SceneObject number && hand.CanTap(number)) hand.Drag(number, slot.Object);
    }
}
