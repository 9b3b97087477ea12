using Engine.Physics;

namespace Kelmo.Games.Generics;

/// <summary>Somebody who is about to jump to one side, and what he sees there.</summary>
/// <param name="Side">-1 or 1.</param>
/// <param name="Firm">What bears him.</param>
public sealed record Jumper(Collider Body, float Side, LayerMask Firm)
{
    /// <summary>Who has let go of the arrow may stand so far before what he wants to cross.</summary>
    const float Stops = 4;

    const float Step = 0.25f, Knee = 0.3f, Depth = 1.6f, Head = 3.5f, Deepest = 12;

    /// <summary>So far before a danger he stops: from there he comes over it.</summary>
    const float Respect = 1.1f;

    /// <summary>So far he jumps from where he stands.</summary>
    public float Reach { get; init; } = 4.8f;

    /// <summary>For about so many seconds he goes on when nobody steers any more.</summary>
    public float Slides { get; init; } = 0.2f;

    /// <summary>So far he comes down behind the edge of a bank, where his heel would else still be in the water.</summary>
    public float Foothold { get; init; }

    /// <summary>Where he would be lost, though there is ground below: in deep water.</summary>
    public Func<Vector2, bool> Shuns { get; init; } = _ => false;

    /// <summary>Beyond the next gap there is ground that he can reach.</summary>
    public bool ReachesBank => NextGap is float edge && BankBeyond(edge) is not null;

    internal Vector2 Foot => new(Body.Bounds.Middle.X, Body.Bounds.Least.Y);

    internal float Half => Body.Bounds.Size.X / 2;

    internal Collider? NextDanger => DangerWithin(Stops);

    /// <summary>One step further nothing bears him, or something hurts him.</summary>
    public bool IsAtBrink => IsAtEdge || IsBeforeDanger;

    /// <summary>Something that would hurt him is right before him; not what he already touches.</summary>
    internal bool IsBeforeDanger => DangerWithin(Respect) is Collider it && Far(it.Bounds.Middle.X) > it.Bounds.Size.X / 2;

    /// <summary>What bars his way next, even if he could put his feet under it: the back of a camel.</summary>
    internal Hit? NextWall
    {
        get
        {
            Hit? nearest = null;
            for (float high = Knee; high < Body.Bounds.Size.Y; high += Knee)
                if (Colliders.Ray(Foot + new Vector2(Side * Half, high), new(Side, 0), nearest?.Distance ?? Stops, Firm) is Hit hit) nearest = hit;
            return nearest;
        }
    }

    /// <summary>So far from him there is no ground at all.</summary>
    internal float? NextGap
    {
        get
        {
            for (float far = Half; far < Half + Stops; far += Step)
                if (Below(far, Knee, Deepest) is null) return far;
            return null;
        }
    }

    internal Hit? NextStepDown
    {
        get
        {
            for (float far = Half; far < Half + Stops; far += Step)
                if (Below(far, Knee, Depth) is null) return Below(far, Knee, Deepest);
            return null;
        }
    }

    /// <summary>Through a slit he doesn't fall: his toe hangs over nothing, too.</summary>
    internal bool IsAtEdge => Below(Half / 2, Knee, Deepest) is null && Below(Half, Knee, Deepest) is null;

    internal float Far(float x) => (x - Foot.X) * Side;

    /// <summary>The next ground within his reach.</summary>
    internal Hit? BankBeyond(float edge)
    {
        for (float far = edge; far < Reach; far += Step)
            if (Below(far, Head, Deepest) is Hit bank && WillBear(bank, far)) return IsTooHigh(bank) ? null : bank;
        return null;
    }

    /// <summary>Before it there is nothing, and he can't get up: he would fall down between it and what bears him.</summary>
    internal bool IsCliffBeyondGap(Hit wall) =>
        NextGap is float edge && edge < Far(wall.Point.X) && (Below(Far(wall.Point.X) + Knee, Head, Deepest) is not Hit top || IsTooHigh(top));

    bool IsTooHigh(Hit ground) => ground.Point.Y > Foot.Y + Head - 0.1f;

    /// <summary>Not what is about to vanish, or will be too far away when he comes down.</summary>
    bool WillBear(Hit ground, float far)
    {
        const float Flight = 0.8f, Margin = 0.3f;
        return ground.Collider.Object.Find<PlatformerController>() is not PlatformerController it
            || (it.IsFirm && far + Side * it.Velocity.X * Flight < Reach - (it.Velocity.X == 0 ? 0 : Margin));
    }

    Collider? DangerWithin(float far)
    {
        Vector2 middle = Foot + new Vector2(Side * (Half + far / 2), 0.7f), size = new(far, 1.2f);
        return Colliders.InBox(middle, size).Where(it => it.Object.Tag == "Obstacle").MinBy(it => Far(it.Bounds.Middle.X));
    }

    internal Hit? LastBefore(float edge) => Below(edge - Step, Knee, Deepest);

    Hit? Below(float far, float from, float deep)
    {
        Hit? ground = Colliders.Ray(Foot + new Vector2(Side * far, from), -Vector2.UnitY, from + deep, Firm, startInside: true);
        return ground is Hit hit && Shuns(hit.Point + new Vector2(0, Knee)) ? null : ground;
    }
}
