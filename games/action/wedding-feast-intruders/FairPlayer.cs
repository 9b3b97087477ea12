namespace Kelmo.Games.Casamento2;

/// <summary>Waits until the aim is on somebody without a scarf.</summary>
sealed class FairPlayer : IFairPlayer
{
    const float Thinks = 0.4f;

    float seen;

    /// <summary>In the first round only rascals sit there: no hit can be wrong.</summary>
    public bool? HasErred => Scenes.Find<PBC2_GuestManager>() is { IsFirstRound: false } guests ? guests.WrongHits > 0 : null;

    public void Play(IHand hand)
    {
        if (hand.Scene != WeddingFeastIntruders.Game) return;
        seen = hand.Find<PBC2_AimController>().Target?.Find<PBC2_Guest>() is { IsIntruder: true } ? seen + Time.Delta : 0;
        if (seen < Thinks) return;
        hand.Tap(GameScene.OnTheTable);
        seen = 0;
    }
}
