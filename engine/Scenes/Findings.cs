namespace Engine;

/// <summary>
/// What searches through all objects have found. Many search in every frame, while hardly anything comes or goes: until then they get
/// what they got before. Whoever changes in a new way which objects and components there are, which of them are active, or in what
/// order they stand, calls <see cref="Forget"/>.
/// </summary>
internal sealed class Findings
{
    readonly Dictionary<Type, Array> components = [];
    SceneObject[]? objects;

    /// <summary>All active objects, in the order of the tree.</summary>
    public SceneObject[] Objects => objects ??= Walk();

    /// <summary>All components of that type on them.</summary>
    public T[] All<T>() where T : class
    {
        if (!components.TryGetValue(typeof(T), out Array? found)) components[typeof(T)] = found = Search<T>();
        return (T[])found;
    }

    public static void Forget()
    {
        if (!World.IsHere) return;
        World.Current.Findings.components.Clear();
        World.Current.Findings.objects = null;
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
