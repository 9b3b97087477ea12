using System.Collections.Concurrent;
using System.Net;
using System.Net.Sockets;
using System.Text;
using System.Threading;

namespace Kelmo.Tests.App;

/// <summary>
/// A web server on this machine that speaks real HTTP. A game's seconds pass faster in a test than on the line, so a test lets
/// its frames wait: <c>play.BeforeFrame = server.Settle</c>. Then a time-out comes from a server that is held up, and never
/// from a busy machine.
/// </summary>
abstract class LocalServer : IDisposable
{
    readonly TcpListener door = new(IPAddress.Loopback, 0);
    readonly ConcurrentBag<TcpClient> guests = [];
    readonly ManualResetEventSlim goesOn = new(true);

    protected LocalServer()
    {
        door.Start();
        Address = $"http://{door.LocalEndpoint}";
        Begin(Listen);
    }

    public string Address { get; }

    /// <summary>No answer leaves the server meanwhile, and the game's time goes on.</summary>
    public bool IsHeldUp
    {
        get => !goesOn.IsSet;
        set
        {
            if (value) goesOn.Reset();
            else goesOn.Set();
        }
    }

    /// <summary>Waits until everything that the game asked for has come or failed.</summary>
    public void Settle() => Beside.Until(() => WebRequest.AllEnded.IsCompleted || IsHeldUp);

    public void Dispose()
    {
        door.Stop();
        foreach (TcpClient guest in guests) guest.Dispose();
        IsHeldUp = false;
    }

    /// <param name="asked">First line, headers and form, as they came.</param>
    protected abstract void Serve(NetworkStream line, string asked);

    protected void WaitWhileHeldUp() => goesOn.Wait();

    /// <param name="length">Of the answer; some servers don't tell it.</param>
    /// <param name="movedTo">Where it is to be found now.</param>
    protected static void Send(NetworkStream line, int status, int? length, string? movedTo = null)
    {
        string known = length is null ? "" : $"Content-Length: {length}\r\n", moved = movedTo is null ? "" : $"Location: {movedTo}\r\n";
        line.Write(Encoding.ASCII.GetBytes($"HTTP/1.1 {status} Status\r\n{known}{moved}Connection: close\r\n\r\n"));
    }

    /// <summary>Threads of its own: those of the pool are few on a small machine, and the game needs them for its side of the line.</summary>
    static void Begin(ThreadStart work) => new Thread(work) { IsBackground = true }.Start();

    void Listen()
    {
        try
        {
            while (true)
            {
                TcpClient guest = door.AcceptTcpClient();
                guests.Add(guest);
                Begin(() => Serve(guest));
            }
        }
        catch (Exception fault) when (fault is SocketException or InvalidOperationException) { }      // closed, while waiting or between two guests
    }

    void Serve(TcpClient guest)
    {
        try
        {
            NetworkStream line = guest.GetStream();
            Serve(line, Read(line));
        }
        catch (Exception fault) when (fault is IOException or InvalidOperationException) { }          // who asked has gone
    }

    static string Read(NetworkStream line)
    {
        var asked = new StringBuilder();
        byte[] portion = new byte[4096];
        while (true)
        {
            int count = line.Read(portion);
            if (count == 0) throw new EndOfStreamException();
            asked.Append(Encoding.ASCII.GetString(portion, 0, count));
            string all = asked.ToString();
            int end = all.IndexOf("\r\n\r\n", StringComparison.Ordinal);
            if (end < 0) continue;
            string? length = all[..end].Split("\r\n").FirstOrDefault(header => header.StartsWith("Content-Length:", StringComparison.OrdinalIgnoreCase));
            if (all.Length >= end + 4 + int.Parse(length?.Split(':')[1] ?? "0")) return all;
        }
    }
}
