/*
 * Plays the quiz without a child, by finding the scene's VN_GameManager and letting its round
 * answer.
 */
namespace Kelmo.Games.Tavurin;

/// <summary>Knows the story.</summary>
sealed class FairPlayer : IFairPlayer
{
    /// <summary>
    /// Without a game in the scene this is false, not null; running out of time counts as erring.
    /// </summary>
    public bool? HasErred => Scenes.Find<VN_GameManager>() is { } game && (game.Round.WrongAmount > 0 || game.RanOut);

    public void Play(IHand hand) => Scenes.Find<VN_GameManager>()?.Round.AnswerWith(hand);
}
