using System.Text.RegularExpressions;

namespace Kelmo.App;

/// <summary>
/// The folder of fetched games and films. A file is written under another name and renamed when it is whole, so whatever
/// has its name is whole. Names come from servers: only plain ones are taken. Without a folder all lasts for one run.
/// </summary>
/// <param name="create">Makes the file that is written to; else one that only this user can read.</param>
public sealed partial class ContentStore(string? folder, Func<string, Stream>? create = null)
{
    const string Unfinished = ".new";

    static readonly TimeSpan MostForAFile = TimeSpan.FromHours(1);

    readonly Dictionary<string, byte[]> unstored = [];
    readonly Func<string, Stream> create = create ?? UserFiles.CreateForThisUser;

    public bool Has(string name) => IsPlain(name) && (folder is null ? unstored.ContainsKey(name) : File.Exists(PathOf(name)));

    public Stream Open(string name) => folder is null ? new MemoryStream(unstored[name]) : File.OpenRead(PathOf(name));

    public byte[] Read(string name) => folder is null ? unstored[name] : File.ReadAllBytes(PathOf(name));

    /// <summary>Fails with an <see cref="IOException"/> when the disk is full; the old file is still there then.</summary>
    public void Write(string name, byte[] bytes)
    {
        if (!IsPlain(name)) throw new IOException("A file can't have that name");
        if (folder is null)
        {
            unstored[name] = bytes;
            return;
        }
        Directory.CreateDirectory(folder);
        string fresh = $"{PathOf(name)}.{Environment.ProcessId}{Unfinished}";      // the program may run twice
        try
        {
            using (Stream file = create(fresh))
            {
                file.Write(bytes);
                if (file is FileStream onDisk) onDisk.Flush(flushToDisk: true);
            }
            File.Move(fresh, PathOf(name), overwrite: true);
        }
        catch
        {
            File.Delete(fresh);
            throw;
        }
    }

    public void Delete(string name)
    {
        if (!IsPlain(name)) return;
        unstored.Remove(name);
        if (folder is not null && File.Exists(PathOf(name))) File.Delete(PathOf(name));
    }

    /// <summary>Gives a damaged file another name: somebody may still need what is in it.</summary>
    public void LayAside(string name)
    {
        string aside = name;
        for (int i = 1; Has(aside); i++) aside = $"{name}.damaged-{i}";
        File.Move(PathOf(name), PathOf(aside));
    }

    /// <summary>
    /// Removes what was begun when the program ended the last time, but not what another one is writing now, nor what a family has there
    /// with a name such as "Tax 2025.new".
    /// </summary>
    public void Tidy()
    {
        if (folder is null || !Directory.Exists(folder)) return;
        try
        {
            foreach (string file in Directory.GetFiles(folder, "*" + Unfinished).Where(file => Begun().IsMatch(file)))
                if (File.GetLastWriteTimeUtc(file) < DateTime.UtcNow - MostForAFile) File.Delete(file);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException) { World.Current.Log.Write($"{folder} can't be tidied: {fault.Message}"); }
    }

    /// <summary>Before the ending stands the number of the program that wrote it.</summary>
    [GeneratedRegex(@"\.[0-9]+\.new$")] private static partial Regex Begun();

    /// <summary>The name of a file in this folder, and no way to another one.</summary>
    public static bool IsPlain(string? name) =>
        !string.IsNullOrWhiteSpace(name) && name.Length <= 120 && name.Trim(' ', '.') == name
        && name.All(c => char.IsLetterOrDigit(c) || c is '-' or '_' or '.' or ' ')
        && !name.EndsWith(Unfinished, StringComparison.OrdinalIgnoreCase);

    string PathOf(string name) => Path.Combine(folder!, name);
}
