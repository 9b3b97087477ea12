using System.Globalization;

namespace Kelmo.Games.LessonPlatformer;

/// <summary>The word of a lesson: its letters hang along the way, so who runs reads it.</summary>
static class VirtueWord
{
    const float Apart = 2, Height = 1.1f;

    static readonly AudioClip ring = Sounds.Effect("coin");

    static readonly Template sparkle = Bursts.Stars(Looks.Pixel);

    /// <summary>The virtue about which the theme asks most from 6 years on. Neighbours differ: an odd lesson takes the next one if one of them has it.</summary>
    public static string Of(int lesson)
    {
        string[] taken = lesson % 2 == 0 ? [] : [.. new[] { lesson - 1, lesson + 1 }.Where(it => it is > 0 and <= 52).Select(it => Favourites(it)[0])];
        return Favourites(lesson).First(it => !taken.Contains(it));
    }

    /// <summary>Its letters from here to the right. When the last one is found, the word is said.</summary>
    public static SceneObject Letters(string virtue, Vector2 foot)
    {
        string word = Texts.Get(virtue);
        int left = word.Length;
        var voice = new SpokenText();
        var all = new SceneObject("Letters", foot) { voice };
        foreach (var (i, letter) in word.Index())
            all.Add(new SceneObject($"{letter} Coin", at: (i * Apart, Height), layer: Layers.Still, order: 1)
            {
                new CircleCollider(0.5f), new WhenTouched(() => { if (--left == 0) voice.Text = word.ToLower(CultureInfo.InvariantCulture); }) { Goes = true, Sound = ring, Burst = sparkle },
                new SceneObject("Look", scale: Looks.Pixel * 1.3f) { new Image(Pen.Draw(pen => Things.LetterCoin(pen, $"{letter}"))) },
            });
        return all;
    }

    static string[] Favourites(int lesson)
    {
        ILookup<string, Question> asked = ThemeBook.Of((AppConstants.Theme)lesson).Questions.Where(it => !it.IsOfSchool && it.Ages != AgeBand.TwoToFive).ToLookup(it => it.About);
        return [.. Question.Virtues.OrderByDescending(it => asked[it].Count())];
    }
}
