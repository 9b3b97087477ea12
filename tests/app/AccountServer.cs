using System.Collections.Concurrent;
using System.Net.Sockets;
using System.Text;

namespace Kelmo.Tests.App;

/// <summary>An account service that can be as rude as the world outside.</summary>
sealed class AccountServer : LocalServer
{
    /// <summary>Bodies that are none: the line is cut in the middle of the answer, or nothing ever comes.</summary>
    public const string Cut = "cut", Silence = "silence";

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
        if (body == Silence) IsHeldUp = true;
        WaitWhileHeldUp();
        byte[] all = Encoding.UTF8.GetBytes(body);
        Send(line, status, all.Length + (body == Cut ? 100 : 0));
        line.Write(all);
        line.Close();
    }
}
