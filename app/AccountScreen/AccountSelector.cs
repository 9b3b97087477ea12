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
        inputName.SetQuietly(Preferences.GetString("fullname"));
        inputEmail.SetQuietly(StoredAccount.Email);
        accountLimitCanvas.StopTweens();
        (accountLimitCanvas.Alpha, accountLimitCanvas.Active) = (1, true);
    }

    public void CloseLimit()
    {
        accountLimitCanvas.StopTweens();
        accountLimitCanvas.FadeTo(0, 1).Then(() => accountLimitCanvas.Active = false);
    }

    public void ConfirmDataButton()
    {
        string name = inputName.Text, email = inputEmail.Text, phone = inputPhone.Text;
        if (ClientService.IsAnyEmpty(name, email, phone)) PopupModal.Show(RequestError.Row("empty-field"));
        else if (!email.Contains('@')) PopupModal.Show(RequestError.Row("invalid-email"));
        else
        {
            string Line(string term, string value) => $"\n{Texts.Get(term)}: {value}";
            PopupModal.Show(Texts.Get("WarnsNErrors/Warn_UpdateData") + Line("Menu/Name_Parent", name) + Line("Menu/Email", email) + Line("Menu/Phone", phone), null,
                new ModalButton(Texts.Get("Menu/Edit"), null), new ModalButton(Texts.Get("Menu/Send"), () => Send(name, email, phone)));
        }
    }

    protected override void OnCreated()
    {
        _instance = this;
        Preferences.SetInt(EntryScene.EnteredKey, 1);
    }

    protected override void OnFirstFrame() => Run(WaitForConfiguration());

    IEnumerator<Wait> WaitForConfiguration()
    {
        (accountLimitCanvas.Alpha, accountLimitCanvas.Active) = (Unseen, true);
        yield return Wait.Until(() => RemoteDataService.RemoteData is not null);
        (accountLimitCanvas.Alpha, accountLimitCanvas.Active) = (0, false);
    }

    void Send(string name, string email, string phone)
    {
        Waiting.Show();
        var form = new UpdateForm(email, name, phone, Preferences.GetString("partnerCode"));
        ClientService.Instance.UpdateAccount(form, _ =>
        {
            Preferences.SetString("fullname", name);
            Preferences.SetString("email", email);
            PopupModal.Show(Texts.Get("WarnsNErrors/Warn_SignupSuccess"), null, new ModalButton("Ok", CloseLimit));
        }, error =>
        {
            World.Current.Log.Write($"Request invalid! {error.context} {error.code}");
            PopupModal.Show(error.Tell((2, "invalid-param"), (113, "invalid-user"), (114, "invalid-user"), (115, "email-exist"), (116, "username-exist"), (117, "invalid-email-password")));
        });
    }
}
