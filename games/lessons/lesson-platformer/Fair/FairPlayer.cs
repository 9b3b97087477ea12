using EnemyScripts;
using Gameplay;
using PlayerScripts;

namespace Kelmo.Games.LessonPlatformer;

/// <summary>Goes the quickest way from lamp to lamp, throws light at every cloud that he sees, and waits until nothing is in the way.</summary>
sealed class FairPlayer : IFairPlayer
{
    const float SeesClouds = 13, Patience = 4, Ahead = 0.9f, Close = 1.25f, Margin = 0.1f;

    readonly Dictionary<Trap, (Vector2 Place, Vector2 Speed, double Time)> dangers = [];
    PlayerCollider? kiro;
    Journey journey = null!;
    Leg? leg;
    bool isInAir, throws;
    double waitsSince = -1;

    public void Play(IHand hand)
    {
        if (!kiro.Alive())
        {
            kiro = Scenes.Find<PlayerCollider>();
            journey = Scenes.Find<Journey>()!;
            (leg, isInAir) = (null, false);
            dangers.Clear();
        }
        if (kiro is not { gameStarted: true, isDead: false } || Scenes.Find("Input") is not { IsActive: true }) hand.Keep();
        else
        {
            Watch();
            hand.Keep(Steer(kiro));
        }
    }

    Key[] Steer(PlayerCollider kiro)
    {
        Vector2 at = kiro.Object.WorldPosition;
        if (isInAir)
        {
            isInAir = !kiro.grounded || kiro.Get<Body>().Velocity.Y > 1;
            if (isInAir && leg is Leg flying) return MathF.Abs(at.X - flying.From.X - 0.5f) < flying.Far ? [Way(flying)] : [];
            leg = null;
        }
        if (!kiro.grounded) return [];
        if (SeesCloud(at)) return (throws = !throws) ? [Key.X] : [];
        if (Comes(at) is float far) return far < 2.4f ? [Key.Space] : [];
        if (leg is null || HasPassed(leg.Value, at.X)) leg = Next(at);
        if (leg is not Leg now) return [];
        if (now.Far == 0) return IsFree(at, now, 0) ? [Way(now)] : [];
        float off = at.X - now.From.X - 0.5f;
        if (MathF.Abs(off) > Margin) return [off > 0 ? Key.Left : Key.Right];
        if (!IsFree(at, now, now.Up)) return [];
        isInAir = true;
        return now.Up == Flight.Jump ? [Way(now), Key.Space] : [Way(now)];
    }

    static Key Way(Leg leg) => leg.Way > 0 ? Key.Right : Key.Left;

    static bool HasPassed(Leg leg, float x) => leg.Far == 0 && (x - leg.To.X - 0.5f) * leg.Way >= -0.05f;

    /// <summary>First to the lever of a stretch that has one, then to the next stretch.</summary>
    Leg? Next(Vector2 at)
    {
        LevelMap map = journey.Course.Map;
        Part part = journey.PartAt(at.X);
        int end = journey.Course.Parts.FirstOrDefault(it => it.From > part.From)?.From + 1 ?? map.Width - 2;
        SceneObject? lever = Scenes.FindAll<WhenTouched>().Select(it => it.Object).FirstOrDefault(it => it.Name == "Lever" && it.X > part.From && it.X < end && !it.Find<Image>()!.Flip);
        int door = lever is null ? -1 : map.Signs.First(it => it.Sign == 'D' && it.X > part.From).X;
        var finder = new WayFinder(map, new Flight(map, x => x == door));
        var from = (X: (int)MathF.Floor(at.X), Y: (int)MathF.Round(at.Y));
        foreach (var (side, down) in new[] { (0, 0), (1, 0), (-1, 0), (0, 1), (0, -1), (0, 2) })          // on an edge, or on a board that has moved
            if (finder.CanStand(from.X + side, from.Y - down))
            {
                from = (from.X + side, from.Y - down);
                break;
            }
        return finder.First(from, it => lever is null ? it.X >= end : it.X == (int)lever.X && it.Y == (int)lever.Y);
    }

    static bool SeesCloud(Vector2 at) => Scenes.FindAll<EnemyCollider>().Any(it => it.Object.X > at.X && it.Object.X < at.X + SeesClouds && MathF.Abs(it.Object.Y - at.Y) < 1
        && Colliders.Ray(at + new Vector2(0, 0.95f), Vector2.UnitX, SeesClouds, LayerMask.Of(Layers.Ground, Layers.Helper)) is { Collider.Object.Layer: Layers.Helper });

    void Watch()
    {
        foreach (Trap it in Scenes.FindAll<Trap>().Where(it => it.Object.Name != "Prickles"))
        {
            Vector2 place = it.Object.WorldPosition;
            Vector2 speed = dangers.TryGetValue(it, out var before) && Time.Now - before.Time is > 0 and < 0.1 and var passed ? (place - before.Place) / (float)passed : default;
            dangers[it] = (place, speed.Length() > 10 ? default : speed, Time.Now);
        }
    }

    /// <summary>How far away is what rolls towards him.</summary>
    float? Comes(Vector2 at)
    {
        foreach (var (it, (place, speed, _)) in dangers)
            if (it.Alive() && it.Object.IsActive && speed.X < -4 && place.X > at.X && place.X < at.X + 5 && MathF.Abs(place.Y - at.Y) < 1.5f) return place.X - at.X;
        return null;
    }

    /// <summary>Looks a moment ahead. Who has waited for long goes on all the same.</summary>
    bool IsFree(Vector2 at, Leg leg, float up)
    {
        bool isFree = true;
        float far = leg.Far == 0 ? 2 : leg.Far;
        for (float t = 0; t < Ahead && isFree; t += 0.06f)
        {
            float x = at.X + leg.Way * MathF.Min(7.5f * t, far), y = MathF.Max(MathF.Min(at.Y, leg.To.Y), at.Y + up * t - 19.3f * t * t) + 0.95f;
            if (up == 0) y = at.Y + 0.95f;
            foreach (var (it, (place, speed, _)) in dangers)
                if (it.Alive() && it.Object.IsActive && MathF.Abs(place.X + speed.X * t - x) < Close && MathF.Abs(place.Y + speed.Y * t - y) < Close + 0.3f) isFree = false;
        }
        if (isFree) waitsSince = -1;
        else if (waitsSince < 0) waitsSince = Time.Now;
        return isFree || Time.Now - waitsSince > Patience;
    }
}
