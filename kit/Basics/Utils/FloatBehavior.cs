/// <summary>Lets its object bob up and down around the place where it began.</summary>
public sealed class FloatBehavior : Component
{
    /// <summary>Units in each frame.</summary>
    public required float m_floatSpeed;

    /// <summary>How far it goes up, and as far down. At 0 or below it stays where it is.</summary>
    public required float m_offset;

    Vector2 m_initialPos;

    protected override void OnFirstFrame()
    {
        m_initialPos = Object.WorldPosition;
        if (m_floatSpeed > 0 && m_offset > 0) Run(Float());
    }

    IEnumerator<Wait> Float()
    {
        while (true)
        {
            for (float y = Height; y < m_initialPos.Y + m_offset; y += m_floatSpeed)
            {
                Height = y;
                yield return Wait.Frame;
            }
            for (float y = Height; y > m_initialPos.Y - m_offset; y -= m_floatSpeed)
            {
                Height = y;
                yield return Wait.Frame;
            }
        }
    }

    float Height
    {
        get => Object.WorldPosition.Y;
        set => Object.WorldPosition = Object.WorldPosition with { Y = value };
    }
}
