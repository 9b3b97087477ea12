using Engine.Physics;

namespace Kelmo.Games.NascimentoDeMoises2;

/// <summary>Reads on, and keeps away from whatever comes next.</summary>
sealed class FairPlayer : IFairPlayer
{
    public void Play(IHand hand)
    {
        if (hand.CanTap("Next")) hand.Tap("Next");
        else if (hand.Scene == "Game" && NM2_GameManager.instance.isPlaying) Steer(hand);
    }

    static void Steer(IHand hand)
    {
        Vector2 basket = hand.Find<NM2_MoisesManager>().Object.WorldPosition;
        float free = Enumerable.Range(-9, 19).Select(i => i * 0.5f)
            .OrderBy(x => Danger(x, basket.Y)).ThenBy(x => MathF.Abs(x - basket.X)).First();
        if (MathF.Abs(free - basket.X) > 0.3f) hand.Press(free < basket.X ? Key.Left : Key.Right, 0.1f);
    }

    /// <summary>How much lies ahead there.</summary>
    static float Danger(float x, float y) => Scenes.FindAll<NM2_LooseLife>()
        .Select(it => it.Object).Where(it => it.WorldPosition.Y > y - 2 && it.WorldPosition.Y < y + 4)
        .Count(it => MathF.Abs(it.WorldPosition.X - x) < (it.Find<BoxCollider>() is null ? 1.8f : 3));
}
