using System.Net;
using System.Security.Authentication;
using System.Text;
using System.Threading;

namespace Kelmo;

/// <summary>How a request ended. The numbers are part of error codes that parents may read out to a helper.</summary>
public enum WebResult { Running, Success, NoConnection, ErrorStatus }

/// <summary>What is asked of a service.</summary>
/// <param name="Form">The fields of a form that is sent, else nothing.</param>
public sealed record WebAsk(Uri Address, IReadOnlyDictionary<string, string>? Form, IReadOnlyDictionary<string, string> Headers);

public sealed record WebAnswer(int Status, byte[] Bytes)
{
    public WebAnswer(int status, string text = "") : this(status, Encoding.UTF8.GetBytes(text)) { }
}

/// <summary>
/// A request to a web service. It runs beside the game, which looks at it once in a frame until <see cref="IsDone"/>.
/// Only safe connections are made, but for services on this very machine. A form and a key go to the address that was asked
/// and nowhere else; a page or file that has moved is followed.
/// </summary>
public sealed class WebRequest : IDisposable
{
    /// <summary>Bytes that an answer may have: a text, and a game's package. A server that never ends must not fill the memory.</summary>
    public const int MostOfAText = 16_000_000, MostOfAPackage = 300_000_000;

    const int Portion = 64 * 1024, MostMoves = 5;

    static readonly HttpClient client = new(new SocketsHttpHandler
    {
        AllowAutoRedirect = false,
        AutomaticDecompression = DecompressionMethods.All,            // some servers send it so unasked
        ConnectCallback = FirstAddress.Connect,
        PooledConnectionIdleTimeout = TimeSpan.Zero,                  // a form sent over a line that the server is just closing would be lost
    })
    { Timeout = Timeout.InfiniteTimeSpan };                           // a large answer may take its time

    static readonly PerRun<Task> line = new(Task.CompletedTask);
    static readonly PerRun<TimeSpan> silence = new(TimeSpan.FromSeconds(30));

    readonly TimeSpan longestSilence = LongestSilence;
    readonly int most;
    readonly CancellationTokenSource stop = new();
    volatile Outcome? outcome;
    volatile float progress;
    volatile int received;

    WebRequest(WebAsk ask, int most)
    {
        this.most = most;
        if (Services.IsOwn(ask.Address)) Note(Hear(Services.Answer(ask)));
        else if (ask.Address.Scheme != Uri.UriSchemeHttps && !ask.Address.IsLoopback) outcome = new(WebResult.NoConnection, "The address is not safe (https)");
        else Note(Task.Run(() => Send(ask)));
    }

    /// <summary>
    /// Ends when nothing that this run has asked for is still on its way. Without a window the game's seconds pass faster
    /// than those of any line: who plays there waits for this before a frame, or the game gives up what would have come.
    /// </summary>
    public static Task AllEnded => line.Value;

    /// <summary>A connection over which nothing has come for so long is dead. Who asks may give up earlier.</summary>
    public static ref TimeSpan LongestSilence => ref silence.Value;

    public bool IsDone => outcome is not null;

    /// <summary>The part of the answer that has come, from 0 to 1. It stays 0 when the server doesn't say how much there is.</summary>
    public float Progress => IsDone ? 1 : progress;

    /// <summary>Bytes that have come: as long as they grow, the line is alive.</summary>
    public int Received => received;

    public WebResult Result => outcome?.Result ?? WebResult.Running;

    /// <summary>Nothing when all went well; an answer with an error status is an error too.</summary>
    public string? Error => outcome?.Error;

    /// <summary>The HTTP status, 0 without an answer.</summary>
    public int Status => outcome?.Answer?.Status ?? 0;

    public byte[] Bytes => outcome?.Answer?.Bytes ?? [];

    public string Text => Utf8.Read(Bytes);

    /// <param name="most">Bytes of the answer; one that is larger counts as broken off.</param>
    public static WebRequest Get(string address, int most = MostOfAText) => Ask(address, null, null, most);

    public static WebRequest Post(string address, IReadOnlyDictionary<string, string> form, IReadOnlyDictionary<string, string>? headers = null) =>
        Ask(address, form, headers, MostOfAText);

    /// <summary>Ends it, finished or not.</summary>
    public void Dispose() => stop.Cancel();

