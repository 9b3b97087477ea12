namespace Kelmo.Games.DeusDesconhecido1;

/// <summary>Turns one square after the other until its top is at the top.</summary>
sealed class FairPlayer : IFairPlayer
{
    public bool? HasErred => Scenes.Find<DD1_GameManager>() is { Mistakes: > 0 };

    public void Play(IHand hand)
    {
        if (Scenes.Find<DD1_GameManager>() is not { CanCheck: true } game) return;
        if (game.Wrong.FirstOrDefault() is not DD1_PieceBehaviour piece)
        {
            if (hand.CanTap("Press")) hand.Tap("Press");
        }
        else if (hand.CanTap(piece.Object))
            for (int taps = Solver.TapsFor(piece); taps > 0; taps--) hand.Tap(piece.Object);
    }
}
