using Dravon.Services.Backend;
using Dravon.UI;
using Kelmo.App;

/// <summary>
/// Lives from the first screen to the end of the program. It looks at the link that the program was opened with, and logs
/// in the parent whose account is stored here.
/// </summary>
public sealed class AppManager : Dravon.Singleton<AppManager>
{
    const float GreetingSeconds = 2;
    const string NoLink = "[none]";

    static readonly PerRun<string> link = new(NoLink);
    static readonly PerRun<Action?> gameClose = new();

    static readonly Term
        badConnection = new("Conexão Ruim", "Bad Connection", "Mala Conexión"),
        accountIsGone = new("Sua conta não está mais ativa. Contacte suporte.", "Your account is invalidated. Contact support.", "Tu cuenta ya no está activa. Contacta con soporte.");

    /// <summary>Nobody has an account here, or none that can log in without typing.</summary>
    public Action? onAppStarted;

    /// <summary>The start is over and the family can go on.</summary>
    public Action? onAppInitialized;

    int internetAttempt;

    /// <summary>The link that led here last.</summary>
    public static string DeeplinkURL { get => link.Value; private set => link.Value = value; }

    /// <summary>Called once in place of the next <see cref="onAppInitialized"/>.</summary>
    public static ref Action? OnGameClose => ref gameClose.Value;

    /// <summary>The parent's stored profile; the start leaves it empty.</summary>
    public static object? UserSave => null;

    static Log Log => World.Current.Log;

    public void OpenedWithDeepLink(string url)
    {
        DeeplinkURL = url;
        string[] way = url.Split("://", 2) is [_, string rest] ? rest.Split('/') : [];
        switch (way)
        {
            case ["social-media", string video, ..]: Log.Write("Open social media with video: " + video); break;
            case ["capelim", string video, ..]: Log.Write("Open capelim with video: " + video); break;
            case ["social-media" or "capelim"]: break;
            default: Log.Write("No custom link to load social media"); break;
        }
    }

    /// <summary>Logs in by itself, even when the child plays already: later requests rely on it. Only what it leads to is for who still waits.</summary>
    public void AutoLogin()
    {
        Log.Write("Auto-login!");
        Run(AppController.CheckInternetConnection(hasInternet =>
        {
            if (hasInternet) LogIn();
            else GoOnWithoutConnection(badConnection.Now);
        }));
    }

    /// <summary>
    /// Only a refusal leads to the form. A server that is being repaired, or a hotel's page that answers in its place, lets nobody
    /// in there, and a child may stand before it.
    /// </summary>
    public void OnAutoLoginFail(RequestError error)
    {
        if (error.context is not (RequestError.Refusal or null))
        {
            GoOnWithoutConnection(error is { context: "EngineWebRequest", message: string reason } ? reason : badConnection.Now);
            return;
        }
        if (!EntryScene.IsWaiting) return;
        bool isSilent = error is { code: RequestError.IncompleteForm, message: null };
        string? message = error.code is 0 or 1 ? accountIsGone.Now : isSilent ? null : error.Tell(LoginView.Refusals);
        if (message is null) return;
        PopupModal.Show(message, null, new ModalButton("OK", () => EntryScene.Open(EntryForm.Login)));
    }

    public void Initialize()
    {
        if (OnGameClose is not Action close)
        {
            onAppInitialized?.Invoke();
            return;
        }
        AudioController.Instance.Stop(AudioController.SoundType.Music);
        close();
        OnGameClose = null;
    }

    public void CheckStatus()
    {
        Time.Scale = 1;
        Initialize();
    }

    public void ForceToPortrait() => ScreenShape.Orientation = ScreenOrientation.Portrait;

    protected override void OnEnabled()
    {
        AppController.IsLogged = false;
        LaunchLink.Arrived += OpenedWithDeepLink;
        if (LaunchLink.Given == "") DeeplinkURL = NoLink;
        else OpenedWithDeepLink(LaunchLink.Given);
        ForceToPortrait();
    }

    protected override void OnDisabled() => LaunchLink.Arrived -= OpenedWithDeepLink;

    protected override void OnFirstFrame()
    {
        if (Current == this) Run(Begin());                            // each entry brings one; the first one stays
    }

    IEnumerator<Wait> Begin()
    {
        internetAttempt = 0;
        yield return Wait.Seconds(GreetingSeconds);
        Preferences.SetInt("starts", Preferences.GetInt("starts") + 1);          // something new, which shows whether anything can be stored
        Preferences.Save();
        if (World.Current.Preferences.WasDamaged) PopupModal.Show(Texts.Get("settings-lost"));
        else if (World.Current.Preferences.IsFleeting) PopupModal.Show(Texts.Get("settings-fleeting"));
        yield return Wait.Until(() => !PopupModal._isOpen);           // the next screen would take the message away
        yield return Run(MissingVoice.Tell());
        Texts.LanguageApplied += () => Run(MissingVoice.Tell());
        yield return Wait.Until(() => StoredAccount.IsReady);         // the system may ask its user first
        if (StoredAccount.IsThere)
        {
            AutoLogin();
            yield break;
        }
        onAppStarted?.Invoke();
        CheckStatus();
    }

    void LogIn()
    {
        var form = new LoginForm(StoredAccount.Email, StoredAccount.Password ?? "");
        Log.Write("Stored login data: " + typeof(LoginForm).FullName);
        ClientService.Instance.Login(form, () => { if (EntryScene.IsWaiting) LoginView.OnLoginSuccess(); }, OnAutoLoginFail);
    }

    void GoOnWithoutConnection(string reason)
    {
        if (!EntryScene.IsWaiting) return;
        if (internetAttempt <= 0) OfferRetry(reason);
        else if (Preferences.Has("parent_id")) PopupModal.Show(Texts.Get(AppConstants.OFFLINE_WARNING), null, new ModalButton("OK", LoginView.OnLoginSuccess));
        else Initialize();
    }

    void OfferRetry(string reason) => PopupModal.Show(reason, null,
        new ModalButton("OK", () =>
        {
            internetAttempt++;
            AutoLogin();
        }),
        new ModalButton("Offline", LoginView.OnLoginSuccess));
}
