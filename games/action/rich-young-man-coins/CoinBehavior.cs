namespace Kelmo.Games.OJovemRico;

/// <summary>
/// Flies to where the child has tapped, along its line of sight, and meets whoever comes first there. It is seen in an arc
/// from the bowl.
/// </summary>
public sealed class CoinBehavior : Component
{
    const float Lives = 1, Arc = 70, Step = 0.3f, Turns = 3, Falls = 900;

    readonly AudioClip m_npcHit = Sounds.Effect("coin"), lands = Sounds.Effect("tap");

    /// <summary>Units a second.</summary>
    public required float m_moveSpeed;

    public required SceneObject Look { get; init; }

    /// <summary>Flies up where somebody is glad.</summary>
    public required Template m_particles;

    Vector3 place = Depth.Eye, m_direction;
    Vector2 from;

    /// <summary>How far away it is expected to meet somebody or the ground.</summary>
    float meets;

    float age, fallen;
    bool m_canHit = true, hasLanded;

    static Street Street => GameController.instance.Street;

    /// <param name="from">Where it is seen first.</param>
    public void Throw(Vector2 from, Vector2 tapped)
    {
        (this.from, m_direction, meets) = (from, Depth.PointOnPlane(tapped, Street.Farthest), Street.Seen(tapped).Z);
        Object.Later(Lives, Object.Destroy);
        Show();
    }

    protected override void OnFrame()
    {
        age += Time.Delta;
        for (float way = m_moveSpeed * Time.Delta; way > 0 && m_canHit; way -= Step)
        {
            place = Towards(place, MathF.Min(way, Step));
            if (Street.WalkerAt(place) is SceneObject walker) Meet(walker);
        }
        Show();
    }

    void Meet(SceneObject walker)
    {
        m_canHit = false;
        if (walker.Find<NPCBehavior>() is NPCBehavior person)
        {
            if (person.m_canCollide)
            {
                person.m_canCollide = false;
                person.Coin();
                m_particles.Copy(at: Object.WorldPosition);
                GameController.instance.NPCHit();
            }
            m_npcHit.Play(0.7f);
        }
        else walker.Find<EnemyBehavior>()?.Coin();
        Object.Destroy();
    }

    Vector3 Towards(Vector3 point, float way)
    {
        float left = Vector3.Distance(point, m_direction);
        return left <= way ? m_direction : point + (m_direction - point) * way / left;
    }

    /// <summary>Where nobody stands it falls to the ground and lies there.</summary>
    void Show()
    {
        float way = Math.Clamp((place.Z - Depth.Eye.Z) / (meets - Depth.Eye.Z), 0, 1), z = MathF.Min(place.Z, meets);
        Vector2 goal = Depth.Place(m_direction), ground = Depth.Place(new Vector3(0, Street.GroundAt(meets), meets));
        if (way == 1 && m_canHit)
        {
            fallen = MathF.Min(fallen + Falls * Time.Delta, MathF.Max(0, goal.Y - ground.Y));
            if (!hasLanded && goal.Y - fallen <= ground.Y + 1)
            {
                hasLanded = true;
                lands.Play(0.5f);
            }
        }
        Object.Position = Vector2.Lerp(from, goal, way) + new Vector2(0, Arc * MathF.Sin(way * MathF.PI) - fallen);
        Object.Scale = new Vector2(float.Lerp(1, Depth.Size(meets), way));
        Object.Order = Depth.Order(z) + 1;
        Look.Scale = new Vector2(hasLanded ? 1 : MathF.Cos(age * Turns * MathF.Tau), hasLanded ? 0.45f : 1);
        Object.Alpha = Math.Clamp((Lives - age) * 5, 0, 1);
    }
}
