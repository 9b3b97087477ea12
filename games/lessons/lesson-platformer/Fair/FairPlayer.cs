using Classes;
using EnemyScripts;
using Managers;
using Npc;
using PlayerScripts;

namespace Kelmo.Games.LessonPlatformer;

/// <summary>Goes the quickest way from lamp to lamp, throws light at every cloud that he sees, and waits or jumps when something comes.</summary>
sealed class FairPlayer : IFairPlayer
{
    const float SeesClouds = 13, Patience = 6, Margin = 0.1f, Thinks = 0.45f;

    static readonly Vector2 middle = new(0, 60);

    PlayerCollider? kiro;
    Journey journey = null!;
    Leg? leg;
    bool isInAir, throws, hasFallen, comesBack;
    int falls;
    double waitsSince = -1, looksAgainAt, leaptAt;

    Guide Guide => journey.Guide;

    bool IsPatient => waitsSince < 0 || Time.Now - waitsSince < Patience;

    public void Play(IHand hand)
    {
        if (!kiro.Alive())
        {
            kiro = Scenes.Find<PlayerCollider>();
            journey = Scenes.Find<Journey>()!;
            (leg, isInAir) = (null, false);
        }
        ThinkAfterFall();
        if (Listens(hand)) (leg, isInAir) = (null, false);
        else if (kiro is { gameStarted: true, isDead: false } && Scenes.Find("Input") is { IsActive: true })
        {
            if (hand.HasKeys) hand.Keep(Steer(kiro));
            else DoOneThing(hand, kiro);
        }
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
        if (isInAir)
        {
            isInAir = !kiro.grounded || speed.Y > 1 || Time.Now - leaptAt < (leg?.Up == Flight.Fling ? 0.35 : 0.1);
            if (isInAir && leg is Leg flying) return (at.X - flying.Start) * flying.Way < flying.Far ? [Way(flying.Way)] : [];
            leg = null;
        }
        if (!kiro.grounded) return [];
        Flight flight = Guide.FlightFrom(at);
        if (Cloud(at) is int side && (!IsPatient || IsSafe(flight, at, 0, 0, 0)))     // else he holds his shield for ever, close to a cloud
        {
            if (kiro.isFlipped != side < 0) return [Way(side)];
            throws = !throws && MathF.Abs(speed.X) < 0.1f;            // who throws runs on for a moment, perhaps into the water
            return throws ? [Key.X] : [];
        }
        if (leg is not Leg old || (old.Far == 0 && (at.X - old.To.X - 0.5f) * old.Way >= -0.05f)) leg = Time.Now < looksAgainAt ? null : Guide.Next(at);
        if (leg is not Leg now)
        {
            if (Time.Now >= looksAgainAt) looksAgainAt = Time.Now + 0.5;
            return [];
        }
        if (now.Far == 0)
        {
            if (!IsPatient || IsSafe(flight, at, 0, now.Way, 1.5f)) return Go(now.Way);
        }
        else
        {
            float off = at.X - now.From.X - 0.5f;
            if (MathF.Abs(off) > Margin) return [Way(off > 0 ? -1 : 1)];           // still waiting, if he was
            bool arrives = now.Up == Flight.Fling || (flight.From(at, now.Up, now.Way, now.Far) is var (end, _) && MathF.Abs(end.X - now.To.X - 0.5f) < 0.8f);
            bool isFlung = now.Up == Flight.Fling;
            if (arrives && (!IsPatient || isFlung || IsSafe(flight, at, now.Up, now.Way, now.Far))) return Leap(isFlung ? now : now with { Start = at.X });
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

    /// <summary>With a mouse: runs to where a jump begins, or until something comes, and taps the button that leads on from there.</summary>
    void DoOneThing(IHand hand, PlayerCollider kiro)
    {
        const float Before = -0.4f, Beyond = 0.9f, Turns = 0.7f, Sees = 3.5f;   // he may stand with half a foot over the edge
        Vector2 at = kiro.Object.WorldPosition;
        if (!kiro.grounded)
        {
            bool isFlung = leg is { Up: Flight.Fling } flying && (at.X - flying.Start) * flying.Way < flying.Far;
            hand.Keep(isFlung ? [Way(leg!.Value.Way)] : []);
            return;
        }
        Flight flight = Guide.FlightFrom(at);
        bool runsOn = leg is { Far: 0 } run && (run.To.X + 0.5f - at.X) * run.Way is > 0.05f and < 2 && MathF.Abs(at.Y - run.To.Y) < 1;
        if (!runsOn) leg = Guide.Next(at);                            // else who turns for a jump at the border of two places comes back before it
        int way = leg?.Way ?? 1;
        float off = leg is { Up: Flight.Jump } jump ? (at.X - jump.From.X - 0.5f) * way : 0;
        comesBack = off > (comesBack ? Beyond - Turns : Beyond);              // and turns round there, which takes him on a little
        if (Cloud(at) is int side)
        {
            hand.Keep();
            hand.Press(kiro.isFlipped == side < 0 ? Key.X : Way(side));
        }
        else if (leg is null || Time.Now < looksAgainAt) hand.Keep();
        else if (leg is { Up: not Flight.Jump } || off < Before || comesBack)
        {
            if (comesBack) way = -way;
            if (IsSafe(flight, at, 0, way, Sees)) hand.Keep(Way(way));
            else Jump();
        }
        else Jump();

        void Jump()
        {
            hand.Keep();
            hand.Press(kiro.isFlipped == way < 0 ? Key.Space : Way(way));
        }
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

    /// <summary>He may have to stand there for a moment.</summary>
    bool IsSafe(Flight flight, Vector2 at, float up, int way, float far) => journey.Dangers.IsFree(flight, at, up, way, far, rests: 0.35f);

    static Key Way(int way) => way > 0 ? Key.Right : Key.Left;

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
