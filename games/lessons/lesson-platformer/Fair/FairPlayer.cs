using Classes;
using EnemyScripts;
using Gameplay;
using Managers;
using Npc;
using PlayerScripts;

namespace Kelmo.Games.LessonPlatformer;

/// <summary>Goes the quickest way from lamp to lamp, throws light at every cloud that he sees, and waits or jumps when something comes.</summary>
sealed class FairPlayer : IFairPlayer
{
    const float SeesClouds = 13, Patience = 6, Margin = 0.1f, StandsAfterwards = 0.35f, Thinks = 0.45f;

    static readonly Vector2 middle = new(0, 60);

    readonly Dangers dangers = new();
    PlayerCollider? kiro;
    Journey journey = null!;
    FloatingPlataform[] boards = [];
    Leg? leg;
    bool isInAir, throws, hasFallen;
    int falls;
    double waitsSince = -1, looksAgainAt, leaptAt;

    public void Play(IHand hand)
    {
        if (!kiro.Alive())
        {
            kiro = Scenes.Find<PlayerCollider>();
            journey = Scenes.Find<Journey>()!;
            boards = [.. Scenes.FindAll<FloatingPlataform>()];
            (leg, isInAir) = (null, false);
        }
        ThinkAfterFall();
        if (Listens(hand)) (leg, isInAir) = (null, false);
        else if (kiro is { gameStarted: true, isDead: false } && Scenes.Find("Input") is { IsActive: true }) hand.Keep(Steer(kiro));
        else
        {
            (leg, isInAir) = (null, false);
            hand.Keep();
        }
    }

    /// <summary>A little longer each time: else he meets a board that moves at the same wrong moment for ever.</summary>
    void ThinkAfterFall()
    {
        bool isGone = kiro is { isDead: true };
        if (hasFallen && !isGone) looksAgainAt = Time.Now + Thinks * (++falls % 7);
        hasFallen = isGone;
    }

    /// <summary>Hears what is said, and gives the right answer.</summary>
    static bool Listens(IHand hand)
    {
        bool isTold = Scenes.Find<DialogueScript>() is { currentPhase: not DialogueScript.DialoguePhase.Done };
        if (!isTold && NpcDialogue.instance is not { dialogueStarted: true }) return false;
        hand.Keep();
        if (isTold || NpcDialogue.instance is { isAnswering: false, canSkipSentence: true }) hand.Tap(middle);
        else if (NpcDialogue.instance!.Right is AnswerButton right && hand.CanTap(right.Card)) hand.Tap(right.Card);
        return true;
    }

    Key[] Steer(PlayerCollider kiro)
    {
        Vector2 at = kiro.Object.WorldPosition, speed = kiro.Get<Body>().Velocity;
        dangers.Watch(at);
        if (isInAir)
        {
            isInAir = !kiro.grounded || speed.Y > 1 || Time.Now - leaptAt < (leg?.Up == Flight.Fling ? 0.35 : 0.1);
            if (isInAir && leg is Leg flying) return (at.X - flying.Start) * flying.Way < flying.Far ? [Way(flying.Way)] : [];
            leg = null;
        }
        if (!kiro.grounded) return [];
        var flight = new Flight(journey.Course.Map, Shut(at).Contains, boards);
        if (Cloud(at) is int side && IsSafe(flight, at, 0, 0, 0))
        {
            if (kiro.isFlipped != side < 0) return [Way(side)];
            throws = !throws && MathF.Abs(speed.X) < 0.1f;            // who throws runs on for a moment, perhaps into the water
            return throws ? [Key.X] : [];
        }
        if (leg is not Leg old || (old.Far == 0 && (at.X - old.To.X - 0.5f) * old.Way >= -0.05f)) leg = Time.Now < looksAgainAt ? null : Next(at);
        if (leg is not Leg now)
        {
            if (Time.Now >= looksAgainAt) looksAgainAt = Time.Now + 0.5;
            return [];
        }
        bool isPatient = waitsSince < 0 || Time.Now - waitsSince < Patience;
        if (now.Far == 0)
        {
            if (!isPatient || IsSafe(flight, at, 0, now.Way, 1.5f)) return Go(now.Way);
        }
        else
        {
            float off = at.X - now.From.X - 0.5f;
            if (MathF.Abs(off) > Margin) return [Way(off > 0 ? -1 : 1)];           // still waiting, if he was
            bool arrives = now.Up == Flight.Fling || (flight.From(at, now.Up, now.Way, now.Far) is var (end, _) && MathF.Abs(end.X - now.To.X - 0.5f) < 0.8f);
            bool isFlung = now.Up == Flight.Fling;
            if (arrives && (!isPatient || isFlung || IsSafe(flight, at, now.Up, now.Way, now.Far))) return Leap(isFlung ? now : now with { Start = at.X });
        }
        if (waitsSince < 0) waitsSince = Time.Now;
        for (float far = 7; now.Far == 0 && far > 2; far--)
            if (IsSafe(flight, at, Flight.Jump, now.Way, far)) return Leap(now with { Start = at.X, Far = far, Up = Flight.Jump });
        if (IsSafe(flight, at, 0, 0, 0)) return [];
        if (kiro.HasShield) return [Key.Down];
        foreach (var (way, far, up) in new (int, float, float)[] { (0, 0, Flight.Jump), (-1, 2, 0), (-1, 4, Flight.Jump), (1, 4, Flight.Jump) })
            if (IsSafe(flight, at, up, way, far)) return up == 0 ? [Way(way)] : Leap(now with { Start = at.X, Way = way, Far = far, Up = up });
        return [Way(now.Way)];
    }

