namespace Kelmo.Games.JesusCuraParalitico2;

/// <summary>Types its text into a label, letter by letter, each time it is shown.</summary>
public sealed class JCP2_AutoTyper : Component
{
    public required string m_text;
    public required Label m_textSink;

    /// <summary>Seconds for a letter.</summary>
    public float m_typingDelay = 0.05f;

    protected override void OnEnabled() => Run(Type());

    IEnumerator<Wait> Type()
    {
        for (int letters = 1; letters <= m_text.Length; letters++)
        {
            m_textSink.Text = m_text[..letters];
            yield return Wait.Seconds(m_typingDelay);
        }
    }
}
