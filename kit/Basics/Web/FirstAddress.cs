using System.Net;
using System.Net.Sockets;
using System.Threading;

namespace Kelmo;

/// <summary>
/// Many servers have an old and a new kind of address, and some families' lines lead nowhere by one of them. So all are tried, one
/// shortly after the other, and the first that answers holds.
/// </summary>
public static class FirstAddress
{
    static readonly TimeSpan headStart = TimeSpan.FromSeconds(0.25);

    public static async ValueTask<Stream> Connect(SocketsHttpConnectionContext to, CancellationToken stop)
    {
        IPAddress[] addresses = await Dns.GetHostAddressesAsync(to.DnsEndPoint.Host, stop);
        return new NetworkStream(await Of(addresses, (address, end) => Open(new IPEndPoint(address, to.DnsEndPoint.Port), end), stop), ownsSocket: true);
    }

    /// <param name="open">Tries one of them. What it opens too late is closed again.</param>
    public static async Task<T> Of<T>(IReadOnlyList<IPAddress> addresses, Func<IPAddress, CancellationToken, Task<T>> open, CancellationToken stop) where T : IDisposable
    {
        using var others = CancellationTokenSource.CreateLinkedTokenSource(stop);
        var tries = new List<Task<T>>();
        Exception fault = new SocketException((int)SocketError.HostNotFound);
        try
        {
            for (int next = 0; next < addresses.Count || tries.Count > 0;)
            {
                stop.ThrowIfCancellationRequested();                  // nobody waits until each of them has noticed
                if (next < addresses.Count) tries.Add(open(addresses[next++], others.Token));
                Task turn = Task.Delay(next < addresses.Count ? headStart : Timeout.InfiniteTimeSpan, others.Token);
                if (await Task.WhenAny([.. tries, turn]) is not Task<T> ended) continue;
                tries.Remove(ended);
                if (ended.IsCompletedSuccessfully) return ended.Result;
                fault = ended.Exception?.InnerException ?? new OperationCanceledException(stop);
            }
            throw fault;
        }
        finally
        {
            await others.CancelAsync();
            foreach (Task<T> late in tries) _ = late.ContinueWith(it => { if (it.IsCompletedSuccessfully) it.Result.Dispose(); }, TaskScheduler.Default);
        }
    }

    static async Task<Socket> Open(IPEndPoint place, CancellationToken stop)
    {
        var socket = new Socket(place.AddressFamily, SocketType.Stream, ProtocolType.Tcp) { NoDelay = true };
        try
        {
            await socket.ConnectAsync(place, stop);
            return socket;
        }
        catch
        {
            socket.Dispose();
            throw;
        }
    }
}
