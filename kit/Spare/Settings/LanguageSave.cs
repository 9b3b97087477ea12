using Kelmo.Utils.Localization;

namespace AAASettings;

/// <summary>Remembers which language was found by the device's place. One outlives all scenes; later ones go.</summary>
public sealed class LanguageSave : Component
{
    static readonly PerRun<LanguageSave?> first = new();

    public int selectedLanguage;

    public static LanguageSave? instance => first.Value.Alive() ? first.Value : null;

    protected override void OnCreated()
    {
        if (instance is null)
        {
            first.Value = this;
            World.Current.Scenes.Keep(Object);
        }
        else Object.Destroy();
        if (!Object.Components.OfType<LocalizationSet>().Any()) LocalizationManager.Instance.UpdateComponents();
    }
}
