using SkiaSharp;

namespace Kelmo.Games.MaiorDoReino2;

/// <summary>
/// The question in words, and below them large who or what it speaks of, beside the place that is empty: this one, which? Where that
/// has no drawing of its own, who can't read yet sees the moment of the story that is asked about.
/// </summary>
sealed class AskedScene : Component
{
    const float Size = 170, Apart = 100;

    static readonly SKPath window = Shape.Box(-96, -76, 192, 152, 18);

    readonly Label words = new("", new TextStyle(31, Cocoa, Weight.SemiBold) { Width = 296, Height = 114 });
    readonly Image topic = new();
    readonly SceneObject gap = new Prop(Pictures.Missing);

    public void Show(Question asked)
    {
        Picture? about = QuestionTopic.Of(asked, ThemeBook.Now.Things);
        topic.Picture = about is not null ? Ui.Centred(about, Size) : asked is { Ages: AgeBand.TwoToFive, IsOfSchool: false } ? MomentOf(asked) : null;
        gap.X = topic.Picture is null ? 0 : Apart;
        words.Text = asked.Ask.Now;
    }

    protected override void OnCreated()
    {
        gap.Y = -58;
        gap.Add(new Beckon(every: 2.4f));
        Object.Add([new SceneObject("Words", at: (46, 98)) { words }, new SceneObject("About", at: (-Apart, -58)) { topic }, gap]);
    }

    /// <summary>The film's scene that is told with most of the question's words, also in other languages.</summary>
    static Picture MomentOf(Question asked)
    {
        HashSet<string> sought = WordsOf(asked.Ask);
        int scene = ThemeBook.Now.Film.Scenes.Index().MaxBy(it => it.Item.Moments.Sum(moment => moment.Words is Term told ? WordsOf(told).Count(sought.Contains) : 0)).Index;
        Picture still = ThemeBook.Now.Still(scene);
        return Pen.Draw(pen =>
        {
            pen.Inside(window, () => pen.At(0, 0, 152 / still.Size.Y, () => still.Draw(pen.Canvas)));
            pen.Stroke(window, Cocoa, 5);
        });
    }

    /// <summary>Short ones say nothing.</summary>
    static HashSet<string> WordsOf(Term text) => [.. text.En.ToLowerInvariant().Split([' ', '?', ',', '.', '’', '!', '“', '”']).Where(word => word.Length > 3)];
}
