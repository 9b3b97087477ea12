/*
 * Shows a progress bar before a chosen sky while a caller's download runs. Open loads the scene
 * and, once it is there, sets the sky and calls back; from then on the caller reports progress
 * through the controller, which passes it to the bar. Nothing here starts or ends a download.
 */
using Dravon.Loading;
using Kelmo;
using Kelmo.Games.Generics;

namespace Dravon.UI;

/// <summary>A screen of its own for a long download.</summary>
public sealed class DownloadScreenController : Component
{
    public const string SceneKey = "Downloading";

    public required WayHome progressSlider;

    /// <summary>What can be seen behind it.</summary>
    public List<Picture> skyboxOptions = [];

    /// <summary>Shows one of them.</summary>
    public required Image sky;

    public static void Open(Action? onSceneOpened = null, int skyboxOption = 0) => LoadingManager.Scene.LoadPathWithRemoteContent(SceneKey, _ =>
    {
        // An index outside the list gives null and leaves the sky that Build set: with three
        // pictures, 2 picks the last and 3 changes nothing.
        if (Scenes.Find<DownloadScreenController>() is DownloadScreenController screen && screen.skyboxOptions.ElementAtOrDefault(skyboxOption) is Picture chosen)
            screen.sky.Picture = chosen;
        onSceneOpened?.Invoke();
    }, showLoading: false);

    public static void Build(Scene scene)
    {
        // The bar and the sky image go both into the scene and to the controller, so its changes
        // reach what is seen.
        var way = new WayHome(at: (0, -120));
        var sky = new Image(Scenery.Hills);
        scene.Add(
            new SceneObject("Sky") { sky },
            new Canvas
            {
                new SceneObject("Words", at: Place.Top(150)) { new Label(Texts.Get("one-moment"), Ui.Title(64)) },
                way,
                TopRow.Home(() => LoadingManager.Scene.Load("GameSelection")),
            },
            new SceneObject("Download")
            {
                new DownloadScreenController { progressSlider = way, sky = sky, skyboxOptions = [Scenery.Hills, Scenery.Heaven, Scenery.StarryNight] },
            });
    }

    public void UpdateProgress(float progress)
    {
        World.Current.Log.Write("Download progress: " + progress);
        progressSlider.Show(progress);
    }

    public void OnLoadingUpdate(float progress) => UpdateProgress(progress);

    public void OnEndLoading() { }
}
