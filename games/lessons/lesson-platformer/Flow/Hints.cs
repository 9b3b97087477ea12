using Engine.Physics;
using Gameplay;
using PlayerScripts;
using Projectile;

namespace Kelmo.Games.LessonPlatformer;

/// <summary>For who can't read and hesitates: a hand on the button that helps now.</summary>
sealed class Hints(PlayerCollider kiro, Func<Guide> guide)
{
    const float Edge = 1.5f, Knee = 0.4f, Head = 2.2f, Jump = 3.4f, Throw = 12, DropNear = 5;

    static readonly Vector2 chest = new(0, 0.95f);

    static readonly LayerMask ground = LayerMask.Of(Layers.Ground), firm = LayerMask.Of(Layers.Ground, Layers.Helper);

    double pushedAt = double.MinValue;

    public static SceneObject Of(PlayerCollider kiro, Func<Guide> guide, SceneObject cross, SceneObject jump, SceneObject attack, SceneObject defend)
    {
        var hints = new Hints(kiro, guide);
        var back = new SceneObject("Back", at: SteerCross.ArrowAt(-Vector2.UnitX));
        cross.Add(back);
        return new SceneObject("Help")
        {
            new PressHere(patience: 0.3f) { { defend, () => hints.NeedsShield } },
            new SceneObject("Way on") { new PressHere(patience: 1.5f) { { attack, () => hints.NeedsLight }, { jump, () => hints.NeedsJump } } },
            new SceneObject("Way back") { new PressHere(patience: 1) { { back, () => hints.PushesInVain, () => !hints.PushesInVain } } },
            Arrows.HowTo(cross, () => hints.Way, patience: 3.5f, Vector2.UnitX, -Vector2.UnitX),
            new SceneObject("Great light") { new PressHere(patience: 0.8f) { { attack, () => hints.CanGather } } },
        };
    }

    Vector2 At => kiro.Object.WorldPosition;

    bool CanHelp => kiro is { gameStarted: true, isDead: false, grounded: true };

    /// <summary>Where a held button gathers a great light a hand holds it before the first clouds, until he has thrown one.</summary>
    bool CanGather => kiro is { hasSpecial: true, HasThrownGreat: false } && SeesCloud;

    bool NeedsShield => CanHelp && kiro.HasShield
        && Scenes.FindAll<ProjectileScript>().Any(it => it.damagesPlayer && Vector2.Distance(it.Object.WorldPosition, At) < DropNear);

    bool NeedsLight => !CanGather && SeesCloud;

    bool SeesCloud => CanHelp && Colliders.Ray(At + chest, kiro.isFlipped ? -Vector2.UnitX : Vector2.UnitX, Throw, firm) is { Collider.Object.Layer: Layers.Helper };

    /// <summary>Before a gap, a wall or a danger, or below a board that leads up.</summary>
    bool NeedsJump => CanHelp && !LeadsBack && (LeadsUp || guide().JumpsHere(kiro.Get<BoxCollider>()) || Colliders.Ray(At + new Vector2(Edge, Knee), -Vector2.UnitY, 1, ground) is null || IsBlocked(Knee) || IsBeforeDanger);

    /// <summary>What hangs on a thread goes up again, and who has only a mouse stops before it by himself.</summary>
    bool IsBeforeDanger => Colliders.InBox(At + new Vector2(Edge, 1), new Vector2(2 * Edge, 1.6f))
        .Any(it => it.Object.Find<Trap>() is not null && (kiro.Lookout is null || it.Object.Find<SpiderTrap>() is null));

    bool LeadsUp => guide().LeadsUp(kiro.Get<BoxCollider>());

    bool LeadsBack => guide().LeadsBack(kiro.Get<BoxCollider>()) || IsWallTooHigh;

    /// <summary>What helps him over it, or opens it, lies behind him: unless he can jump onto something right above.</summary>
    bool IsWallTooHigh => !LeadsUp && IsBlocked(Knee) && IsBlocked(Jump) && Colliders.Ray(At + new Vector2(0, Head), Vector2.UnitY, Jump - Head, ground) is null;

    /// <summary>Who runs at such a wall again and again never rests so long that the usual hand comes.</summary>
    bool PushesInVain
    {
        get
        {
            const float Again = 3;
            if (!CanHelp || kiro.horizontalAxis < 0 || !LeadsBack) return false;
            if (kiro.horizontalAxis > 0) pushedAt = Time.Now;
            return Time.Now - pushedAt < Again;
        }
    }

    Vector2 Way => !kiro.gameStarted || SeesCloud || NeedsJump ? default : LeadsBack ? -Vector2.UnitX : Vector2.UnitX;

    bool IsBlocked(float high) => Colliders.Ray(At + new Vector2(0, high), Vector2.UnitX, Edge, ground) is not null;
}
