using System.Collections.Concurrent;
using System.Net.Sockets;
using System.Text;
using System.Threading;

namespace Kelmo.Tests.App;

/// <summary>An account service that can be as rude as the world outside.</summary>
sealed class AccountServer : LocalServer
{
    /// <summary>Bodies that are none: the line is cut in the middle of the answer, nothing ever comes, hardly anything, or no end.</summary>
    public const string Cut = "cut", Silence = "silence", Drip = "drip", Endless = "endless";

    /// <summary>Begins a body that tells where the answer is to be found now.</summary>
    public const string Moved = "moved to ";

    /// <summary>Every request as it came: first line, headers, form.</summary>
    public ConcurrentQueue<string> Asked { get; } = [];

    /// <summary>Status and body for each request; the name is the last part of the address.</summary>
    public Func<string, (int Status, string Body)> Answer { get; set; } = _ => (200, """{"success":true,"result":{}}""");

    public void Use()
    {
        Services.Set("accounts", Address);
        Services.Set("accounts-key", "k3y of the program");
    }

    protected override void Serve(NetworkStream line, string asked)
    {
        Asked.Enqueue(asked);
        var (status, body) = Answer(asked.Split(' ')[1].Split('?')[0].Split('/')[^1]);
        if (body is Silence or Drip) IsHeldUp = true;
        if (body is Drip or Endless) SendForEver(line, isSlow: body == Drip);
        WaitWhileHeldUp();
        if (body.StartsWith(Moved, StringComparison.Ordinal))
        {
            Send(line, status, 0, movedTo: body[Moved.Length..]);
            return;
        }
        byte[] all = Encoding.UTF8.GetBytes(body);
        Send(line, status, all.Length + (body == Cut ? 100 : 0));
        line.Write(all);
        line.Close();
    }

    /// <summary>Until who asked has gone.</summary>
    static void SendForEver(NetworkStream line, bool isSlow)
    {
        byte[] portion = new byte[isSlow ? 1 : 1_000_000];
        for (Send(line, 200, isSlow ? 50_000 : null); ; Thread.Sleep(isSlow ? 1 : 0)) line.Write(portion);
    }
}
