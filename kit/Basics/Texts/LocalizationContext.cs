namespace Kelmo.Utils.Localization;

/// <summary>A table of texts that <see cref="LocalizationManager.GetText"/> looks in first.</summary>
public sealed class LocalizationContext
{
    /// <summary>The keys, for whoever edits the table.</summary>
    public List<LocalizedObject> LocalizedObjects = [];

    public List<ContextLanguage> LanguageContexts = [];

    public string? GetLocalizedText(string key, LocalizationLanguage language) =>
        LanguageContexts.Find(context => context.Language == language)?.GetText(key);
}

public sealed record LocalizedObject(string key, bool foldout = false);

/// <summary>The texts of one language.</summary>
public sealed class ContextLanguage(LocalizationLanguage language)
{
    public LocalizationLanguage Language => language;

    public List<LocalizedAsset> Assets { get; } = [];

    public string? GetText(string key) => Assets.Find(asset => asset.key == key)?.text;
}

public sealed record LocalizedAsset(string key, string text);
