using GamesCommon.Utils;

namespace Kelmo.Utils.Localization;

public interface ILocalizedObject;

/// <summary>A value for each language: <c>new LocalizedString { { LocalizationLanguage.English, "door" }, ... }</c></summary>
public class LocalizedObject<TValue> : SerializableMap<LocalizationLanguage, TValue>, ILocalizedObject
{
    /// <summary>That of the current language.</summary>
    public TValue Value
    {
        get => ValueForLanguage(LocalizationManager.Instance.CurrentLanguage);
        set => Map[LocalizationManager.Instance.CurrentLanguage] = value;
    }

    public TValue ValueForLanguage(LocalizationLanguage language) => Map.ValueFor(language);
}

public sealed class LocalizedString : LocalizedObject<string>;

public sealed class LocalizedSprite : LocalizedObject<Picture>;

public sealed class LocalizedAudio : LocalizedObject<AudioClip>;

/// <summary>A text on an object, for trying out scenes.</summary>
public sealed class TestLocalization : Component
{
    public LocalizedString stringTest = [];
}

static class LanguageMap
{
    /// <summary>What has no value in a language has it in English, or in any: a child sees something rather than nothing.</summary>
    public static TValue ValueFor<TValue>(this Dictionary<LocalizationLanguage, TValue> map, LocalizationLanguage language) =>
        map.TryGetValue(language, out TValue? value) || map.TryGetValue(LocalizationLanguage.English, out value) ? value : map.Values.FirstOrDefault()!;
}
