/*
 * Checks how a request ends, whether the program answers itself through Services or a real
 * connection is used. The first tests register answers with Services.Play or PlaySlowly, or read
 * addresses from services.json; the later ones open a TcpListener on the loopback address, with
 * Serve as a server for one request. FirstAddress is tried with streams in memory instead of
 * sockets. Where work runs beside the test, Beside.Until waits for its result. Settings of
 * Services are static, and these tests make a World or a bench before changing them.
 */
using System.Net;
using System.Net.Sockets;
using System.Text;

namespace Kelmo.Tests.Kit;

public sealed class WebTests
{
    [Fact]
    public void Without_an_address_the_program_answers_itself()
    {
        using var world = new World();
        Services.Play("accounts", ask => new WebAnswer(200, $"{ask.Address.AbsolutePath} {ask.Form!["email"]}"));
        WebRequest login = WebRequest.Post(AppConstants.HOST_API_URL + "login", new Dictionary<string, string> { ["email"] = "ana@example.org" });
        // Done at once, without a wait or a frame, because the answer is computed within the call.
        Assert.Equal((true, "/API/login ana@example.org"), (login.IsDone, login.Text));
        Assert.Equal(WebResult.ErrorStatus, WebRequest.Get(AppConstants.GAMES_JSON_URL).Result);
    }