    Key[] Go(int way)
    {
        waitsSince = -1;
        return [Way(way)];
    }

    Key[] Leap(Leg to)
    {
        (leg, isInAir, waitsSince, leaptAt) = (to, true, -1, Time.Now);
        return to.Up == Flight.Jump ? to.Way == 0 ? [Key.Space] : [Way(to.Way), Key.Space] : [Way(to.Way)];
    }

    static Key Way(int way) => way > 0 ? Key.Right : Key.Left;

    /// <summary>Neither the way nor a moment after it meets anything, and it doesn't end in the water.</summary>
    bool IsSafe(Flight flight, Vector2 at, float up, int way, float far)
    {
        float time = 0;
        Vector2 last = at;
        if (up == 0 && far > 0)
            for (float gone = 0; gone < far; gone += 7.5f * Flight.Step, time += Flight.Step)
            {
                last = at + new Vector2(way * gone, 0);
                if (dangers.Hit(last, time)) return false;
            }
        else if (up > 0)
        {
            bool hasLanded = false;
            foreach (var (place, stands) in flight.Path(at, up, way, far))
            {
                (last, hasLanded) = (place, stands);
                if (dangers.Hit(place, time += Flight.Step)) return false;
            }
            if (!hasLanded) return false;
        }
        for (float after = 0; after < StandsAfterwards; after += 2 * Flight.Step)
            if (dangers.Hit(last, time + after)) return false;
        return true;
    }

    /// <summary>The lever of a stretch, as long as nobody has pulled it.</summary>
    SceneObject? LeverOf(Part part, float end) => Scenes.FindAll<WhenTouched>().Select(it => it.Object)
        .FirstOrDefault(it => it.Name == "Lever" && it.X > part.From && it.X < end && !it.Find<Image>()!.Flip);

    float EndOf(Part part) => journey.Course.Parts.FirstOrDefault(it => it.From > part.From)?.From + 1 ?? journey.Course.Map.Width - 2;

    /// <summary>The columns of a shut door.</summary>
    int[] Shut(Vector2 at)
    {
        Part part = journey.PartAt(at.X);
        return LeverOf(part, EndOf(part)) is null ? [] : [journey.Course.Map.Signs.First(it => it.Sign == 'D' && it.X > part.From).X];
    }

    /// <summary>First to the lever of a stretch that has one, then to the next stretch.</summary>
    Leg? Next(Vector2 at)
    {
        LevelMap map = journey.Course.Map;
        Part part = journey.PartAt(at.X);
        float end = EndOf(part);
        SceneObject? lever = LeverOf(part, end);
        var finder = new WayFinder(map, new Flight(map, Shut(at).Contains));
        var from = (X: (int)MathF.Floor(at.X), Y: (int)MathF.Round(at.Y));
        foreach (var (side, down) in new[] { (0, 0), (1, 0), (-1, 0), (0, 1), (0, -1), (0, 2) })          // on an edge, or on a board that has moved
            if (finder.CanStand(from.X + side, from.Y - down))
            {
                from = (from.X + side, from.Y - down);
                break;
            }
        return finder.First(from, it => lever is null ? it.X >= end : it.X == (int)lever.X && it.Y == (int)lever.Y);
    }

    /// <summary>On which side light would meet somebody's cloud.</summary>
    static int? Cloud(Vector2 at)
    {
        foreach (EnemyCollider it in Scenes.FindAll<EnemyCollider>())
        {
            Vector2 to = it.Object.WorldPosition - at;
            if (MathF.Abs(to.X) > SeesClouds || MathF.Abs(to.Y) > 1) continue;
            Hit? first = Colliders.Ray(at + new Vector2(0, 0.95f), to with { Y = 0 }, SeesClouds, LayerMask.Of(Layers.Ground, Layers.Helper));
            if (first is { Collider.Object.Layer: Layers.Helper }) return MathF.Sign(to.X);
        }
        return null;
    }
}
