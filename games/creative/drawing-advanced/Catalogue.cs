/*
 * Turns the things and drawings of ThemeBook.Now into three arrays of stickers, and gives every
 * sticker a pool. Each sticker has a picture to choose it by and a function that builds its look,
 * which FigureObject calls only when it is first spawned. Pools reads the arrays back from
 * FiguresMaster.
 */
using Kelmo.Films;
using ObjectPool;
using Painting;

namespace Kelmo.Games.DrawingAdvanced;

using Sticker = global::Figures.Figures;

/// <summary>The week's stickers: its people, animals and things, some of them to colour, and its phrases.</summary>
static class Catalogue
{
    const int MostFinished = 15, MostToColour = 8;

    const float Size = 230, SmallestArea = 14;

    public static Sticker[] Finished(float scale) => [.. ThemeBook.Now.Things.Take(MostFinished).Select(thing =>
        new Sticker($"Sticker {thing.Word.En}", thing.Picture, () => new("Look", scale: scale) { new Image(Ui.Centred(thing.Picture, Size)) }))];

    /// <summary>
    /// The filter stands before Take, so things without a pen use up none of the eight places, and
    /// Page can rely on a pen. Each build makes a page of its own, apart from the one that gave the
    /// picture.
    /// </summary>
    public static Sticker[] ToColour(float scale) => [.. ThemeBook.Now.Things
        .Where(thing => Wardrobe.Pen(thing.Drawn) is not null).Take(MostToColour)
        .Select(thing => new Sticker($"Sticker to colour {thing.Word.En}", Page(thing).Picture, () => Centred(Page(thing), scale)))];

    public static Sticker[] Phrases(float scale) => [.. ThemeBook.Now.Drawings.Select(drawing => new Sticker(
        $"Phrase {drawing.Phrase.En}", Written(drawing, drawing.Phrase.Now),
        () => new("Look", scale: scale) { new PaintedPhrase(drawing.Phrase.Now, width: 620, size: 66) }))];

    /// <summary>Each sticker waits in a pool of its own.</summary>
    public static IEnumerable<ObjectPooler.Pool> Pools(global::Figures.FiguresMaster stickers) =>
        new[] { stickers.availableFigures, stickers.coloredFigures, stickers.phrasesFigures }.SelectMany(kinds => kinds).Select(Pool);

    /// <summary>
    /// The template bears the sticker's name because FiguresMaster spawns by that name.
    /// </summary>
    static ObjectPooler.Pool Pool(Sticker sticker) =>
        new("stickers", new Template(() => new(sticker.name) { new global::Figures.FigureObject(sticker.build) }), size: 1) { Grows = true };

    static ColouringPage Page(Thing thing) => new(Wardrobe.Pen(thing.Drawn)!, SmallestArea);

    static SceneObject Centred(ColouringPage page, float scale)
    {
        SkiaSharp.SKRect bounds = page.Picture.Bounds;
        // The longer side becomes Size times scale: bounds of 460 by 200 at scale 1 give 0.5. The
        // offset below uses the same factor, so the middle of the page lands on the origin.
        float fits = scale * Size / MathF.Max(bounds.Width, bounds.Height);
        return new("Look") { new PaintedPage(page, at: (-bounds.MidX * fits, bounds.MidY * fits), scale: fits) };
    }

    /// <summary>Who can't read knows by the picture above it what it says.</summary>
    static Picture Written(PageToColour drawing, string phrase) => Pen.Draw(pen =>
    {
        Picture about = drawing.Coloured;
        pen.At(0, -84, 190 / about.Bounds.Height, () => Ui.Centred(about).Draw(pen.Canvas));
        new TextBlock(phrase, Ui.Title(36) with { Width = 300 }).Draw(pen.Canvas, 0, 66);
    });
}
