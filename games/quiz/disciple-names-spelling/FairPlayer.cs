/*
 * Each call drags the first letter that has a goal but no place yet to that goal, and does nothing
 * unless a game is being played.
 */
namespace Kelmo.Games.DiscipulosDeJesus;

/// <summary>Brings each letter to a box that wants it.</summary>
sealed class FairPlayer : IFairPlayer
{
    public bool? HasErred => Scenes.Find<GameManager>() is { Mistakes: > 0 };

    public void Play(IHand hand)
    {
        if (Scenes.Find<GameManager>() is not { IsPlaying: true } game) return;
        if (game.Letters.Select(letter => letter.Get<DragPiece>()).FirstOrDefault(letter => letter is { Place: null, Goal: not null }) is DragPiece next) hand.Drag(next.Object, next.Goal!.Object);
    }
}
