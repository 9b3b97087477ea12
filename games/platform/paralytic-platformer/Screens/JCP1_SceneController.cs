namespace Kelmo.Games.JesusCuraParalitico1;

/// <summary>What buttons of this game do with its scenes, and with things in them.</summary>
public sealed class JCP1_SceneController : Component
{
    public void LoadScene(string name) => Scenes.Load(name);

    public void LoadSceneAdditive(string name) => Scenes.Add(name);

    public void UnloadScene(string name) => Scenes.Remove(name);

    public void LoadSceneItem(SceneObject it) => it.Active = true;

    public void UnloadSceneItem(SceneObject it) => it.Active = false;

    /// <summary>The party at the end, whatever scene is named.</summary>
    public void FinishGame(string name)
    {
        AudioController.Instance.Stop(AudioController.SoundType.Music);
        CongratulationsController.Show("GameSelection", vertical: false);
    }
}
