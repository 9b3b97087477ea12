using System.Reflection;
using System.Text;

namespace Kelmo.App;

/// <summary>The films that the program brings along: a text file for each theme, such as "35-baby-moses.film".</summary>
public static class StoryFilms
{
    const string Ending = ".film";

    static readonly Lazy<Dictionary<int, string>> files = new(() => Assembly.GetExecutingAssembly().GetManifestResourceNames()
        .Where(name => name.StartsWith("films/", StringComparison.Ordinal))
        .ToDictionary(name => int.Parse(name.Split('/', '-')[1]), name => name));

    /// <summary>The file of a story: one for all languages, since a film speaks all three. Without a story, nothing.</summary>
    public static string FileOf(string story) => story == "" ? "" : story + Ending;

    /// <summary>The text of one of our own films, by the name that it would have on a server.</summary>
    public static byte[]? Read(string file) => Themes.All.FirstOrDefault(theme => FileOf(theme.Name) == file) is ThemeRow theme ? Read(theme.Number) : null;

    /// <summary>The program's own film of a theme.</summary>
    public static Film? Of(ThemeRow theme) => Read(theme.Number) is byte[] text ? FilmReader.Read(Encoding.UTF8.GetString(text)) : null;

    public static byte[]? Read(int theme)
    {
        if (!files.Value.TryGetValue(theme, out string? name)) return null;
        using Stream file = Assembly.GetExecutingAssembly().GetManifestResourceStream(name)!;
        using var bytes = new MemoryStream();
        file.CopyTo(bytes);
        return bytes.ToArray();
    }
}
