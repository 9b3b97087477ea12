namespace Kelmo.Games.JesusCuraParalitico1;

/// <summary>Swings its object around the place where it begins: to and fro, up and down, or in a circle.</summary>
public sealed class JCP_Oscilate : Component
{
    /// <summary>So far to each side.</summary>
    public float Horizontal, Vertical;

    /// <summary>Radians a second, and where in its swing it begins.</summary>
    public float Frequency = 1, Offset;

    public bool m_randomOffset;

    public Vector2 m_initialPosition;

    public float Sin { get; private set; }

    public float Cos { get; private set; }

    double swung;

    protected override void OnCreated()
    {
        m_initialPosition = Object.Position;
        if (m_randomOffset) Offset = Chance.Between(0, MathF.Tau);
    }

    protected override void OnFrame()
    {
        swung += Time.Delta;
        (Sin, Cos) = MathF.SinCos((float)(swung * Frequency % MathF.Tau) + Offset);
        Object.Position = m_initialPosition + new Vector2(Sin * Horizontal, Cos * Vertical);
    }
}
