using Dravon.Loading;
using Dravon.Loading.AssetBundles;
using Kelmo.App;

/// <summary>Opens the entry: the very first screen has nothing else to do. It is also where a scene leads that can't be built.</summary>
public sealed class InitialLoading : Component
{
    const string Name = "Start";

    public void LoadMainScene() => LoadingManager.Scene.Load(EntryScene.Name, null, showLoading: true, orientation: ScreenOrientation.Portrait);

    internal static void AddTo(SceneList shell) => shell.Add(Name, scene =>
    {
        var loading = new InitialLoading();
        scene.Add(new Prop(Scenery.TallHills), new SceneObject("Initial loading") { loading });
        if (AssetBundleController.TryGetInstance()?.RefuseRunning() == true) GameSelection.Show();
        else loading.LoadMainScene();
    });
}
