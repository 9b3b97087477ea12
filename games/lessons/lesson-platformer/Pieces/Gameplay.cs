using Managers;
using PlayerScripts;

namespace Gameplay;

/// <summary>Hurts: it sends Kiro back to his lamp, or costs him a heart.</summary>
public sealed class Trap : Component, IContactListener
{
    public bool killOnTrigger { get; init; } = true;

    public AudioClip? trapSfx { get; init; }

    public void OnContactBegin(Collider other) => Touch(other);

    /// <summary>Who stays in it when he is no longer spared is hit again.</summary>
    public void OnContactStay(Collider other)
    {
        if (!killOnTrigger) Touch(other);
    }

    void Touch(Collider other)
    {
        if (other.Object.Find<PlayerCollider>() is not { isDead: false, recentDamaged: false, IsLeftAlone: false } kiro) return;
        if (trapSfx is not null) BT_AudioHandler.instance?.PlaySfx(trapSfx);
        if (killOnTrigger) kiro.StartDeath(false);
        else kiro.StartDamage(Object);
    }
}

/// <summary>Flings Kiro up, whatever he was doing.</summary>
public sealed class Trampoline : Component, IContactListener
{
    /// <summary>Counts for one step of the physics: 1180 lift him seven places.</summary>
    public float jumpPower { get; init; } = 1180;

    public required SceneObject Look { get; init; }

    public void OnContactBegin(Collider other)
    {
        if (other.Object.Find<PlayerCollider>() is not PlayerCollider kiro) return;
        kiro.StartTrampoline(jumpPower);
        Look.StopTweens();
        Look.Animate(0.4f, t => Look.Scale = new Vector2(Look.Scale.X, Look.Scale.X * (0.6f + 0.4f * t)), Ease.OutElastic);
    }
}

/// <summary>A board that goes up and down.</summary>
public sealed class FloatingPlataform : Component
{
    float startY;
    bool goingUp = true;

    /// <summary>Offsets from where it starts.</summary>
    public float minY { get; init; } = -0.6f;
    public float maxY { get; init; } = 1.8f;

    /// <summary>Counts for one step of the physics.</summary>
    public float velocity { get; set; } = 75;

    /// <summary>How high it will be then.</summary>
    public float HeightIn(float seconds)
    {
        float to = Object.Y + velocity * Clock.PhysicsSeconds * seconds, high = startY + maxY, low = startY + minY;
        return to > high ? 2 * high - to : to < low ? 2 * low - to : to;
    }

    protected override void OnCreated() => startY = Object.Y;

    protected override void OnPhysicsStep()
    {
        if (goingUp ? Object.Y >= startY + maxY : Object.Y <= startY + minY) (goingUp, velocity) = (!goingUp, -velocity);
        Object.Y += velocity * Clock.PhysicsSeconds * Clock.PhysicsSeconds;
    }
}

/// <summary>Lies on a board that moves, and goes up and down with it.</summary>
public sealed class Rides(SceneObject board, float above) : Component
{
    protected override void OnPhysicsStep() => Object.Y = board.Y + above;
}

/// <summary>Hangs on a thread, comes down, rests and goes up again.</summary>
public sealed class SpiderTrap : Component
{
    Vector2 startPos;
    bool movingDown = true;
    double waitTimeStamp;

    public float minWaitCooldown { get; init; } = 0.9f;
    public float maxWaitCooldown { get; init; } = 0.9f;
    public float upMoveSpeed { get; init; } = 4;
    public float downMoveSpeed { get; init; } = -6;

    /// <summary>How far down, below 0.</summary>
    public required float targetPos { get; init; }

    /// <summary>How high it will be then: it rests at its ends.</summary>
    public float HeightIn(float seconds)
    {
        float moves = MathF.Max(0, seconds - MathF.Max(0, (float)(waitTimeStamp - Time.Now)));
        return Math.Clamp(Object.Y + moves * (movingDown ? downMoveSpeed : upMoveSpeed), startPos.Y + targetPos, startPos.Y);
    }

    protected override void OnCreated() => startPos = Object.Position;

    protected override void OnPhysicsStep()
    {
        if (Time.Now < waitTimeStamp) return;
        Object.Y += (movingDown ? downMoveSpeed : upMoveSpeed) * Clock.PhysicsSeconds;
        if (movingDown ? Object.Y > startPos.Y + targetPos : Object.Y < startPos.Y) return;
        movingDown = !movingDown;
        waitTimeStamp = Time.Now + Chance.Between(minWaitCooldown, maxWaitCooldown);
    }
}

/// <summary>
/// Bears only Kiro, and only while his soles are above it: one jumps up through it. Helpers fall through.
/// </summary>
public sealed class ThinBoard(BoxCollider board) : Component
{
    /// <summary>So far below its top his soles may be.</summary>
    const float Tolerance = 0.3f;

    const float Near = 3;

    PlayerCollider? kiro;

    protected override void OnPhysicsStep()
    {
        if (!kiro.Alive()) kiro = Scenes.Find<PlayerCollider>();
        if (kiro is null || MathF.Abs(kiro.Object.X - Object.X) > board.Size.X / 2 + Near) return;
        if (!kiro.isDead) CatchAtEnd(kiro);
        bool bears = kiro.Object.Y >= Object.Y - Tolerance;
        if (bears != board.IsSolid) board.IsSolid = bears;
    }

    /// <summary>
    /// Who runs and comes down on its very end lands on it. Else its narrow side stops him until he has sunk too deep, and he falls through.
    /// </summary>
    void CatchAtEnd(PlayerCollider kiro)
    {
        const float Falls = -2, Hair = 0.02f, Above = 0.05f;          // for it may rise in this step
        Body body = kiro.Get<Body>();
        Vector2 from = kiro.Object.WorldPosition - Object.WorldPosition;
        float down = body.Velocity.Y, nearing = -MathF.Sign(from.X) * kiro.RunningSpeed;
        float apart = MathF.Abs(from.X) - (board.Size.X + kiro.Get<BoxCollider>().Size.X) / 2;
        if (down > Falls || apart < 0 || nearing <= 0 || apart > nearing * Clock.PhysicsSeconds + Hair) return;
        float solesThere = from.Y + down * apart / nearing, solesAfter = from.Y + down * Clock.PhysicsSeconds;
        if (solesThere < -board.Size.Y || solesAfter > Above) return;
        kiro.Object.Y += Above - from.Y;
        body.Velocity = body.Velocity with { Y = 0 };
    }
}
