/*
 * Turns a question's subject word into a category of the current language, and a category into the
 * title shown for it. Of counts on from the language's first enum value by the word's place in
 * that language's list; GetCorrectName then takes the enum value as an index into names. So the
 * enum, the names and the three lists must keep the same order.
 */
namespace Kelmo.Games.Marnova;

/// <summary>The school subjects of the three languages. English has no foreign one.</summary>
enum QUESTION_CATEGORY
{
    CIÊNCIAS, HISTÓRIA, PORTUGUÊS, GEOGRAFIA, INGLÊS, EDUCAÇÃO_RELIGIOSA, MATEMATICA,
    CIENCIA_SPANISH, EDUCAÇÃO_RELIGIOSA_SPANISH, GEOGRAFIA_SPANISH, MATEMATICA_SPANISH, ESPAÑOL_SPANISH, HISTORIA_SPANISH, INGLÉS_SPANISH,
    CIENCIA_ENGLISH, EDUCAÇÃO_RELIGIOSA_ENGLISH, GEOGRAFIA_ENGLISH, MATEMATICA_ENGLISH, INGLES_ENGLISH, HISTÓRIA_ENGLISH,
}

static class Category
{
    static readonly string[] names =
    [
        "Ciências", "História", "Português", "Geografia", "Inglês", "Educação Cristã", "Matemática",
        "Ciencia", "Educación Cristiana", "Geografía", "Matemáticas", "Español", "Historia", "Inglés",
        "Science", "Christian Education", "Geography", "Math", "Grammar", "History",
    ];

    /// <summary>As the theme's folder calls them, in the order of each language.</summary>
    static readonly string[]
        portuguese = ["science", "history", "language", "geography", "foreign", "christian", "math"],
        spanish = ["science", "christian", "geography", "math", "language", "history", "foreign"],
        english = ["science", "christian", "geography", "math", "language", "history"];

    /// <summary>
    /// Throws for a number outside the enum before it can serve as an index.
    /// </summary>
    public static string GetCorrectName(QUESTION_CATEGORY category) =>
        Enum.IsDefined(category) ? names[(int)category] : throw new ArgumentOutOfRangeException(nameof(category));

    public static QUESTION_CATEGORY Of(Question question)
    {
        var (first, subjects) = LocalizationManager.Instance.CurrentLanguage switch
        {
            LocalizationLanguage.Spanish => (QUESTION_CATEGORY.CIENCIA_SPANISH, spanish),
            LocalizationLanguage.English => (QUESTION_CATEGORY.CIENCIA_ENGLISH, english),
            _ => (QUESTION_CATEGORY.CIÊNCIAS, portuguese),
        };
        // In Spanish "math" stands at 3, and 7 + 3 is 10: MATEMATICA_SPANISH, with the name
        // "Matemáticas".
        return first + Array.IndexOf(subjects, question.About);
    }
}
