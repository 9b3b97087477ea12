namespace Brotevo;

/// <summary>Wakes the laboratory of the week that was chosen on the map.</summary>
public sealed class LaboratoryController : Component
{
    /// <summary>Plays <see cref="SelectedTheme"/> whatever was chosen: for trying a week out.</summary>
    public bool ForceTheme;

    public int SelectedTheme;

    /// <summary>Asks whether a parent wants to be told of the reports.</summary>
    public SceneObject? popup;

    public void OnShowPopupToogle(bool showagain)
    {
        Preferences.SetInt("online_report_warning", showagain ? 1 : 0);
        Preferences.Save();
    }

    protected override void OnCreated()
    {
        if (ForceTheme) AppController.SELECTED_WEEK = (AppConstants.Theme)SelectedTheme;
        if (AppController.SELECTED_WEEK == AppConstants.Theme.criancao) World.Current.Log.Write("ENTROU 1");
        foreach (WeekLaboratory laboratory in Object.Components.OfType<WeekLaboratory>())
            laboratory.Enabled = laboratory.Week == (int)AppController.SELECTED_WEEK;
    }
}
