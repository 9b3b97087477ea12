using System.Text.Json;

namespace Kelmo;

/// <summary>
/// Newer data of games that were fetched from a server. The rule is short: a file from there goes before the program's own
/// file of the same name, and a text before the program's own text.
/// </summary>
public static class GameData
{
    static readonly PerRun<Dictionary<string, byte[]>> files = new(() => []);
    static readonly PerRun<Dictionary<string, TextTable>> texts = new(() => []);

    /// <summary>Takes effect for the next scene. Fails with a <see cref="FormatException"/> when a file isn't what its name says.</summary>
    public static void Use(string game, IReadOnlyDictionary<string, byte[]> data)
    {
        Dictionary<string, TextTable> tables = [];
        foreach (var (name, bytes) in data)
        {
            if (TextTable.IsIn(name)) tables[$"{game}/{name}"] = TextTable.In($"{game}/{name}").With(KelmoFiles.Json<Dictionary<string, Term>>(new MemoryStream(bytes), name));
            else if (name.EndsWith(".json", StringComparison.Ordinal)) KelmoFiles.Json<JsonElement>(new MemoryStream(bytes), name);
        }
        foreach (var (name, bytes) in data) files.Value[$"{game}/{name}"] = bytes;
        foreach (var (file, table) in tables) texts.Value[file] = table;
    }

    /// <summary>From here on the program's own data are read again.</summary>
    public static void Forget()
    {
        files.Value.Clear();
        texts.Value.Clear();
    }

    internal static Stream? Find(string path) => World.IsHere && files.Value.TryGetValue(path, out byte[]? bytes) ? new MemoryStream(bytes, writable: false) : null;

    internal static TextTable? Texts(string file) => World.IsHere ? texts.Value.GetValueOrDefault(file) : null;
}
