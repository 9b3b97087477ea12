/*
 * Lays out the current theme's book as screens, of which one at a time is active. Build makes all
 * pages up front from ThemeBook.Now, and from then on the Next button only switches their Active
 * flags. Each page method works out positions from an item's index; question and thing pages share
 * Shown for a picture with words beneath it.
 */
namespace Kelmo.Games.ThemePages;

/// <summary>
/// All pictures of a theme's folder, for whoever writes one: <c>kelmo --game theme-book</c>. No week offers it, so players never meet it.
/// </summary>
public sealed class ThemeBookDemo : GameCard
{
    public override string Key => "theme-book";

    public override Picture Icon { get; } = Pen.Draw(Things.OpenBook);

    public override SceneList Scenes => new(Key) { { "Pages", Pages.Build } };
}

/// <summary>The theme's questions with pictures, its things, its drawings, its film, page after page.</summary>
static class Pages
{
    /// <summary>
    /// Rows lie 142 apart from 290 down, so the fifth is at -278; a sixth would land at -420.
    /// </summary>
    const int QuestionsOnAPage = 5;

    static readonly TextStyle small = Ui.Reading(230, 20) with { Height = 46 };

    public static void Build(Scene scene)
    {
        ThemeBook book = ThemeBook.Now;
        // One answer with a picture is enough, so the other answers of a kept question may have
        // none.
        Question[] withPictures = [.. book.Questions.Where(question => question.Answers.Any(answer => answer.Picture is not null))];
        // The last chunk may be shorter, or there may be no chunk at all; the three fixed pages
        // still keep the array from being empty.
        SceneObject[] pages = [.. withPictures.Chunk(QuestionsOnAPage).Select(Questions), Things(book), Drawings(book), Film(book)];
        int shown = 0;
        for (int i = 1; i < pages.Length; i++) pages[i].Active = false;
        scene.Add(new SceneObject("Paper", order: -10) { new Curtain(Milk) }, new Canvas
        {
            pages,
            new SceneObject("Leave", at: Place.BottomLeft(40, 40))
            {
                new RoundButton(Icon.Home, Lake, WayOut.ToShelf, radius: 30) { Key = Key.Escape, Once = true },
            },
            new SceneObject("Next", at: Place.BottomRight(40, 40))
            {
                new RoundButton(Icon.Next, Olive, () =>
                {
                    pages[shown].Active = false;
                    // Wraps round to the first page: with 6 pages, 5 becomes 0. The lambda
                    // captures the variable, so it lasts between presses.
                    shown = (shown + 1) % pages.Length;
                    pages[shown].Active = true;
                }, radius: 30) { Key = Key.Right },
            },
        });
    }

    static SceneObject Questions(Question[] questions, int page) => new($"Questions {page + 1}")
    {
        questions.SelectMany((question, row) => question.Answers
            .Select((answer, column) => Shown(answer.Picture, answer.Text.Now, (-20 + column * 240, 290 - row * 142), 96))
            .Prepend(Shown(QuestionTopic.Of(question, ThemeBook.Now.Things), "", (-210, 290 - row * 142), 96))
            .Prepend(new SceneObject("Question", at: (-445, 290 - row * 142)) { new Label(question.Ask.Now, Ui.Reading(330, 24) with { Height = 120 }) })),
    };

    /// <summary>
    /// Five in a row: thing 7 has column 2 and row 1, which gives (0, 95).
    /// </summary>
    static SceneObject Things(ThemeBook book) => new("Things")
    {
        book.Things.Select((thing, i) => Shown(thing.Picture, thing.Word.Now, (-500 + i % 5 * 250, 270 - i / 5 * 175), 120)),
    };

    /// <summary>
    /// One column per drawing, 420 apart and without wrapping: the coloured picture, the page to
    /// paint, and the phrase with its number of areas.
    /// </summary>
    static SceneObject Drawings(ThemeBook book) => new("Drawings")
    {
        book.Drawings.SelectMany((drawing, i) => new[]
        {
            new Prop(drawing.Coloured, at: (-420 + i * 420, 190), scale: 0.44f),
            new Prop(drawing.NewPage().Picture, at: (-420 + i * 420, -120), scale: 0.44f),
            new SceneObject("Phrase", at: (-420 + i * 420, -290))
            {
                new Label($"{drawing.Phrase.Now}\n{drawing.NewPage().Areas.Count()} areas", small with { Width = 400 }),
            },
        }),
    };

    static SceneObject Film(ThemeBook book) => new("Film")
    {
        book.Film.Scenes.Select((_, i) => new Prop(book.Still(i), at: (-420 + i % 3 * 420, 230 - i / 3 * 210), scale: 0.31f)),
    };

    /// <summary>
    /// The words sit 20 below the picture's square, at -68 for size 96; they are shown even when
    /// the picture is null.
    /// </summary>
    static SceneObject Shown(Picture? picture, string words, (float X, float Y) at, float size) => new("Shown", at: at)
    {
        picture is null ? new SceneObject("Nothing") : new Prop(Ui.Centred(picture, size)),
        new SceneObject("Words", at: (0, -size / 2 - 20)) { new Label(words, small) },
    };
}
