namespace Kelmo.Games.OBomSamaritano;

/// <summary>Goes down without end: drops on the glass.</summary>
public sealed class SinkBehavior : Component
{
    /// <summary>Units a second.</summary>
    public float m_sinkSpeed = 1;

    protected override void OnFrame() => Object.Y -= m_sinkSpeed * Time.Delta;
}
