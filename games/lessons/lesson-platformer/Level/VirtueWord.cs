using Collectables;

namespace Kelmo.Games.LessonPlatformer;

/// <summary>The word of a lesson, whose letters hang on the way.</summary>
static class VirtueWord
{
    /// <summary>
    /// The virtue about which the theme asks most from 6 years on. Neighbours differ: an odd lesson takes the next one if one of them
    /// has it.
    /// </summary>
    public static string Of(int lesson)
    {
        string[] taken = lesson % 2 == 0 ? [] : [.. new[] { lesson - 1, lesson + 1 }.Where(it => it is > 0 and <= 52).Select(it => Favourites(it)[0])];
        return BT_CoinsMaster.WordOf(Favourites(lesson).First(it => !taken.Contains(it)));
    }

    static string[] Favourites(int lesson)
    {
        ILookup<string, Question> asked = ThemeBook.Of((AppConstants.Theme)lesson).Questions
            .Where(it => !it.IsOfSchool && it.Ages != AgeBand.TwoToFive)
            .ToLookup(it => it.About);
        return [.. Question.Virtues.OrderByDescending(it => asked[it].Count())];
    }
}
