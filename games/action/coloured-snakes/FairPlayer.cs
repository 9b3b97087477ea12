/*
 * Plays in the child's place: each call of Play taps at most one snake, and none unless a round is
 * running.
 */
namespace Kelmo.Games.SnakeHit;

/// <summary>Taps the snakes of the wanted colour.</summary>
sealed class FairPlayer : IFairPlayer
{
    /// <summary>
    /// Without a Nest this is false, not null.
    /// </summary>
    public bool? HasErred => Scenes.Find<Nest>() is { HasErred: true };

    public void Play(IHand hand)
    {
        if (Scenes.Find<Nest>() is not { IsPlaying: true } nest) return;
        if (nest.Snakes.FirstOrDefault(snake => snake.IsWanted && hand.CanTap(snake.Body)) is SnakeHitActor found) hand.Tap(found.Body);
    }
}
