/*
 * Drags the sticker with the open shadow's PieceID onto it, and does nothing while no shadow is
 * open or the sticker can't be tapped.
 */
namespace Kelmo.Games.GenteTaBiblia;

/// <summary>Looks at a shadow and brings it the right sticker.</summary>
sealed class FairPlayer : IFairPlayer
{
    public bool? HasErred => Scenes.Find<GameController>() is { HasErred: true };

    public void Play(IHand hand)
    {
        if (Scenes.Find<GameController>() is not GameController game || game.Open.FirstOrDefault() is not PuzzlePiecePlace place) return;
        PuzzlePiece sticker = game.Tray.First(piece => piece.PieceID == place.PieceID);
        if (hand.CanTap(sticker.Object)) hand.Drag(sticker.Object, place.Object);
    }
}
