namespace Kelmo.Games.JesusCuraParalitico1;

/// <summary>Swings its object around the place where it begins: to and fro, up and down, or in a circle.</summary>
public sealed class JCP_Oscilate : Component
{
    const float Near = 4.5f;

    /// <summary>So far to each side.</summary>
    public float Horizontal, Vertical;

    /// <summary>Radians a second, and where in its swing it begins.</summary>
    public float Frequency = 1, Offset;

    public bool m_randomOffset;

    public Vector2 m_initialPosition;

    /// <summary>It stands while the friends are near: nobody has to guess where it will be after a jump.</summary>
    public bool WaitsForFriends { get; init; }

    public float Sin { get; private set; }

    public float Cos { get; private set; }

    double stood;

    protected override void OnCreated()
    {
        m_initialPosition = Object.Position;
        if (m_randomOffset) Offset = Chance.Between(0, MathF.Tau);
    }

    protected override void OnFrame()
    {
        if (WaitsForFriends && JCP_GameController.Instance?.m_player is { } friends && MathF.Abs(friends.Object.X - Object.X) < Near) stood += Time.Delta;
        (Sin, Cos) = MathF.SinCos((float)((Time.Now - stood) * Frequency % MathF.Tau) + Offset);
        Object.Position = m_initialPosition + new Vector2(Sin * Horizontal, Cos * Vertical);
    }
}
