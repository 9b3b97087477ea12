/*
 * Brings a story's film to the screen. Show works out the file's name and address, and
 * DownloadAndPlay picks the way: a copy that is here already goes straight to Play, otherwise the
 * connection is asked and, if there is one, the film is fetched first. Play tries that copy, then
 * the program's own film, and shows a message when neither can be read.
 */
using Dravon.Loading.AssetBundles;
using Dravon.UI;
using Kelmo.App;

namespace Dravon.Utils;

/// <summary>Plays the story film of a slot. It is fetched first if it isn't here yet.</summary>
public static class HandheldVideoPlayer
{
    static Log Log => World.Current.Log;

    public static void Show(GameProperties props)
    {
        string videoName = StoryFilms.FileOf(props.mainScene);
        // The two parts are joined as they are, so the address has to end with its own slash. Only
        // the name is escaped: a blank in it becomes %20.
        if (props.bundleAddress == "" || videoName == "") Log.Write("Url de vídeo invalida!");
        else DownloadAndPlay(videoName, props.bundleAddress + Uri.EscapeDataString(videoName));
    }

    static void DownloadAndPlay(string videoName, string videoURL)
    {
        if (AssetBundleController.Instance.AlreadyDownloadedVideo(videoName))
        {
            Play(videoName);
            return;
        }
        AppController.CheckInternet(isConnected =>
        {
            if (!isConnected) Play(videoName);                        // the program's own
            else AssetBundleController.Instance.DownloadVideo(videoName, videoURL, isHere =>
            {
                if (isHere) Play(videoName);
                else if (!Loading.DownloadManager.Instance.IsGivenUp) PopupModal.Show(Texts.Get("WarnsNErrors/Error_VideoSave"));
            });
        });
    }

    /// <summary>One that can't be read is thrown away, so that the next tap fetches it anew. Today the program's own is played.</summary>
    static void Play(string videoName)
    {
        AssetBundleController videos = AssetBundleController.Instance;
        Film? film = Read(videoName, () => videos.ReadVideo(videoName));
        if (film is null)
        {
            videos.ExcludeVideo(videoName);
            film = Read(videoName, () => StoryFilms.Read(videoName));
        }
        if (film is null) PopupModal.Show(Texts.Get(AppConstants.FAIL_TO_LOAD_VIDEO));
        else FilmScreen.Show(film, Themes.Of(AppController.SELECTED_WEEK));
    }

    static Film? Read(string videoName, Func<byte[]> find)
    {
        // find is called inside the try, so a file that can't be opened and a text that can't be
        // understood both end as null, on which Play moves on. Other kinds of exception pass
        // through.
        try { return FilmReader.Read(Utf8.Read(find())); }
        catch (Exception fault) when (fault is FormatException or IOException or UnauthorizedAccessException)
        {
            Log.Write($"{videoName} can't be played: {fault.Message}");
            return null;
        }
    }
}
