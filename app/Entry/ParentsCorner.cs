using Dravon.App;
using Dravon.Services.Backend;
using Dravon.UI;
using Kelmo.Controllers;
using Kelmo.Utils.Localization;

namespace Kelmo.App;

/// <summary>What only parents need, behind the gate: accounts, language, help, and the way out of the program.</summary>
sealed class ParentsCorner : SceneObject
{
    readonly AccountSelector selector;
    readonly HelpView help;
    readonly SceneObject languages, removal;
    SceneObject list;

    public ParentsCorner(AccountSelector selector) : base("Parents' corner")
    {
        this.selector = selector;
        languages = new LanguagePanel(Speak, close: GoBack);
        PaperField email = PaperForm.Field(Icon.Mail), password = PaperForm.Field(Icon.Lock, isMasked: true);
        help = new HelpView { removeEmail = email, removePassword = password };
        removal = Removal(email, password);
        Add([list = Choices(), languages, removal]);
    }

    public bool IsOpen => list.Active || languages.Active || removal.Active;

    public void Open() => ParentalController.Show(passed => { if (passed) GoBack(); });

    public void Close() => Show(null);

    /// <summary>From one of its sheets to the choices, which know what has been typed meanwhile.</summary>
    public void GoBack()
    {
        list.Destroy();
        Add(list = Choices());
        Show(list);
    }

    /// <summary>The lines for contact data, which the selector sends.</summary>
    public static PaperForm ContactData(PaperField name, PaperField email, PaperField phone, Action send, Action close) =>
        new PaperForm("Contact data", Texts.Get("contact-data"), 3, close)
            .Line("Name", Texts.Get("Menu/Name_Parent"), name)
            .Line("Email", Texts.Get("Menu/Email"), email)
            .Line("Phone", Texts.Get("phone-needed"), phone)
            .Button("Send", Texts.Get("Menu/Send"), send);

    void Show(SceneObject? panel)
    {
        foreach (SceneObject each in new[] { list, languages, removal }) each.Active = each == panel;
    }

    /// <summary>
    /// What parents can choose here. Even who has no account can have typed a name, an e-mail or a partner's code, and have them
    /// forgotten as by logging out.
    /// </summary>
    ChoiceSheet Choices()
    {
        bool hasAccount = StoredAccount.IsKnown;
        Choice[] waysIn = StoredAccount.IsThere ? [] :
        [
            new(hasAccount ? "log-in-again" : "log-in", Lake, Icon.User, () => EntryScene.Open(EntryForm.Login)),
            new("sign-up", Olive, Icon.Plus, () => EntryScene.Open(EntryForm.SignUp)),
        ];
        return new ChoiceSheet("List", Close,
        [
            .. waysIn,
            .. hasAccount || ClientService.KnowsSomebody ? [new(hasAccount ? "log-out" : "forget-details", Lake, Icon.User, selector.Logout)] : Array.Empty<Choice>(),
            new("contact-data", Clay, Icon.Mail, () => { Close(); selector.OpenLimit(); }),
            new("language", Clay, Icon.Globe, () => Show(languages)),
            .. FullScreen.Line(Close),
            .. WebPages.SupportChat is null ? Array.Empty<Choice>() : [new("write-us", Clay, Icon.Help, help.OnOpenMessagingClicked)],
            new("delete-account", Plum, Icon.Trash, () => Show(removal)),
            new("close-program", Pomegranate, Icon.Exit, selector.Hide),
        ], note: hasAccount ? StoredAccount.Email : "");
    }

    PaperForm Removal(PaperField email, PaperField password) => new PaperForm("Removal", Texts.Get("delete-account"), 2, GoBack) { help }
        .Line("Email", Texts.Get("Menu/Email"), email)
        .Line("Password", Texts.Get("password"), password)
        .Button("Delete", Texts.Get("delete"), help.RemoveAccount, Pomegranate, Icon.Trash, needsAll: true);

    void Speak(LocalizationLanguage language)
    {
        if (language == LocalizationManager.Instance.CurrentLanguage)
        {
            GoBack();
            return;
        }
        LocalizationManager.Instance.SetLanguage(language);
        AccountSelector.Show();
    }
}
