using Dravon.Loading;
using Dravon.UI;
using Kelmo.App;

namespace Dravon.Services.Backend;

// Logging out, and the end of an account.
public sealed partial class ClientService
{
    static readonly string[] ofTheAccount = ["usercode", "username", "fullname", "phone", "partnerCode", "KeepLogged", "isLogged", "appleId"];

    /// <summary>Something is stored that <see cref="Logout"/> forgets, with or without an account.</summary>
    public static bool KnowsSomebody => StoredAccount.Email != "" || Preferences.GetString("fullname") != "" || Preferences.GetString("partnerCode") != "";

    /// <summary>Asks whether the account shall really go. Without e-mail or password it is the one that is logged in.</summary>
    public void DeletePopup(string email, string password) =>
        PopupModal.Show(Texts.Get(AppConstants.WARN_DELETE_ACC), null,
            new ModalButton(Texts.Get("No"), null),                   // first and green: what can't be undone is never the nearest button
            new ModalButton(Texts.Get("Yes"), () =>
            {
                if (!IsAnyEmpty(email, password)) StoredAccount.Keep(email, password);
                DeleteAccount();
            }));

    public void DeleteAccount()
    {
        Waiting.Show();
        var form = new AccountDeleteForm(StoredAccount.Email, StoredAccount.Password ?? "", PermanentDeletion: false);
        Run(HTTPRequest.POSTRequest("deleteaccount" + Query, form.GetWWWForm(), _ =>
        {
            UserFiles.ForgetDamaged(form.Email);
            PopupModal.Show(deleted.Now, null, new ModalButton("OK", () =>
            {
                Logout();
                LoadingManager.Scene.Load("MenuAndroid", orientation: ScreenOrientation.Portrait);
            }));
        }, error =>
        {
            if (error is { context: RequestError.Refusal, code: not RequestError.NoRoom }) ForgetRefused();      // a lost connection or a full disk logs nobody out
            PopupModal.Show(error.Tell((109, "invalid-email"), (110, "invalid-email-password"), (111, "invalid-email-password"), (112, "invalid-email-password")));
        }));
    }

    /// <summary>Forgets the account on this machine. It opens no screen.</summary>
    public static void Logout()
    {
        Instance.logouts++;
        StoredAccount.Forget();
        foreach (string key in ofTheAccount) Preferences.Delete(key);
        Preferences.Save();
    }

    static readonly Term deleted = new(
        "Sua conta foi deletada com sucesso!", "Your account has been successfully deleted!", "¡Tu cuenta ha sido eliminada con éxito!");

    static void ForgetRefused()
    {
        StoredAccount.Forget();
        Preferences.Delete("username");
        Preferences.Delete("fullname");
        Preferences.Delete("phone");
    }
}
