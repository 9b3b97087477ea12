namespace Kelmo.Games.DoisFundamentos;

/// <summary>Builds on the sand first, part by part, and confirms when the house is whole.</summary>
sealed class FairPlayer : IFairPlayer
{
    public bool? HasErred => Scenes.Find<DF1_GameManager>() is { mistakes: > 0 };

    public void Play(IHand hand)
    {
        if (hand.Scene != "Game") return;
        if (hand.CanTap("Sand")) hand.Tap("Sand");
        if (!DF1_GameManager.instance.isPlaying) return;
        DragPiece[] loose = [.. Scenes.FindAll<DragPiece>().Where(piece => piece.canClick && piece.Goal is not null)];
        if (loose.Length == 0)
        {
            if (hand.CanTap("Confirm")) hand.Tap("Confirm");
        }
        else if (Array.Find(loose, piece => hand.CanTap(piece.Object)) is DragPiece next) hand.Drag(next.Object, next.Goal!.Object);
    }
}
