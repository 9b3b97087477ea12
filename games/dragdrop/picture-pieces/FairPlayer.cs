namespace Kelmo.Games.GenteTaBiblia;

/// <summary>Looks at a shadow and holds its glass before it.</summary>
sealed class FairPlayer : IFairPlayer
{
    public bool? HasErred => Scenes.Find<GameController>() is { HasErred: true };

    public void Play(IHand hand)
    {
        if (Scenes.Find<GameController>() is not GameController game || game.Open.FirstOrDefault() is not PuzzlePiecePlace place) return;
        PuzzlePiece glass = game.Tray.First(piece => piece.PieceID == place.PieceID);
        if (hand.CanTap(glass.Object)) hand.Drag(glass.Object, place.Object);
    }
}
