namespace Kelmo.Games.OBomPastor2;

/// <summary>Remembers what the shepherds wear, and taps whoever wears something else.</summary>
sealed class FairPlayer : IFairPlayer
{
    OBP2_Shepherd.Body[] remembered = [];

    public bool? HasErred { get; private set; }

    public void Play(IHand hand)
    {
        if (hand.Scene != "Game") return;
        var manager = hand.Find<OBP2_ShepherdManager>();
        OBP2_Shepherd[] seen = [.. manager.CurrentShepherds.Where(it => it.Object.IsActive)];
        HasErred = manager.m_chances < Hud.Chances;
        if (!hand.Find<OBP2_UIManager>().m_memorizationTimer.Stopped) remembered = [.. seen.Select(it => it.CurrentBody)];
        else if (hand.Find<OBP2_Raycaster>().CanRaycast && Array.Find(seen, it => !remembered.Contains(it.CurrentBody) && hand.CanTap(it.Object)) is OBP2_Shepherd thief)
            hand.Tap(thief.Object);
    }
}
