namespace Kelmo.Games.TorreDeBabel1;

/// <summary>Takes each piece to where it lies best, and drops it.</summary>
sealed class FairPlayer : IFairPlayer
{
    TB_Group? placed;

    public void Play(IHand hand)
    {
        if (Scenes.Find<TB_Group>() is { canCallGoDown: true } piece && piece != placed && hand.CanTap("Left")) Place(hand, placed = piece);
    }

    static void Place(IHand hand, TB_Group piece)
    {
        (int turns, int column) = Advice.Best(piece);
        for (int i = 0; i < turns; i++) hand.Tap("Turn");
        for (int tries = 0; tries < 7 && piece.Alive() && (int)MathF.Round(piece.Object.X) != column; tries++)
            hand.Tap(piece.Object.X > column ? "Left" : "Right");
        while (piece.Alive() && piece.canCallGoDown && !piece.gameManager.gameIsOver) hand.Hold(Scenes.Find("Down")!, 0.1f);
    }
}
