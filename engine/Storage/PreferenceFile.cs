using System.Text.Json;
using System.Text.Json.Nodes;
using System.Threading;

namespace Engine;

/// <summary>
/// Small values that outlive the program, in one readable file. It is written beside the old one and then takes its
/// place, so a crash or a full disk loses nothing that was stored before. Without a file everything lasts for one run.
/// </summary>
public sealed class PreferenceFile
{
    static readonly JsonSerializerOptions readable = new() { WriteIndented = true };

    readonly string? path;
    readonly HashSet<string> changed = [];
    JsonObject values;
    bool isBarred;

    public PreferenceFile(string? path = null)
    {
        this.path = path;
        values = TryRead(tries: 50) ?? [];
    }

    /// <summary>All values as they are now, for somebody who may change them: they are written into no file.</summary>
    internal PreferenceFile Copy() => new() { values = (JsonObject)values.DeepClone() };

    /// <summary>The file was damaged, and everything begins anew.</summary>
    public bool WasDamaged { get; private set; }

    /// <summary>The file couldn't be read or written, so what is changed lasts only until the program ends.</summary>
    public bool IsFleeting { get; private set; }

    public bool Has(string key) => values.ContainsKey(key);

    public T Get<T>(string key, T otherwise) =>
        values[key] is JsonValue value && value.TryGetValue(out T? found) && found is not null ? found : otherwise;

    public void Set(string key, JsonValue value)
    {
        JsonNode stored = JsonNode.Parse(value.ToJsonString())!;      // reads the same now and after a restart
        if (JsonNode.DeepEquals(values[key], stored)) return;
        values[key] = stored;
        changed.Add(key);
    }

    public void Delete(string key)
    {
        if (values.Remove(key)) changed.Add(key);
    }

    /// <summary>What another running program has stored meanwhile stays, but for the keys that this one changed.</summary>
    public void Save()
    {
        if (path is null || changed.Count == 0) return;
        using IDisposable? turn = UserFiles.TakeTurn(path);
        if (TryRead() is not JsonObject merged)
        {
            if (!isBarred) return;                                    // it would lose the rest; the next save may work
            Renew(path);
            merged = [];
        }
        if (merged.Count == 0) merged = (JsonObject)values.DeepClone();     // damaged or gone since it was read: nothing of what is known may be lost with it
        foreach (string key in changed)
        {
            merged.Remove(key);
            if (values[key] is JsonNode value) merged[key] = value.DeepClone();
        }
        string fresh = $"{path}.{Environment.ProcessId}.new";
        try
        {
            using (FileStream file = UserFiles.CreateForThisUser(fresh))
            {
                JsonSerializer.Serialize(file, merged, readable);
                file.Flush(flushToDisk: true);
            }
            File.Move(fresh, path, overwrite: true);
            values = merged;
            changed.Clear();
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            TryDelete(fresh);
            Complain("stored", fault);
        }
    }

    /// <summary>What the file holds; nothing when it can't be read just now.</summary>
    /// <param name="tries">Fifty take a second: no backup or virus scanner looks at so small a file for longer.</param>
    JsonObject? TryRead(int tries = 1)
    {
        if (path is null || !Path.Exists(path)) return [];
        try
        {
            var found = JsonNode.Parse(File.ReadAllText(path)) as JsonObject ?? throw new JsonException("no list of settings");
            _ = found.Count;                                          // looks at the keys only now, and fails if one is there twice
            return found;
        }
        catch (Exception fault) when (fault is JsonException or ArgumentException)
        {
            Renew(path);
            return [];
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            // No right to read it, a folder or a dead link in its place: waiting doesn't help, unlike with a busy disk.
            isBarred = fault is UnauthorizedAccessException or FileNotFoundException;
            if (!isBarred && tries > 1)
            {
                Thread.Sleep(20);
                return TryRead(tries - 1);
            }
            Complain("read", fault);
            return null;
        }
    }

    /// <summary>Once is enough: settings are stored at every change of screens.</summary>
    void Complain(string what, Exception fault)
    {
        if (!IsFleeting) World.Current.Log.Warn($"The settings can't be {what}, so changes last only until the program ends: {fault.Message}");
        IsFleeting = true;
    }

    void Renew(string path)
    {
        WasDamaged = true;
        UserFiles.KeepAside(path);
    }

    static void TryDelete(string file)
    {
        try { File.Delete(file); }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException) { }
    }
}

/// <summary>The running program's stored values. They are written at each change of screens and when it ends.</summary>
public static class Preferences
{
    static PreferenceFile File => World.Current.Preferences;

    public static bool Has(string key) => File.Has(key);

    public static int GetInt(string key, int otherwise = 0) => File.Get(key, otherwise);

    public static float GetFloat(string key, float otherwise = 0) => File.Get(key, otherwise);

    public static string GetString(string key, string otherwise = "") => File.Get(key, otherwise);

    public static void SetInt(string key, int value) => File.Set(key, JsonValue.Create(value));

    public static void SetFloat(string key, float value) => File.Set(key, JsonValue.Create(value));

    public static void SetString(string key, string value) => File.Set(key, JsonValue.Create(value));

    public static void Delete(string key) => File.Delete(key);

    public static void Save() => File.Save();
}
