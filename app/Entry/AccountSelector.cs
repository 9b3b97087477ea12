using Dravon.Loading;
using Dravon.Services.Backend;
using Dravon.UI;
using Kelmo.App;

namespace Kelmo.Controllers;

/// <summary>
/// Takes the child's age group, which decides on games and questions, and opens the map. Parents log out here, and tell how
/// they can be reached.
/// </summary>
public sealed class AccountSelector : BaseScreenBehaviour, IHidesLoading
{
    /// <summary>Can't be seen, and still keeps taps off.</summary>
    const float Unseen = 0.0001f;

    static readonly PerRun<AccountSelector?> instance = new();

    /// <summary>The panel for contact data. Until the configuration is here it lies unseen over the screen.</summary>
    public required SceneObject accountLimitCanvas;
    public required InputField inputName, inputEmail, inputPhone;

    /// <summary>Tells that the configuration is still on its way.</summary>
    public SceneObject? m_loading;

    static ref AccountSelector? _instance => ref instance.Value;

    public static void Show()
    {
        LoadingManager.Scene.Load(AccountScenes.Name, null, showLoading: true, orientation: ScreenOrientation.Portrait);
        LoadingController.Hide();
    }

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

    /// <summary>The next start greets like the first one.</summary>
    public void Logout()
    {
        Preferences.Delete(EntryScene.EnteredKey);
        ClientService.Logout();
        EntryScene.Open();
    }

    /// <summary>Ends the program.</summary>
    public void Hide() => World.Current.Quit();

    public void HideLoading()
    {
        if (m_loading.Alive()) m_loading.Active = false;
    }

    /// <summary>Opens the panel with what is known.</summary>
    public void OpenLimit()
    {
        ContactData.Fill(inputName, inputEmail, inputPhone);
        accountLimitCanvas.StopTweens();
        (accountLimitCanvas.Alpha, accountLimitCanvas.Active) = (1, true);
    }

    public void CloseLimit()
    {
        accountLimitCanvas.StopTweens();
        accountLimitCanvas.FadeTo(0, 1).Then(() => accountLimitCanvas.Active = false);
    }

    public void ConfirmDataButton() => ContactData.Confirm(inputName.Text, inputEmail.Text, inputPhone.Text, CloseLimit);

    protected override void OnCreated()
    {
        _instance = this;
        Preferences.SetInt(EntryScene.EnteredKey, 1);
    }

    protected override void OnFirstFrame() => Run(WaitForConfiguration());

    IEnumerator<Wait> WaitForConfiguration()
    {
        (accountLimitCanvas.Alpha, accountLimitCanvas.Active) = (Unseen, true);
        World.Current.Input.Writer = null;                            // nobody writes into what can't be seen
        if (m_loading is not null) m_loading.Active = true;
        yield return Wait.Until(() => RemoteDataService.RemoteData is not null);
        HideLoading();
        (accountLimitCanvas.Alpha, accountLimitCanvas.Active) = (0, false);
    }
}
