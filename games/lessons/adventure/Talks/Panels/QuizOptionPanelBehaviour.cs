namespace Brotevo;

/// <summary>One of the two answers to a question.</summary>
public sealed class QuizOptionPanelBehaviour : Component
{
    public required Label m_text;

    /// <summary>What the answer looks like, for those who can't read yet.</summary>
    public required Image m_picture;

    public required SceneObject m_answerButton, m_correctImage, m_wrongImage;

    public bool m_alreadyAnswered;

    Action? m_onClickCallback;

    public void Initialize(string text, Action onClickCallback)
    {
        m_text.Text = text;
        m_correctImage.Active = m_wrongImage.Active = m_alreadyAnswered = false;
        m_answerButton.Active = true;
        m_onClickCallback = onClickCallback;
    }

    public void OnClick()
    {
        if (!m_alreadyAnswered) m_onClickCallback?.Invoke();
    }

    public void Answer(bool isCorrect)
    {
        if (m_alreadyAnswered) return;
        m_answerButton.Active = false;
        (isCorrect ? m_correctImage : m_wrongImage).Active = true;
    }
}
