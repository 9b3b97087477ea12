using System.IO.Compression;
using System.Text.Json;

namespace Kelmo.App;

/// <summary>
/// A game's texts, levels and sounds in one zip file, with a "package.json" that names the game: <c>{ "game": "river-basket" }</c>.
/// It holds data and never code. Everything is looked at before anything is used.
/// </summary>
public static class GamePackage
{
    const string Card = "package.json";
    const int MostFiles = 5000;
    const long MostBytes = 300_000_000;

    static readonly IReadOnlySet<string> endings = new HashSet<string>(StringComparer.OrdinalIgnoreCase) { ".json", ".txt", ".tsv", ".wav" };

    /// <summary>What each byte adds to a checksum. Bit by bit, a large package would hold up the game.</summary>
    static readonly uint[] checks = [.. Enumerable.Range(0, 256).Select(CheckOf)];

    /// <summary>All files by their names. Fails with a <see cref="PackageException"/> that says what is wrong.</summary>
    /// <param name="textsOnly">Without the rest, a large package is read in no time.</param>
    public static IReadOnlyDictionary<string, byte[]> Open(Stream zip, string game, bool textsOnly = false)
    {
        using Stream file = zip;                                      // a damaged archive wouldn't close it
        try
        {
            using var archive = new ZipArchive(file);
            if (archive.Entries.Count > MostFiles) throw new PackageException("it has too many files");
            var files = new Dictionary<string, byte[]>();
            long all = 0;
            foreach (ZipArchiveEntry entry in archive.Entries.Where(entry => !entry.FullName.EndsWith('/')))
            {
                if (textsOnly && entry.FullName != Card && !entry.FullName.StartsWith("texts.", StringComparison.Ordinal)) continue;
                Check(entry.FullName);
                byte[] bytes = Read(entry, MostBytes - all);
                all += bytes.Length;
                if (!files.TryAdd(entry.FullName, bytes)) throw new PackageException($"{entry.FullName} is in it twice");
            }
            if (!files.Remove(Card, out byte[]? card)) throw new PackageException($"{Card} is missing");
            string? named = JsonSerializer.Deserialize<PackageCard>(Utf8.Read(card), JsonSerializerOptions.Web)?.Game;
            if (named != game) throw new PackageException($"it is made for {named ?? "no game"}");
            return files;
        }
        catch (Exception fault) when (fault is InvalidDataException or JsonException or NotSupportedException or EndOfStreamException)
        {
            throw new PackageException("it is damaged", fault);
        }
    }

    static void Check(string name)
    {
        if (name.Split('/') is not { Length: <= 4 } steps || !steps.All(ContentStore.IsPlain)) throw new PackageException("it names a file outside its folder");
        if (!endings.Contains(Path.GetExtension(name))) throw new PackageException($"{Path.GetExtension(name)} files aren't data");
    }

    static byte[] Read(ZipArchiveEntry entry, long room)
    {
        if (entry.Length > room) throw new PackageException("it is too large");
        byte[] bytes = new byte[entry.Length];
        using Stream from = entry.Open();
        from.ReadExactly(bytes);
        if (from.ReadByte() >= 0 || Checksum(bytes) != entry.Crc32) throw new PackageException($"{entry.FullName} is damaged");
        return bytes;
    }

    /// <summary>The one that zip files carry.</summary>
    static uint Checksum(byte[] bytes)
    {
        uint sum = uint.MaxValue;
        foreach (byte one in bytes) sum = (sum >> 8) ^ checks[(byte)sum ^ one];
        return ~sum;
    }

    static uint CheckOf(int one)
    {
        const uint Pattern = 0xEDB88320;
        uint sum = (uint)one;
        for (int bit = 0; bit < 8; bit++) sum = (sum >> 1) ^ (Pattern & (uint)-(int)(sum & 1));
        return sum;
    }

    sealed record PackageCard(string? Game);
}

/// <summary>A package that can't be used, and why.</summary>
public sealed class PackageException(string message, Exception? cause = null) : Exception(message, cause);
