namespace Kelmo.Games.Generics;

/// <summary>Goes round in an ellipse for ever, or to and fro if one side of it is 0: a bee, a fish, a sheep that grazes.</summary>
public class Swing : Component
{
    /// <summary>How far to each side, and how far up and down.</summary>
    public float Horizontal, Vertical;

    /// <summary>Radians a second.</summary>
    public float Frequency = 1;

    /// <summary>Where in its way it begins, in radians.</summary>
    public float Offset;

    public bool m_randomOffset;

    Vector2 m_initialPosition;

    public float Angle { get; private set; }

    public float Sin { get; private set; }

    public float Cos { get; private set; }

    protected override void OnCreated()
    {
        m_initialPosition = Object.Position;
        if (m_randomOffset) Offset = Chance.Between(0, MathF.Tau);
        Angle += Offset;
    }

    protected override void OnFrame()
    {
        Angle += Time.Delta * Frequency;
        (Sin, Cos) = MathF.SinCos(Angle);
        Object.Position = m_initialPosition + new Vector2(Horizontal * Cos, Vertical * Sin);
    }
}
