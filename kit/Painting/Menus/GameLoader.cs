using Kelmo;

namespace Settings;

/// <summary>Opens the scenes of the drawing games, also those of the other one, and shows how far they are.</summary>
public sealed class GameLoader : Component
{
    static readonly PerRun<GameLoader?> first = new();

    public SceneObject? loadScenePanel;
    public ProgressBar? sceneLoadSlider;
    public Label? sceneLoadText;

    public static GameLoader? instance => first.Value.Alive() ? first.Value : null;

    public void LoadScene(string SceneName) => Run(StartLoadSceneAsynchronously(SceneName));

    public IEnumerator<Wait> StartLoadSceneAsynchronously(string SceneName)
    {
        SceneLoad load = Scenes.Has(SceneName) ? Scenes.Load(SceneName) : GameShelf.All.First(game => game.Scenes.Names.Contains(SceneName)).Open(scene: SceneName);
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
}
