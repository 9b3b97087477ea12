namespace Kelmo;

/// <summary>
/// The one component of a type that everybody shares. All bases of such components stand on it; they differ in whether
/// one is looked for and made, whether it outlives its scene, and who stays when there are two.
/// </summary>
internal sealed class OneOf<T> where T : Component
{
    readonly PerRun<T?> slot = new();

    /// <summary>What was stored last, unless it has been destroyed or is about to be.</summary>
    public T? Current
    {
        get => Stays(slot.Value) ? slot.Value : null;
        set => slot.Value = value;
    }

    /// <summary>The first active one in the loaded scenes.</summary>
    public static T? InScenes => Scenes.FindAll<T>().FirstOrDefault(Stays);

    /// <summary>The stored one, else the one in the scenes, else a new one on an object of its own.</summary>
    /// <param name="outlivesScenes">Asked for the one that was found or made.</param>
    public T FindOrMake(string objectName, Func<T, bool> outlivesScenes)
    {
        if (Current is T known) return known;
        T one = InScenes ?? Make(objectName);
        Current = one;                                                // before it wakes up: it may ask for itself
        if (outlivesScenes(one)) World.Current.Scenes.Keep(one.Object);
        else if (one.Object.Scene is null) Scenes.Active.Add(one.Object);
        return one;
    }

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

    static T Make(string objectName)
    {
        if (typeof(T).IsAbstract) throw new InvalidOperationException($"No {typeof(T).Name} stands in the scenes, and it can't be made by itself");
        var one = Activator.CreateInstance<T>();
        _ = new SceneObject(objectName) { one };
        return one;
    }

    static bool Stays(T? one) => one.Alive() && !one.Object.IsDoomed;
}
