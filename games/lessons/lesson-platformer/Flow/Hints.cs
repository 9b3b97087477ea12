using Gameplay;
using PlayerScripts;
using Projectile;

namespace Kelmo.Games.LessonPlatformer;

/// <summary>For who can't read and hesitates: which button helps now?</summary>
sealed class Hints(PlayerCollider kiro)
{
    const float Edge = 1.5f, Knee = 0.4f, Head = 2.2f, Jump = 3.4f, DropNear = 5;

    static readonly LayerMask ground = LayerMask.Of(Layers.Ground);

    /// <summary>One hand, asked from top to bottom.</summary>
    public static PressHere Of(PlayerCollider kiro, SteerCross cross, SceneObject jump, SceneObject attack, SceneObject defend)
    {
        var hints = new Hints(kiro);
        SceneObject back = new("Back", at: SteerCross.ArrowAt(-Vector2.UnitX)), on = new("On", at: SteerCross.ArrowAt(Vector2.UnitX));
        cross.Object.Add([back, on]);
        var help = new PressHere(patience: 3.5f, first: 1.5f);
        help.Add(defend, () => hints.NeedsShield, patience: 0.3f, besides: true);
        help.Add(attack, () => hints.SeesCloud, patience: 1.5f, besides: true);
        help.Add(back, () => hints.NeedsToGoBack, () => cross.Way.X < 0, patience: 1, besides: true);
        help.Add(jump, () => hints.NeedsJump, patience: 1.5f, besides: true);
        help.Add(on, () => hints.CanHelp, () => cross.Way.X > 0);
        return help;
    }

    Vector2 At => kiro.Object.WorldPosition;

    Guide Guide => kiro.Journey.Guide;

    bool CanHelp => kiro is { gameStarted: true, isDead: false, grounded: true };

    bool NeedsShield => CanHelp && kiro.HasShield
        && Scenes.FindAll<ProjectileScript>().Any(it => it.damagesPlayer && Vector2.Distance(it.Object.WorldPosition, At) < DropNear);

    bool SeesCloud => CanHelp && kiro.SeesCloud(kiro.isFlipped ? -1 : 1);

    /// <summary>He stands, or runs against a wall: what helps him over it, or opens it, lies behind him.</summary>
    bool NeedsToGoBack => CanHelp && LeadsBack && (!kiro.isMoving || IsBlocked(Knee));

    /// <summary>Before a gap, a wall or a danger, or below a board that leads up.</summary>
    bool NeedsJump => CanHelp && !LeadsBack && (LeadsUp || Guide.JumpsHere(At) || Colliders.Ray(At + new Vector2(Edge, Knee), -Vector2.UnitY, 1, ground) is null || IsBlocked(Knee) || IsBeforeDanger);

    /// <summary>What hangs on a thread goes up again, and who is helped stops before it by himself.</summary>
    bool IsBeforeDanger => Colliders.InBox(At + new Vector2(Edge, 1), new Vector2(2 * Edge, 1.6f))
        .Any(it => it.Object.Find<Trap>() is not null && !(PlayerMovement.IsHelped && it.Object.Find<SpiderTrap>() is not null));

    /// <summary>With keys one has to go there first.</summary>
    bool LeadsUp => Input.IsByFinger && Guide.LeadsUp(At);

    bool LeadsBack => Guide.LeadsBack(At) || IsWallTooHigh;

    /// <summary>Unless he can jump onto something right above.</summary>
    bool IsWallTooHigh => !LeadsUp && IsBlocked(Knee) && IsBlocked(Jump) && Colliders.Ray(At + new Vector2(0, Head), Vector2.UnitY, Jump - Head, ground) is null;

    bool IsBlocked(float high) => Colliders.Ray(At + new Vector2(0, high), Vector2.UnitX, Edge, ground) is not null;
}
