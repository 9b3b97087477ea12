namespace Kelmo.Games.NaufragioDePaulo1;

/// <summary>Looks where the cheese will come down, and runs there.</summary>
sealed class FairPlayer : IFairPlayer
{
    const float Near = 46;

    public void Play(IHand hand)
    {
        if (hand.Scene != "Game" || !NP1_GameManager.instance.isPlaying || hand.Find<NP1_Ball>() is not { } ball || hand.Find<NP1_Bar>() is not { } bar) return;
        if (!NP1_GameStatus.instance.Move.IsMade) hand.Press(Key.Right);
        if (!ball.IsFalling) return;
        float way = ball.LandsAt(bar.Object.Y) - bar.Object.X;
        if (MathF.Abs(way) > Near) hand.Press(way > 0 ? Key.Right : Key.Left, MathF.Abs(way) / (bar.speed * Hold.Unit));
    }
}
