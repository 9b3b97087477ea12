namespace Kelmo.Games.NascimentoDeMoises1;

/// <summary>When to jump, for the hand that helps and for the fair player.</summary>
static class Lookout
{
    /// <summary>So far ahead is an animal that a jump from here leads over.</summary>
    const float Near = 5.8f;

    /// <summary>So far before it she stops: it needs a while to come near.</summary>
    const float Respect = 2.2f;

    /// <summary>Under a stork, and right behind an animal, nobody is done with it yet.</summary>
    const float Clear = 0.9f;

    /// <summary>What sits within this distance is in the way of a whole jump.</summary>
    const float Leap = 8.2f;

    /// <summary>An animal on the ground is before her, whether she runs or stands, and no stork above the jump over it.</summary>
    public static bool IsNear => Next is not null;

    public static bool IsClose => Next?.Distance < Respect;

    /// <summary>Over the next animal: as far as she can, or only just, if another one waits where she would come down.</summary>
    public static Crossing? Crossing => Next is not NM_EnemyBehaviour next ? null
        : Ahead.Any(it => it != next && it.Distance < Leap) ? Generics.Crossing.Until(() => !next.Alive() || next.Distance < -Clear)
        : Generics.Crossing.ToTheEnd;

    static NM_EnemyBehaviour? Next => Ahead.MinBy(it => it.Distance) is { IsHigh: false, Distance: < Near } next ? next : null;

    static IEnumerable<NM_EnemyBehaviour> Ahead =>
        Scenes.FindAll<NM_EnemyBehaviour>().Where(it => !it.HasHit && it.Distance > (it.IsHigh ? -Clear : 0));

    /// <summary>Seconds until she would run into something on the ground; nothing while a jump would hit a stork.</summary>
    public static float? Jump
    {
        get
        {
            if (Scenes.Find<NM_PlayerMovement>() is not { Pace: > 0 } miriam) return null;
            NM_EnemyBehaviour[] ahead = [.. Scenes.FindAll<NM_EnemyBehaviour>().Where(it => it.Distance > 0 && !it.HasHit).OrderBy(it => it.Distance)];
            return ahead is [{ IsHigh: false } next, ..] && !ahead.Any(it => it.IsHigh && it.Distance < 3) ? next.Distance / miriam.speed : null;
        }
    }
}
