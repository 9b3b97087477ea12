using Dravon.Loading;
using Dravon.Services.Backend;
using Dravon.UI;
using Kelmo.App;

/// <summary>The ways in for who has an account, and for who has none.</summary>
public sealed class LoginView : Component
{
    internal static readonly (int Code, string Row)[] Refusals =
        [(100, "invalid-email"), (101, "invalid-email"), (102, "invalid-email-password"), (103, "invalid-email-password")];

    public required InputField codeInput, emailInput, passwordInput;

    static Log Log => World.Current.Log;

    public void Login()
    {
        Waiting.Show();
        ClientService.Instance.Login(new LoginForm(emailInput.Text, passwordInput.Text), OnLoginSuccess, OnLoginFail);
    }

    /// <param name="email">The line for it, on a sheet of its own.</param>
    public static void ForgotPasswordButton(InputField email)
    {
        if (email.Text == "")
        {
            PopupModal.Show(RequestError.Row("empty-email"), null, new ModalButton("OK", email.Select));
            return;
        }
        Waiting.Show();
        ClientService.Instance.ForgotPassword(email.Text, _ => PopupModal.Show(RequestError.Row("email-sent")), error =>
        {
            Log.Write($"Request invalid! {error.context} {error.code}");
            PopupModal.Show(error.Tell((104, "invalid-email"), (105, "email-sent")));
        });
    }

    public void EnterWithNoLogin()
    {
        string code = codeInput.Text;
        if (code == "")
        {
            GoOn();
            return;
        }
        if (ClientService.Instance.IsFree) Waiting.Show();
        FindPartner(code, _ => GoOn());
    }

    public static void OnLoginSuccess()
    {
        Log.Write("Login");
        GoOn();
    }

    public static void OnLoginFail(RequestError error)
    {
        Log.Write($"Request invalid! {error.context} {error.code}");
        PopupModal.Show(error.Tell(Refusals), null, new ModalButton("OK", () => EntryScene.Open(EntryForm.Login)));
    }

    /// <summary>Keeps the code of a partner who is known; else a message says so, and the screen stays.</summary>
    internal static void FindPartner(string code, Action<string> then) => ClientService.Instance.GetPartnerCode(code, found =>
    {
        Preferences.SetString("partnerCode", found);
        then(found);
    }, error =>
    {
        Log.Write("Invalid partner code: " + code);
        PopupModal.Show(error.message ?? Texts.Get("WarnsNErrors/Error_InvalidPartner"), null, new ModalButton("OK", null));
    });

    /// <summary>To the screen where the child's age is chosen.</summary>
    internal static void GoOn()
    {
        LoadingManager.Scene.onLoadingScene?.Invoke();
        LoadingManager.Scene.Load(AccountScenes.Name, showLoading: true, orientation: ScreenOrientation.Portrait);
    }
}
