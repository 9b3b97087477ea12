namespace Kelmo;

/// <summary>
/// The one component of a type that everybody shares. All bases of such components stand on it; they differ in whether
/// one is looked for and made, whether it outlives its scene, and who stays when there are two.
/// </summary>
/// <param name="objectName">Of the object that carries one made here.</param>
/// <param name="outlivesScenes">Asked for the one that was found or made.</param>
internal sealed class OneOf<T>(string objectName, Func<T, bool> outlivesScenes) where T : Component
{
    readonly PerRun<T?> slot = new();

    /// <summary>What was stored last, unless it has been destroyed or is about to be.</summary>
    public T? Current
    {
        get => Stays(slot.Value) ? slot.Value : null;
        set => slot.Value = value;
    }

    /// <summary>The stored one, else the one in the scenes, else a new one on an object of its own.</summary>
    public T Instance => Current ?? FindOrMake();

    /// <summary>A component has woken up. When there is one already, the object of one of the two goes.</summary>
    public void Register(T newcomer, bool keepOldest)
    {
        T? known = Current;
        if (known == newcomer) return;
        if (known is not null && keepOldest)
        {
            newcomer.Object.Destroy();
            return;
        }
        known?.Object.Destroy();
        Current = newcomer;
    }

    T FindOrMake()
    {
        T one = Scenes.FindAll<T>().FirstOrDefault(Stays) ?? Make();
        Current = one;                                                // before it wakes up: it may ask for itself
        if (outlivesScenes(one)) World.Current.Scenes.Keep(one.Object);
        else if (one.Object.Scene is null) Scenes.Active.Add(one.Object);
        return one;
    }

    T Make()
    {
        if (typeof(T).IsAbstract) throw new InvalidOperationException($"No {typeof(T).Name} stands in the scenes, and it can't be made by itself");
        var one = Activator.CreateInstance<T>();
        _ = new SceneObject(objectName) { one };
        return one;
    }

    static bool Stays(T? one) => one.Alive() && !one.Object.IsDoomed;
}