    /// <summary>For families the program lies in a folder beside its starter; an older release had both in one.</summary>
    [Fact]
    public void The_addresses_of_an_older_release_are_found_beside_the_starter()
    {
        string folder = Directory.CreateTempSubdirectory("kelmo-release").FullName;
        using var world = new World();
        // Ends in a separator, as AppContext.BaseDirectory does. Going up from such a path takes
        // care: Path.GetDirectoryName would merely strip the separator and stay in the same
        // folder.
        string program = Directory.CreateDirectory(Path.Combine(folder, "program")).FullName + Path.DirectorySeparatorChar;
        string? Found() => Services.Read(program).GetValueOrDefault("accounts");
        Assert.Null(Found());
        File.WriteAllText(Path.Combine(folder, "services.json"), """{ "accounts": "https://old.example.org" }""");
        Assert.Equal("https://old.example.org", Found());
        // With both files there, the one in the program's own folder wins over the older one
        // beside it.
        File.WriteAllText(Path.Combine(program, "services.json"), """{ "accounts": "https://new.example.org" }""");
        Assert.Equal("https://new.example.org", Found());
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>In the window a long computation must not stop the picture; what fails there ends the request too.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void An_answer_that_takes_long_lets_the_game_go_on(bool fails)
    {
        using var world = new World();
        using var computed = new System.Threading.ManualResetEventSlim();
        // Moves the inner function off this thread. On this thread its Wait would block for ever,
        // since Set comes further down.
        Services.WorkBeside = true;
        Services.PlaySlowly("accounts", _ => () =>
        {
            // Holds the answer back until the test has seen IsDone as false, so that this check
            // doesn't depend on which thread is quicker.
            computed.Wait();
            return fails ? throw new InvalidDataException() : new WebAnswer(200, "done");
        });
        using WebRequest login = WebRequest.Get(AppConstants.HOST_API_URL + "login");
        Assert.False(login.IsDone);
        computed.Set();
        Beside.Until(() => login.IsDone);
        Assert.Equal(fails ? (WebResult.NoConnection, "") : (WebResult.Success, "done"), (login.Result, login.Text));
    }

    [Theory]
    [InlineData("http://example.org/", false, WebResult.NoConnection)]                     // not safe: nothing is sent
    [InlineData("http://127.0.0.1:{0}/", true, WebResult.Success)]
    [InlineData("http://127.0.0.1:{0}/missing", true, WebResult.ErrorStatus)]
    [InlineData("http://127.0.0.1:{0}/", false, WebResult.NoConnection)]
    public void A_request_tells_how_it_ended(string address, bool served, WebResult expected)
    {
        using var world = new World();
        // Port 0 lets the system choose a free one; the number is read from the socket below and
        // put into the address.
        using var door = new TcpListener(IPAddress.Loopback, 0);
        if (served) door.Start();
        else door.Server.Bind(door.LocalEndpoint);                    // nobody listens, and nobody else can take the place
        address = string.Format(address, ((IPEndPoint)door.Server.LocalEndPoint!).Port);
        using WebRequest request = WebRequest.Post(address, new Dictionary<string, string> { ["name"] = "Noé & família" });
        // Blocks until the request has arrived and is answered, so it must come before the wait
        // for IsDone, which could not end without an answer.
        string asked = served ? Serve(door) : "";
        Beside.Until(() => request.IsDone);
        Assert.Equal(expected, request.Result);
        Assert.Equal(expected == WebResult.Success, request.Error is null);
        if (!served) return;
        // The space becomes + and the & becomes %26; left as it is, the & would end the field and
        // begin another.
        Assert.Contains("name=No%C3%A9+%26+fam%C3%ADlia", asked);
        Assert.Equal("olá", request.Text);
    }

    /// <summary>As where a family's line leads nowhere by the newer kind of address. What opens too late is closed.</summary>
    [Fact]
    public async Task An_address_that_does_not_answer_holds_nobody_up()
    {
        var late = new TaskCompletionSource<MemoryStream>();
        // Three kinds of address: the IPv6 one stays silent until late is set, Any fails at once,
        // and loopback opens a stream whose byte 7 shows who won.
        Task<MemoryStream> Open(IPAddress address, System.Threading.CancellationToken stop) =>
            address.AddressFamily == AddressFamily.InterNetworkV6 ? late.Task
            : address.Equals(IPAddress.Any) ? Task.FromException<MemoryStream>(new SocketException()) : Task.FromResult(new MemoryStream([7]));

        using MemoryStream line = await FirstAddress.Of([IPAddress.IPv6Loopback, IPAddress.Any, IPAddress.Loopback], Open, TestContext.Current.CancellationToken);
        Assert.Equal(7, line.ReadByte());
        var unwanted = new MemoryStream();
        // Opens after the race is decided. Nobody will use this stream, so it must be closed,
        // which CanRead shows.
        late.SetResult(unwanted);
        Beside.Until(() => !unwanted.CanRead);
        // When each address fails, the caller gets the SocketException itself; ThrowsAsync wants
        // the exact type and would not take an AggregateException.
        await Assert.ThrowsAsync<SocketException>(() => FirstAddress.Of([IPAddress.Any, IPAddress.Any], Open, TestContext.Current.CancellationToken));

        using var leaving = new System.Threading.CancellationTokenSource();
        // This opening never ends and ignores its token, so FirstAddress has to stop waiting by
        // itself.
        Task<MemoryStream> waiting = FirstAddress.Of([IPAddress.IPv6Loopback], (_, _) => new TaskCompletionSource<MemoryStream>().Task, leaving.Token);
        await leaving.CancelAsync();
        await Assert.ThrowsAsync<OperationCanceledException>(() => waiting);
    }

    [Fact]
    public void A_look_at_the_connection_gives_up_when_nothing_moves_for_ten_seconds()
    {
        using var bench = new Engine.Bench();
        // The system accepts the connection for a started listener, but nothing is ever sent back:
        // silence, not a refusal.
        using var silent = new TcpListener(IPAddress.Loopback, 0);
        silent.Start();
        var answers = new List<bool>();
        AppController.CheckInternet(answers.Add);
        Assert.Equal([true], answers);                                // the program's own answer comes at once
        Services.Set("probe", $"http://{silent.LocalEndpoint}");
        AppController.CheckInternet(answers.Add);
        // Just short of the ten seconds, so there is still one answer; five more seconds go well
        // past them.
        bench.Seconds(9.9f);
        Scenes.Load("Test");                                          // a change of scenes doesn't end it
        Assert.Single(answers);
        bench.Seconds(5);
        Assert.Equal([true, false], answers);
        Assert.True(AppController.HasInternet);                       // it found out nothing
    }

    /// <summary>Answers one request and gives back what was asked.</summary>
    static string Serve(TcpListener door)
    {
        using TcpClient guest = door.AcceptTcpClient();
        using NetworkStream line = guest.GetStream();
        var asked = new StringBuilder();
        // The request may arrive in several portions, so they are gathered until the form's field
        // has come. Stopping after the headers would miss the body that the test looks at.
        byte[] portion = new byte[4096];
        while (!asked.ToString().Contains("name=")) asked.Append(Encoding.ASCII.GetString(portion, 0, line.Read(portion)));
        string status = asked.ToString().Contains("/missing") ? "404 Not Found" : "200 OK";
        // Content-Length counts bytes, not letters: á takes two in UTF-8, so olá makes 4.
        line.Write(Encoding.UTF8.GetBytes($"HTTP/1.1 {status}\r\nContent-Length: 4\r\nConnection: close\r\n\r\nolá"));
        return asked.ToString();
    }
}
