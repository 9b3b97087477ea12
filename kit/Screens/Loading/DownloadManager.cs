using Kelmo;

namespace Dravon.Loading;

/// <summary>
/// Fetches files of the content server: the list of games, games, story films. It stands on the download screen, which
/// shows while a game or a film is on its way. Each operation is a routine, run by whoever asks.
/// </summary>
public sealed class DownloadManager : Component
{
    const float Patience = 10;

    /// <summary>Bytes that must come within this patience. A server that sends one now and then is as good as silent.</summary>
    const int Portion = 8000;

    static readonly PerRun<DownloadManager?> instance = new();
    static readonly PerRun<float> part = new();

    WebRequest? running;

    /// <summary>Missing while the screen shows nothing yet: most files are there at once.</summary>
    public WayHome? ProgressLoadingBar;

    /// <summary>The one that was made last, or else the first in the scenes, hidden or not.</summary>
    public static DownloadManager Instance => instance.Value.Alive()
        ? instance.Value
        : instance.Value = Scenes.FindAll<DownloadManager>(hiddenToo: true).FirstOrDefault() ?? Make();

    /// <summary>The part of the running download that is here, from 0 to 1.</summary>
    public static float progress { get => part.Value; private set => part.Value = value; }

    /// <summary>Somebody didn't want to wait for the last download. Nothing went wrong then, so nothing has to be told.</summary>
    public bool IsGivenUp { get; private set; }

    static Log Log => World.Current.Log;

    /// <param name="downloadCompleted">Gets the finished request, or nothing when it stood still for too long. The request ends with the call.</param>
    public IEnumerator<Wait> DownloadGameWithLoadingScreen(string url, Action<WebRequest?>? downloadCompleted)
    {
        progress = 0;
        IsGivenUp = false;
        url += "?" + NumberOfTheMoment();                             // no stored copy on the way answers for the server
        Log.Write("[DownloadManager] Download: " + url);
        WebRequest request = running = WebRequest.Get(url, WebRequest.MostOfAPackage);
        Object.Active = true;
        int arrived = 0;
        float still = 0;
        while (!request.IsDone)
        {
            progress = request.Progress;
            still += Time.Delta;
            if (request.Received - arrived >= Portion)                // of a large game, or one of unknown size, the part hardly moves
            {
                arrived = request.Received;
                still = 0;
            }
            if (still >= Patience)
            {
                Log.Write("Time out");
                End(request, () => downloadCompleted?.Invoke(null));
                yield break;
            }
            UpdateProgress(progress);
            yield return Wait.Frame;
        }
        End(request, () => downloadCompleted?.Invoke(request));
    }

    /// <param name="wontReleaseData">The request stays usable after the call.</param>
    /// <param name="patience">Seconds after which the request ends like one that broke off, however much has come.</param>
    public IEnumerator<Wait> DownloadVideoWithLoadingScreen(string url, Action<WebRequest>? result, bool wontReleaseData = false, float patience = float.PositiveInfinity)
    {
        progress = 0;
        IsGivenUp = false;
        WebRequest request = running = WebRequest.Get(url);
        Object.Active = true;
        for (double end = Time.RealNow + patience; !request.IsDone;)
        {
            if (Time.RealNow > end) request.Dispose();
            progress = request.Progress;
            Log.Write("progresso: " + progress);
            ProgressLoadingBar?.Show(progress);
            yield return Wait.Frame;
        }
        End(wontReleaseData ? null : request, () => result?.Invoke(request));
    }

    /// <summary>Fetches from an address without showing any screen.</summary>
    /// <param name="patience">Seconds after which the request ends like one that broke off, however much has come.</param>
    public IEnumerator<Wait> DownloadFromURL(string url, Action<WebRequest>? result, bool wontReleaseData = false, float patience = float.PositiveInfinity)
    {
        WebRequest request = WebRequest.Get(url);
        for (double end = Time.RealNow + patience; !request.IsDone;)
        {
            progress = request.Progress;
            if (Time.RealNow > end) request.Dispose();
            yield return Wait.Frame;
        }
        try { result?.Invoke(request); }
        finally
        {
            if (!wontReleaseData) request.Dispose();
            progress = 0;
        }
    }

    public void UpdateProgress(float progress)
    {
        Log.Write("Download progress: " + progress);
        ProgressLoadingBar?.Show(progress);
    }

    protected override void OnCreated() => instance.Value = this;

    /// <summary>Nobody has to wait for a slow connection: the request ends like one that broke off.</summary>
    void GiveUp()
    {
        IsGivenUp = true;
        running?.Dispose();
        Object.Active = false;                                        // also when nobody waits any more
    }

    /// <summary>Whatever the caller's answer does, the screen is gone and nothing is held any longer than it needs.</summary>
    void End(WebRequest? request, Action tell)
    {
        Object.Active = false;
        try { tell(); }
        finally
        {
            request?.Dispose();
            progress = 0;
        }
    }

    static int NumberOfTheMoment()
    {
        DateTime now = DateTime.Now;
        return new Random(now.DayOfYear + now.Hour + now.Minute + now.Second).Next();
    }

    static DownloadManager Make()
    {
        var manager = new DownloadManager();
        Scenes.Keep(new LoadingScreen(active: false, way: () => manager.ProgressLoadingBar = new WayHome(), leave: manager.GiveUp) { manager });
        return manager;
    }
}
