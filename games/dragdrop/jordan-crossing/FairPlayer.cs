namespace Kelmo.Games.TravessiaDoJordao1;

/// <summary>Brings every thing to the box where it belongs.</summary>
sealed class FairPlayer : IFairPlayer
{
    public bool? HasErred => TRJ1_GameManager.HasErred;

    public void Play(IHand hand)
    {
        if (Scenes.Find<TRJ1_GameManager>() is not { IsPlaying: true, currentValidater: TRJ1_Validater task }) return;
        if (hand.CanTap("Press")) hand.Tap("Press");
        else if (task.boxes.SelectMany(box => box.myPieceMatch.Select(id => (Box: box, Piece: task.Object.Children.Select(it => it.Find<TRJ1_DragNDrop>()).FirstOrDefault(piece => piece?.id == id))))
            .FirstOrDefault(it => it.Piece is { Piece.Place: null } && hand.CanTap(it.Piece.Object)) is { Piece: TRJ1_DragNDrop piece, Box: TRJ1_PieceToDrop goal })
            hand.Drag(piece.Object, goal.Object);
    }
}
