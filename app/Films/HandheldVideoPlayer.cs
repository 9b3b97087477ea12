using System.Text;
using Dravon.Loading.AssetBundles;
using Dravon.UI;
using Kelmo;
using Kelmo.App;

namespace Dravon.Utils;

/// <summary>Plays the story film of a slot. It is fetched first if it isn't here yet.</summary>
public static class HandheldVideoPlayer
{
    static Log Log => World.Current.Log;

    public static void Show(GameProperties props)
    {
        string videoName = StoryFilms.FileOf(props.mainScene);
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
            if (!isConnected) PopupModal.Show(Texts.Get(AppConstants.FAIL_TO_LOAD_VIDEO));
            else AssetBundleController.Instance.DownloadVideo(videoName, videoURL, isHere =>
            {
                if (isHere) Play(videoName);
                else if (!Loading.DownloadManager.Instance.IsGivenUp) PopupModal.Show(Texts.Get("WarnsNErrors/Error_VideoSave"));
            });
        });
    }

    /// <summary>One that can't be read is thrown away, so that the next tap fetches it anew.</summary>
    static void Play(string videoName)
    {
        try
        {
            Film film = FilmReader.Read(Encoding.UTF8.GetString(AssetBundleController.Instance.ReadVideo(videoName)));
            FilmScreen.Show(film, Themes.Of(AppController.SELECTED_WEEK));
        }
        catch (Exception fault) when (fault is FormatException or IOException or UnauthorizedAccessException)
        {
            Log.Write($"{videoName} can't be played: {fault.Message}");
            AssetBundleController.Instance.ExcludeVideo(videoName);
            PopupModal.Show(Texts.Get(AppConstants.FAIL_TO_LOAD_VIDEO));
        }
    }
}
