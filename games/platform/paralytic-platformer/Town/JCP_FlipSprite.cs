namespace Kelmo.Games.JesusCuraParalitico1;

/// <summary>Turns a picture that looks to the left toward where it goes.</summary>
public sealed class JCP_FlipSprite : Component
{
    public Vector2 m_lastPos, m_deltaPosition;

    public Image m_sprt = null!;

    protected override void OnCreated()
    {
        m_sprt = Object.Find<Image>()!;
        m_sprt.Flip = true;
    }

    protected override void OnAfterFrame()
    {
        m_deltaPosition = Object.WorldPosition - m_lastPos;
        m_sprt.Flip = m_deltaPosition.X > 0;
        m_lastPos = Object.WorldPosition;
    }
}
