/*
 * Plays the game one tap a call: a button named Press goes first, then Translate, and otherwise
 * the balloon whose word is Expected, while none is chosen.
 */
namespace Kelmo.Games.TorreDeBabel2;

/// <summary>Speaks seven languages.</summary>
sealed class FairPlayer : IFairPlayer
{
    /// <summary>
    /// False also while no controller is found, as the pattern fails on null.
    /// </summary>
    public bool? HasErred => Scenes.Find<TB2_UIController>() is { lives: < 3 };

    public void Play(IHand hand)
    {
        if (hand.CanTap("Press")) hand.Tap("Press");
        else if (hand.CanTap("Translate")) hand.Tap("Translate");
        else if (Scenes.Find<TB2_LevelController>() is { CanChoose: true, hasChosen: false } level
            && level.Balloons.First(balloon => balloon.Word == TB2_UIController.instance.Expected) is TB2_Balloon right && hand.CanTap(right.Picture))
            hand.Tap(right.Picture);
    }
}
