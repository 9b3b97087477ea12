using Kelmo;

/// <summary>
/// A component of which there is one for the whole program: found in the scenes or made when it is first asked for.
/// From then on it outlives its scene.
/// </summary>
public abstract class SingletonBehaviour<T> : Component where T : SingletonBehaviour<T>
{
    static readonly OneOf<T> m_instance = new("__" + typeof(T).FullName, outlivesScenes: _ => true);

    /// <summary>Off, an added scene (a pause screen) doesn't count for <see cref="SetToDestroOnLoad"/>.</summary>
    public bool DestroyOnLoadSceneAdditive = true;

    public static T Instance => m_instance.Instance;

    /// <summary>It goes when the next scene has been loaded.</summary>
    public void SetToDestroOnLoad()
    {
        World.Current.Scenes.SceneLoaded -= OnSceneLoaded;
        World.Current.Scenes.SceneLoaded += OnSceneLoaded;
    }

    public void Destroy() => Object.Destroy();

    void OnSceneLoaded(Scene scene, bool added)
    {
        if (added && !DestroyOnLoadSceneAdditive) return;
        World.Current.Scenes.SceneLoaded -= OnSceneLoaded;
        Destroy();
    }
}
