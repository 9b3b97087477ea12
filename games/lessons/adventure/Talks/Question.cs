namespace Brotevo;

/// <summary>A question with two answers, about one of ten virtues.</summary>
public sealed class Question
{
    public enum QuestionTheme { FÉ, LEALDADE, HONESTIDADE, GRATIDÃO, BONDADE, RESPEITO, PERDÃO, AMOR, SABEDORIA, OBEDIÊNCIA }

    static readonly IReadOnlyList<string> themes = ["fe", "lealdade", "honestidade", "gratidao", "bondade", "respeito", "perdao", "amor", "sabedoria", "obediencia"];

    public string Description = "";

    public QuestionTheme questionTheme;

    public List<Answer> Answers = [];

    /// <summary>What it speaks of, for those who can't read it. Without it the asker's face is seen there, large.</summary>
    public Picture? About;

    List<Answer>? shown;

    /// <summary>The answers as they are shown, in another order each time.</summary>
    public List<Answer> RuntimeAnswers { get => shown ?? Answers; set => shown = value; }

    public Answer Right => Answers.First(answer => answer.IsCorrect);

    public bool Answer(int index) => ThereIsThisQuestion(index) && RuntimeAnswers[index].IsCorrect;

    public bool ThereIsThisQuestion(int index) => RuntimeAnswers.Count - 1 >= index;

    /// <summary>The word under which results about this virtue are stored.</summary>
    public static string GetThemeKey(QuestionTheme theme) => IsKnown(theme) ? themes[(int)theme] : throw new ArgumentOutOfRangeException(nameof(theme));

    /// <summary>Its name, as it stands on the banner.</summary>
    public static string GetThemeTranslated(QuestionTheme theme) => IsKnown(theme) ? Texts.Get(Kelmo.Question.Virtues[(int)theme]) : "";

    static bool IsKnown(QuestionTheme theme) => (int)theme >= 0 && (int)theme < themes.Count;
}

public sealed class Answer
{
    public string Description = "";

    public bool IsCorrect;

    /// <summary>Shown beside the words.</summary>
    public Picture? Look;
}
