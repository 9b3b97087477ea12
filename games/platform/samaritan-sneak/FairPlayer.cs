namespace Kelmo.Games.OBomSamaritano2;

/// <summary>Waits in the shadow until all backs are turned, then runs to the next one.</summary>
sealed class FairPlayer : IFairPlayer
{
    const float Short = 0.02f;

    public bool? HasErred => Scenes.Find<OBS2_GameController>() is { m_caught: true };

    public void Play(IHand hand)
    {
        if (hand.CanTap("Again")) hand.Tap("Again");
        else if (Scenes.Find<OBS2_GameController>() is { m_OnBattle: true } game && hand.CanTap("Right") && Lookout.WayToNext(hand.Late) is float way)
            hand.Press(Key.Right, way / game.m_speed - Short);
    }
}
