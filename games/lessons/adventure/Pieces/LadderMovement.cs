namespace Brotevo;

/// <summary>Kiro climbs it by himself, from the end that he touches to the other one, and steps off to the side.</summary>
public sealed class LadderMovement : Component
{
    const float Grasp = 0.1f, ClimbSeconds = 3, StepSeconds = 0.2f, ViewSeconds = 1, StepWidth = 2.5f;

    /// <summary>Where one goes up, and where one goes down.</summary>
    public required Collider UpCollider, DownCollider;

    /// <summary>The next one steps off to the right, the one after him to the left, and so on.</summary>
    public bool RightExit;

    /// <summary>
    /// Half the height of the view while he climbs, and afterwards. Another size means that all scenery is painted anew;
    /// without a graphics card it is better to leave the view as it is.
    /// </summary>
    public float m_climbingView = 8, m_walkingView = 6;

    float m_exitValue = StepWidth;
    KiroController m_kiro = null!;

    public void TriggerUpMovement() => Run(Climb(DownCollider.Object.WorldPosition));

    public void TriggerDownMovement() => Run(Climb(UpCollider.Object.WorldPosition));

    protected override void OnFirstFrame() => m_kiro = Scenes.Find<KiroController>()!;

    IEnumerator<Wait> Climb(Vector2 goal)
    {
        LookFrom(m_climbingView);
        UpCollider.Enabled = DownCollider.Enabled = false;
        m_kiro.m_velocity = Vector2.Zero;
        m_kiro.Enabled = false;
        m_kiro.m_grounded = false;
        m_kiro.OnLadder = true;
        SceneObject kiro = m_kiro.Object;
        kiro.MoveTo(new Vector2(Object.WorldPosition.X, kiro.WorldPosition.Y), Grasp).Then(() => kiro.MoveTo(goal, ClimbSeconds).Then(StepOff));
        yield return Wait.Seconds(Grasp);
    }

    void StepOff()
    {
        if (!RightExit) m_exitValue = -m_exitValue;
        RightExit = !RightExit;
        m_kiro.OnLadder = false;
        SceneObject kiro = m_kiro.Object;
        if (!CanStand(kiro.WorldPosition, m_exitValue) && CanStand(kiro.WorldPosition, -m_exitValue)) m_exitValue = -m_exitValue;
        kiro.MoveTo(kiro.WorldPosition + new Vector2(m_exitValue, 0), StepSeconds).Then(() =>
        {
            m_kiro.Enabled = true;
            UpCollider.Enabled = DownCollider.Enabled = true;
            LookFrom(m_walkingView);
            m_exitValue = StepWidth;
        });
    }

    /// <summary>Beside a wall or an abyss only one side will do.</summary>
    static bool CanStand(Vector2 feet, float aside)
    {
        LayerMask ground = LayerMask.Of(Layers.Ground);
        Vector2 there = feet + new Vector2(aside, 0.5f);
        return Colliders.InBox(there + new Vector2(0, 0.5f), new Vector2(0.5f, 1), layers: ground).Count == 0
            && Colliders.Ray(there, -Vector2.UnitY, 1, ground) is not null;
    }

    void LookFrom(float halfHeight)
    {
        if (Camera.HalfHeight != halfHeight) Object.Change(Camera.HalfHeight, halfHeight, ViewSeconds, size => Camera.HalfHeight = size);
    }
}
