namespace Kelmo.Games.ACriacao2;

/// <summary>Takes the first coin from the left that is still there, so it also goes back for one. Who is slow stops at every edge.</summary>
sealed class FairPlayer : IFairPlayer
{
    public void Play(IHand hand)
    {
        if (Kiro is { } kiro && LevelScene.NextCoin() is SceneObject coin) hand.Keep(FairRunner.Steer(kiro, coin.WorldPosition, lowest: 0.5f, rests: hand.Late > 0));
        else hand.Keep();
    }

    /// <summary>Only while he can be steered.</summary>
    static AC2_KiroMovement? Kiro => Scenes.Find<AC2_HudDisplay>() is null ? null
        : AC2_GameController.Instance is { m_canPlay: true, m_player: { Enabled: true, m_controller: not null } kiro } ? kiro : null;
}
