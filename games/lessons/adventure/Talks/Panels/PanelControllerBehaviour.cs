/*
 * Fills the two answer cards for a question and shows the verdict on the one chosen. SetQuiz
 * prepares both cards and then the voice; AnswerOptionOne or AnswerOptionTwo later closes the
 * question. The cards themselves come and go with the modes of the base class.
 */
namespace Brotevo;

/// <summary>The buttons with which Kiro runs and jumps; during a question the two answers.</summary>
public sealed class PanelControllerBehaviour() : LowerPanel(raised: -25.5f, hidden: -661.9f, comesInSeconds: 1)
{
    public required QuizOptionPanelBehaviour m_optionOne, m_optionTwo;

    public required SceneObject m_btnAttack, m_btnDefend;

    public required Label m_themeText;

    /// <summary>Reads both answers aloud, for those who can't.</summary>
    public required SpokenText voice;

    /// <summary>
    /// Slide subtracts this, so a question lifts the panel by (-25.5 + 196.76) * 720 / 1080, about
    /// 114.
    /// </summary>
    protected override float RunningHeight => -196.76f;

    /// <summary>
    /// Switching modes leaves these two alone as long as only an object above them is listed.
    /// </summary>
    public override void SetPlayerInfo(PlayerInfo info) => m_btnAttack.Active = m_btnDefend.Active = info.HasAttack;

    public void SetQuiz(Question question, Action onAnswerOptionOne, Action onAnswerOptionTwo)
    {
        m_themeText.Text = Question.GetThemeTranslated(question.questionTheme);
        Show(m_optionOne, question.RuntimeAnswers[0], onAnswerOptionOne);
        Show(m_optionTwo, question.RuntimeAnswers[1], onAnswerOptionTwo);
        voice.Text = string.Format(Texts.Get("answers"), question.RuntimeAnswers[0].Description, question.RuntimeAnswers[1].Description);
    }

    public void AnswerOptionOne(bool correct) => Answer(m_optionOne, m_optionTwo, correct);

    public void AnswerOptionTwo(bool correct) => Answer(m_optionTwo, m_optionOne, correct);

    static void Show(QuizOptionPanelBehaviour option, Answer answer, Action onClick)
    {
        option.Initialize(answer.Description, onClick);
        option.m_picture.Picture = answer.Look;
        option.LayOut(answer.Look is not null);
    }

    /// <summary>
    /// The flags are set last, because the chosen card ignores Answer once it counts as answered.
    /// Initialize clears them for the next question.
    /// </summary>
    void Answer(QuizOptionPanelBehaviour chosen, QuizOptionPanelBehaviour other, bool correct)
    {
        voice.Hush();
        other.Object.Active = false;
        chosen.Answer(correct);
        chosen.m_alreadyAnswered = other.m_alreadyAnswered = true;
    }
}
