/// <summary>For trying things out: writing "Spanish" into the field on its object changes the language.</summary>
public sealed class ForceLanguageMenu : Component
{
    InputField myLanguageInputField = null!;

    protected override void OnCreated()
    {
        myLanguageInputField = Get<InputField>();
        myLanguageInputField.OnChange += LocalizationSet.Choose;
    }
}

/// <summary>For trying things out: writing a number into the field on its object changes the week that is played.</summary>
public sealed class ForceThemeMenu : Component
{
    InputField myThemeInputField = null!;

    protected override void OnCreated()
    {
        myThemeInputField = Get<InputField>();
        myThemeInputField.OnChange += Choose;
    }

    static void Choose(string text)
    {
        if (text == "") return;
        World.Current.Log.Write("entrei");
        if (!int.TryParse(text, out int week) || !Enum.IsDefined((AppConstants.Theme)week)) return;
        AppController.SELECTED_WEEK = (AppConstants.Theme)week;
        World.Current.Log.Write(AppController.SELECTED_WEEK.ToString());
    }
}
