using System.Collections.Concurrent;
using System.Reflection;
using System.Text;
using Kelmo.Films;

namespace Kelmo;

/// <summary>
/// What a theme knows, written once and told by many games: its film, questions, things and drawings. They stand in its
/// folder, such as "24-the-good-shepherd", and are read when a game first asks. README.md beside this file tells how they are written.
/// </summary>
public sealed class ThemeBook
{
    /// <summary>Only the last one is kept: a child stays in one week.</summary>
    static readonly PerRun<ThemeBook?> latest = new() { Copy = book => book };      // who looks at a screen ahead finds the pictures that the child will see

    static readonly Lazy<Dictionary<(int Theme, string File), string>> files = new(() => Assembly.GetExecutingAssembly().GetManifestResourceNames()
        .Where(name => name.StartsWith("themes/", StringComparison.Ordinal))
        .ToDictionary(name => (int.Parse(name.Split('/')[1].Split('-')[0]), name.Split('/')[2])));

    readonly int number;
    readonly Lazy<Film?> film;
    readonly Lazy<List<Question>> questions;
    readonly Lazy<List<Thing>> things;
    readonly Lazy<List<PageToColour>> drawings;
    readonly ConcurrentDictionary<int, Picture> stills = [];
    readonly ConcurrentDictionary<int, StillParts> apart = [];
    readonly ConcurrentBag<string> faults = [];

    ThemeBook(int number)
    {
        this.number = number;
        film = new(() => StoryFilms.Read(number) is byte[] text ? FilmReader.Read(Encoding.UTF8.GetString(text)) : null);
        questions = new(() => Question.Read(Lines("questions.txt"), Tell("questions.txt")));
        things = new(() => Thing.Read(Lines("things.txt"), Tell("things.txt")));
        drawings = new(() => PageToColour.Read(Lines("drawings.txt"), Tell("drawings.txt")));
    }

    /// <summary>The book of the week that is being played.</summary>
    public static ThemeBook Now => Of(AppController.SELECTED_WEEK);

    public static ThemeBook Of(AppConstants.Theme theme)
    {
        if (!World.IsHere) return new ThemeBook((int)theme);          // tools and workers
        return latest.Value is ThemeBook known && known.number == (int)theme ? known : latest.Value = new ThemeBook((int)theme);
    }

    public ThemeRow Theme => Themes.All[number - 1];

    public Film Film => film.Value ?? throw new FileNotFoundException($"Theme {number} has no film");

    public IReadOnlyList<Thing> Things => things.Value;

    /// <summary>By which small children know the week: its animals, then its other things, and no people.</summary>
    public Thing[] Favourites => [.. Things.Where(thing => thing.Person is null).OrderByDescending(thing => thing.IsAnimal)];

    public IReadOnlyList<PageToColour> Drawings => drawings.Value;

    public IReadOnlyList<Question> Questions => questions.Value;

    /// <summary>Mistakes in the theme's files, each with its file and line. What has one is left out of play.</summary>
    public IEnumerable<string> Faults => faults;

    /// <summary>About the story, for a child of this age group.</summary>
    public Question[] QuestionsFor(int age) => [.. Questions.Where(question => !question.IsOfSchool && question.Ages == AgeBands.Of(age))];

    /// <summary>One for each school subject that the language has, taken from the story.</summary>
    public Question[] SchoolQuestionsFor(int age) =>
        [.. Questions.Where(question => question.IsOfSchool && question.Ages == AgeBands.Of(age) && question.IsAskedNow)];

    /// <summary>A scene of the film as a picture, counted from 0.</summary>
    public Picture Still(int scene) => stills.GetOrAdd(scene, number => Films.Still.Of(Film.Scenes[number]));

    /// <summary>Whether its pages to colour are written, for a game's <c>IsReadyFor</c>.</summary>
    public static bool HasDrawings(AppConstants.Theme theme) => files.Value.ContainsKey(((int)theme, "drawings.txt"));

    /// <summary>
    /// A scene by its place in the story: 0 is the first, 1 the last. The film isn't even read before the picture is painted, so a
    /// screen with one opens at once.
    /// </summary>
    public Picture StillAt(float part) =>
        new(canvas => Still((int)MathF.Round(part * (Film.Scenes.Count - 1))).Draw(canvas),
            SkiaSharp.SKRect.Create(-Films.Still.Size.X / 2, -Films.Still.Size.Y / 2, Films.Still.Size.X, Films.Still.Size.Y));

    /// <summary>A scene in its parts: the place alone, and each who stands in it.</summary>
    public StillParts Apart(int scene) => apart.GetOrAdd(scene, number => Films.Still.Apart(Film.Scenes[number]));

    /// <summary>A file of the theme's folder; nothing where it isn't written yet.</summary>
    internal static byte[]? Bytes(int theme, string file)
    {
        if (!files.Value.TryGetValue((theme, file), out string? name)) return null;
        using Stream stream = Assembly.GetExecutingAssembly().GetManifestResourceStream(name)!;
        using var bytes = new MemoryStream();
        stream.CopyTo(bytes);
        return bytes.ToArray();
    }

    string[] Lines(string file) => Bytes(number, file) is byte[] bytes ? Encoding.UTF8.GetString(bytes).ReplaceLineEndings("\n").Split('\n') : [];

    Action<ThemeFault> Tell(string file) => fault =>
    {
        string message = $"{Theme.Title.En}, {file}, {fault.Message}";
        faults.Add(message);
        if (World.IsHere) World.Current.Log.Write(message);
    };
}
