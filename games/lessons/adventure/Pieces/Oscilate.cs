namespace Brotevo;

/// <summary>Goes round in an ellipse for ever, or to and fro if one side of it is 0.</summary>
public class Oscilate : Swing;

/// <summary>Looks to the other side in the second half of its way.</summary>
public sealed class FlipSprite : Component
{
    Image m_sprt = null!;
    Oscilate m_oscilate = null!;

    protected override void OnCreated() => (m_sprt, m_oscilate) = (Get<Image>(), Get<Oscilate>());

    protected override void OnAfterFrame() => m_sprt.Flip = m_oscilate.Sin < 0;
}
