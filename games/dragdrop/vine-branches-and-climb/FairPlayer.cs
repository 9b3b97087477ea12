/*
 * Plays either half, depending on which manager is in the scene: it drags a loose branch to its
 * slot, or presses the key that suits the item within Kiro's reach.
 */
using Kelmo.Games.Videira1.Game1;
using Kelmo.Games.Videira1.Game2;

namespace Kelmo.Games.Videira1;

/// <summary>Brings each branch to its place; cuts and picks what Kiro reaches.</summary>
sealed class FairPlayer : IFairPlayer
{
    /// <summary>
    /// With neither manager in the scene this is false, not null.
    /// </summary>
    public bool? HasErred => Scenes.Find<VR1_VineManager>() is { } vines
        ? vines.WrongCount > 0 || vines.LifeCount < VR1_VineManager.Lives
        : Scenes.Find<VR1_KiroManager>() is { HasErred: true };

    public void Play(IHand hand)
    {
        if (Scenes.Find<VR1_VineManager>() is { IsPlaying: true } vines && vines.Vine.Loose.FirstOrDefault() is { } branch)
        {
            if (hand.CanTap(branch.Object)) hand.Drag(branch.Object, branch.Slot);
        }
        else if (Scenes.Find<VR1_KiroManager>()?.Touched is { } item) hand.Press(item.IsGrape ? Key.Right : Key.Left);
    }
}
