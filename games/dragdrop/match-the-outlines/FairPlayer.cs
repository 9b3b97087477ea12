/*
 * Each turn drags the first clickable piece with a goal onto that goal, or does nothing if the
 * hand can't tap it.
 */
namespace Kelmo.Games.AcerteAsCores;

/// <summary>Looks at the outline and brings its picture.</summary>
sealed class FairPlayer : IFairPlayer
{
    /// <summary>
    /// False, not null, when no VictoryController is found.
    /// </summary>
    public bool? HasErred => Scenes.Find<VictoryController>() is { HasErred: true };

    public void Play(IHand hand)
    {
        if (Scenes.FindAll<DragPiece>().FirstOrDefault(piece => piece.canClick && piece.Goal is not null) is DragPiece piece && hand.CanTap(piece.Object))
            hand.Drag(piece.Object, piece.Goal!.Object);
    }
}
