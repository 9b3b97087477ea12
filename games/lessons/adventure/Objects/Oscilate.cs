namespace Brotevo;

/// <summary>Goes round in an ellipse for ever, or to and fro if one side of it is 0.</summary>
public class Oscilate : Component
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

/// <summary>Looks to the other side in the second half of its way.</summary>
public sealed class FlipSprite : Component
{
    Image m_sprt = null!;
    Oscilate m_oscilate = null!;

    protected override void OnCreated() => (m_sprt, m_oscilate) = (Get<Image>(), Get<Oscilate>());

    protected override void OnAfterFrame() => m_sprt.Flip = m_oscilate.Sin < 0;
}

/// <summary>Turns as something else goes round.</summary>
public sealed class RotateSprite : Component
{
    public required Oscilate Oscilate;

    /// <summary>Degrees.</summary>
    public float AngleOffset;

    protected override void OnAfterFrame() => Object.Angle = float.RadiansToDegrees(Oscilate.Angle) + AngleOffset;
}
