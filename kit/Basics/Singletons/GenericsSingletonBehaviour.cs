namespace Kelmo.Games.Generics;

/// <summary>Like the global base of that name, but every scene that is loaded can be its last, added ones too.</summary>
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
