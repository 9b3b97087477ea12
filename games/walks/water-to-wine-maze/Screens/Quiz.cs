namespace Labirinto;

/// <summary>The questions of questions.txt. One that was answered doesn't come again until all have been asked.</summary>
sealed class Quiz
{
    readonly List<Question> questions = Question.Read(GameFiles.Here.Lines("questions.txt"), fault => throw fault);

    public List<Question> RuntimeQuestions { get; } = [];

    public Question Draw()
    {
        if (RuntimeQuestions.Count == 0) RuntimeQuestions.AddRange(questions);
        return RuntimeQuestions.GetRandomItem();
    }
}
