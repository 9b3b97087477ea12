namespace Kelmo;

/// <summary>
/// One of a kind that goes with its scene: <c>Instance</c> gives the known one, else the one in the loaded scenes, else a
/// new one on an object with the name of its type.
/// </summary>
public abstract class SceneSingleton<T> : Component where T : SceneSingleton<T>
{
    static readonly OneOf<T> one = new(typeof(T).Name, _ => false);

    public static T Instance => one.Instance;
}
