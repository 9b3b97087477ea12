namespace Kelmo.Utils.Localization;

/// <summary>Applies the current language whenever its object is shown.</summary>
public abstract class BaseLocalizedComponent : Component
{
    public virtual void Load() => LoadLanguage(LocalizationManager.Instance.CurrentLanguage);

    public abstract void LoadLanguage(LocalizationLanguage language);

    protected override void OnEnabled() => Load();
}

/// <summary>Carries a value for each language. Where it has to be stored, it is two lists of the same length.</summary>
public abstract class LocalizedValues<TValue> : BaseLocalizedComponent
{
    public List<LocalizationLanguage> m_languages = [];
    public List<TValue> m_values = [];

    public Dictionary<LocalizationLanguage, TValue> Map { get; private set; } = [];

    public virtual void OnBeforeSerialize() => (m_languages, m_values) = ([.. Map.Keys], [.. Map.Values]);

    public virtual void OnAfterDeserialize() => Map = m_languages.Zip(m_values).ToDictionary(pair => pair.First, pair => pair.Second);
}

/// <summary>Gives its value to another component on the same object.</summary>
public abstract class LocalizedComponent<TValue, TComponent> : LocalizedValues<TValue> where TComponent : Component
{
    TComponent? m_component;

    public TComponent ComponentSink => m_component.Alive() ? m_component : m_component = Get<TComponent>();
}

public sealed class LocalizedImage : LocalizedComponent<Picture, Image>
{
    public override void LoadLanguage(LocalizationLanguage language) => ComponentSink.Picture = Map.ValueFor(language);
}

public sealed class LocalizedSpriteRenderer : LocalizedComponent<Picture, Image>
{
    public override void LoadLanguage(LocalizationLanguage language) => ComponentSink.Picture = Map.ValueFor(language);
}

public sealed class LocalizedRichTextLabel : LocalizedComponent<string, Label>
{
    public override void LoadLanguage(LocalizationLanguage language) => ComponentSink.Text = Map.ValueFor(language) ?? "";
}

/// <summary>Tells others yes or no.</summary>
public sealed class LocalizationBoolean : LocalizedValues<bool>
{
    public Action<bool>? onLanguageSet;

    public override void LoadLanguage(LocalizationLanguage language) => onLanguageSet?.Invoke(Map.ValueFor(language));
}

/// <summary>Shows one object and hides those of the other languages.</summary>
public sealed class LocalizationSceneItem : LocalizedValues<SceneObject>
{
    public override void LoadLanguage(LocalizationLanguage language)
    {
        foreach (var (itsLanguage, item) in Map)
            if (item.Alive()) item.Active = itsLanguage == language;
    }
}

/// <summary>Does something else in each language.</summary>
public sealed class LocalizedCustomEvents : BaseLocalizedComponent
{
    /// <summary>In the order of the languages' numbers.</summary>
    public Action?[] m_values = [];

    /// <summary>Off, only a change of language counts.</summary>
    public bool loadOnEnable = true;

    public override void LoadLanguage(LocalizationLanguage language) => m_values.ElementAtOrDefault((int)language)?.Invoke();

    protected override void OnEnabled()
    {
        if (loadOnEnable) Load();
    }
}
