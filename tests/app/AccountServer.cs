using System.Collections.Concurrent;
using System.Net;
using System.Net.Sockets;
using System.Text;
using System.Threading;

namespace Kelmo.Tests.App;

/// <summary>An account service on this machine. It speaks real HTTP, and can be as rude as the world outside.</summary>
sealed class AccountServer : IDisposable
{
    /// <summary>Bodies that are none: the line is cut in the middle of the answer, or nothing ever comes.</summary>
    public const string Cut = "cut", Silence = "silence";

    readonly TcpListener door = new(IPAddress.Loopback, 0);
    readonly ConcurrentBag<TcpClient> guests = [];

    public AccountServer()
    {
        door.Start();
        new Thread(Listen) { IsBackground = true }.Start();
    }

    /// <summary>Every request as it came: first line, headers, form.</summary>
    public ConcurrentQueue<string> Asked { get; } = [];

    /// <summary>Status and body for each request; the name is the last part of the address.</summary>
    public Func<string, (int Status, string Body)> Answer { get; set; } = _ => (200, """{"success":true,"result":{}}""");

    public string Address => $"http://{door.LocalEndpoint}";

    public void Use()
    {
        Services.Set("accounts", Address);
        Services.Set("accounts-key", "k3y of the program");
    }

    public void Dispose()
    {
        door.Stop();
        foreach (TcpClient guest in guests) guest.Dispose();
    }

    void Listen()
    {
        try
        {
            while (true)
            {
                TcpClient guest = door.AcceptTcpClient();
                guests.Add(guest);
                ThreadPool.QueueUserWorkItem(_ => Serve(guest));
            }
        }
        catch (Exception fault) when (fault is SocketException or InvalidOperationException) { }      // closed, while waiting or between two guests
    }

    void Serve(TcpClient guest)
    {
        try
        {
            NetworkStream line = guest.GetStream();
            string asked = Read(line);
            Asked.Enqueue(asked);
            var (status, body) = Answer(asked.Split(' ')[1].Split('?')[0].Split('/')[^1]);
            if (body == Silence) return;
            int length = Encoding.UTF8.GetByteCount(body) + (body == Cut ? 100 : 0);
            line.Write(Encoding.UTF8.GetBytes($"HTTP/1.1 {status} Status\r\nContent-Length: {length}\r\nConnection: close\r\n\r\n{body}"));
            guest.Close();
        }
        catch (Exception fault) when (fault is IOException or ObjectDisposedException) { }
    }

    static string Read(NetworkStream line)
    {
        var asked = new StringBuilder();
        byte[] portion = new byte[4096];
        while (true)
        {
            asked.Append(Encoding.ASCII.GetString(portion, 0, line.Read(portion)));
            string all = asked.ToString();
            int end = all.IndexOf("\r\n\r\n", StringComparison.Ordinal);
            if (end < 0) continue;
            string? length = all[..end].Split("\r\n").FirstOrDefault(header => header.StartsWith("Content-Length:", StringComparison.OrdinalIgnoreCase));
            if (all.Length >= end + 4 + int.Parse(length?.Split(':')[1] ?? "0")) return all;
        }
    }
}
