/*
 * Runs through a list of questions by means of Sequence, which keeps the cursor and calls the
 * callbacks given to Initialize.
 */
namespace Brotevo;

/// <summary>Questions that somebody asks one after the other.</summary>
public sealed class Quiz : Sequence<Question>
{
    public List<Question> Questions = [];

    protected override List<Question> Items => Questions;

    public void Initialize(Action<Question> currentQuestionCallback, Action? onFinishQuestionCallback = null, Action? onLastQuestionCallback = null) =>
        Begin(currentQuestionCallback, onFinishQuestionCallback, onLastQuestionCallback);

    /// <summary>
    /// After the end this still gives the last question, as Next leaves the cursor there; an empty
    /// list gives null.
    /// </summary>
    public Question? GetCurrentQuestion() => isValid ? Questions[cursor] : null;
}
