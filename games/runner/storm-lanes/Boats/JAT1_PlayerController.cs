namespace Kelmo.Games.JesusAcalmaTempestade;

/// <summary>Kiro's boat: it goes from lane to lane, and sways while it stays in one.</summary>
public sealed class JAT1_PlayerController : FoundSingleton<JAT1_PlayerController>, IContactListener
{
    const float Speed = 400, Growing = 3, Lean = 5;

    readonly AudioClip m_collisionSfx = Sounds.Effect("boing"), water = Sounds.Effect("splash"), oars = Sounds.Effect("whoosh");

    /// <summary>Height and size in each lane, the nearest first.</summary>
    public List<int> m_lanePosition = [.. Lanes.Keels];

    public List<float> m_newScale = [1, 0.95f, 0.9f];

    public int m_laneIndex = 1;

    /// <summary>On the way to its lane.</summary>
    public bool m_shouldMove;

    public float m_vSpeedOsc = 2.2f, m_vRadius = 7;

    public required Water Sea { get; init; }

    public required Template Splash { get; init; }

    public Vector2 m_startPos;

    Boat Hull => (Boat)Object.Child("Boat")!;

    static bool IsStormy => JAT1_GameController.instance.IsStormy();

    /// <param name="direction">1 is a lane up, -1 a lane down; 0 stops it where it is.</param>
    public void MovePlayer(int direction)
    {
        m_shouldMove = direction != 0;
        int lane = Math.Clamp(m_laneIndex + direction, 0, m_lanePosition.Count - 1);
        if (lane != m_laneIndex && IsStormy)
        {
            oars.Play(0.4f);
            Hull.Angle = Lean * direction;
            if (direction < 0) ComeBefore(lane);                      // on its way down nothing may cover it
        }
        m_laneIndex = lane;
    }

    public void StopStormTest() => JAT1_GameController.instance.StopStorm();

    public void ChangeFinalAnimation()
    {
        Hull.Angle = 0;
        Object.Find<Animator>()!.SetBool("Kiro_calm", true);
        JAT1_Jesus.instance.Appear();
    }

    public void OnContactBegin(Collider other) => Touch(other);

    public void OnContactStay(Collider other) => Touch(other);

    protected override void OnFirstFrame() => m_startPos = Object.WorldPosition;

    protected override void OnFrame()
    {
        if (!IsStormy || Time.Delta == 0) return;
        if (m_shouldMove) GoOn();
        else Object.WorldPosition = Object.WorldPosition with { Y = m_startPos.Y + m_vRadius * (float)Math.Sin(Time.Now * m_vSpeedOsc) };
        if (Input.Pressed(Key.Up)) MovePlayer(1);
        if (Input.Pressed(Key.Down)) MovePlayer(-1);
        if (TestKeys.Pressed(Key.B)) JAT1_HudController.instance.BreakHeart();
    }

    void GoOn()
    {
        Vector2 now = Object.WorldPosition;
        float goal = m_lanePosition[m_laneIndex], y = Smooth.Towards(now.Y, goal, Speed * Time.Delta);
        Object.WorldPosition = now with { Y = y };
        Object.Scale += (new Vector2(m_newScale[m_laneIndex]) - Object.Scale) * MathF.Min(1, Growing * Time.Delta);
        if (y != goal) return;
        m_startPos = Object.WorldPosition;
        JAT1_Jesus.instance.FollowTo(m_laneIndex);
        m_shouldMove = false;
        Hull.Angle = 0;
        ComeBefore(m_laneIndex);
    }

    /// <summary>Into the water of a lane: in front of what comes there, behind the lanes that are nearer.</summary>
    void ComeBefore(int lane) => Sea.Put(Object, Lanes.Layer(lane), Lanes.BoatWidth);

    void Touch(Collider other)
    {
        if (other.Object.Name != "Obstacle" || !other.Object.Alive()) return;
        SceneObject obstacle = other.Object.Parent!;
        if (obstacle.Get<JAT1_ObstacleScript>().GetLaneIndex() != m_laneIndex) return;
        m_collisionSfx.Play();
        water.Play();
        Splash.Copy(at: other.Object.WorldPosition);
        Hull.ShakePosition(12, 0.5f);
        JAT1_HudController.instance.BreakHeart();
        obstacle.Destroy();
    }
}
