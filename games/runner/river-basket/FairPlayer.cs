using Engine.Physics;

namespace Kelmo.Games.NascimentoDeMoises2;

/// <summary>Keeps away from whatever comes next.</summary>
sealed class FairPlayer : IFairPlayer
{
    const float LooksAhead = 4, Near = 1.9f;

    public void Play(IHand hand)
    {
        if (hand.Scene == "Game" && NM2_GameManager.instance.isPlaying) Steer(hand);
    }

    static void Steer(IHand hand)
    {
        Vector2 basket = hand.Find<NM2_MoisesManager>().Object.WorldPosition;
        (Vector2 Way, float Room)[] dangers =
        [
            .. Scenes.FindAll<NM2_LooseLife>().Select(it => (it.Object.WorldPosition - basket, it.Object.Find<BoxCollider>() is null ? 1.7f : 2.9f))
                .Where(it => it.Item1.Y is > -Near and < LooksAhead),
        ];
        float free = Enumerable.Range(-9, 19).Select(i => i * 0.5f - basket.X).MinBy(way => Cost(way, dangers));
        if (MathF.Abs(free) > 0.25f) hand.Press(free < 0 ? Key.Left : Key.Right, MathF.Min(0.1f, MathF.Abs(free) / 4));
    }

    /// <summary>It is bad to be in the way of something, and worse to go across just before it.</summary>
    static float Cost(float way, (Vector2 Way, float Room)[] dangers) => MathF.Abs(way) + dangers.Sum(it =>
        (MathF.Abs(it.Way.X - way) < it.Room ? 20 : 0) + (it.Way.Y < Near && it.Way.X * way > 0 && MathF.Abs(it.Way.X) < MathF.Abs(way) ? 50 : 0));
}
