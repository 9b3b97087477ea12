/*
 * Plays the game through a hand, and reads from the hearts whether a life was lost. Each call of
 * Play takes at most one branch, chosen afresh from what lies on the places.
 */
namespace Kelmo.Games.DanielNaCova;

/// <summary>Knows the story.</summary>
sealed class FairPlayer : IFairPlayer
{
    public bool? HasErred => Scenes.Find<DCL1_UIController>() is { lives: < DCL1_UIController.Hearts };

    public void Play(IHand hand)
    {
        if (hand.Scene != "Game" || !DCL1_UIController.instance.IsPlaying) return;
        DCL1_LevelController level = DCL1_LevelController.instance;
        // Wrong numbers go home first: otherwise the check would cost another heart.
        if (level.buttonPlaces.FirstOrDefault(place => place is { placed: true, IsRight: false }) is { Number: DCL1_DragButtons wrong })
        {
            if (hand.CanTap(wrong.Object)) wrong.Piece.TakeHome(hand);
        }
        else if (hand.CanTap("Press")) hand.Tap("Press");
        else if (level.Numbers.FirstOrDefault(number => number.Piece.Place is null && hand.CanTap(number.Object)) is DCL1_DragButtons number)
            hand.Drag(number.Object, level.buttonPlaces.First(place => place.id == number.id).Object);
    }
}
