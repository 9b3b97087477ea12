namespace Kelmo.Games.Casamento2;

/// <summary>Waits until the aim is on somebody without a scarf.</summary>
sealed class FairPlayer : IFairPlayer
{
    const float Thinks = 0.4f;

    float seen;

    public bool? HasErred => Scenes.Find<PBC2_GuestManager>() is { WrongHits: > 0 };

    public void Play(IHand hand)
    {
        if (hand.Scene != WeddingFeastIntruders.Game) return;
        seen = hand.Find<PBC2_AimController>().Target?.Find<PBC2_Guest>() is { IsIntruder: true } ? seen + Time.Delta : 0;
        if (seen < Thinks) return;
        hand.Tap(GameScene.OnTheTable);
        seen = 0;
    }
}
