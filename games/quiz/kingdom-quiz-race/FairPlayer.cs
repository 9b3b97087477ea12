/*
 * Plays the game by itself, one action a call: it chooses a child, else presses the tick, else
 * drags the free token onto the right card.
 */
namespace Kelmo.Games.MaiorDoReino2;

/// <summary>Knows the answers.</summary>
sealed class FairPlayer : IFairPlayer
{
    /// <summary>
    /// Also false while there is no MRC2_GrowthManager; never null.
    /// </summary>
    public bool? HasErred => Scenes.Find<MRC2_GrowthManager>() is { m_wrongAnswersCount: > 0 };

    public void Play(IHand hand)
    {
        if (hand.CanTap("Child 1")) hand.Tap("Child 1");
        else if (hand.CanTap("Press")) hand.Tap("Press");
        else if (Scenes.Find<MRC2_UIManager>() is { IsOpen: true } ui && Scenes.Find<MRC2_DraggableItem>() is { Piece: { Place: null, IsHeld: false } } token)
            hand.Drag(token.Object, ui.m_answers.First(answer => answer.IsCorrect).Object);
    }
}
