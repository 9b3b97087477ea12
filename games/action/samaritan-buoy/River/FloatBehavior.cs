namespace Kelmo.Games.OBomSamaritano;

/// <summary>
/// An animal in the river: it bobs, tilts and drifts to and fro. Now and then it goes under and comes up somewhere else.
/// </summary>
public sealed class FloatBehavior : Component
{
    const float Bob = 0.005f, Sink = 0.01f, Deepest = -4, Reach = 2.5f, Rests = 2;

    /// <summary>Units a second; 0 lets it stay where it is.</summary>
    public float m_moveSpeed = 0.5f;

    /// <summary>Between these it bobs.</summary>
    public float m_lowPoint = -2.5f, m_highPoint = -2.1f;

    public float m_rotationDegrees = 9, m_rotationSpeed = 0.15f;

    /// <summary>Seconds before it may go under for the first time.</summary>
    public float m_waitSink = 20;

    /// <summary>It drifts around this place.</summary>
    public Vector2 m_initialPos;

    /// <summary>Only bobs and tilts, as part of a picture.</summary>
    public bool m_cutscene;

    /// <summary>What the buoy looks like with this kind of animal in it.</summary>
    public required string typeNPC;

    /// <summary>From its middle to its nose or tail.</summary>
    public float HalfLength { get; init; }

    Routine? m_floatPositionCo;

    /// <summary>Under water nobody can catch it, and nobody should wait for it there.</summary>
    public bool IsUp => Object.Y > m_lowPoint - 0.4f;

    public void SetMoveSpeed(float p_moveSpeed) => m_moveSpeed = p_moveSpeed;

    protected override void OnFirstFrame()
    {
        m_floatPositionCo = Run(FloatUpAndDown());
        Run(Tilt());
        if (m_cutscene) return;
        Run(Drift());
        Run(GoUnder());
    }

    IEnumerator<Wait> FloatUpAndDown()
    {
        while (true)
        {
            for (; Object.Y + Steps.Of(Bob) < m_highPoint; Object.Y += Steps.Of(Bob)) yield return Wait.Frame;
            yield return Wait.Frame;
            for (; Object.Y - Steps.Of(Bob) > m_lowPoint; Object.Y -= Steps.Of(Bob)) yield return Wait.Frame;
            yield return Wait.Frame;
        }
    }

    IEnumerator<Wait> Tilt()
    {
        while (true)
        {
            for (; Object.Angle > -m_rotationDegrees; Object.Angle = MathF.Max(Object.Angle - Steps.Of(m_rotationSpeed), -m_rotationDegrees))
                yield return Wait.Frame;
            for (; Object.Angle < m_rotationDegrees; Object.Angle = MathF.Min(Object.Angle + Steps.Of(m_rotationSpeed), m_rotationDegrees))
                yield return Wait.Frame;
        }
    }

    IEnumerator<Wait> Drift()
    {
        while (true)
        {
            yield return Wait.Until(() => !GameController.instance.m_pause);
            for (; Object.X > m_initialPos.X - Reach; Object.X -= m_moveSpeed * Time.Delta) yield return Wait.Frame;
            yield return Wait.Seconds(Chance.Between(0.5f, 1.5f));
            for (; Object.X < m_initialPos.X + Reach; Object.X += m_moveSpeed * Time.Delta) yield return Wait.Frame;
            yield return Wait.Seconds(Chance.Between(0.5f, 1.5f));
        }
    }

    IEnumerator<Wait> GoUnder()
    {
        yield return Wait.Seconds(m_waitSink);
        while (true)
        {
            yield return Wait.Seconds(Chance.Between(4f, 10f));
            m_floatPositionCo?.Stop();
            for (; Object.Y - Steps.Of(Sink) > Deepest; Object.Y -= Steps.Of(Sink)) yield return Wait.Frame;
            Object.Position = new Vector2(Steps.XAt(Chance.Between(0.25f, 0.75f)), Deepest);
            for (; Object.Y < m_lowPoint; Object.Y += Steps.Of(Sink)) yield return Wait.Frame;
            m_floatPositionCo = Run(FloatUpAndDown());
            yield return Wait.Seconds(Rests);
        }
    }
}
