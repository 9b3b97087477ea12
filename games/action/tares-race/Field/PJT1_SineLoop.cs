namespace Kelmo.Games.ParabolaJoioTrigo;

/// <summary>Grows and shrinks by a fifth, slowly.</summary>
public sealed class PJT1_SineLoop : Component
{
    Vector2 m_startScale;

    protected override void OnCreated() => m_startScale = Object.Scale;

    protected override void OnFrame() => Object.Scale = m_startScale + new Vector2((float)Math.Sin(Time.Now) / 5);
}
