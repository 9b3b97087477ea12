/*
 * Does one thing per call, chosen by what is there: an open question comes first, then the button
 * "Again", then a stretch of the maze; otherwise it does nothing.
 */
namespace Labirinto;

/// <summary>Watches the wolf, walks when nobody looks, and knows the story.</summary>
sealed class FairPlayer : IFairPlayer
{
    public bool? HasErred => Scenes.Find<GameManager>()?.HasErred ?? false;

    public void Play(IHand hand)
    {
        if (Scenes.Find<QuizController>() is QuizController quiz) quiz.AnswerWith(hand);
        else if (hand.CanTap("Again")) hand.Tap("Again");
        else if (Scenes.Find<GameManager>() is { IsPlaying: true } game) Walk(hand, game);
    }

    static void Walk(IHand hand, GameManager game)
    {
        Vector2 step = Scenes.Find<Lookout>()!.Next();
        // No step means that waiting is better. A stretch lies along one axis; 1.5 long at speed
        // 3, its key is held for 0.5 seconds.
        if (step == default) hand.Wait(0.1f);
        else hand.Press(step.X > 0 ? Key.Right : step.X < 0 ? Key.Left : step.Y > 0 ? Key.Up : Key.Down, step.Length() / game.m_player.Find<Stroll>()!.Speed);
    }
}
