namespace Kelmo.Games.OBomPastor2;

/// <summary>Remembers what the shepherds wore, and taps whoever wears something else.</summary>
sealed class FairPlayer : IFairPlayer
{
    readonly HashSet<OBP2_Shepherd.Body> remembered = [];
    bool isFinding;

    public bool? HasErred { get; private set; }

    public void Play(IHand hand)
    {
        if (hand.Scene != "Game") return;
        OBP2_Shepherd[] seen = [.. hand.Find<OBP2_ShepherdManager>().CurrentShepherds.Where(it => it.Object.IsActive)];
        HasErred = hand.Find<OBP2_ShepherdManager>().m_chances < Hud.Chances;
        if (!hand.Find<OBP2_Raycaster>().CanRaycast)
        {
            if (isFinding) remembered.Clear();
            isFinding = false;
            if (OBP2_GameManager.Instance.Rounds.IsPlaying && remembered.Count == 0) remembered.UnionWith(seen.Select(it => it.CurrentBody));
            return;
        }
        isFinding = true;
        if (seen.FirstOrDefault(it => !remembered.Contains(it.CurrentBody) && hand.CanTap(it.Object)) is OBP2_Shepherd thief) hand.Tap(thief.Object);
    }
}
