namespace Kelmo.Games.ParabolaJoioTrigo;

/// <summary>Points at the lit hole until the child has been first once: for those who can't read.</summary>
sealed class FirstHole : Component
{
    SceneObject? hand;

    static PJT1_GameManager Game => PJT1_GameManager.instance;

    protected override void OnFrame()
    {
        if (Game.m_playerPoints > 0 || PJT1_GameManager.Level > 1) Object.Destroy();
        else if (Game.LitHole is null || !Game.m_playable)
        {
            hand?.Destroy();
            hand = null;
        }
        else if (hand is null) Object.Add(hand = new SceneObject("Hand") { new PointingHand(Game.LitHole.Object.Position + new Vector2(10, 20)) });
    }
}
