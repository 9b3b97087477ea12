namespace Dravon.Loading.AssetBundles;

// The story films. Without a content server they are part of the program, and nothing is fetched or stored. What a server
// lacks, or can't send today, is played as it came with the program.
public sealed partial class AssetBundleController
{
    /// <summary>Seconds that a child waits for a film that comes drop by drop: the program has one of its own.</summary>
    const float LongestWait = 20;

    readonly Dictionary<string, Action<bool>> comingVideos = [];
    readonly HashSet<string> lackingVideos = [];

    public bool AlreadyDownloadedVideo(string videoName) => Files.Has(videoName) || OwnVideo(videoName) is not null;

    static bool HasServer => Kelmo.Services.Setting("content") is not null;

    /// <summary>The film's text.</summary>
    public byte[] ReadVideo(string videoName) => HasServer && Files.Has(videoName) ? Files.Read(videoName) : StoryFilms.Read(videoName);

    /// <summary>Who asks for a film that is already on its way waits for the same one.</summary>
    public void DownloadVideo(string videoName, string url, Action<bool> onDownloadCompleted)
    {
        if (AlreadyDownloadedVideo(videoName)) onDownloadCompleted(true);
        else if (comingVideos.ContainsKey(videoName)) comingVideos[videoName] += onDownloadCompleted;
        else
        {
            comingVideos.Add(videoName, onDownloadCompleted);
            Run(DownloadManager.Instance.DownloadVideoWithLoadingScreen(url, request =>
            {
                if (request.Error is not null) Log.Write("Video download error: " + request.Error);
                bool isSaved = request.Error is null && IsSaved(videoName, request.Bytes, string.Format(local_video_path, videoName), 1);
                if (!isSaved) lackingVideos.Add(videoName);           // the next tap plays the program's own, also for who didn't want to wait
                bool isHere = isSaved || (!DownloadManager.Instance.IsGivenUp && OwnVideo(videoName) is not null);
                comingVideos.Remove(videoName, out Action<bool>? waiting);
                waiting!(isHere);
            }, patience: LongestWait));
        }
    }

    public void ExcludeVideo(string videName)
    {
        try
        {
            Preferences.Delete(string.Format(local_video_path, videName));
            Files.Delete(videName);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException) { }
    }

    byte[]? OwnVideo(string videoName) => !HasServer || !serverAnswers || lackingVideos.Contains(videoName) ? StoryFilms.Read(videoName) : null;
}
