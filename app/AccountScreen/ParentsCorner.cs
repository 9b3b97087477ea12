/*
 * Builds three sheets for parents (a list of choices, a language panel and a help form) and
 * switches between them through Show. Open puts the parental gate before the list, whose buttons
 * either swap the sheet or hand over to the selector. ContactData stands apart: it only lays out a
 * form, and its caller provides the fields, the sending and the closing.
 */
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
    readonly SceneObject list, languages;
    readonly PaperForm help;

    public ParentsCorner(AccountSelector selector) : base("Parents' corner")
    {
        // Choices binds its buttons to the selector's methods, so the field has to be set first.
        this.selector = selector;
        languages = new LanguagePanel(Speak);
        help = Help();
        list = Choices();
        Add([list, languages, help]);
    }

    public void Open() => ParentalController.Show(passed => { if (passed) Show(list); });

    public void Close() => Show(null);

    /// <summary>The lines for contact data, which the selector sends.</summary>
    public static PaperForm ContactData(PaperField name, PaperField email, PaperField phone, Action send, Action close)
    {
        phone.OnSend = send;
        return new PaperForm("Contact data", Texts.Get("contact-data"), 3, close)
            .Line("Name", Texts.Get("Menu/Name_Parent"), name)
            .Line("Email", Texts.Get("Menu/Email"), email)
            .Line("Phone", Texts.Get("Menu/Phone"), phone)
            .Button("Send", Texts.Get("Menu/Send"), send);
    }

    /// <summary>
    /// Null matches none of the three, so it hides them all. A new panel must join this array, or
    /// it stays open beside the others.
    /// </summary>
    void Show(SceneObject? panel)
    {
        foreach (SceneObject each in new[] { list, languages, help }) each.Active = each == panel;
    }

    ChoiceSheet Choices()
    {
        // Read once, while the list is built: a later login changes neither button nor note. Both
        // wordings run Logout, which ends at the entry screen.
        bool isLoggedIn = StoredAccount.IsThere;
        return new ChoiceSheet("List", Close,
        [
            new(isLoggedIn ? "log-out" : "to-login", Lake, Icon.User, selector.Logout),
            new("contact-data", Clay, Icon.Mail, () => { Close(); selector.OpenLimit(); }),
            new("language", Clay, Icon.Globe, () => Show(languages)),
            new("help", Plum, Icon.Help, () => Show(help)),
            new("close-program", Pomegranate, Icon.Exit, selector.Hide),
        ], note: isLoggedIn ? StoredAccount.Email : "");
    }

    PaperForm Help()
    {
        PaperField email = PaperForm.Field(Icon.Mail), password = PaperForm.Field(Icon.Lock, isMasked: true);
        var view = new HelpView { removeEmail = email, removePassword = password };
        password.OnSend = view.RemoveAccount;
        // Without a support chat the form gets neither room for links nor the link itself.
        bool canTalk = WebPages.SupportChat is not null;
        PaperForm form = new PaperForm("Help", Texts.Get("help"), 2, () => Show(list), links: canTalk) { view }
            .Line("Email", Texts.Get("Menu/Email"), email)
            .Line("Password", Texts.Get("password"), password)
            .Button("Delete", Texts.Get("delete-account"), view.RemoveAccount, Pomegranate, Icon.Trash);
        return canTalk ? form.Links((Texts.Get("write-us"), view.OnOpenMessagingClicked)) : form;
    }

    static void Speak(LocalizationLanguage language)
    {
        // Set before the scene loads again, since its texts are fetched while it is built.
        LocalizationManager.Instance.SetLanguage(language);
        AccountSelector.Show();
    }
}
