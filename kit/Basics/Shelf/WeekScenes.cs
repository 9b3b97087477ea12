namespace Kelmo;

/// <summary>A scene for each week under a name with its number, for games that come in all of them.</summary>
public static class WeekScenes
{
    /// <summary>The chosen week's comes first: it is painted ahead, as the one after the menu.</summary>
    /// <param name="name">With "{0}" for the week: "Aula {0} Simple Drawing"; "{0:D2}" writes 05.</param>
    public static SceneList WithWeeks(this SceneList scenes, string name, Action<Scene> build)
    {
        foreach (ThemeRow row in Themes.All.OrderBy(row => row.Theme != AppController.SELECTED_WEEK)) scenes.Add(string.Format(null, name, row.Number), build);
        return scenes;
    }
}
