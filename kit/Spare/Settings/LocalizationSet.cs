using Kelmo.Utils.Localization;

/// <summary>A scene that brings a language along, by its name: "Portuguese", "English" or "Spanish".</summary>
public sealed class LocalizationSet : Component
{
    public string currentLanguage = "";

    protected override void OnCreated() => Choose(currentLanguage);

    /// <summary>Any other word does nothing.</summary>
    internal static void Choose(string name)
    {
        if (Enum.GetNames<LocalizationLanguage>().Contains(name)) LocalizationManager.Instance.SetLanguage(Enum.Parse<LocalizationLanguage>(name));
    }
}
