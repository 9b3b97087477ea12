/*
 * Plays by asking the hand to keep the right key, whatever happens.
 */
namespace Kelmo.Games.LessonPlatformer;

sealed class FairPlayer : IFairPlayer
{
    public void Play(IHand hand) => hand.Keep(Key.Right);
}
