/*
 * Taps the first distraction at work that the hand can reach; failing that, or without a
 * controller, it tries the victory scene's button.
 */
namespace Kelmo.Games.JesusEnsinaOrar1;

/// <summary>Sends away whatever disturbs, and says the prayer.</summary>
sealed class FairPlayer : IFairPlayer
{
    public void Play(IHand hand)
    {
        if (JEO1_GameController.Found?.m_allDistractions.FirstOrDefault(it => it.m_isDistracting && hand.CanTap(it.m_highlight)) is JEO1_DistractionBehav next)
            hand.Tap(next.m_highlight);
        else if (hand.CanTap(VictoryScene.Button)) hand.Tap(VictoryScene.Button);
    }
}
