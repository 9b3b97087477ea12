namespace Kelmo.Games.OBomPastor1;

/// <summary>Taps the wolves that have the called colour.</summary>
sealed class FairPlayer : IFairPlayer
{
    public void Play(IHand hand)
    {
        if (hand.Scene == "Game") TapWolf(hand, ofCalledColor: true);
    }

    /// <summary>Looks at the called colour and taps a wolf that has it, or one that hasn't.</summary>
    public static void TapWolf(IHand hand, bool ofCalledColor)
    {
        Picture? called = hand.Find<OBP1_UIManager>().m_wolfIconImage.Wanted;
        OBP1_Wolf? wolf = hand.Find<OBP1_WolfManager>().m_wolfs.Find(w =>
            !w.Waits && !w.IsWet && hand.CanTap(w.Object) && Pictures.WolfHeads.Map[w.CurrentColor] == called == ofCalledColor);
        if (wolf is not null) hand.Tap(wolf.Object);
    }
}
