using Kelmo.Utils.Localization;

namespace Settings;

/// <summary>Week and language of the drawing games: those of the program, or others while somebody works on the games.</summary>
public sealed class GameSettings
{
    int languageId;

    public bool DevelopmentMode { get; init; }

    public string versionCode = "";

    /// <summary>The week while the games are worked on.</summary>
    public int selectedWeek = 1;

    public int LanguageId
    {
        get => DevelopmentMode ? languageId : (int)LocalizationManager.Instance.CurrentLanguage;
        set
        {
            if (DevelopmentMode) languageId = value;
        }
    }

    public int SelectedWeek => DevelopmentMode ? selectedWeek : (int)AppController.SELECTED_WEEK;
}
