namespace Kelmo.Games.ACriacao2;

/// <summary>
/// What bears Kiro and moves: clouds, rocks, animals, wheels. A star instead fades and comes back; while it is faint, nobody can
/// stand on it.
/// </summary>
public sealed class AC2_PlatformerController : PlatformerController
{
    public const float Solid = 0.4f;

    const float FadesOut = 0.5f, FadesIn = 1;                         // a second

    /// <summary>Seconds until it fades under who has come.</summary>
    const float ForWhoComes = 5;

    float rests;
    bool bearsSomebody;

    /// <summary>The back of a whale is slippery: it only lifts.</summary>
    public bool m_whale;

    public bool m_shouldDisappear, m_shouldAppear;

    public float m_timeInvisible, m_timeVisible;

    /// <summary>What fades.</summary>
    public SceneObject? Look { get; init; }

    public float Alpha => Look?.Alpha ?? 1;

    public override bool IsFirm => Alpha >= (m_shouldDisappear ? 0.9f : Solid);

    protected override Vector2 PushedBy(Vector2 way) => m_whale ? way with { X = 0 } : way;

    protected override void OnFrame()
    {
        base.OnFrame();
        if (Look is null) return;
        ShineForWhoComes();
        if (m_shouldDisappear) Fade(0, FadesOut, ref m_shouldDisappear, m_timeInvisible);
        else if (m_shouldAppear) Fade(1, FadesIn, ref m_shouldAppear, m_timeVisible);
        else if ((rests -= Time.Delta) <= 0) (m_shouldDisappear, m_shouldAppear) = (Alpha == 1, Alpha < 1);
        m_collider.Enabled = Alpha >= Solid;
    }

    void Fade(float goal, float perSecond, ref bool isFading, float rest)
    {
        Look!.Alpha = Smooth.Towards(Look.Alpha, goal, perSecond * Time.Delta);
        if (Look.Alpha == goal) (isFading, rests) = (false, rest);
    }

    /// <summary>Who is led has time to see where it goes on, also if he has come down on it at the last moment.</summary>
    void ShineForWhoComes()
    {
        bool wasThere = bearsSomebody;
        Area bounds = m_collider.Bounds;
        Vector2 top = new(bounds.Middle.X, bounds.Most.Y), size = new(bounds.Size.X, 0.3f);
        bearsSomebody = m_collider.Enabled && Colliders.InBox(top, size, layers: m_passengerMask).Count > 0;
        if (bearsSomebody && !wasThere && Led.Now) (m_shouldDisappear, m_shouldAppear, Look!.Alpha, rests) = (false, false, 1, ForWhoComes);
    }
}
