/*
 * Finds a data file by its path and gives it as a stream, a text or an object read from JSON. The
 * readers all go through Find, where a file in GameData hides the packed one of the same path.
 * Open turns a missing file into an exception; Find returns null.
 */
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Kelmo;

/// <summary>The data files that are packed into the program, by folder and name: "shell/texts.json".</summary>
static class KelmoFiles
{
    static readonly JsonSerializerOptions options = new(JsonSerializerDefaults.Web)
    {
        ReadCommentHandling = JsonCommentHandling.Skip,
        AllowTrailingCommas = true,
        Converters = { new JsonStringEnumConverter() },
    };

    public static Stream? Find(string path) => GameData.Find(path) ?? PackedFiles.Open(path);

    public static bool Has(string path)
    {
        using Stream? file = Find(path);
        return file is not null;
    }

    public static Stream Open(string path) => Find(path) ?? throw new FileNotFoundException($"No file {path}");

    public static string Text(string path)
    {
        using var reader = new StreamReader(Open(path));
        return reader.ReadToEnd();
    }

    public static T Json<T>(string path)
    {
        using Stream file = Open(path);
        return Json<T>(file, path);
    }

    public static T Json<T>(Stream file, string path)
    {
        // A file that holds only "null" throws inside the try, so it ends as a FormatException
        // with its path, like malformed JSON.
        try { return JsonSerializer.Deserialize<T>(file, options) ?? throw new JsonException("it is empty"); }
        catch (JsonException fault) { throw new FormatException($"{path}: {fault.Message}", fault); }
    }
}
