using Dravon.Loading;
using Kelmo;

namespace Settings;

/// <summary>Opens the scenes of the drawing games, also those of the other one, and shows how far they are.</summary>
public sealed class GameLoader : Component
{
    static readonly PerRun<GameLoader?> first = new();

    public SceneObject? loadScenePanel;
    public ProgressBar? sceneLoadSlider;
    public Label? sceneLoadText;

    /// <summary>Of the first screen. Once one of them is pressed, neither counts any more.</summary>
    public Button? playButton, exitButton;

    public static GameLoader? instance => first.Value.Alive() ? first.Value : null;

    /// <summary>Opens the menu of the drawing games.</summary>
    public void LoadAssets()
    {
        SwitchOff();
        LoadScene(Painting.FabricaMain.Name);
    }

    public void QuitGame()
    {
        GameStatus.instance?.DestroyMe();
        SwitchOff();
        LoadingManager.Scene.Load("GameSelection");
    }

    public void ReloadCurrentScene() => Scenes.Reload();

    public void LoadScene(string SceneName) => Run(StartLoadSceneAsynchronously(SceneName));

    public IEnumerator<Wait> StartLoadSceneAsynchronously(string SceneName)
    {
        SceneLoad load = Scenes.Has(SceneName)
            ? Scenes.Load(SceneName)
            : GameShelf.All.First(game => game.Scenes.Names.Contains(SceneName)).Open(scene: SceneName);
        loadScenePanel?.Active = true;
        while (!load.IsDone)
        {
            sceneLoadSlider?.Value = load.Progress;
            sceneLoadText?.Text = FormattableString.Invariant($"{load.Progress * 100:0.##}%");
            yield return Wait.Frame;
        }
    }

    protected override void OnCreated()
    {
        if (instance is null) first.Value = this;
    }

    void SwitchOff()
    {
        playButton?.Interactable = false;
        exitButton?.Interactable = false;
    }
}
