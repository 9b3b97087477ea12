namespace Kelmo.Games.NascimentoDeMoises2;

/// <summary>For the hand that helps, and for the fair player: which way the basket can pass what comes next.</summary>
static class Lookout
{
    /// <summary>
    /// Seconds until what is in the way has to be passed; so far ahead one looks to find the better side; and the room that is left beside
    /// each thing.
    /// </summary>
    const float Near = 3.5f, Ahead = 6, Step = 0.1f, Spare = 0.3f;

    /// <summary>
    /// How far aside it is free: below 0 on the left, above it on the right; 0 while nothing is in the way. The first stroke leads to a lotus.
    /// </summary>
    public static float WayAround()
    {
        if (!NM2_GameManager.instance.isPlaying) return 0;
        if (!NM2_UIController.instance.Move.IsMade) return 1;
        NM2_MoisesManager basket = NM2_MoisesManager.instance;
        Vector2 here = basket.Object.WorldPosition;
        float drift = Scenes.Find<NM2_CameraMovement>()!.speed, radius = basket.Get<CircleCollider>().Radius + Spare;
        (Vector2 At, Vector2 Room)[] dangers =
            [.. Scenes.FindAll<NM2_LooseLife>().Select(it => (it.Object.WorldPosition - here, HalfSize(it) + new Vector2(radius)))];

        // Seconds until the next bump, less those until it is free of what it touches now: meanwhile it doesn't drift.
        float Free(float goal)
        {
            float touched = 0;
            for (float time = 0; time < Ahead; time += Step)
            {
                Vector2 there = new(Math.Clamp(goal, -basket.speed * time, basket.speed * time), drift * (time - touched));
                if (!dangers.Any(it => MathF.Abs(it.At.X - there.X) < it.Room.X && MathF.Abs(it.At.Y - there.Y) < it.Room.Y)) continue;
                if (touched < time) return time - touched;
                touched += Step;
            }
            return Ahead - touched;
        }

        bool IsOpen(float goal) => goal < 0 ? basket.canLeft : basket.canRigth;

        return Free(0) >= Near ? 0 : Enumerable.Range(-12, 25).Select(i => i * 0.5f - here.X).Where(IsOpen).OrderByDescending(Free).ThenBy(MathF.Abs).FirstOrDefault();
    }

    static Vector2 HalfSize(NM2_LooseLife thing) =>
        thing.Object.Find<BoxCollider>() is BoxCollider box ? box.Size / 2 : new Vector2(thing.Get<CircleCollider>().Radius);
}