    /// <summary>An address that is none, from a slip in the settings, leads nowhere.</summary>
    static WebRequest Ask(string address, IReadOnlyDictionary<string, string>? form, IReadOnlyDictionary<string, string>? headers, int most) =>
        new(new WebAsk(Uri.TryCreate(address, UriKind.Absolute, out Uri? known) ? known : new Uri("none:"), form, headers ?? new Dictionary<string, string>()), most);

    static void Note(Task work) => line.Value = line.Value.IsCompleted ? work : Task.WhenAll(line.Value, work);

    /// <summary>An answer that is there already is taken at once.</summary>
    async Task Hear(Task<WebAnswer> answer)
    {
        try { outcome = Outcome.Of(await answer.ConfigureAwait(false)); }
        catch (Exception fault) { outcome = new(WebResult.NoConnection, fault.GetType().Name); }
    }

    async Task Send(WebAsk ask)
    {
        try
        {
            using HttpResponseMessage reply = await Reach(ask);
            outcome = Outcome.Of(new WebAnswer((int)reply.StatusCode, await Read(reply.Content)));
        }
        catch (HttpRequestException fault)
        {
            string why = fault.InnerException is AuthenticationException certificate ? certificate.Message : fault.HttpRequestError.ToString();
            outcome = new(WebResult.NoConnection, $"No connection ({why})");
        }
        catch (InvalidDataException fault) { outcome = new(WebResult.NoConnection, fault.Message); }
        catch (Exception fault) when (fault is IOException or OperationCanceledException) { outcome = new(WebResult.NoConnection, "The connection broke off"); }
        catch (Exception fault) { outcome = new(WebResult.NoConnection, fault.GetType().Name); }          // never the address: it can hold a key
    }

    async Task<HttpResponseMessage> Reach(WebAsk ask)
    {
        Uri address = ask.Address;
        for (int moves = 0; ; moves++)
        {
            using HttpRequestMessage message = Message(ask, address);
            stop.CancelAfter(longestSilence);
            HttpResponseMessage reply = await client.SendAsync(message, HttpCompletionOption.ResponseHeadersRead, stop.Token);
            if (ask.Form is not null || moves == MostMoves || (int)reply.StatusCode is < 300 or >= 400 || reply.Headers.Location is not Uri next) return reply;
            next = new Uri(address, next);
            if (next.Scheme != Uri.UriSchemeHttps && !(next.IsLoopback && address.IsLoopback)) return reply;
            reply.Dispose();
            address = next;
        }
    }

    static HttpRequestMessage Message(WebAsk ask, Uri address)
    {
        var message = new HttpRequestMessage(ask.Form is null ? HttpMethod.Get : HttpMethod.Post, address);
        if (ask.Form is not null) message.Content = new FormUrlEncodedContent(ask.Form);
        foreach (var (name, value) in ask.Headers)
        {
            if (message.Headers.TryAddWithoutValidation(name, value) || message.Content is null) continue;
            message.Content.Headers.Remove(name);                     // it tells of the form
            message.Content.Headers.TryAddWithoutValidation(name, value);
        }
        return message;
    }

    async Task<byte[]> Read(HttpContent content)
    {
        using Stream from = await content.ReadAsStreamAsync(stop.Token);
        var portions = new List<byte[]>();                            // a stream that grows would take three times the room
        byte[] portion = new byte[Portion];
        int all = 0;
        for (int count; (count = await from.ReadAsync(portion, stop.Token)) > 0;)
        {
            stop.CancelAfter(longestSilence);
            if ((all += count) > most) throw new InvalidDataException("The answer is too large");
            portions.Add(portion[..count]);
            received = all;
            if (content.Headers.ContentLength is long length and > 0) progress = all / (float)length;
        }
        byte[] answer = new byte[all];
        int at = 0;
        foreach (byte[] each in portions)
        {
            each.CopyTo(answer, at);
            at += each.Length;
        }
        return answer;
    }

    sealed record Outcome(WebResult Result, string? Error, WebAnswer? Answer = null)
    {
        public static Outcome Of(WebAnswer answer) => answer.Status < 300
            ? new(WebResult.Success, null, answer)
            : new(WebResult.ErrorStatus, $"HTTP {answer.Status}", answer);
    }
}
