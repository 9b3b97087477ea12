namespace Kelmo.Games.ParabolaJoioTrigo;

/// <summary>A hand that waits where the light will come, and presses then: for those who can't read.</summary>
sealed class ShownHole : Component
{
    const float Ahead = 1.2f;

    SceneObject? hand;

    protected override void OnFrame()
    {
        PJT1_GameManager game = PJT1_GameManager.instance;
        if (game.ComingHole(Ahead) is not PJT1_HoleBehavior hole) OnDisabled();
        else if (hand is null)
            Object.Add(hand = new SceneObject("Hand") { new PointingHand(hole.Object.Position + new Vector2(10, 20)) { PressesWhile = () => game.m_isLit } });
    }

    /// <summary>The next time it is at another hole.</summary>
    protected override void OnDisabled()
    {
        hand?.Destroy();
        hand = null;
    }
}
