namespace Kelmo.Games.JovemRico;

/// <summary>Runs to Jesus, and gives the money away. Who is slow stops before each edge and each snake.</summary>
sealed class FairPlayer : IFairPlayer
{
    public void Play(IHand hand)
    {
        if (hand.Scene == "Question" && hand.CanTap("Yes")) hand.Tap("Yes");
        else if (OJR_GameController.Instance is { IsPlaying: true, m_player: { Enabled: true, m_controller: not null } kiro })
            hand.Keep(FairRunner.Steer(kiro, new Vector2(GameScene.Length, 0), lowest: 0.5f, rests: hand.Late > 0, late: hand.Late / 2));
        else hand.Keep();
    }
}
