namespace Kelmo.Films;

/// <summary>The films that the program brings along: a text in the folder of each theme.</summary>
public static class StoryFilms
{
    const string Ending = ".film";

    /// <summary>The file of a story: one for all languages, since a film speaks all three. Without a story, nothing.</summary>
    public static string FileOf(string story) => story == "" ? "" : story + Ending;

    /// <summary>The text of one of our own films, by the name that it would have on a server. In place of one that only a server has, the film of the chosen theme.</summary>
    public static byte[] Read(string file) => Read(Themes.All.FirstOrDefault(theme => FileOf(theme.Name) == file)?.Number ?? (int)AppController.SELECTED_WEEK)!;

    public static byte[]? Read(int theme) => ThemeBook.Bytes(theme, "story.film");
}
