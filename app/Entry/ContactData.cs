using Dravon.Services.Backend;
using Dravon.UI;

namespace Kelmo.App;

/// <summary>How parents can be reached, as they correct it themselves.</summary>
static class ContactData
{
    static string Code => Preferences.GetString("usercode");

    /// <summary>A sheet with what is known.</summary>
    public static PaperForm Form(Action close)
    {
        PaperField name = PaperForm.Field(Icon.User), email = PaperForm.Field(Icon.Mail), phone = PaperForm.Field(Icon.Phone);
        Fill(name, email, phone);
        return ParentsCorner.ContactData(name, email, phone, () => Confirm(name.Text, email.Text, phone.Text, close), close);
    }

    public static void Fill(InputField name, InputField email, InputField phone)
    {
        name.SetQuietly(Preferences.GetString("fullname"));
        email.SetQuietly(StoredAccount.Email);
        phone.SetQuietly(Preferences.GetString("phone"));
    }

    /// <summary>Shows once more what will be sent.</summary>
    public static void Confirm(string name, string email, string phone, Action sent)
    {
        if (ClientService.IsAnyEmpty(name, email, phone)) PopupModal.Show(RequestError.Row("empty-field"));
        else if (!email.Contains('@')) PopupModal.Show(RequestError.Row("invalid-email"));
        else
        {
            string Line(string term, string value) => $"\n{Texts.Get(term)}: {value}";
            PopupModal.Show(Texts.Get("WarnsNErrors/Warn_UpdateData") + Line("Menu/Name_Parent", name) + Line("Menu/Email", email) + Line("Menu/Phone", phone), null,
                new ModalButton(Texts.Get("Menu/Edit"), null), new ModalButton(Texts.Get("Menu/Send"), () => Send(name, email, phone, sent)));
        }
    }

    /// <summary>
    /// Whose account it is, its code and password prove. They are no business of a second service, and this computer's own book
    /// needs none.
    /// </summary>
    static void Send(string name, string email, string phone, Action sent)
    {
        Waiting.Show();
        void Update(string code, string password) => ClientService.Instance.UpdateAccount(
            new UpdateForm(email, name, phone, Preferences.GetString("partnerCode"), code, password), _ => Keep(name, email, phone, sent), Refuse);
        void Prove() => Update(Code, Code == "" ? "" : StoredAccount.Password!);

        if (!StoredAccount.IsKnown || ClientService.HasSecondService || Services.Setting("accounts") is null) Update("", "");
        else if (!StoredAccount.IsThere) PopupModal.Show(RequestError.Row("httperror-401"));
        else if (Code != "") Prove();
        else ClientService.Instance.Login(new LoginForm(StoredAccount.Email, StoredAccount.Password!), Prove, Refuse);       // a new account hears its code there
    }

    static void Keep(string name, string email, string phone, Action then)
    {
        Preferences.SetString("fullname", name);
        Preferences.SetString("phone", phone);
        if (!StoredAccount.IsKnown || !ClientService.HasSecondService) Preferences.SetString("email", email);      // else the account still has its old one
        Preferences.Save();                                           // by it the account is found in the book, which has the new one already
        PopupModal.Show(Texts.Get("details-saved"), null, new ModalButton("Ok", then));
    }

    static void Refuse(RequestError error)
    {
        World.Current.Log.Write($"Request invalid! {error.context} {error.code}");
        PopupModal.Show(error.Tell(
        [
            .. LoginView.Refusals, (2, "invalid-param"), (113, "invalid-user"), (114, "invalid-user"),
            (115, "email-exist"), (116, "username-exist"), (117, "invalid-email-password"),
        ]));
    }
}
