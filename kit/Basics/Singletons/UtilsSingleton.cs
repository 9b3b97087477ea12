namespace Kelmo.Utils;

/// <summary>The smallest base: registers itself when it wakes up, outlives its scene, and the oldest stays.</summary>
public abstract class Singleton<T> : Component where T : Singleton<T>
{
    static readonly OneOf<T> _cachedInstance = new(typeof(T).Name, outlivesScenes: _ => true);

    /// <summary>Nothing until one has woken up.</summary>
    public static T? instance => _cachedInstance.Current;

    /// <summary>Who needs this step too calls the base's first.</summary>
    protected override void OnCreated()
    {
        _cachedInstance.Register((T)this, keepOldest: true);
        World.Current.Scenes.Keep(Object);
    }
}
