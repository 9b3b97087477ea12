/*
 * Drags at most one piece per call straight to its own goal; when no piece can be moved, the call
 * does nothing.
 */
namespace Kelmo.Games.Biblia;

/// <summary>Sticks in one after the other.</summary>
sealed class FairPlayer : IFairPlayer
{
    public bool? HasErred => Scenes.Find<Drawing>() is { HasErred: true };

    public void Play(IHand hand)
    {
        if (Scenes.FindAll<DragPiece>().FirstOrDefault(piece => piece.canClick && piece.Goal is not null && hand.CanTap(piece.Object)) is DragPiece piece)
            hand.Drag(piece.Object, piece.Goal!.Object);
    }
}
