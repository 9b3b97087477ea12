namespace Brotevo;

/// <summary>A cabin or a raft that goes there and back for ever.</summary>
public sealed class CableWayMovement : Component
{
    public required SceneObject Cabin;

    /// <summary>Two ends of the way.</summary>
    public required SceneObject FinalPosition, InitialPosition;

    /// <summary>Seconds for one way.</summary>
    public float CabinSpeed = 4;

    bool m_loop;

    protected override void OnFirstFrame() => m_loop = true;

    protected override void OnFrame()
    {
        if (!m_loop) return;
        m_loop = false;
        Cabin.MoveTo(FinalPosition.WorldPosition, CabinSpeed, Ease.Linear)
            .Then(() => Cabin.MoveTo(InitialPosition.WorldPosition, CabinSpeed, Ease.Linear).Then(() => m_loop = true));
    }
}

/// <summary>A cabin that waits at the bank where Kiro stands, and takes him to the other one.</summary>
public sealed class GoesWithKiro : Component
{
    const float AtBank = 0.05f, CastsOffAfter = 0.3f, LandsFor = 2.5f, Foothold = 0.3f;

    /// <summary>It is switched off: it would never wait.</summary>
    public required CableWayMovement way;

    public required SceneObject kiro;

    /// <summary>Units a second.</summary>
    public float Speed = 4;

    /// <summary>On land it runs into nobody who stands so near.</summary>
    public float Careful;

    SceneObject goal = null!;
    float rest;

    /// <summary>Kiro is on board.</summary>
    public bool HasKiro => kiro.Parent?.Parent == way.Cabin;

    /// <summary>It has come to a bank.</summary>
    public bool IsThere => MathF.Abs(way.Cabin.X - goal.X) < AtBank;

    protected override void OnFirstFrame() => goal = way.InitialPosition;

    protected override void OnFrame()
    {
        SceneObject from = way.InitialPosition, to = way.FinalPosition;
        float x = kiro.WorldPosition.X, half = way.Cabin.Get<BoxCollider>().Size.X / 2;
        if (!HasKiro)
        {
            if (x < from.X - half || x > to.X + half) (goal, rest) = (x < from.X ? from : to, CastsOffAfter);          // else he only hops on board
            if (MathF.Abs(x - way.Cabin.X) < Careful) return;
        }
        else if (!IsThere) rest = goal == to ? float.MaxValue : LandsFor;            // it takes nobody back who is slow to go ashore
        else if (!IsHalfAshore(x, half) && (rest -= Time.Delta) < 0) goal = goal == from ? to : from;
        way.Cabin.X += Math.Clamp(goal.X - way.Cabin.X, -Speed * Time.Delta, Speed * Time.Delta);
    }

    /// <summary>With one foot on the bank he has just come there, or is about to go: it doesn't take him back.</summary>
    bool IsHalfAshore(float x, float half) => (x - way.Cabin.X) * (goal == way.FinalPosition ? 1 : -1) > half - Foothold;
}

/// <summary>
/// On the way Kiro stays on what carries him, also if he goes on holding the button: at its front end something holds him, which is gone at the goal.
/// </summary>
/// <param name="half">How far from the middle its front end is.</param>
/// <param name="high">Where he stands on it.</param>
public sealed class HoldsKiro(SceneObject cabin, float half, float high, SceneObject kiro, SceneObject goal) : Component
{
    const float There = 0.1f, Thin = 0.4f, High = 4, Room = 0.7f;

    readonly SceneObject rail = new("Rail", at: (half - Thin / 2, high + High / 2), layer: Layers.Ground) { new BoxCollider(new Vector2(Thin, High)) };

    protected override void OnCreated() => cabin.Add(rail);

    /// <summary>It never comes up where he stands already.</summary>
    protected override void OnFrame() =>
        rail.Active = MathF.Abs(cabin.X - goal.X) > There && (rail.Active || kiro.WorldPosition.X < cabin.WorldPosition.X + half - Room);
}

/// <summary>Takes along who stands on it.</summary>
public sealed class AttatchToPlataform : Component, IContactListener
{
    /// <summary>Kiro.</summary>
    public required SceneObject Target;

    /// <summary>Where he belongs otherwise.</summary>
    public required SceneObject Root;

    public void OnContactBegin(Collider other)
    {
        if (other.Object.Tag == Tags.PLAYER_TAG) Target.MoveUnder(Object);
    }

    public void OnContactEnd(Collider other)
    {
        if (other.Object.Tag == Tags.PLAYER_TAG && Target.Parent == Object) Target.MoveUnder(Root);
    }
}

/// <summary>A plank that tilts to the side on which somebody steps.</summary>
public sealed class SeesawMovement : Component
{
    const float TiltSeconds = 1.2f, LevelSeconds = 1;

    public required SceneObject Ground;

    /// <summary>Degrees.</summary>
    public float Angle = 12;

    /// <summary>Where one steps on.</summary>
    public Collider? RightCollider, LeftCollider;

    public void OnTriggerRight() => Ground.TurnTo(-Angle, TiltSeconds, Ease.OutBounce);

    public void OnTriggerLeft() => Ground.TurnTo(Angle, TiltSeconds, Ease.OutBounce);

    public void OnExit() => Ground.TurnTo(0, LevelSeconds, Ease.OutQuad);
}

/// <summary>One of a wheel's arms: where it ends, and what hangs there.</summary>
public sealed class FerrisWheelArm : Component
{
    public required SceneObject ArmWheel, Pivot, Platform;
}

/// <summary>A wheel whose cabins stay upright.</summary>
public sealed class FerrisWheelMovement : Component
{
    const float DegreesPerSecond = 50;

    /// <summary>Places on the wheel, and what hangs there.</summary>
    public required List<SceneObject> m_pivots, m_platforms;

    protected override void OnFrame()
    {
        Object.Angle += DegreesPerSecond * Time.Delta;
        for (int i = 0; i < m_pivots.Count; i++) m_platforms[i].WorldPosition = m_pivots[i].WorldPosition;
    }
}
