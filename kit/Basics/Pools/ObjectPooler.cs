namespace ObjectPool;

/// <summary>
/// Has copies of short-lived things ready: shots, coins, sparks. They are handed out in turn; when all are out, the one
/// that was handed out first is taken again, unless its pool <see cref="Pool.Grows"/>. To give one back, hide it.
/// </summary>
public sealed class ObjectPooler : Component
{
    /// <summary>The object with this name holds all copies.</summary>
    public const string HolderName = "@Object Pooler";

    static readonly PerRun<ObjectPooler?> current = new();

    /// <summary>By the name of the template's object.</summary>
    public readonly Dictionary<string, Queue<SceneObject>> poolDictionary = [];

    public SceneObject? pooledObjectsTransform;

    readonly Dictionary<string, Template> growing = [];

    List<Pool> m_pools = [];

    /// <summary>The first one of the running scene.</summary>
    public static ObjectPooler? instance
    {
        get => current.Value.Alive() ? current.Value : null;
        private set => current.Value = value;
    }

    public List<Pool> Pools { get => m_pools; set => m_pools = value; }

    /// <summary>Shows the next copy at a place in the world.</summary>
    /// <param name="Tag">The name of the template's object.</param>
    /// <param name="Rotation">In degrees.</param>
    public SceneObject? SpawnFromPool(string Tag, Vector2 Position, float Rotation = 0)
    {
        if (!poolDictionary.TryGetValue(Tag, out Queue<SceneObject>? pool) || !pool.TryDequeue(out SceneObject? next))
        {
            World.Current.Log.Write($"Pool with name: \"{Tag}\" doesn't exist.");
            return null;
        }
        if (growing.TryGetValue(Tag, out Template? template)) next = FirstHidden(next, pool) ?? HiddenCopy(template);
        next.Active = true;
        next.WorldPosition = Position;
        next.Angle = Rotation;
        foreach (IPooledObjects pooled in next.Components.OfType<IPooledObjects>().ToArray()) pooled.OnObjectSpawn();
        pool.Enqueue(next);
        return next;
    }

    protected override void OnCreated() => Initialize();

    void Initialize()
    {
        instance ??= this;
        pooledObjectsTransform = Scenes.Find(HolderName);
        foreach (Pool pool in m_pools)
        {
            SceneObject[] copies = [.. Enumerable.Range(0, pool.size).Select(_ => HiddenCopy(pool.template))];
            if (copies.Length > 0 && pool.Grows) growing[copies[0].Name] = pool.template;
            if (copies.Length > 0 && !poolDictionary.TryAdd(copies[0].Name, new Queue<SceneObject>(copies)))
                World.Current.Log.Error($"Two pools are named \"{copies[0].Name}\"");
        }
    }

    /// <summary>Those that are out go to the end of the row.</summary>
    static SceneObject? FirstHidden(SceneObject next, Queue<SceneObject> pool)
    {
        for (int left = pool.Count; next.Active; left--)
        {
            pool.Enqueue(next);
            if (left == 0) return null;
            next = pool.Dequeue();
        }
        return next;
    }

    SceneObject HiddenCopy(Template template)
    {
        SceneObject copy = template.Copy(pooledObjectsTransform);
        copy.Name = copy.Name.Replace("(Clone)", "");
        copy.Active = false;
        return copy;
    }

    /// <param name="tag">Only for whoever reads the scene.</param>
    /// <param name="size">How many copies there are.</param>
    public sealed class Pool(string tag, Template template, int size)
    {
        public string tag = tag;
        public Template template = template;
        public int size = size;

        /// <summary>What is out stays out, and more is made: for what a child has put there.</summary>
        public bool Grows { get; init; }
    }
}

/// <summary>Begins anew each time its object is handed out.</summary>
public interface IPooledObjects
{
    void OnObjectSpawn();
}
