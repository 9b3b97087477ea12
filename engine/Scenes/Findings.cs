namespace Engine;

/// <summary>
/// What searches through all objects have found. Many search in every frame, while hardly anything comes or goes: until it does, they get
/// what they got before. So each change of which objects and components there are, which of them are active, or in what order they
/// stand, has to call <see cref="Forget"/>. What a finger can meet depends on more: such properties are set by <see cref="Set"/>.
/// </summary>
internal sealed class Findings
{
    readonly Dictionary<Type, Array> components = [];
    SceneObject[]? objects;

    /// <summary>All active objects, in the order of the tree.</summary>
    public SceneObject[] Objects => objects ??= Walk();

    /// <summary>All that can catch taps, the rearmost first, as <see cref="Lineup"/> has found it.</summary>
    public Shown[]? Touchable { get; set; }

    /// <summary>All components of that type on active objects.</summary>
    public T[] All<T>() where T : class
    {
        if (!components.TryGetValue(typeof(T), out Array? found)) components[typeof(T)] = found = Search<T>();
        return (T[])found;
    }

    /// <summary>Something comes, goes, is switched on or off, or changes its place in the row.</summary>
    public static void Forget()
    {
        if (!World.IsHere) return;                                    // what is built where there is no world stands in none
        Findings it = World.Current.Findings;
        it.components.Clear();
        it.objects = null;
        it.Touchable = null;
    }

    /// <summary>Something else lies under a finger now.</summary>
    public static void ForgetTouchable()
    {
        if (World.IsHere) World.Current.Findings.Touchable = null;
    }

    /// <summary>Sets a property on which it depends what a finger can meet, and what lies in front.</summary>
    public static void Set<T>(ref T property, T value)
    {
        if (EqualityComparer<T>.Default.Equals(property, value)) return;
        property = value;
        ForgetTouchable();
    }

    static SceneObject[] Walk()
    {
        var all = new List<SceneObject>();
        foreach (Scene scene in World.Current.Scenes.Loaded)
            foreach (SceneObject top in scene.Objects) top.AddActive(all);
        return [.. all];
    }

    T[] Search<T>()
    {
        var found = new List<T>();
        foreach (SceneObject it in Objects)
            for (int i = 0; i < it.Components.Count; i++)
                if (it.Components[i] is T one) found.Add(one);
        return [.. found];
    }
}
