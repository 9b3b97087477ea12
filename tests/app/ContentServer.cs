using System.Collections.Concurrent;
using System.IO.Compression;
using System.Net.Sockets;
using System.Text;
using System.Text.Json;
using Dravon.Loading.AssetBundles;

namespace Kelmo.Tests.App;

/// <summary>A content server with one game and one film. Its answers can be changed, slowed down and cut.</summary>
sealed class ContentServer : LocalServer
{
    public const string Game = "river-basket", Film = "moises.film", Main = Game + ".main", OfTheme = Game + ".class35";

    const string List = "config.json", Newest = "get-function.php";
    const int Portions = 10;

    readonly byte[] noise = new byte[400_000];

    public ContentServer() => new Random(1).NextBytes(noise);         // packages stay as large as they are

    /// <summary>Grows with what the server has; the game's title tells it.</summary>
    public int Version { get; set; } = 1;

    /// <summary>The last parts of all addresses that were asked for.</summary>
    public ConcurrentQueue<string> Asked { get; } = [];

    /// <summary>Another answer than the right one, by the last part of the address. Without a body the line is cut in its middle.</summary>
    public ConcurrentDictionary<string, (int Status, byte[]? Body)> Wrong { get; } = [];

    /// <summary>Told before each tenth of a file is sent, and after the last.</summary>
    public Action<string, int>? OnPortion { get; set; }

    public byte[] Package(string game = Game) => Pack(game,
    [
        ("texts.json", JsonSerializer.SerializeToUtf8Bytes(new { title = new { pt = $"Cesto {Version}", en = $"Basket {Version}", es = $"Cesta {Version}" } })),
        ("sounds/river.wav", noise),
    ]);

    public static byte[] Pack(string game, params IEnumerable<(string Name, byte[] Bytes)> files)
    {
        using var zip = new MemoryStream();
        using (var archive = new ZipArchive(zip, ZipArchiveMode.Create))
            foreach (var (name, bytes) in files.Prepend(("package.json", JsonSerializer.SerializeToUtf8Bytes(new { game }))))
            {
                using Stream entry = archive.CreateEntry(name).Open();
                entry.Write(bytes);
            }
        return zip.ToArray();
    }

    protected override void Serve(NetworkStream line, string asked)
    {
        string name = asked.Split(' ')[1].Split('?')[0].Split('/')[^1];
        Asked.Enqueue(name);
        var (status, body) = Wrong.TryGetValue(name, out var wrong) ? wrong : Answer(name);
        byte[] all = body ?? new byte[100_000];
        Send(line, status, all.Length);
        for (int i = 0; i < Portions; i++)
        {
            OnPortion?.Invoke(name, i);
            WaitWhileHeldUp();
            if (body is null && i == Portions / 2) break;
            line.Write(all.AsSpan((all.Length * i / Portions)..(all.Length * (i + 1) / Portions)));
        }
        line.Close();
        if (body is not null) OnPortion?.Invoke(name, Portions);
    }

    (int, byte[]?) Answer(string name) => name switch
    {
        List => (200, JsonSerializer.SerializeToUtf8Bytes(new BundleGames(1, [new(true, $"{Address}/{Game}", Game, [], "", Version)]))),
        Newest => (200, Encoding.UTF8.GetBytes($$$"""{"success":{"version":{{{Version}}}}}""")),
        Main or OfTheme => (200, Package()),
        Film => (200, StoryFilms.Read(Film)),
        _ => (404, []),
    };
}
