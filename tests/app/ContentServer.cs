using System.Collections.Concurrent;
using System.Net;
using System.Net.Sockets;
using System.Text;
using System.Text.Json;
using System.Threading;
using Dravon.Loading.AssetBundles;

namespace Kelmo.Tests.App;

/// <summary>A content server on this machine, with one game and one film. Its answers can be changed, slowed down and cut.</summary>
sealed class ContentServer : IDisposable
{
    public const string Game = "river-basket", Film = "moises.film", Main = Game + ".main", OfTheme = Game + ".class35";

    const string List = "config.json", Newest = "get-function.php";
    const int Portions = 10;

    readonly HttpListener door = new();
    readonly byte[] noise = new byte[400_000];

    public ContentServer()
    {
        new Random(1).NextBytes(noise);                               // packages stay as large as they are
        using (var free = new TcpListener(IPAddress.Loopback, 0))
        {
            free.Start();
            Address = $"http://{free.LocalEndpoint}";
        }
        door.Prefixes.Add(Address + "/");
        door.Start();
        new Thread(Listen) { IsBackground = true }.Start();
    }

    public string Address { get; }

    /// <summary>Grows with what the server has; the game's title tells it.</summary>
    public int Version { get; set; } = 1;

    /// <summary>The last parts of all addresses that were asked for.</summary>
    public ConcurrentQueue<string> Asked { get; } = [];

    /// <summary>Another answer than the right one, by the last part of the address. Without a body the line is cut in its middle.</summary>
    public ConcurrentDictionary<string, (int Status, byte[]? Body)> Wrong { get; } = [];

    /// <summary>Told before each tenth of a file is sent, and after the last.</summary>
    public Action<string, int>? OnPortion { get; set; }

    public byte[] Package(string game = Game) => GamePackage.Pack(game,
    [
        ("texts.json", JsonSerializer.SerializeToUtf8Bytes(new { title = new { pt = $"Cesto {Version}", en = $"Basket {Version}", es = $"Cesta {Version}" } })),
        ("sounds/river.wav", noise),
    ]);

    public void Dispose() => door.Abort();

    void Listen()
    {
        try
        {
            while (true)
            {
                HttpListenerContext guest = door.GetContext();
                ThreadPool.QueueUserWorkItem(_ => Serve(guest));
            }
        }
        catch (Exception fault) when (fault is HttpListenerException or ObjectDisposedException or InvalidOperationException) { }      // closed
    }

    void Serve(HttpListenerContext guest)
    {
        string name = guest.Request.Url!.AbsolutePath.Split('/')[^1];
        Asked.Enqueue(name);
        var (status, body) = Wrong.TryGetValue(name, out var wrong) ? wrong : Answer(name);
        try
        {
            byte[] all = body ?? new byte[100_000];
            guest.Response.StatusCode = status;
            guest.Response.ContentLength64 = all.Length;
            for (int i = 0; i < Portions; i++)
            {
                OnPortion?.Invoke(name, i);
                if (body is null && i == Portions / 2)
                {
                    guest.Response.Abort();
                    return;
                }
                int from = all.Length * i / Portions;
                guest.Response.OutputStream.Write(all, from, all.Length * (i + 1) / Portions - from);
                guest.Response.OutputStream.Flush();
            }
            guest.Response.Close();
            OnPortion?.Invoke(name, Portions);
        }
        catch (Exception fault) when (fault is HttpListenerException or IOException or ObjectDisposedException or InvalidOperationException) { }       // who asked has gone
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
