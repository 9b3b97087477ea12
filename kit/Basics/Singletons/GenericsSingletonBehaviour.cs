namespace Kelmo.Games.Generics;

/// <summary>
/// A component of which there is one for the whole program: found in the scenes or made when it is first asked for. It outlives
/// its scene until <see cref="SetToDestroOnLoad"/>. Then any scene that is loaded ends it, also an added one, which the global
/// base of that name can let pass.
/// </summary>
public abstract class SingletonBehaviour<T> : Component where T : SingletonBehaviour<T>
{
    static readonly OneOf<T> m_instance = new("__" + typeof(T).FullName, outlivesScenes: _ => true);

    public static T Instance => m_instance.Instance;

    /// <summary>It goes when the next scene has been loaded.</summary>
    public void SetToDestroOnLoad()
    {
        World.Current.Scenes.SceneLoaded -= OnSceneLoaded;
        World.Current.Scenes.SceneLoaded += OnSceneLoaded;
    }

    /// <summary>Does nothing: <c>Instance.Dummy()</c> only brings it into being.</summary>
    public void Dummy() { }

    void OnSceneLoaded(Scene scene, bool added)
    {
        World.Current.Scenes.SceneLoaded -= OnSceneLoaded;
        Object.Destroy();
    }
}
