using EnemyScripts;
using Gameplay;
using Projectile;
using Scenario;

namespace Kelmo.Games.LessonPlatformer;

/// <summary>What flies, rolls, hangs or stands in Kiro's way, and where it will be in a moment.</summary>
sealed class Dangers(LevelMap map, SceneObject kiro)
{
    const float Near = 16, High = 24;

    /// <summary>So much later he may be off the ground.</summary>
    const float Late = 0.07f;

    /// <summary>Half of Kiro and half of a danger, with some room.</summary>
    static readonly Vector2 room = new(0.97f, 1.47f);

    readonly List<(Component It, Vector2 Middle)> known = [];
    double seenAt = -1;

    /// <summary>Something is near on that side, wherever it goes, or prickles stand there.</summary>
    public bool IsAhead(Vector2 soles, int side)
    {
        const float Far = 5, High = 4;
        const int Prickles = 4;
        foreach (var (it, _) in Seen())
            if ((it.Object.WorldPosition.X - soles.X) * side is > -1 and < Far && MathF.Abs(it.Object.WorldPosition.Y - soles.Y) < High) return true;
        return Enumerable.Range(0, Prickles + 1).Any(far => map[(int)MathF.Floor(soles.X) + side * far, (int)MathF.Round(soles.Y)] == '&');
    }

    /// <summary>Neither the way nor a moment after it meets anything, and it doesn't end in the water.</summary>
    /// <param name="up">0 for who runs.</param>
    /// <param name="rests">Seconds after it. Who has only a mouse is left alone on the ground.</param>
    public bool IsFree(Flight flight, Vector2 at, float up, int way, float far, float rests = 0)
    {
        float time = 0;
        Vector2 last = at;
        if (up == 0 && far > 0)
            for (float gone = 0; gone < far; gone += Flight.Speed * Flight.Step, time += Flight.Step)
            {
                last = at + new Vector2(way * gone, 0);
                if (Hit(last, time)) return false;
            }
        else if (up > 0)
        {
            bool hasLanded = false;
            foreach (var (place, stands) in flight.Path(at, up, way, far))
            {
                bool falls = place.Y < last.Y;
                (last, hasLanded) = (place, stands);
                time += Flight.Step;
                if ((falls && IsAmongPrickles(place)) || Hit(place, time) || Hit(place, time + Late)) return false;
            }
            if (!hasLanded || !flight.IsFirm(last)) return false;
        }
        for (float after = 0; after < rests; after += 2 * Flight.Step)
            if (Hit(last, time + after)) return false;
        return true;
    }

    public bool IsAmongPrickles(Vector2 soles)
    {
        const float High = 0.6f, Half = 0.5f;
        int y = (int)MathF.Floor(soles.Y);
        return soles.Y - y < High && (map[(int)MathF.Floor(soles.X - Half), y] == '&' || map[(int)MathF.Floor(soles.X + Half), y] == '&');
    }

    bool Hit(Vector2 soles, float inSeconds)
    {
        foreach (var (it, middle) in Seen())
        {
            Vector2 apart = Vector2.Abs(PlaceOf(it, inSeconds) + middle - soles - new Vector2(0, 0.95f));
            if (apart.X < room.X && apart.Y < room.Y) return true;
        }
        return false;
    }

    /// <summary>Looks around once in a frame.</summary>
    List<(Component It, Vector2 Middle)> Seen()
    {
        if (Time.Now == seenAt) return known;
        seenAt = Time.Now;
        known.Clear();
        foreach (Collider near in Colliders.InBox(kiro.WorldPosition, new(2 * Near, High)))
        {
            SceneObject it = near.Object;
            if (it.Find<Trap>() is Trap trap && it.Name != "Prickles") known.Add(((Component?)it.Find<PropsMovement>() ?? it.Find<SpiderTrap>() ?? (Component)trap, default));
            else if (it.Find<EnemyCollider>() is EnemyCollider helper) known.Add((helper, new(0, 0.6f)));
            else if (it.Find<ProjectileScript>() is { damagesPlayer: true } drop) known.Add((drop, default));
        }
        return known;
    }

    static Vector2 PlaceOf(Component it, float inSeconds) => it switch
    {
        PropsMovement flyer => it.Object.WorldPosition with { X = flyer.PlaceIn(inSeconds) },
        SpiderTrap hanging => it.Object.WorldPosition with { Y = hanging.HeightIn(inSeconds) },
        ProjectileScript drop => it.Object.WorldPosition + drop.Speed * inSeconds,
        EnemyCollider helper => it.Object.WorldPosition + new Vector2(helper.Get<Body>().Velocity.X * inSeconds, 0),
        _ => it.Object.WorldPosition,
    };
}
