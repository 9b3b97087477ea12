namespace Kelmo.Games.OJovemRico;

/// <summary>Comes up the lane, fades in far away, and hurries past us when close.</summary>
public sealed class ApproachBehavior : Component
{
    /// <summary>A second; sixty frames of it.</summary>
    const float Fading = 1.2f;

    const float CloseBy = -2, Arrived = 0.1f;

    /// <summary>So far he steps aside as he passes. Who only faded would stand before us as a ghost.</summary>
    const float Beside = 900;

    /// <summary>Units a second.</summary>
    public required float m_moveSpeed;

    /// <summary>Where it goes.</summary>
    public Vector3 m_direction;

    /// <summary>1 is whole, 0 before he is there and when he has passed.</summary>
    float presence;

    bool m_fadeOut;

    /// <summary>-1 to the left.</summary>
    int side;

    /// <summary>Where it is, with its feet.</summary>
    public Vector3 Place { get; private set; }

    bool Fades => Object.Tag != "";

    public void Begin(Vector3 from, Vector3 to)
    {
        (Place, m_direction, side) = (from, to, to.X == 0 ? Chance.Whole(0, 2) * 2 - 1 : MathF.Sign(to.X));
        Show();
    }

    /// <summary>Has been on its way for so long.</summary>
    public void BeThere(float seconds)
    {
        presence = 1;
        Advance(seconds);
    }

    /// <summary>Not yet past us in so many seconds.</summary>
    public bool IsHereIn(float seconds) => Place.Y + Vector3.Normalize(m_direction - Place).Y * m_moveSpeed * seconds > CloseBy;

    /// <summary>Whether a point lies within its body. Who has stepped aside no longer stands there.</summary>
    public bool Holds(Vector3 point)
    {
        const float Thick = 0.95f;
        if (m_fadeOut && presence < 0.7f) return false;
        float y = Math.Clamp(point.Y, Place.Y + Thick, Place.Y + Depth.PersonHigh - Thick);
        return Vector3.DistanceSquared(point, Place with { Y = y }) < Thick * Thick;
    }

    protected override void OnCreated() => Object.Alpha = 0;

    protected override void OnFrame()
    {
        presence = Math.Clamp(presence + (m_fadeOut ? -Fading : Fading) * Time.Delta, 0, 1);
        Advance(Time.Delta);
        if (Fades && !m_fadeOut && Place.Y < CloseBy)
        {
            m_fadeOut = true;
            Object.Find<NPCBehavior>()?.m_canCollide = false;
        }
        if (Vector3.Distance(Place, m_direction) < Arrived) Object.Destroy();
    }

    void Advance(float seconds)
    {
        float left = Vector3.Distance(Place, m_direction), way = m_moveSpeed * seconds;
        Place = way < left ? Place + (m_direction - Place) * way / left : m_direction;
        Show();
    }

    void Show()
    {
        float gone = m_fadeOut ? 1 - presence : 0;
        Object.Alpha = m_fadeOut ? MathF.Min(1, presence * 4) : presence;
        Object.Position = Depth.Place(Place) + new Vector2(side * Beside * gone * gone, 0);
        Object.Scale = Depth.IsBehindUs(Place) ? Vector2.Zero : new Vector2(Depth.Size(Place.Z));
        Object.Order = Depth.Order(Place.Z);
    }
}
