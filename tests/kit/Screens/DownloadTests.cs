/*
 * Checks when a download is waited for, given up or cancelled, and which loading screen the child
 * sees meanwhile. Most tests connect to a local listener that sends nothing by itself, while one
 * uses a played service that answers at once. Note turns every outcome into a word in answers. Two
 * clocks run here: play moves the game's time, and Beside waits in real time for the network.
 */
using System.Net;
using System.Net.Sockets;
using Dravon.Loading;

namespace Kelmo.Tests.Kit;

public sealed class DownloadTests : IDisposable
{
    readonly Play play = Play.Game("kit-demo");
    /// <summary>
    /// Port 0 lets the system pick a free one, so tests don't compete for a fixed port.
    /// </summary>
    readonly TcpListener silent = new(IPAddress.Loopback, 0);
    readonly List<string> answers = [];

    /// <summary>Only the game's own patience counts here, however long the machine takes for its seconds.</summary>
    public DownloadTests() => WebRequest.LongestSilence = System.Threading.Timeout.InfiniteTimeSpan;

    [Fact]
    public void A_game_that_stands_still_for_ten_seconds_is_given_up()
    {
        Routine download = Download(DownloadManager.Instance.DownloadGameWithLoadingScreen(Address, Note));
        play.Wait(9.8f);
        Assert.True(!download.IsDone && play.Sees("One moment") && play.Sees("0%"));
        play.Wait(0.4f);
        Assert.True(download.IsDone && !play.Sees("One moment"));
        Assert.Equal(["nothing"], answers);
    }

    [Theory]
    [InlineData(2000, true)]
    [InlineData(1, false)]
    public void A_large_game_that_arrives_slowly_is_waited_for_but_not_one_that_trickles(int bytesInASecond, bool isWaitedFor)
    {
        Routine download = Download(DownloadManager.Instance.DownloadGameWithLoadingScreen(Address, Note));
        using TcpClient guest = silent.AcceptTcpClient();
        NetworkStream line = guest.GetStream();
        line.Write("HTTP/1.1 200 OK\r\nContent-Length: 10000000\r\nConnection: close\r\n\r\n"u8);
        // Twelve seconds outlast the patience of ten, so a download still running afterwards shows
        // that arriving bytes renew it. One byte a second is too little for that.
        for (int second = 0; second < 12 && !download.IsDone; second++)
        {
            // Read before the bytes are sent, as they could otherwise arrive unnoticed and the
            // wait below would never see a rise.
            float before = DownloadManager.progress;
            line.Write(new byte[bytesInASecond]);
            Beside.Until(() => DownloadManager.progress > before || download.IsDone, meanwhile: () =>
            {
                System.Threading.Thread.Sleep(10);                    // a busy machine gets its time
                play.Frame();
            });
            play.Wait(1);
        }
        Assert.Equal(isWaitedFor, !download.IsDone);
    }

    [Fact]
    public void Nobody_has_to_wait_for_a_film()
    {
        Routine download = Download(DownloadManager.Instance.DownloadVideoWithLoadingScreen(Address, Note));
        play.Wait(30);
        Assert.False(download.IsDone);
        play.Press(Key.Escape);
        Beside.Until(() => download.IsDone, meanwhile: play.Frame);
        // A cancelled film still hands over its request, with an error set; "nothing" is only
        // noted for a null.
        Assert.Equal(["an error"], answers);
        play.Tap("gate");                                             // the screen is free again
    }

    [Fact]
    public void What_is_there_at_once_shows_no_screen_and_is_held_no_longer_than_its_caller_needs()
    {
        Services.Play("films", ask => new WebAnswer(ask.Address.AbsolutePath == "/noah" ? 200 : 404, "film"));
        foreach (string film in new[] { "/noah", "/missing" }) Download(DownloadManager.Instance.DownloadFromURL(Services.Address("films") + film, Note));
        Download(DownloadManager.Instance.DownloadGameWithLoadingScreen(Services.Address("films") + "/noah", Note));
        // No frame has been played since the calls, so all three must have finished inside Run.
        Assert.Equal(["film", "an error", "film"], answers);
        Assert.False(DownloadManager.Instance.Object.Active);
    }

    string Address
    {
        get
        {
            // The port is only known once the listener has started; further calls to Start change
            // nothing.
            silent.Start();
            return $"http://{silent.LocalEndpoint}/";
        }
    }

    void Note(WebRequest? request) => answers.Add(request is null ? "nothing" : request.Error is null ? request.Text : "an error");

    static Routine Download(IEnumerator<Wait> steps) => LoadingManager.Scene.Run(steps);

    public void Dispose()
    {
        silent.Dispose();
        play.Dispose();
    }
}
