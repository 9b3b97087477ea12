using System.Text.Json.Nodes;
using System.Text.RegularExpressions;
using Kelmo.App;

namespace Dravon.Services.Backend;

/// <summary>
/// The only way to the parents' accounts. It outlives the screens that ask; every failure reaches them as one
/// <see cref="RequestError"/>.
/// </summary>
public sealed partial class ClientService : Singleton<ClientService>
{
    /// <summary>The account that a login found.</summary>
    readonly record struct NewUser(string username, string email, string fullname, string phone, string partnercode, string usercode)
    {
        public static NewUser Read(JsonObject result)
        {
            string Field(string name) => result[name]?.ToString() ?? "";
            return new(Field("username"), Field("email"), Field("fullname"), Field("phone"), Field("partnercode"), Field("usercode"));
        }
    }

    /// <summary>A login or the look-up of a partner's code is on its way.</summary>
    bool loading;

    bool loginWaits;
    string lastEmail = "", lastPassword = "";
    Action? m_loginresultCalback;
    Action<RequestError>? m_loginfailCallback;
    bool isLookUp;
    int logouts;

    /// <summary>Who may ask the service. It stands in the settings beside the addresses.</summary>
    internal static string apiKey => Kelmo.Services.Setting("accounts-key") ?? "";

    /// <summary>A second service may answer for contact data and partners; without an address the first one does.</summary>
    static string PARTNER_API_URL => Kelmo.Services.Setting("partners") is null ? AppConstants.HOST_API_URL : Kelmo.Services.Address("partners") + "/API/";

    /// <summary>Contact data and partners' codes go to another service than the accounts.</summary>
    public static bool HasSecondService => PARTNER_API_URL != AppConstants.HOST_API_URL;

    static string Query => "?Authorization=" + Uri.EscapeDataString(apiKey);

    static Log Log => World.Current.Log;

    /// <summary>Whether <see cref="GetPartnerCode"/> would be sent.</summary>
    public bool IsFree => !loading;

    public void WhenFree(Action then) => Run(WaitAndDo(then));

    /// <summary>A login that is pressed while another one runs is not sent: it hears how the first one ends.</summary>
    public void Login(LoginForm form, Action onSuccess, Action<RequestError> onFail)
    {
        if (!form.IsValid)
        {
            onFail(new RequestError(RequestError.IncompleteForm));
            return;
        }
        (m_loginresultCalback, m_loginfailCallback, lastEmail, lastPassword) = (onSuccess, onFail, form.UserEmail, form.Password);
        if (!loading) SendLogin();
        else loginWaits = isLookUp;
    }

    public void CreateAccount(SignupForm form, Action<string?> onSuccess, Action<RequestError> onFail)
    {
        Log.Write("Send sign-up request");
        Run(HTTPRequest.POSTRequest("signup" + Query, form.GetWWWForm(), onSuccess, onFail));
    }

    public void UpdateAccount(UpdateForm form, Action<string?> onSuccess, Action<RequestError> onFail)
    {
        if (!form.IsValid) onFail(new RequestError(RequestError.IncompleteForm));
        else Run(HTTPRequest.POSTRequest(PARTNER_API_URL, "update_user", form.GetWWWForm(), onSuccess, onFail));
    }

    public void SignupApple(RegisterApple form, Action<string?> onSuccess, Action<RequestError> onFail)
    {
        if (!form.IsValid)
        {
            onFail(new RequestError(RequestError.IncompleteForm));
            return;
        }
        Log.Write("Send apple registration request");
        Run(HTTPRequest.POSTRequest(PARTNER_API_URL, "RegisterApple", form.GetWWWForm(), onSuccess, onFail));
    }

    public void ForgotPassword(string email, Action<string?> onSent, Action<RequestError> onFailed)
    {
        Log.Write("Send password reset request");
        Run(HTTPRequest.POSTRequest("forgotpassword" + Query, new FormFields().With("email", email), onSent, onFailed));
    }

    /// <summary>Asks for the number that belongs to a partner's code. Nothing happens while a login is on its way.</summary>
    public void GetPartnerCode(string code, Action<string> onSuccess, Action<RequestError> onError)
    {
        if (loading) return;
        loading = isLookUp = true;
        Run(HTTPRequest.POSTRequest(PARTNER_API_URL, "CodPartner", new FormFields().With("sigla", code), result =>
        {
            EndLookUp();
            if (HTTPRequest.Object(result) is JsonObject partner) onSuccess(partner["codigo"]?.ToString() ?? "1");
            else onError(HTTPRequest.NotAsAgreed);
        }, error =>
        {
            EndLookUp();
            onError(error);
        }));
    }

    public static bool IsAnyEmpty(params ReadOnlySpan<string?> values)
    {
        foreach (string? value in values)
            if (string.IsNullOrEmpty(value)) return true;
        return false;
    }

    /// <summary>None at all will do; else 8 to 15 digits, however they are written.</summary>
    public static bool ValidatePhone(string phone) => phone == "" || Phone().IsMatch(DigitsOf(phone));

    public static string DigitsOf(string text) => string.Concat(text.Where(char.IsAsciiDigit));

    IEnumerator<Wait> WaitAndDo(Action then)
    {
        yield return Wait.Until(() => IsFree);
        then();
    }

    void SendLogin()
    {
        var form = new LoginForm(lastEmail, lastPassword);            // what is sent now is stored later, whatever is typed meanwhile
        int before = logouts;
        loading = true;
        Run(HTTPRequest.POSTRequest("login" + Query, form.GetWWWForm(), result =>
        {
            loading = false;
            if (logouts != before) FailLogin(new RequestError(RequestError.IncompleteForm));       // the parent has left meanwhile
            else if (HTTPRequest.Object(result) is JsonObject account) Keep(NewUser.Read(account), form);
            else FailLogin(HTTPRequest.NotAsAgreed);
        }, error =>
        {
            loading = false;
            FailLogin(error);
        }));
    }

    void Keep(NewUser user, LoginForm form)
    {
        string email = user.email == "" ? form.UserEmail : user.email;
        bool isSomebodyElse = !email.Equals(StoredAccount.Email, StringComparison.OrdinalIgnoreCase);
        AppController.FirstTime = false;
        StoredAccount.Keep(email, form.Password);
        Preferences.SetString("usercode", user.usercode);
        Preferences.SetString("partnerCode", user.partnercode);
        KeepDetail("fullname", user.fullname);
        KeepDetail("phone", user.phone);
        Preferences.Save();
        m_loginresultCalback?.Invoke();

        // Not every service tells it. Nobody likes to type it again, and nobody may see another parent's.
        void KeepDetail(string key, string told)
        {
            if (told != "" || isSomebodyElse) Preferences.SetString(key, told);
        }
    }

    void FailLogin(RequestError error)
    {
        Log.Write($"LoginError at:{error.context} | Code: {error.code}");
        m_loginfailCallback?.Invoke(error);
    }

    void EndLookUp()
    {
        loading = isLookUp = false;
        if (!loginWaits) return;
        loginWaits = false;
        SendLogin();
    }

    [GeneratedRegex(@"^[1-9][0-9]{7,14}$")]
    private static partial Regex Phone();
}
