namespace Kelmo.Games.ParabolaJoioTrigo;

/// <summary>A hand that waits where the light will come, and presses then, until the child has been first once: for those who can't read.</summary>
sealed class FirstHole : Component
{
    const float Ahead = 1.2f;

    SceneObject? hand;

    protected override void OnFrame()
    {
        PJT1_GameManager game = PJT1_GameManager.instance;
        if (game.m_playerPoints > 0 || PJT1_GameManager.Level > 1) Object.Destroy();
        else if (game.ComingHole(Ahead) is not PJT1_HoleBehavior hole)
        {
            hand?.Destroy();
            hand = null;
        }
        else if (hand is null)
            Object.Add(hand = new SceneObject("Hand") { new PointingHand(hole.Object.Position + new Vector2(10, 20)) { PressesWhile = () => game.m_isLit } });
    }
}
