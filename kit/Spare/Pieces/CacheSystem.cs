namespace Kelmo.Games.Generics;

/// <summary>Keeps things that left the road of a runner game until they are needed again.</summary>
public sealed class CacheSystem : SingletonBehaviour<CacheSystem>
{
    readonly List<SceneObject> CachedSceneItems = [];

    public void SetObjectToCache(SceneObject obj)
    {
        obj.Active = false;
        CachedSceneItems.Add(obj);
    }

    /// <summary>The one that waits longest, shown again. What went with its scene meanwhile doesn't count.</summary>
    public SceneObject? GetObject()
    {
        CachedSceneItems.RemoveAll(item => !item.Alive());
        if (CachedSceneItems.Count == 0) return null;
        SceneObject first = CachedSceneItems[0];
        CachedSceneItems.RemoveAt(0);
        first.Active = true;
        return first;
    }

    /// <summary>One with that word in its name, which stays here.</summary>
    public SceneObject? GetObject(string name) => CachedSceneItems.Find(item => item.Alive() && item.Name.Contains(name));

    protected override void OnCreated() => World.Current.Scenes.SceneLoaded += OnSceneLoaded;

    protected override void OnDestroyed() => World.Current.Scenes.SceneLoaded -= OnSceneLoaded;

    void OnSceneLoaded(Scene scene, bool added)
    {
        if (scene.Name == "Menu") Object.Destroy();
    }
}
