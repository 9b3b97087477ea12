/*
 * Each call of Play drags at most one piece, the first that is clickable, not held and not yet
 * placed, straight to its own goal.
 */
namespace Kelmo.Games.TransfiguracaoJesus1;

/// <summary>Brings one piece after the other to its place.</summary>
sealed class FairPlayer : IFairPlayer
{
    /// <summary>
    /// False, not null, while there is no controller.
    /// </summary>
    public bool? HasErred => TJ1_GameController.Found is { Mistakes: > 0 };

    public void Play(IHand hand)
    {
        if (TJ1_GameController.Found is not { IsPlaying: true }) return;
        if (Scenes.FindAll<DragPiece>().FirstOrDefault(piece => piece is { canClick: true, IsHeld: false, Place: null }) is DragPiece piece
            && piece.Goal is DropPlace goal && hand.CanTap(piece.Object)) hand.Drag(piece.Object, goal.Object);
    }
}
