using Kelmo;
using Kelmo.App;

namespace Dravon.Loading.AssetBundles;

// The story films. Without a content server they are part of the program, and nothing is fetched or stored. What a server
// lacks, or can't send today, is played as it came with the program.
public sealed partial class AssetBundleController
{
    /// <summary>Seconds that a child waits for a film that comes drop by drop, while the program has one of its own.</summary>
    const float LongestWait = 20;

    readonly Dictionary<string, Action<bool>> comingVideos = [];
    readonly HashSet<string> lackingVideos = [];

    public bool AlreadyDownloadedVideo(string videoName) => Files.Has(videoName) || OwnVideo(videoName) is not null;

    static bool HasServer => Kelmo.Services.Setting("content") is not null;

    /// <summary>The film's text.</summary>
    public byte[] ReadVideo(string videoName) => HasServer && Files.Has(videoName) ? Files.Read(videoName) : OwnVideo(videoName) ?? Files.Read(videoName);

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
                if (request.Error is not null && !DownloadManager.Instance.IsGivenUp) lackingVideos.Add(videoName);
                bool isHere = OwnVideo(videoName) is not null
                    || (request.Error is null && IsSaved(videoName, request.Bytes, string.Format(local_video_path, videoName), 1));
                comingVideos.Remove(videoName, out Action<bool>? waiting);
                waiting!(isHere);
            }, patience: StoryFilms.Read(videoName) is null ? float.PositiveInfinity : LongestWait));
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
