namespace Kelmo.Games.OBomPastor2;

/// <summary>Remembers what the shepherds wear, and taps whoever wears something else.</summary>
sealed class FairPlayer : IFairPlayer
{
    public bool? HasErred { get; private set; }

    public void Play(IHand hand)
    {
        if (hand.Scene != "Game") return;
        var manager = hand.Find<OBP2_ShepherdManager>();
        HasErred = manager.m_chances < Hud.Chances;
        if (manager.CurrentShepherds.FirstOrDefault(it => !it.Innocent && hand.CanTap(it.Object)) is OBP2_Shepherd thief) hand.Tap(thief.Object);
    }
}
