using Dravon.Services.Backend;
using Dravon.UI;

namespace Kelmo.App;

/// <summary>How parents can be reached, as they correct it themselves.</summary>
static class ContactData
{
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

    static void Send(string name, string email, string phone, Action sent)
    {
        Waiting.Show();
        var form = new UpdateForm(email, name, phone, Preferences.GetString("partnerCode"));
        ClientService.Instance.UpdateAccount(form, _ =>
        {
            Preferences.SetString("fullname", name);
            Preferences.SetString("email", email);
            Preferences.SetString("phone", phone);
            Preferences.Save();                                       // by it the account is found in the book, which has the new one already
            PopupModal.Show(Texts.Get("details-saved"), null, new ModalButton("Ok", sent));
        }, error =>
        {
            World.Current.Log.Write($"Request invalid! {error.context} {error.code}");
            PopupModal.Show(error.Tell(
                (2, "invalid-param"), (113, "invalid-user"), (114, "invalid-user"),
                (115, "email-exist"), (116, "username-exist"), (117, "invalid-email-password")));
        });
    }
}
