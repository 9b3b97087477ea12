/*
 * Shows or hides the panel and, when a different language is picked, gives it to the manager and
 * leaves flags in Preferences before it loads the menu scene.
 */
using Dravon.Loading;
using Kelmo;
using Kelmo.Utils.Localization;

namespace AAASettings;

/// <summary>The settings' panel of languages. Another language begins with the first screen.</summary>
public sealed class ChangeLanguageRuntime : Component
{
    public required SceneObject languageSelectionPanel;

    public void LanguageSelectionButton(bool Activate) => languageSelectionPanel.Active = Activate;

    public void ChangeLanguage(int LanguageId)
    {
        var language = (LocalizationLanguage)LanguageId;
        // Picking the language already in use ends here, so no flag is written and no scene loads.
        if (language == LocalizationManager.Instance.CurrentLanguage) return;
        LocalizationManager.Instance.SetLanguage(language);
        if (!AppController.FirstTime) Preferences.SetInt("hideAppPanel", 1);
        else Preferences.Delete("firstTimeHere");
        Preferences.SetInt("reloadMainScene", 1);
        World.Current.Log.Write($"Key value: {Preferences.GetInt("reloadMainScene")}");
        LoadingManager.Scene.Load("MenuAndroid", showLoading: true, orientation: ScreenOrientation.Portrait);
    }
}
