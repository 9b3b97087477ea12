namespace Kelmo.Games.EliasEliseu1;

/// <summary>Brings each shape to its outline.</summary>
sealed class FairPlayer : IFairPlayer
{
    public bool? HasErred => Scenes.Find<EE1_GameManager>() is { HasErred: true };

    public void Play(IHand hand)
    {
        if (Scenes.Find<EE1_GameManager>() is not { IsPlaying: true }) return;
        if (Scenes.FindAll<DragPiece>().FirstOrDefault(piece => piece.canClick && piece.Goal is not null && hand.CanTap(piece.Object)) is DragPiece piece)
            hand.Drag(piece.Object, piece.Goal!.Object);
    }
}
