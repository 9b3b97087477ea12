namespace Kelmo.Games.ACriacao2;

/// <summary>
/// What bears Kiro and moves: clouds, rocks, animals, wheels. A star instead fades and comes back; while it is faint, nobody can
/// stand on it.
/// </summary>
public sealed class AC2_PlatformerController : PlatformerController
{
    public const float Solid = 0.4f;

    const float FadesOut = 0.5f, FadesIn = 1;                         // a second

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
        if (m_shouldDisappear) Fade(0, FadesOut, ref m_shouldDisappear, m_timeInvisible, () => m_shouldAppear = true);
        else if (m_shouldAppear) Fade(1, FadesIn, ref m_shouldAppear, m_timeVisible, () => m_shouldDisappear = true);
        m_collider.Enabled = Alpha >= Solid;
    }

    void Fade(float goal, float perSecond, ref bool isFading, float rest, Action then)
    {
        Look!.Alpha = Smooth.Towards(Look.Alpha, goal, perSecond * Time.Delta);
        if (Look.Alpha != goal) return;
        isFading = false;
        Object.Later(rest, then);
    }
}
