namespace Kelmo.Games.NascimentoDeMoises1;

/// <summary>When to jump, for the hand that helps and for the fair player.</summary>
static class Lookout
{
    /// <summary>So far ahead is an animal that a jump from here leads over.</summary>
    const float Near = 5.8f;

    /// <summary>An animal on the ground is before her, whether she runs or stands.</summary>
    public static bool IsNear => Scenes.FindAll<NM_EnemyBehaviour>().Any(it => it is { IsHigh: false, HasHit: false, Distance: > 0 and < Near });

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
