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

    /// <summary>So far he jumps from where he stands.</summary>
    public float Reach { get; init; } = 4.8f;

    /// <summary>For about so many seconds he goes on when nobody steers any more.</summary>
    public float Slides { get; init; } = 0.2f;

    /// <summary>Where he would be lost, though there is ground below: in deep water.</summary>
    public Func<Vector2, bool> Shuns { get; init; } = _ => false;

    /// <summary>Beyond the next gap there is ground that he can reach.</summary>
    public bool ReachesBank => NextGap is float edge && BankBeyond(edge) is not null;

    internal Vector2 Foot => new(Body.Bounds.Middle.X, Body.Bounds.Least.Y);

    internal float Half => Body.Bounds.Size.X / 2;

    internal Collider? NextDanger
    {
        get
        {
            Vector2 middle = Foot + new Vector2(Side * (Half + Stops / 2), 0.7f), size = new(Stops, 1.2f);
            return Colliders.InBox(middle, size).Where(it => it.Object.Tag == "Obstacle").MinBy(it => Far(it.Bounds.Middle.X));
        }
    }

    /// <summary>Also one under which he could put his feet: the back of a camel.</summary>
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

    /// <summary>
    /// One step further nothing bears him, and no key leads him there: with keys one can jump at any moment. A finger can only hold an arrow,
    /// and would lead who isn't careful into the same water again and again.
    /// </summary>
    public bool StopsAtEdge => !Input.Held(Key.Left) && !Input.Held(Key.Right) && Below(Half / 2, Knee, Deepest) is null;

    internal float Far(float x) => (x - Foot.X) * Side;

    /// <summary>The next ground within his reach.</summary>
    internal Hit? BankBeyond(float edge)
    {
        for (float far = edge; far < Reach; far += Step)
            if (Below(far, Head, Deepest) is Hit bank) return bank;
        return null;
    }

    internal Hit? LastBefore(float edge) => Below(edge - Step, Knee, Deepest);

    Hit? Below(float far, float from, float deep)
    {
        Hit? ground = Colliders.Ray(Foot + new Vector2(Side * far, from), -Vector2.UnitY, from + deep, Firm, startInside: true);
        return ground is Hit hit && Shuns(hit.Point + new Vector2(0, Knee)) ? null : ground;
    }
}
