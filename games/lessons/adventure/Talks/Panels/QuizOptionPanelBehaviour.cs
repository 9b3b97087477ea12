namespace Brotevo;

/// <summary>One of the two answers to a question.</summary>
public sealed class QuizOptionPanelBehaviour : Component
{
    /// <summary>Its words are below the picture; where nothing can be drawn, they are as large as one.</summary>
    public required Label m_text;

    public required Image m_picture;

    public required SceneObject m_answerButton, m_correctImage, m_wrongImage;

    /// <summary>Told whether there is a picture.</summary>
    public required Action<bool> LayOut { get; init; }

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
