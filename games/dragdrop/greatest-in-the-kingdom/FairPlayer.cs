/*
 * Plays the figure game by itself, dragging at most one fitting card to its goal at each call of
 * Play.
 */
namespace Kelmo.Games.MaiorNoReinoDoCeu;

/// <summary>Brings the wanted person's parts to their places.</summary>
sealed class FairPlayer : IFairPlayer
{
    /// <summary>
    /// Gives false, not null, when no drag manager is found.
    /// </summary>
    public bool? HasErred => Scenes.Find<MRC_DragNDropManager>() is { Mistakes: > 0 };

    public void Play(IHand hand)
    {
        if (Scenes.Find<MRC_GameManager>() is not { IsPlaying: true } game) return;
        // Cards that already lie in a place are passed over, so repeated calls work through the
        // parts.
        if (game.Itens.FirstOrDefault(card => card.IsCorrect && card.Piece is { canClick: true, Place: null, Goal: not null }) is MRC_Item card && hand.CanTap(card.Object))
            hand.Drag(card.Object, card.Piece.Goal!.Object);
    }
}
