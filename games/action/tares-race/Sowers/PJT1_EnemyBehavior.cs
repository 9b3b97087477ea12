namespace Kelmo.Games.ParabolaJoioTrigo;

/// <summary>
/// A sower of weeds. As a bush on feet he goes round the field; when a hole lights up near him he runs there with his sack.
/// If the child was first he stamps his feet for a moment.
/// </summary>
public sealed class PJT1_EnemyBehavior : Component
{
    const float PlantRate = 0.1f, PatrolRate = 1 / 15f, AngrySeconds = 1;

    static readonly Template leaves = Bursts.Of(10, 260, 1, Pictures.Leaf);

    readonly AudioClip m_angrySfx = Sounds.Effect("balloon");

    /// <summary>His round, from where he starts.</summary>
    public required Vector2[] m_points;

    /// <summary>On his round. To a hole all are equally fast.</summary>
    public required float m_speed;

    Vector2 start;
    PJT1_HoleBehavior? goal;
    int m_toWaypointIndex;
    float m_percentBetweenPoints, m_percentSpot, m_angry;

    /// <summary>On his way to a hole.</summary>
    public bool m_shouldPlant => goal is not null;

    public void Restart(bool isThere)
    {
        Object.Active = isThere;
        Object.Position = start + m_points[0];
        (goal, m_angry, m_toWaypointIndex, m_percentBetweenPoints) = (null, 0, 1, 0);
        Show("Bush");
    }

    public void ActivateShouldPlant(PJT1_HoleBehavior hole)
    {
        (goal, m_percentSpot) = (hole, 0);
        Show("Thief");
    }

    public void GetAngry()
    {
        if (!Object.IsActive) return;
        if (m_shouldPlant)
        {
            m_angrySfx.Play(0.7f);
            leaves.Copy(at: Object.WorldPosition + new Vector2(0, 100));
        }
        goal = null;
        m_angry = AngrySeconds;
        Show("Angry");
    }

    protected override void OnCreated() => start = Object.Position;

    protected override void OnFrame()
    {
        if (!PJT1_GameManager.instance.m_playable) return;
        if (m_angry > 0)
        {
            m_angry -= Time.Delta;
            if (m_angry <= 0) GoOnWithRound();
        }
        else if (goal is not null)
        {
            if (!Creep.Towards(Object, goal.Object.Position, ref m_percentSpot, PlantRate)) return;
            goal.EnemyOver();
            GoOnWithRound();
        }
        else if (Creep.Towards(Object, start + m_points[m_toWaypointIndex], ref m_percentBetweenPoints, m_speed * PatrolRate)) GoOnWithRound();
    }

    /// <summary>To the next place of it.</summary>
    void GoOnWithRound()
    {
        goal = null;
        m_toWaypointIndex = (m_toWaypointIndex + 1) % m_points.Length;
        m_percentBetweenPoints = 0;
        Show("Bush");
    }

    void Show(string look)
    {
        foreach (SceneObject child in Object.Children) child.Active = child.Name == look;
    }
}
