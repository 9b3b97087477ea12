namespace Dravon.Loading;

/// <summary>Loads one of several variants of a thing: the one that a stored preference names.</summary>
public abstract class SelectiveLoad<T> : Component where T : class
{
    public bool AutoLoad = true;

    /// <summary>The preference that names the variant.</summary>
    public string contentKey = "";

    /// <summary>Before and after the variant's name in its content key.</summary>
    public string prefix = "", suffix = "";

    /// <summary>Without such a preference.</summary>
    public string DefaultKey = "1";

    protected string currentKey = "";

    ContentHandle<T>? loadedElementOp;

    public Action<T>? AfterLoaded { get; protected set; }

    public virtual void SetElement(string key)
    {
        currentKey = key;
        Run(LoadFromKey(key));
    }

    public virtual IEnumerator<Wait> LoadFromKey(string key)
    {
        ContentHandle<T> request = loadedElementOp = LoadingManager.LoadReference<T>(prefix + key + suffix);
        yield return request;
        if (request.Result is T item)
        {
            OnLoaded(item);
            AfterLoaded?.Invoke(item);
        }
        else OnLoadFailed();
    }

    protected override void OnCreated()
    {
        if (AutoLoad) SetElement(Preferences.GetString(contentKey, DefaultKey));
    }

    protected abstract void OnLoaded(T item);

    protected abstract void OnLoadFailed();

    protected override void OnDisabled()
    {
        LoadingManager.Unload(loadedElementOp);
        loadedElementOp = null;
    }
}

/// <summary>Puts a copy of the chosen template under its object, in place of the one before.</summary>
public sealed class SelectiveLoadTemplate : SelectiveLoad<Template>
{
    const string LastHope = "1";

    public SceneObject? instancedElement { get; private set; }

    public Action? OnLoadedCustomEvents;

    protected override void OnLoaded(Template template)
    {
        foreach (SceneObject child in Object.Children) child.Destroy();
        instancedElement = template.Copy(Object);
        OnLoadedCustomEvents?.Invoke();
    }

    protected override void OnLoadFailed()
    {
        if (currentKey != LastHope) SetElement(LastHope);
    }
}
