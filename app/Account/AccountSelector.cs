using Dravon.Loading;
using Kelmo.App;

namespace Kelmo.Controllers;

/// <summary>Takes the child's age group, which decides on games and questions, and opens the map.</summary>
public sealed class AccountSelector : Component
{
    /// <param name="age">2, 4, 6 or 8; any other age leaves the group as it was.</param>
    public void LoadKelmo(int age)
    {
        if (age is 2 or 4 or 6 or 8)
        {
            AppController.USER_AGE = age / 2;
            AppController.CURRENT_AGE = (AppConstants.Age)AppController.USER_AGE;
            Preferences.SetInt("age", AppController.USER_AGE);
        }
        LoadingManager.Scene.Load(ThemeSelectionScene.Name, orientation: ScreenOrientation.Portrait);
    }
}
