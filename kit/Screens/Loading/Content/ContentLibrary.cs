using System.Collections.Concurrent;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using System.Threading;

namespace Kelmo.Content;

/// <summary>
/// Keeps what was fetched, knows what a label still lacks, and finds single pieces by their key. A file counts as here
/// only when it has arrived whole; what was here before stays usable without a connection.
/// </summary>
/// <param name="folder">Where fetched files are kept; a source at hand needs none.</param>
public sealed class ContentLibrary(IContentSource source, string? folder = null)
{
    readonly Dictionary<string, List<object>> pieces = [];

    /// <summary>Who gave up a download and comes back waits for the one that is still running, and finds its files.</summary>
    readonly ConcurrentDictionary<string, SemaphoreSlim> downloads = new();

    /// <summary>Nothing is fetched: the program reads its own files.</summary>
    public bool IsAtHand => source.IsAtHand;

    /// <summary>Registers a picture, a sound or a template under a key that data and translations can name.</summary>
    public void Add(string key, object piece)
    {
        if (pieces.TryGetValue(key, out List<object>? there)) there.Add(piece);
        else pieces.Add(key, [piece]);
    }

    public bool Has<T>(string key) where T : class => Find<T>(key).Any();

    public Task<T?> Load<T>(string key) where T : class => Task.FromResult(Find<T>(key).FirstOrDefault());

    public Task<T[]?> LoadAll<T>(string key) where T : class => Task.FromResult<T[]?>([.. Find<T>(key)]);

    /// <summary>What has to be fetched before everything of the label is here in its newest version.</summary>
    public async Task<long> MissingBytes(string label)
    {
        if (source.IsAtHand)
        {
            await source.Find(label);                                 // fails for what doesn't exist
            return 0;
        }
        return (await Files(label)).Where(file => !IsKept(label, file)).Sum(file => file.Bytes);
    }

    /// <summary>Fetches what is missing and gives back its size.</summary>
    /// <param name="part">Told how much has arrived, from 0 to 1.</param>
    public async Task<long> Download(string label, Action<float> part)
    {
        if (source.IsAtHand) return 0;
        SemaphoreSlim turn = downloads.GetOrAdd(label, _ => new SemaphoreSlim(1));
        await turn.WaitAsync();
        try { return await FetchMissing(label, part); }
        finally { turn.Release(); }
    }

    async Task<long> FetchMissing(string label, Action<float> part)
    {
        IReadOnlyList<ContentFile> files = await Files(label);
        ContentFile[] missing = [.. files.Where(file => !IsKept(label, file))];
        long all = missing.Sum(file => file.Bytes), arrived = 0;
        Directory.CreateDirectory(FolderOf(label));
        foreach (ContentFile file in missing)
            arrived = await Fetch(label, file, arrived, now => part(all == 0 ? 1 : now / (float)all));
        await File.WriteAllBytesAsync(ListOf(label), JsonSerializer.SerializeToUtf8Bytes(files));
        foreach (string old in Directory.GetFiles(FolderOf(label)).Except(files.Select(file => PathOf(label, file)).Append(ListOf(label)))) File.Delete(old);
        return all;
    }

    /// <summary>A file of a label, from where it is kept.</summary>
    public async Task<Stream> Open(string label, string name)
    {
        ContentFile file = (source.IsAtHand ? await source.Find(label) : await Files(label)).FirstOrDefault(f => f.Name == name)
            ?? throw new ContentException($"No file \"{name}\" in {label}");
        return source.IsAtHand ? await source.Open(label, file) : File.OpenRead(PathOf(label, file));
    }

    /// <summary>All files of a label by their names.</summary>
    public async Task<IReadOnlyDictionary<string, byte[]>> ReadAll(string label)
    {
        var all = new Dictionary<string, byte[]>();
        foreach (ContentFile file in source.IsAtHand ? await source.Find(label) : await Files(label))
        {
            await using Stream from = await Open(label, file.Name);
            using var bytes = new MemoryStream();
            await from.CopyToAsync(bytes);
            all[file.Name] = bytes.ToArray();
        }
        return all;
    }

    public void Clear(string label)
    {
        if (!source.IsAtHand && Directory.Exists(FolderOf(label))) Directory.Delete(FolderOf(label), recursive: true);
    }

    IEnumerable<T> Find<T>(string key) => pieces.TryGetValue(key, out List<object>? there) ? there.OfType<T>() : [];

    /// <summary>The newest list, or without a connection the one that was fetched whole.</summary>
    async Task<IReadOnlyList<ContentFile>> Files(string label)
    {
        try { return await source.Find(label); }
        catch (Exception fault) when (fault is not ContentException && File.Exists(ListOf(label)))
        {
            return JsonSerializer.Deserialize<ContentFile[]>(await File.ReadAllBytesAsync(ListOf(label))) ?? [];
        }
    }

    async Task<long> Fetch(string label, ContentFile file, long before, Action<long> tell)
    {
        string place = PathOf(label, file), fresh = place + ".new";
        long here = 0;
        await using (Stream from = await source.Open(label, file))
        await using (FileStream to = File.Create(fresh))
        {
            byte[] buffer = new byte[64 * 1024];
            for (int read; (read = await from.ReadAsync(buffer)) > 0;)
            {
                await to.WriteAsync(buffer.AsMemory(0, read));
                here += read;
                tell(before + Math.Min(here, file.Bytes));
            }
        }
        if (here != file.Bytes)
        {
            File.Delete(fresh);
            throw new ContentException($"{file.Name} of {label} has {here} bytes instead of {file.Bytes}");
        }
        File.Move(fresh, place, overwrite: true);                     // only now it counts as here
        return before + here;
    }

    bool IsKept(string label, ContentFile file) => File.Exists(PathOf(label, file));

    string ListOf(string label) => Path.Combine(FolderOf(label), "list.json");

    string PathOf(string label, ContentFile file) => Path.Combine(FolderOf(label), Plain($"{file.Name}\n{file.Version}"));

    string FolderOf(string label) =>
        Path.Combine(folder ?? throw new InvalidOperationException("Content that is fetched needs a folder to be kept in"), Plain(label));

    /// <summary>Names come from a server: none of their letters may lead to another folder.</summary>
    static string Plain(string name) => Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(name)))[..32];
}
