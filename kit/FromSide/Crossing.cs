using Engine.Physics;

namespace Kelmo.Games.Generics;

/// <summary>
/// What a hero jumps over, and when he has come far enough to let himself fall: nobody flies over a step that he wanted to climb, or on
/// into the next gap. Where he stands too far off to come over it, he only comes near: the next jump is the one over it.
/// </summary>
public abstract class Crossing
{
    /// <summary>He flies on until he stands.</summary>
    public static Crossing ToTheEnd { get; } = new Endless();

    /// <summary>Asked once in a frame.</summary>
    internal abstract bool IsDone { get; }

    /// <summary>For a game that knows itself how far.</summary>
    public static Crossing Until(Func<bool> isOver) => new OwnWay(isOver);

    /// <summary>Down onto something that he sees.</summary>
    public static Crossing Onto(Jumper he, Collider it) => new ToPlace(he, it, it.Bounds.Middle.X);

    /// <summary>The first danger, wall or gap before him, if there is any.</summary>
    public static Crossing? Ahead(Jumper he)
    {
        if (he.NextDanger is Collider danger) return new OverDanger(he, danger);
        if (he.NextWall is Hit wall && !he.IsCliffBeyondGap(wall)) return PastEdge(wall);
        if (he.NextGap is not float edge) return he.NextStepDown is Hit below ? PastEdge(below) : null;
        if (he.BankBeyond(edge) is Hit bank) return PastEdge(bank, he.Foothold);
        return he.LastBefore(edge) is Hit here ? new ToPlace(he, here.Collider, here.Point.X - he.Side * he.Half) : null;

        Crossing PastEdge(Hit ground, float further = 0) => new ToPlace(he, ground.Collider, ground.Point.X + he.Side * (he.Half + further));
    }

    sealed class Endless : Crossing
    {
        internal override bool IsDone => false;
    }

    sealed class OwnWay(Func<bool> isOver) : Crossing
    {
        internal override bool IsDone => isOver();
    }

    /// <summary>On something that may move.</summary>
    sealed class ToPlace(Jumper he, Collider ground, float x) : Crossing
    {
        readonly float onIt = x - ground.Bounds.Middle.X;
        float last = he.Foot.X;

        internal override bool IsDone
        {
            get
            {
                float now = he.Foot.X, speed = Time.Delta > 0 ? (now - last) / Time.Delta : 0;
                last = now;
                return he.Far(ground.Bounds.Middle.X + onIt) < he.Side * speed * he.Slides;
            }
        }
    }

    /// <summary>
    /// As far as he can, since it may come after him. One that he can't get over from here he lets come, in a jump on the spot; if it
    /// stands still he comes near.
    /// </summary>
    sealed class OverDanger(Jumper he, Collider danger) : Crossing
    {
        /// <summary>So long he is in the air, and in the last part of it he is too low.</summary>
        const float Flight = 0.8f, Falls = 0.7f;

        /// <summary>So far he comes down behind it, and stays before it.</summary>
        const float Behind = 0.3f, Before = 0.8f;

        readonly float room = danger.Bounds.Size.X / 2 + he.Half, from = he.Foot.X;
        (float Place, double Time)? seen;
        Crossing? way;

        /// <summary>
        /// From one frame to the next it is seen where the danger goes: when the button is pressed, it may still move in the same frame.
        /// </summary>
        internal override bool IsDone
        {
            get
            {
                if (way is null && seen is var (place, since) && Time.Now > since) way = Decide((danger.Bounds.Middle.X - place) / (float)(Time.Now - since));
                seen ??= (danger.Bounds.Middle.X, Time.Now);
                return way?.IsDone == true;
            }
        }

        Crossing Decide(float goes)
        {
            float now = danger.Bounds.Middle.X, then = now + goes * Flight;
            if (he.Side * (then - from) + room + Behind < he.Reach - Falls) return ToTheEnd;
            return new ToPlace(he, danger, goes == 0 ? now - he.Side * (room + Before) : from);
        }
    }
}
