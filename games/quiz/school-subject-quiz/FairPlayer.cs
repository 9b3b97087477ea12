/*
 * Answers through the scene's GameManager; without one, Play does nothing and HasErred is false.
 */
namespace Kelmo.Games.Marnova;

/// <summary>Has listened to the doctor.</summary>
sealed class FairPlayer : IFairPlayer
{
    public bool? HasErred => Scenes.Find<GameManager>() is { Round.WrongAmount: > 0 };

    public void Play(IHand hand) => Scenes.Find<GameManager>()?.Round.AnswerWith(hand);
}
