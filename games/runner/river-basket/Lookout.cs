namespace Kelmo.Games.NascimentoDeMoises2;

/// <summary>For the hand that helps, and for the fair player: which way the basket can pass what comes next.</summary>
static class Lookout
{
    /// <summary>Seconds that are looked ahead, and how much room is left beside each thing.</summary>
    const float Ahead = 3.5f, Step = 0.1f, Spare = 0.3f;

    /// <summary>How far aside it is free: below 0 on the left, above it on the right; 0 while nothing is in the way.</summary>
    public static float WayAround()
    {
        if (!NM2_GameManager.instance.isPlaying) return 0;
        NM2_MoisesManager basket = NM2_MoisesManager.instance;
        Vector2 here = basket.Object.WorldPosition;
        float drift = Scenes.Find<NM2_CameraMovement>()!.speed, radius = basket.Get<CircleCollider>().Radius + Spare;
        (Vector2 At, Vector2 Room)[] dangers = [.. Scenes.FindAll<NM2_LooseLife>().Select(it => (it.Object.WorldPosition - here, HalfSize(it) + new Vector2(radius)))];

        float Bump(float goal)
        {
            for (float time = 0; time < Ahead; time += Step)
            {
                Vector2 there = new(Math.Clamp(goal, -basket.speed * time, basket.speed * time), drift * time);
                if (dangers.Any(it => MathF.Abs(it.At.X - there.X) < it.Room.X && MathF.Abs(it.At.Y - there.Y) < it.Room.Y)) return time;
            }
            return Ahead;
        }

        return Bump(0) >= Ahead ? 0 : Enumerable.Range(-12, 25).Select(i => i * 0.5f - here.X).OrderByDescending(Bump).ThenBy(MathF.Abs).First();
    }

    static Vector2 HalfSize(NM2_LooseLife thing) => thing.Object.Find<BoxCollider>() is BoxCollider box ? box.Size / 2 : new Vector2(thing.Get<CircleCollider>().Radius);
}
