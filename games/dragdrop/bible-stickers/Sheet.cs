using System.Collections.Concurrent;
using System.Runtime.CompilerServices;
using Kelmo.Films;

namespace Kelmo.Games.Biblia;

/// <summary>Somebody in a drawing, as the pencil left them, and the sticker of those who are missing.</summary>
/// <param name="Order">1 for the rearmost.</param>
sealed record Piece(StillPart Part, int Order, Picture Drawn, Picture? Sticker = null)
{
    public IReadOnlyList<string> Names => Part.Names;
}

/// <summary>A drawing with its stickers. The pictures are kept: each sheet is painted while the child is busy with the one before.</summary>
sealed class Sheet
{
    /// <summary>As long as the book is.</summary>
    static readonly ConditionalWeakTable<ThemeBook, ConcurrentDictionary<int, Sheet>> kept = [];

    readonly ThemeBook book;

    Sheet(ThemeBook book, int level)
    {
        this.book = book;
        int scene = Levels.Scenes(book)[level - 1];
        StillParts picture = book.Apart(scene);
        IReadOnlyList<StillPart> missing = Levels.Missing(picture, level);
        Scene = book.Film.Scenes[scene];
        Place = picture.Place;
        Page = Pictures.Pencilled(Place);
        Album = Pictures.Album(book.Still(scene));
        Pieces = [.. picture.Parts.Select((part, i) => missing.Contains(part)
            ? new Piece(part, i + 1, Pictures.Outline(part.Picture), Pictures.Sticker(part.Picture))
            : new Piece(part, i + 1, Pictures.Pencilled(part.Picture)))];
        Missing = [.. Pieces.Where(piece => piece.Sticker is not null)];
    }

    public FilmScene Scene { get; }

    /// <summary>The place in its colours, and drawn with a pencil.</summary>
    public Picture Place { get; }

    public Picture Page { get; }

    /// <summary>The whole scene in an opened book, one page still to be coloured: for the way into the first level.</summary>
    public Picture Album { get; }

    /// <summary>The rearmost first.</summary>
    public IReadOnlyList<Piece> Pieces { get; }

    public IReadOnlyList<Piece> Missing { get; }

    /// <param name="level">Counted from 1.</param>
    public static Sheet Of(int level)
    {
        ThemeBook book = ThemeBook.Now;
        return kept.GetOrCreateValue(book).GetOrAdd(level, number => new Sheet(book, number));
    }

    /// <summary>Makes and paints it beside the game.</summary>
    public static IEnumerator<Wait> Prepare(int level)
    {
        ThemeBook book = ThemeBook.Now;
        Task made = Task.Run(() => Levels.Scenes(book));
        yield return Wait.Until(() => made.IsCompleted);
        Sheet sheet = Of(level);
        Picture?[] pictures = [sheet.Page, level == 1 ? sheet.Album : null, .. sheet.Pieces.SelectMany(piece => new[] { piece.Drawn, piece.Sticker })];
        Scenes.PaintAhead(new SceneObject("Sheet") { pictures.OfType<Picture>().Select(picture => new Prop(picture)) });
    }

    /// <summary>Of those who look the same, such as two angels, the first one's number: they may change places.</summary>
    public int NumberOf(Piece piece) => Missing.TakeWhile(it => !it.Names.SequenceEqual(piece.Names)).Count();

    /// <summary>What the theme tells about somebody.</summary>
    public string SentenceOf(Piece piece) => book.Things.FirstOrDefault(thing => piece.Names.Contains(Wardrobe.Plain(thing.Drawn)))?.Sentence.Now ?? "";
}
