namespace Kelmo.Games.OJovemRico;

/// <summary>Gives a coin to the nearest who has none, and not to Grumo.</summary>
sealed class FairPlayer : IFairPlayer
{
    const float Rests = 0.8f, CoinFlies = 0.4f;

    double next;

    public void Play(IHand hand)
    {
        if (hand.Scene != "Game" || GameController.Found is not { IsPlaying: true } game
            || Time.Now < next || game.Street.NextToGive(hand.Late + CoinFlies) is not SceneObject person) return;
        hand.Tap(() => Street.MiddleOf(person));
        next = Time.Now + Rests;
    }
}
