namespace Kelmo.App;

/// <summary>The papers that a parent fills in on the first screen.</summary>
static class EntryPaper
{
    /// <returns>What answers to the papers that lead in.</returns>
    public static LoginView Fill(EntryForms forms)
    {
        PaperField code = PaperForm.Field(Icon.Gift), email = PaperForm.Field(Icon.Mail), password = PaperForm.Field(Icon.Lock, isMasked: true);
        email.SetQuietly(StoredAccount.Email);
        var login = new LoginView { codeInput = code, emailInput = email, passwordInput = password };
        forms.Add(EntryForm.Choices, new ChoiceSheet("Choices", forms.Back,
        [
            new("log-in", Lake, Icon.User, () => forms.Show(EntryForm.Login)),
            new("sign-up", Olive, Icon.Plus, () => forms.Show(EntryForm.SignUp)),
            new("forgot-password", Clay, Icon.Key, () => forms.Show(EntryForm.Password)),
            new("have-code", Clay, Icon.Gift, () => forms.Show(EntryForm.Partner)),
            .. FullScreen.Line(forms.Back),
        ]));
        forms.Add(EntryForm.Login, LoginForm(login, email, password, forms));
        forms.Add(EntryForm.SignUp, SignUpForm(forms));
        forms.Add(EntryForm.Password, PasswordForm(forms));
        forms.Add(EntryForm.Partner, PartnerForm(login, code, forms));
        return login;
    }

    static PaperForm LoginForm(LoginView login, PaperField email, PaperField password, EntryForms forms) =>
        new PaperForm("Login form", Texts.Get("log-in"), 2, forms.Back)
            .Line("Email", Texts.Get("Menu/Email"), email)
            .Line("Password", Texts.Get("password"), password)
            .Button("Send login", Texts.Get("enter"), login.Login, needsAll: true);

    static PaperForm PasswordForm(EntryForms forms)
    {
        PaperField email = PaperForm.Field(Icon.Mail);
        return new PaperForm("Password form", Texts.Get("forgot-password"), 1, forms.Back)
            .Line("Email", Texts.Get("Menu/Email"), email)
            .Button("Send password", Texts.Get("Menu/Send"), () => LoginView.ForgotPasswordButton(email));
    }

    static PaperForm PartnerForm(LoginView login, PaperField code, EntryForms forms) =>
        new PaperForm("Partner form", Texts.Get("partner"), 1, forms.Back)
            .Line("Code", Texts.Get("partner-code"), code)
            .Button("Send code", Texts.Get("enter"), login.EnterWithNoLogin);

    static PaperForm SignUpForm(EntryForms forms)
    {
        static PaperField Field(Icon icon, bool isMasked = false) => PaperForm.Field(icon, isMasked, isOneOfMany: true);
        PaperField name = Field(Icon.User), phone = Field(Icon.Phone), email = Field(Icon.Mail), emailAgain = Field(Icon.Mail);
        PaperField password = Field(Icon.Lock, isMasked: true), passwordAgain = Field(Icon.Lock, isMasked: true), code = Field(Icon.Gift);
        var view = new SignUpView
        {
            fullName = name, email = email, confirmEmail = emailAgain, password = password, confirmPassword = passwordAgain, phoneNumber = phone, partnerCode = code,
        };
        PaperForm form = new PaperForm("Sign-up form", Texts.Get("sign-up"), 7, forms.Back, hasFoot: true) { view }
            .Line("Full name", Texts.Get("Menu/Name_Parent"), name)
            .Line("Phone", Texts.Get("phone-optional"), phone)
            .Line("Email", Texts.Get("Menu/Email"), email)
            .Line("Email again", Texts.Get("email-again"), emailAgain)
            .Line("Password", Texts.Get("new-password"), password)
            .Line("Password again", Texts.Get("password-again"), passwordAgain)
            .Line("Code", Texts.Get("code-optional"), code)
            .Button("Create", Texts.Get("create"), view.CreateAcc);
        if (WebPages.HasSite) return form.Links((Texts.Get("privacy"), view.openPrivacy), (Texts.Get("terms"), view.openTerms));
        return Services.Setting("accounts") is null ? form.Note(Texts.Get("account-here")) : form;
    }
}
