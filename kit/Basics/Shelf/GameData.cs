using System.Text.Json;

namespace Kelmo;

/// <summary>
/// Newer data of games that were fetched from a server. The rule is short: a file from there goes before the program's own
/// file of the same name, and a text before the program's own text.
/// </summary>
public static class GameData
{
    /// <summary>The games' own data stay below 1000. So many wolves, or such a speed, would hold the program for good.</summary>
    const double LargestNumber = 10_000;

    static readonly PerRun<Dictionary<string, byte[]>> files = new(() => []);
    static readonly PerRun<Dictionary<string, TextTable>> texts = new(() => []);

    /// <summary>Takes effect for the next scene. Fails with a <see cref="FormatException"/> when a file isn't what its name says.</summary>
    public static void Use(string game, IReadOnlyDictionary<string, byte[]> data)
    {
        Dictionary<string, TextTable> tables = [];
        foreach (var (name, bytes) in data)
        {
            if (TextTable.IsIn(name)) tables[$"{game}/{name}"] = TextTable.In($"{game}/{name}").With(KelmoFiles.Json<Dictionary<string, Term>>(new MemoryStream(bytes), name));
            else if (name.EndsWith(".json", StringComparison.Ordinal) && !IsPlayable(KelmoFiles.Json<JsonElement>(new MemoryStream(bytes), name)))
                throw new FormatException($"{name} has a number beyond {LargestNumber}");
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

    static bool IsPlayable(JsonElement data) => data.ValueKind switch
    {
        JsonValueKind.Number => Math.Abs(data.GetDouble()) <= LargestNumber,
        JsonValueKind.Array => data.EnumerateArray().All(IsPlayable),
        JsonValueKind.Object => data.EnumerateObject().All(row => IsPlayable(row.Value)),
        _ => true,
    };

    internal static Stream? Find(string path) => World.IsHere && files.Value.TryGetValue(path, out byte[]? bytes) ? new MemoryStream(bytes, writable: false) : null;

    internal static TextTable? Texts(string file) => World.IsHere ? texts.Value.GetValueOrDefault(file) : null;
}
