namespace Kelmo.Games.JesusEnsinaOrar1;

/// <summary>What the buttons of the screens do.</summary>
public sealed class JEO1_ScenesController : Component
{
    public void LoadScene(string p_sceneName) => Scenes.Load(p_sceneName);

    public void LoadSceneItem(SceneObject obj) => obj.Active = true;

    public void UnloadSceneItem(SceneObject obj) => obj.Active = false;
}
