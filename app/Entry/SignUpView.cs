using Dravon.Services.Backend;
using Dravon.UI;
using Kelmo.Utils.Localization;

namespace Kelmo.App;

/// <summary>Makes an account for a parent: looks over the form, sends it, keeps what the next start needs.</summary>
public sealed class SignUpView : Component
{
    const int LeastPassword = 6;

    static readonly PerRun<bool> active = new();

    /// <summary>Is never sent; a form may do without it.</summary>
    public InputField? userName;

    public required InputField fullName, email, confirmEmail, password, confirmPassword, phoneNumber, partnerCode;

    /// <summary>The account that was just asked for needs no confirmation by e-mail.</summary>
    static ref bool forceActive => ref active.Value;

    static Log Log => World.Current.Log;

    /// <summary>Something that every account needs is missing.</summary>
    public bool IsEmpty() => ClientService.IsAnyEmpty(fullName.Text, email.Text, confirmEmail.Text, password.Text, confirmPassword.Text);

    public void CreateAcc()
    {
        Waiting.Show();
        if (Fault() is string term)
        {
            PopupModal.Show(Texts.Get("WarnsNErrors/" + term));
            return;
        }
        bool isActive = RemoteDataService.RemoteData is not { } remote
            || (remote["emailVerification"] is { } asked && !(bool.TryParse(asked.ToString(), out bool isAsked) && isAsked));
        CreateAcc(fullName.Text, "", email.Text, password.Text, ClientService.DigitsOf(phoneNumber.Text), partnerCode.Text, isActive);
    }

    public void openPrivacy() => OpenPage("Privacy open", new Term("politica-de-privacidade", "privacy-policy", "politica-de-privacidad"));

    public void openTerms() => OpenPage("Terms open", new Term("termos-de-uso", "terms-conditions", "terminos-condiciones"));

    protected override void OnDisabled()
    {
        foreach (InputField? field in new[] { userName, fullName, email, confirmEmail, password, confirmPassword, phoneNumber, partnerCode }) field?.SetQuietly("");
    }

    string? Fault() => IsEmpty() ? "Warn_RequiredFields"
        : email.Text != confirmEmail.Text ? "Warn_EmailDontMatch"
        : !ClientService.ValidatePhone(phoneNumber.Text) ? "Warn_InvalidPhone"
        : password.Text != confirmPassword.Text ? "Warn_PasswordDontMatch"
        : password.Text.Length < LeastPassword ? "Warn_PasswordSize" : null;

    static void CreateAcc(string fullName, string userName, string email, string password, string phoneNumber, string partnerCode, bool forceActive)
    {
        var form = new SignupForm(fullName, userName, email, password, phoneNumber, partnerCode);
        SignUpView.forceActive = forceActive;
        ClientService.Instance.CreateAccount(form, _ =>
        {
            StoredAccount.Keep(email, password);
            Preferences.SetString("fullname", fullName);
            Preferences.SetString("phone", phoneNumber);
            ClientService.Instance.WhenFree(() => LoginView.FindPartner(partnerCode, OnSignUpSuccess));
        }, OnSignUpError);
    }

    static void OnSignUpSuccess(string message)
    {
        Log.Write("Success! Account registered.");
        if (forceActive)
        {
            forceActive = false;
            PopupModal.Show(Texts.Get("WarnsNErrors/Warn_SignupSuccess"), null, new ModalButton("OK", LoginView.GoOn));
            return;
        }
        PopupModal.Show(Texts.Get("WarnsNErrors/Warn_EmailVerification"), null, new ModalButton("OK", () => EntryScene.Open(EntryForm.Login)));
    }

    static void OnSignUpError(RequestError error)
    {
        Log.Write($"Request invalid! {error.context} {error.code}");
        if (error is { code: 108, message: null }) TellOfTakenEmail();
        else PopupModal.Show(error.Tell((107, "invalid-partner"), (106, "invalid-email")));
    }

    /// <summary>Says that an address has an account already, and where to ask. Portuguese is the first language: its parents talk, the others write.</summary>
    static void TellOfTakenEmail()
    {
        string? help = Preferences.GetInt("LanguageID") == (int)LocalizationLanguage.Portuguese ? WebPages.SupportChat : WebPages.SupportMail;
        ModalButton[] choices = [new("Ok", null), new(Texts.Get("Menu/ContactUs"), () => ParentalController.Show(passed => { if (passed) WebPages.Open(help); }))];
        PopupModal.Show(RequestError.Row("creation-error"), null, help is null ? choices[..1] : choices);
    }

    static void OpenPage(string log, Term path)
    {
        LoadingController.Show(ScreenOrientation.Portrait);
        ParentalController.Show(passed =>
        {
            if (passed)
            {
                Log.Write(log);
                WebPages.Open(WebPages.Page(path.Now));
            }
            ScreenShape.Orientation = ScreenOrientation.Portrait;
            LoadingController.Hide();
        });
    }
}
