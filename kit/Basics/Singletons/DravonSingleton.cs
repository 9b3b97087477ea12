using Kelmo;

namespace Dravon;

/// <summary>
/// A component that registers itself when it wakes up. When a scene that holds one is opened again, the oldest stays.
/// </summary>
public abstract class Singleton<T> : Component where T : Singleton<T>
{
    static readonly OneOf<T> _instance =
        new(typeof(T).Name + "_AutoCreated", one => one.persistent && one.Object.Scene is null);

    /// <summary>Outlives its scene.</summary>
    public bool persistent = true;

    /// <summary>Off, a newcomer takes the place of the one before.</summary>
    public bool keepOldest = true;

    /// <summary>The registered one, else the one in the scenes, else a new one.</summary>
    public static T Instance => _instance.Instance;

    public static bool HasInstance => _instance.Current is not null;

    /// <summary>The registered one; never looks for one or makes one.</summary>
    public static T? Current => _instance.Current;

    public static T? TryGetInstance() => _instance.Current;

    /// <summary>Who needs this step too calls the base's first.</summary>
    protected override void OnCreated() => InitializeSingleton();

    void InitializeSingleton()
    {
        _instance.Register((T)this, keepOldest);
        if (persistent) World.Current.Scenes.Keep(Object);
        else if (Object.Parent is not null) Object.Scene!.Add(Object);
    }
}
