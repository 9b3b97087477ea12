namespace Kelmo;

/// <summary>
/// Data files in a game's folder: levels, questions, rooms (.json, .txt, .tsv). A file for one week goes before the
/// common one: in week 24 "levels.24.json" is read in place of "levels.json". So ask while a scene is built, and don't
/// keep the answer in a static field.
/// </summary>
public sealed class GameFiles(string game)
{
    /// <summary>The files of the running game.</summary>
    public static GameFiles Here => new(World.Current.Scenes.Game?.Owner ?? "shell");

    public bool Has(string name) => PathOf(name) is not null;

    public string Text(string name) => KelmoFiles.Text(Known(name));

    public string[] Lines(string name) => Text(name).ReplaceLineEndings("\n").TrimEnd('\n').Split('\n');

    public T Json<T>(string name) => KelmoFiles.Json<T>(Known(name));

    string Known(string name) => PathOf(name) ?? throw new FileNotFoundException($"No file {name} in {game}");

    /// <summary>The name under which a file for the chosen week stands beside the common one.</summary>
    internal static string OfWeek(string name) => $"{Path.ChangeExtension(name, null)}.{(int)AppController.SELECTED_WEEK}{Path.GetExtension(name)}";

    /// <summary>Outside a running program, as on a worker's thread, no week is chosen.</summary>
    string? PathOf(string name) => (World.IsHere ? new[] { OfWeek(name), name } : [name]).Select(file => $"{game}/{file}").FirstOrDefault(KelmoFiles.Has);
}
