/*
 * Plays the parents' side of the game as a user would: signing up, logging in and out, changing
 * contact data and deleting an account, and also starts with damaged files or a failing server.
 * Start opens a game, with the preparation that a test hands over: AtHome gives it a folder and a
 * key store but no service, server.Use an account service on this machine. Folder, key store,
 * server and log belong to the test and outlive a single Play, so a second Start in the same test
 * is the next launch of the program. The small helpers at the end walk to a form or to the corner
 * behind the gate.
 */
using Dravon.Services.Backend;
using Dravon.UI;

namespace Kelmo.Tests.App;

/// <summary>What parents do on the first screen and in their corner, by real taps and keys.</summary>
public sealed class AccountTests : IDisposable
{
    /// <summary>
    /// The apostrophe and the blanks are there on purpose of the checks: a file may write them in
    /// another form, so the tests search for the plain word "doves".
    /// </summary>
    const string Email = "ana@example.org", Password = "Noah's 2 doves";

    /// <summary>
    /// Stands in for the system's key store and lets a test look at what was put there. Null means
    /// that nothing is kept.
    /// </summary>
    sealed class Safe : IKeyStore
    {
        public string? Secret;

        public string? Read() => Secret;

        public void Write(string? secret) => Secret = secret;
    }

    /// <summary>
    /// xUnit makes a new object of this class for each case, so no two cases share a folder, a
    /// server or a log.
    /// </summary>
    readonly string folder = Directory.CreateTempSubdirectory("kelmo-accounts").FullName;
    readonly AccountServer server = new();
    readonly Safe safe = new();
    readonly List<string> log = [];

    /// <summary>
    /// Goes through four launches' worth of behaviour on one folder: sign up, log out and in again,
    /// start with the key store, start without it. Only then are the files and the log searched for
    /// the password.
    /// </summary>
    [Fact]
    public void An_account_lasts_and_its_password_lies_only_in_the_key_store()
    {
        using (Play play = Start(AtHome))
        {
            SignUp(play);
            play.Until(() => play.CanTap("OK"), 5);
            play.Tap("OK");
            play.Until(() => play.CanTap("Age 4"), 5);
            OpenCorner(play);
            Assert.True(play.Sees(Email));
            play.Tap("log-out");
            play.Until(() => play.Scene == "MenuAndroid" && play.CanTap("Parents"), 5);
            // Long enough for the first screen to have gone on by itself, if it still knew the
            // account.
            play.Wait(4);
            Assert.Equal("MenuAndroid", play.Scene);                  // who logged out is not led on
            // The key store is served beside the game, so its content may be looked at only when
            // that work is done.
            Beside.Until(() => StoredAccount.IsReady);
            Assert.Null(safe.Secret);

            OpenForm(play, "log-in");
            LogIn(play, "something else");
            Read(play, "invalid-email-password");
            play.Tap("OK");
            play.Wait(1.5f);                                          // the form is open again, and empty
            LogIn(play, Password);
            play.Until(() => play.Scene == "SelectAccount", 5);
            // The next launches read the settings from the folder, so they have to be written
            // before this one ends.
            Preferences.Save();
            Beside.Until(() => StoredAccount.IsReady);
        }
        Assert.Equal(Password, safe.Secret);

        using (Play play = Start(AtHome))
        {
            play.Until(() => play.Scene == "SelectAccount" && StoredAccount.IsThere, 5);
            Beside.Until(() => StoredAccount.IsReady);
        }
        // The key store throws as if its library were missing. The settings still know the parent,
        // so the child gets in although no account with a password is there.
        void WithoutKeyStore()
        {
            UserFiles.KeepIn(folder);
            StoredAccount.KeepIn(() => throw new DllNotFoundException());
        }
        using (Play play = Start(WithoutKeyStore)) play.Until(() => play.Scene == "SelectAccount" && !StoredAccount.IsThere, 5);

        // Covers whatever the three launches have left in the folder, at any depth, not just the
        // settings and the account book.
        foreach (string file in Directory.GetFiles(folder, "*", SearchOption.AllDirectories)) Assert.DoesNotContain("doves", File.ReadAllText(file));
        Assert.DoesNotContain(log, line => line.Contains("doves"));
    }

    /// <summary>
    /// The log-in is refused with 103 and all other requests succeed with an address and a code in
    /// the answer, so both a good and a bad answer pass the log.
    /// </summary>
    [Fact]
    public void With_a_server_no_secret_reaches_the_log()
    {
        server.Answer = request => (200, request == "login" ? """{"success":false,"error":103}""" : """{"success":true,"result":{"email":"ana@example.org","codigo":"secret code"}}""");
        using Play play = Start(server.Use);
        play.Wait(3);                                                 // nobody is logged in by itself
        SignUp(play);
        play.Until(() => play.CanTap("OK"), 5);
        play.Tap("OK");
        play.Until(() => play.Scene == "SelectAccount", 5);
        // Back to the first screen without logging out; the frame lets the new scene come up
        // before it is tapped.
        Scenes.Load("MenuAndroid");
        play.Frame();
        OpenForm(play, "log-in");
        LogIn(play, Password);
        Read(play, "invalid-email-password");
        // The sign-up sends two requests, as the test of the form below also counts, and the
        // log-in one.
        Assert.Equal(3, server.Asked.Count);
        // Shows that requests are logged at all; with an empty log the next check would prove
        // nothing.
        Assert.Contains(log, line => line.Contains("/API/login"));
        Assert.DoesNotContain(log, line => line.Contains("doves") || line.Contains("k3y") || line.Contains(Email) || line.Contains("secret code"));
    }

    /// <summary>
    /// Rows with several faults fix the order of the checks: an empty name or address line first,
    /// then unequal addresses, the phone, unequal passwords and last their length. The third row's
    /// addresses differ only in a capital letter, and that counts as different.
    /// </summary>
    [Theory]
    [InlineData("Ana", Email, Email, "secret", "secret", "", null)]
    [InlineData("", Email, Email, "secret", "secret", "", "Warn_RequiredFields")]
    [InlineData("Ana", Email, "Ana@example.org", "secret", "other", "123", "Warn_EmailDontMatch")]
    [InlineData("Ana", Email, Email, "secret", "other", "123", "Warn_InvalidPhone")]
    [InlineData("Ana", Email, Email, "short", "other", "(11) 98765-4321", "Warn_PasswordDontMatch")]
    [InlineData("Ana", Email, Email, "short", "short", "", "Warn_PasswordSize")]
    public void A_form_is_looked_over_before_it_is_sent(string name, string email, string emailAgain, string password, string passwordAgain, string phone, string? fault)
    {
        using Play play = Start(server.Use);
        SignUp(play, name, email, emailAgain, password, passwordAgain, phone);
        play.Until(() => play.CanTap("OK"), 5);
        Assert.True(play.Sees(Texts.Get("WarnsNErrors/" + (fault ?? "Warn_SignupSuccess"))));
        // A form with a fault must not reach the server; a good one makes two requests.
        Assert.Equal(fault is null ? 2 : 0, server.Asked.Count);
        play.Tap("OK");
        // After a fault the form is still there to be corrected, after success the way leads on to
        // the children.
        play.Until(() => fault is null ? play.Scene == "SelectAccount" : play.CanTap("Create"), 5);
    }

    /// <summary>The service may want to know that the address is the parent's own.</summary>
    [Theory]
    [InlineData("{}")]
    [InlineData("""{"emailVerification":true}""")]
    public void A_new_account_may_have_to_be_confirmed_by_mail(string configuration)
    {
        using Play play = Start(() =>
        {
            // The account service is the real local one, only the configuration is answered by the
            // test. Both rows expect the mail, so a configuration that says nothing about it
            // counts as a yes.
            server.Use();
            Services.Play("configuration", _ => new WebAnswer(200, configuration));
        });
        SignUp(play);
        Read(play, "email-sent");
        play.Press(Key.Enter);
        // Enter closes the message, and the log-in form stands there instead of the children's
        // screen, since the address has yet to be confirmed.
        play.Until(() => play.Scene == "MenuAndroid" && play.CanTap("Send login"), 2);
    }

    /// <summary>
    /// An error of 0 stands for success here. Code 105 for a forgotten password is told in the same
    /// words as success, and 1 for a code as an unknown partner.
    /// </summary>
    [Theory]
    [InlineData("sign-up", 106, "invalid-email")]
    [InlineData("sign-up", 107, "invalid-partner")]
    [InlineData("sign-up", 108, "creation-error")]
    [InlineData("forgot-password", 0, "email-sent")]
    [InlineData("forgot-password", 104, "invalid-email")]
    [InlineData("forgot-password", 105, "email-sent")]
    [InlineData("have-code", 1, "invalid-partner")]
    public void An_answer_is_told_and_the_form_stays(string form, int error, string row)
    {
        server.Answer = _ => (200, error == 0 ? """{"success":true}""" : $$"""{"success":false,"error":{{error}}}""");
        using Play play = Start(server.Use);
        // The answer is held back so that the second Enter comes while the first request is still
        // under way. Were it let go earlier, that Enter would close the message instead.
        server.IsHeldUp = true;
        if (form == "sign-up") SignUp(play);
        else
        {
            OpenForm(play, form);
            play.Tap(form == "have-code" ? "Code" : "Email");
            play.Type(Email);
            play.Press(Key.Enter);
        }
        play.Press(Key.Enter);                                        // an impatient one must not send it twice
        server.IsHeldUp = false;
        Read(play, row);
        // Two times Enter, but one request.
        Assert.Single(server.Asked);
        play.Press(Key.Enter);                                        // takes the message away
        play.Until(() => !PopupModal._isOpen, 2);
        play.Press(Key.Tab);                                          // and back to the first line
        play.Type("!");
        Assert.True(play.Sees(Email));
        Assert.Equal("MenuAndroid", play.Scene);
        // The form lies on the sheet from which it was opened, so two have to be closed before the
        // green button can be reached.
        for (int paper = 0; paper < 2; paper++)                       // what was refused doesn't stand in the child's way
        {
            play.Tap("Close");
            play.Wait(0.5f);
        }
        play.Tap("Enter");
        play.Until(() => play.Scene == "SelectAccount", 2);
    }

    /// <summary>
    /// The address depends on the language as well as on the link. A null page is the parent who
    /// turns back at the gate with Escape: then nothing may open.
    /// </summary>
    [Theory]
    [InlineData(LocalizationLanguage.Portuguese, "privacy", "https://example.org/politica-de-privacidade")]
    [InlineData(LocalizationLanguage.English, "privacy", "https://example.org/privacy-policy")]
    [InlineData(LocalizationLanguage.Spanish, "terms", "https://example.org/terminos-condiciones")]
    [InlineData(LocalizationLanguage.English, "terms", null)]
    public void Behind_the_gate_the_maker_s_pages_open_and_the_form_stays(LocalizationLanguage language, string link, string? page)
    {
        // Collects the addresses that would go to the browser. The game is started directly, not
        // by Start, because the language has to be chosen.
        var opened = new List<string>();
        using Play play = Play.Start(language, () =>
        {
            Services.Set("site", "https://example.org");
            WebPages.Opener = opened.Add;
        });
        OpenForm(play, "sign-up");
        play.Tap("Full name");
        play.Type("Ana");
        play.Tap(Texts.Get(link));
        play.Wait(3);                                                 // who reads slowly
        if (page is null) play.Press(Key.Escape);
        else play.PassGate();
        play.Wait(0.5f);
        Assert.Equal(page is null ? [] : [page], opened);
        // The name typed before the gate is still in its line, so the form was not built anew.
        Assert.True(play.CanTap("Create") && play.Sees("Ana"));
        // A reload while the form is open must leave the screen upright.
        Scenes.Reload();
        play.Frame();
        Assert.Equal(ScreenOrientation.Portrait, ScreenShape.Orientation);
    }

    /// <summary>The stored account at the start: refused, without a connection, and on again.</summary>
    [Fact]
    public void A_start_never_ends_at_a_closed_door()
    {
        // The first launch gets a plain refusal and ends at the log-in form, where the parent can
        // act. The second has no connection, and there the child must get in.
        server.Answer = _ => (200, """{"success":false,"error":1}""");
        void Known()
        {
            // Runs at both launches, so each of them begins with a stored account whatever the one
            // before did to it.
            server.Use();
            StoredAccount.Keep(Email, Password);
        }
        using (Play play = Start(Known))
        {
            play.Until(() => play.Sees("Your account is invalidated. Contact support."), 5);
            play.Tap("OK");
            play.Until(() => play.CanTap("Send login"), 5);
        }
        // Nothing is expected to listen on port 1 of this machine, so the probe for a connection
        // fails at once.
        using (Play play = Start(() => { Known(); Services.Set("probe", "http://127.0.0.1:1"); }))
        {
            play.Until(() => play.Sees("Bad Connection"), 5);
            play.Tap("OK");
            play.Wait(1);
            // The second try may bring its message too; the button beneath can be tapped only when
            // none is open.
            play.Until(() => !PopupModal._isOpen, 5);
            play.Tap("Enter");                                        // after the second try nobody asks any more
            play.Until(() => play.Scene == "SelectAccount", 5);
        }
    }

    /// <summary>Nobody could log in there, and a child may stand before it.</summary>
    [Theory]
    [InlineData(200, AccountServer.Cut, "No internet.")]
    [InlineData(503, "<html>We are repairing</html>", "The server answered with an error.")]
    [InlineData(200, "<html>Welcome to the hotel</html>", "Bad Connection")]
    [InlineData(302, "", "Bad Connection")]
    public void On_a_bad_day_of_the_server_no_start_ends_at_the_form(int status, string body, string told)
    {
        // One and the same answer goes to all requests, also to the second try after "OK".
        server.Answer = _ => (status, body);
        // Going on offline and trying again must both lead to the children, so each choice has a
        // launch of its own.
        foreach (string choice in new[] { "Offline", "OK" })
        {
            using Play play = Start(() => { server.Use(); StoredAccount.Keep(Email, Password); Preferences.SetInt("entered", 1); });
            play.Until(() => play.Sees(told) && play.CanTap(choice), 5);
            play.Tap(choice);
            play.Until(() => play.Scene == "SelectAccount", 5);       // after the second try nobody asks any more
            // A failing server says nothing about the account, so it must not be thrown away.
            Assert.True(StoredAccount.IsThere);
        }
    }

    /// <summary>"What you write here stays on this computer": also when a later release brings a service along.</summary>
    [Theory, InlineData(true), InlineData(false)]
    public void A_password_goes_to_no_service_that_did_not_have_it(bool isNoted)
    {
        // First an account is made with no service at all. Without the note in "account-service"
        // the settings look like those of an older edition, and the second launch has to be just
        // as careful with them.
        using (Play play = Start(AtHome))
        {
            SignUp(play);
            play.Until(() => play.CanTap("OK"), 5);
            if (!isNoted) Preferences.Delete("account-service");      // an older edition
            Preferences.Save();
        }
        // The same folder and key store, but now there is a service, which could be sent the
        // password that was typed for this computer only.
        using (Play play = Start(() => { AtHome(); server.Use(); }))
        {
            EnterCorner(play);
            // The parent is offered to log in herself instead.
            Assert.True(play.CanTap("log-in-again"));
            play.Wait(3);                                             // by then it would have logged in
        }
        // Not a single request, so neither password nor address has left the computer.
        Assert.Empty(server.Asked);
    }

    /// <summary>Else anybody could change another family's. A new account hears its code with the first log-in.</summary>
    [Theory]
    [InlineData("7", false, "update_user usercode=7&pass_conf=secret&username=Ana&email=new%40example.org&phone=1199")]
    [InlineData("", false, "login email=ana%40example.org&senha=secret", "update_user usercode=8&pass_conf=secret&username=Ana&email=new%40example.org&phone=1199")]
    [InlineData("7", true, "update_user username=Ana&email=new%40example.org&phone=1199")]
    public void Contact_data_say_whose_they_are_but_to_no_second_service(string code, bool hasSecond, params string[] expected)
    {
        // The rows in turn: a known code goes out with the new data at once; without one a log-in
        // comes first and brings 8; a second service gets the contact data but neither code nor
        // password.
        using var second = new AccountServer();
        server.Answer = _ => (200, """{"success":true,"result":{"usercode":"8"}}""");
        using Play play = Start(() => { server.Use(); if (hasSecond) Services.Set("partners", second.Address); });
        play.Wait(3);                                                 // nobody is logged in by itself
        // Stored only after the wait, so the start itself had no account to log in with and the
        // list of requests stays clean.
        StoredAccount.Keep(Email, "secret");
        Preferences.SetString("usercode", code);
        play.Tap("Enter");
        play.Until(() => play.CanTap("Age 4"), 5);
        var selector = play.Find<Kelmo.Controllers.AccountSelector>();
        (selector.inputName.Text, selector.inputEmail.Text, selector.inputPhone.Text) = ("Ana", "new@example.org", "1199");
        selector.ConfirmDataButton();
        play.Until(() => play.CanTap(Texts.Get("Menu/Send")), 2);
        play.Tap(Texts.Get("Menu/Send"));
        play.Until(() => play.Sees(Texts.Get("details-saved")), 5);
        // Boils a request down to its name and its form: the second word of the first line without
        // "/API/", and what follows the empty line after the headers. The order counts too.
        Assert.Equal(expected, (hasSecond ? second : server).Asked.Select(asked => $"{asked.Split(' ', '?')[1]["/API/".Length..]} {asked.Split("\r\n\r\n")[1]}"));
        // With a second service the first one has not heard of the new address, so the old one has
        // to stay for the log-in.
        Assert.Equal(hasSecond ? Email : "new@example.org", StoredAccount.Email);                // by it the next start logs in
    }

    /// <summary>
    /// The child taps before the stored account has been sent anywhere. The log-in must still come,
    /// once, and must not pull the child out of the scene she has reached by then.
    /// </summary>
    [Fact]
    public void The_stored_account_logs_in_also_when_the_child_is_faster()
    {
        using Play play = Start(() => { server.Use(); StoredAccount.Keep(Email, Password); });
        play.Tap("Enter");
        play.Move(default);                                           // on the way to the children
        play.Until(() => play.CanTap("Age 4"), 5);
        // Proves that the child really was faster; otherwise the rest would test the usual start.
        Assert.Empty(server.Asked);
        play.Tap("Age 4");
        play.Wait(3);
        Assert.Contains("/API/login", Assert.Single(server.Asked));
        // The answer arrived during the three seconds and changed nothing on the screen.
        Assert.Equal("ThemeSelection", play.Scene);
    }

    /// <summary>The child presses the green button at once, the parent changes the e-mail, and the next start still knows them.</summary>
    [Fact]
    public void A_new_email_locks_nobody_out()
    {
        // Three launches on one folder: the account is made, its address changed, and then the new
        // address has to be found again.
        using (Play play = Start(AtHome))
        {
            SignUp(play, phone: "(11) 98765-4321");
            play.Until(() => play.CanTap("OK"), 5);
            Preferences.Save();
        }
        using (Play play = Start(AtHome))
        {
            EnterCorner(play);
            play.Tap("contact-data");
            play.Wait(0.5f);
            // The phone was typed with brackets, blank and hyphen and is shown as bare digits.
            Assert.True(play.Sees("Ana") && play.Sees("11987654321"));        // she has typed them before
            play.Find<Kelmo.Controllers.AccountSelector>().inputEmail.Text = "new@example.org";
            play.Tap("Send");
            // The button reads "Edit" after sending, so the data are being shown once more before
            // they are really saved; "Send" then confirms them.
            play.Until(() => play.CanTap(Texts.Get("Menu/Edit")), 5);
            play.Press(Key.Enter);
            play.Tap(Texts.Get("Menu/Send"));
            play.Until(() => play.Sees(Texts.Get("details-saved")), 5);
            World.Current.Preferences = new PreferenceFile();         // the program is killed now
        }
        using (Play play = Start(AtHome))
        {
            play.Until(() => play.Scene == "SelectAccount", 5);
            // The settings in memory were thrown away right after the message, so the address can
            // only come from what was on the disk by then.
            Assert.Equal("new@example.org", StoredAccount.Email);
        }
    }

    /// <summary>Two parents, one computer without a key store.</summary>
    [Fact]
    public void Who_logs_in_after_another_parent_finds_her_own_details()
    {
        // Only the folder is given, no key store, so the password has to be typed again at the
        // next launch.
        void WithoutKeyStore() => UserFiles.KeepIn(folder);
        using (Play play = Start(WithoutKeyStore))
        {
            // Eva is entered straight into the book, past the form. Ana signs up after her and is
            // therefore the one the next launch remembers.
            ClientService.Instance.CreateAccount(new SignupForm("Eva", "eva@example.org", "Eve's apple", "", ""), _ => { }, _ => { });
            SignUp(play, phone: "(11) 98765-4321");
            play.Until(() => play.CanTap("OK"), 5);
            play.Tap("OK");
            play.Until(() => play.Scene == "SelectAccount", 5);
            Preferences.Save();
        }
        using (Play play = Start(WithoutKeyStore))
        {
            play.Until(() => play.CanTap("Age 4"), 5);
            OpenCorner(play);
            play.Tap("log-in-again");
            play.Until(() => play.CanTap("Send login"), 5);
            Assert.True(play.Sees(Email));                            // only her password is missing
            play.Find<LoginView>().emailInput.Text = "eva@example.org";
            play.Tap("Password");
            play.Type("Eve's apple");
            play.Press(Key.Enter);
            // Eva gave no phone, hence the blank at the end. Ana's number showing up here would
            // mean that the details of the last parent were kept.
            Assert.Equal("Eva eva@example.org ", Details());
            play.Tap("log-out");
            OpenForm(play, "log-in");
            LogIn(play, Password);
            // The way back is tested as well: Ana's details have to come from her account, not
            // from what Eva left.
            Assert.Equal($"Ana {Email} 11987654321", Details());

            // Reads name, address and phone as the contact sheet shows them. It closes that sheet
            // alone, so the corner stays open and "log-out" can be tapped next.
            string Details()
            {
                play.Until(() => play.CanTap("Age 4"), 5);
                OpenCorner(play);
                play.Tap("contact-data");
                play.Wait(0.5f);
                var selector = play.Find<Kelmo.Controllers.AccountSelector>();
                string shown = $"{selector.inputName.Text} {selector.inputEmail.Text} {selector.inputPhone.Text}";
                play.Tap("Close");
                play.Wait(1.5f);
                return shown;
            }
        }
    }

    /// <summary>What older editions have left in the settings, also after a parent logged out there.</summary>
    [Theory]
    [InlineData("""{ "email": "ana@example.org", "usercode": "7", "lives": 3 }""")]
    [InlineData("""{ "has-account": 1, "lives": 3 }""")]
    public void An_account_from_an_older_edition_is_known_until_its_parent_logs_out(string settings)
    {
        // The file has to lie there before the start, which reads it. One row knows the account by
        // address and code, the other by a bare mark.
        File.WriteAllText(Path.Combine(folder, "settings.json"), settings);
        using Play play = Start(AtHome);
        EnterCorner(play);
        Assert.True(play.CanTap("log-in-again"));
        play.Tap("log-out");
        play.Until(() => play.Scene == "MenuAndroid", 5);
        // Logging out takes the account with it but not the child's progress: the 3 lives stay.
        Assert.Equal((false, 3), (StoredAccount.IsKnown || ClientService.KnowsSomebody, Preferences.GetInt("lives")));
    }

    /// <summary>
    /// Each row is one thing that can be left in the settings without an account. It alone must be
    /// enough to bring up the button that forgets it.
    /// </summary>
    [Theory]
    [InlineData("email", "ana@example.org")]
    [InlineData("fullname", "Ana")]
    [InlineData("partnerCode", "SHEEP")]
    public void Who_has_typed_something_without_an_account_can_have_it_forgotten(string key, string typed)
    {
        using Play play = Start(AtHome);
        EnterCorner(play);
        Assert.False(play.CanTap("log-out"));
        play.Tap("Close");
        // Set while the corner is closed, so that opening it again has to notice the new value.
        Preferences.SetString(key, typed);
        OpenCorner(play);
        // With details but no account the corner offers logging in and signing up, and still no
        // logging out.
        Assert.True(play.CanTap("log-in") && play.CanTap("sign-up") && !play.CanTap("log-out"));
        play.Tap("forget-details");
        play.Until(() => play.Scene == "MenuAndroid", 5);
        Assert.Equal("", Preferences.GetString(key));
    }

    /// <summary>
    /// Sending with a line missing puts the cursor into that line instead of showing a message:
    /// first the address, then the password. The later taps beside the sheet show when it may
    /// close.
    /// </summary>
    [Fact]
    public void A_child_who_sends_an_empty_login_sees_no_error()
    {
        using Play play = Start(AtHome);
        play.Until(() => play.CanTap("Parents"), 5);
        play.Tap("Parents");
        play.Wait(0.5f);
        play.Tap("log-in");
        play.Wait(0.5f);
        play.Tap("Send login");
        play.Wait(1);
        Assert.True(play.CanTap("Send login") && play.Find<LoginView>().emailInput.IsSelected);
        // Typed without a tap, since the address line is already selected.
        play.Type("ana@example.org");
        play.Tap("Send login");
        play.Wait(1);
        Assert.True(play.CanTap("Send login") && play.Find<LoginView>().passwordInput.IsSelected);
        play.Tap(new Vector2(0, -600));                               // beside the sheet, on which something is written
        play.Wait(1);
        Assert.True(play.CanTap("Send login"));
        // With nothing written any more a tap beside closes: the first takes the form away, the
        // second the sheet below it.
        play.Find<LoginView>().emailInput.Text = "";
        for (int tap = 0; tap < 2; tap++)
        {
            play.Tap(new Vector2(0, -600));
            play.Wait(1);
        }
        Assert.True(play.CanTap("Enter"));                            // the green button on the first screen
    }

    /// <summary>
    /// The settings break off in the middle of a value. That is told in one message, and after it
    /// the game is entered as at a first start.
    /// </summary>
    [Fact]
    public void Damaged_settings_are_told_once_and_the_way_in_is_open()
    {
        File.WriteAllText(Path.Combine(folder, "settings.json"), "{ \"entered\": ");
        using Play play = Start(AtHome);
        play.Until(() => play.Sees(Texts.Get("settings-lost")) && play.CanTap("OK"), 5);
        play.Tap("OK");
        play.Until(() => play.CanTap("Enter"), 5);
        play.Tap("Enter");
        play.Until(() => play.Scene == "SelectAccount", 5);
    }

    /// <summary>
    /// The folder is to lie inside a plain file. No system can create that, whatever rights the
    /// user has, so storing is sure to fail.
    /// </summary>
    [Fact]
    public void A_parent_is_told_where_nothing_can_be_stored()
    {
        string file = Path.Combine(folder, "file");
        File.WriteAllText(file, "");
        using Play play = Start(() =>
        {
            UserFiles.KeepIn(Path.Combine(file, "in a file"));
            LocalizationManager.Instance.SaveSelectedLanguage();      // as the first start does
        });
        play.Until(() => play.Sees(Texts.Get("settings-fleeting")) && play.CanTap("OK"), 5);
        play.Tap("OK");
        play.Until(() => play.CanTap("Enter"), 5);
    }

    /// <summary>The settings can be read, but the folder takes nothing any more.</summary>
    [Fact]
    public void A_parent_is_told_at_a_later_start_too()
    {
        // A first launch with a working folder leaves settings that can be read later.
        using (Start(AtHome))
        {
            Preferences.SetInt("entered", 1);                         // from now on the first screen goes on by itself
            Preferences.Save();
        }
        // A directory sits where the new settings are written before they take the place of the
        // old ones. The number is that of this process, since the game runs inside the test.
        // Reading settings.json still works.
        Directory.CreateDirectory(Path.Combine(folder, $"settings.json.{Environment.ProcessId}.new"));
        using Play play = Start(AtHome);
        play.Until(() => play.Sees(Texts.Get("settings-fleeting")) && play.CanTap("OK"), 5);
        // The first screen would go on by itself now; the message has to hold it until somebody
        // has tapped.
        play.Wait(3);
        play.Tap("OK");
        play.Until(() => play.CanTap("Age 4"), 5);
    }

    /// <summary>
    /// Choosing the language already in use must not load the scene again, so the count of such
    /// lines in the log has to stay the same while the panel closes.
    /// </summary>
    [Fact]
    public void Who_taps_the_language_that_holds_only_closes_the_panel()
    {
        using Play play = Start(AtHome);
        play.Until(() => play.CanTap("Language"), 5);
        play.Tap("Language");
        play.Wait(0.5f);
        int scenes = log.Count(line => line.Contains("Scene loaded"));
        play.Tap("English");
        play.Wait(1);
        Assert.Equal((scenes, true), (log.Count(line => line.Contains("Scene loaded")), play.CanTap("Enter")));
    }

    /// <summary>
    /// The configuration request is taken but gets no answer. After 2 seconds the child still waits
    /// and is told so; 5 seconds later at most the game must have given up waiting.
    /// </summary>
    [Fact]
    public void A_service_that_never_answers_locks_nobody_out()
    {
        server.Answer = _ => (200, AccountServer.Silence);
        using Play play = Start(() => Services.Set("configuration", server.Address));
        play.Tap("Enter");
        play.Wait(2);
        Assert.False(play.CanTap("Age 4"));
        Assert.True(play.Sees("One moment"));
        play.Until(() => play.CanTap("Age 4"), 5);
    }

    /// <summary>
    /// A wrong password (110) leaves no stored account, while a full disk (901) and a cut line do.
    /// Only the first row really deletes, and only it leads back to the first screen.
    /// </summary>
    [Theory]
    [InlineData("""{"success":true}""", "Your account has been successfully deleted!", false)]
    [InlineData("""{"success":false,"error":110}""", "The email or the password is wrong.", false)]
    [InlineData("""{"success":false,"error":901}""", "Is there room left on the disk?", true)]
    [InlineData(AccountServer.Cut, "No internet.", true)]             // a lost connection logs nobody out
    public void An_account_ends_when_its_parent_wants_it(string answer, string told, bool staysLoggedIn)
    {
        // Two damaged books from earlier days: the first holds this parent's address, the second
        // belongs to somebody else. The last check tells them apart.
        string damaged = Path.Combine(folder, "accounts.json.damaged-1"), other = damaged[..^1] + "2";
        File.WriteAllText(damaged, $"[{{ \"Email\": \"{Email}\" ");
        File.WriteAllText(other, "somebody else's");
        server.Answer = _ => (200, answer);
        using Play play = Start(() => { UserFiles.KeepIn(folder); server.Use(); });
        EnterCorner(play);
        play.Tap("delete-account");
        play.Until(() => play.CanTap("Delete"), 2);
        play.Wait(0.5f);
        // With both lines empty this must do nothing, not even ask whether to go on.
        play.Tap("Delete");
        play.Wait(1);
        Assert.False(PopupModal._isOpen);                             // nobody said whose account
        // Another address is typed and the sheet closed; had it been kept, the right address below
        // would be added to it and the request would name the wrong account.
        play.Tap("Email");
        play.Type("eva@example.org");
        play.Tap("Close");                                            // and what was typed is gone
        play.Wait(0.5f);
        play.Tap("delete-account");
        play.Wait(0.5f);
        play.Type(Email);
        play.Press(Key.Tab);
        play.Type(Password);
        play.Press(Key.Enter);
        play.Until(() => play.CanTap("Yes"), 5);
        play.Tap("Yes");
        play.Until(() => play.CanTap("OK"), 5);
        Assert.True(play.Sees(told));
        play.Tap("OK");
        play.Wait(1);
        Assert.Equal(staysLoggedIn, StoredAccount.IsThere);
        Assert.Equal(answer.Contains("true") ? "MenuAndroid" : "SelectAccount", play.Scene);
        // A deleted account also takes the damaged book that names it along. The other one stays
        // in all rows, and so does the first when nothing was deleted.
        Assert.Equal((!answer.Contains("true"), true), (File.Exists(damaged), File.Exists(other)));
    }

    /// <summary>
    /// The first two books can't be used: they are laid aside beside the earlier damaged one, which
    /// with the new book makes 3. A list with an empty entry is still readable, so only 2 remain.
    /// </summary>
    [Theory]
    [InlineData("[{ \"Email\": ", 3)]
    [InlineData("[{ \"Email\": null }]", 3)]
    [InlineData("[null]", 2)]
    public void A_full_disk_and_a_damaged_account_book_end_in_a_message(string found, int books)
    {
        string book = Path.Combine(folder, "accounts.json");
        File.WriteAllText(book, found);
        File.WriteAllText(book + ".damaged-1", "an earlier one");
        using Play play = Start(AtHome);
        Services.WorkBeside = true;                                   // as in the window: there the book has no world around it
        SignUp(play);                                                 // the damaged book is laid aside
        play.Until(() => play.CanTap("OK"), 5);
        Assert.True(play.Sees(Texts.Get("WarnsNErrors/Warn_SignupSuccess")));
        // Files ending in ".turn" may lie beside the book and are not copies of it.
        Assert.Equal(books, Directory.GetFiles(folder, "accounts.json*").Count(file => !file.EndsWith(".turn")));
        // The number 1 was taken, and laying the new one aside must not overwrite it.
        Assert.Equal("an earlier one", File.ReadAllText(book + ".damaged-1"));
        // The book holds accounts, so on Unix only its owner may read and write it.
        if (!OperatingSystem.IsWindows()) Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(book));
        File.Delete(book);
        // A directory in the book's place makes writing fail as a full disk would, and the parent
        // has to be told instead of being shown a success.
        Directory.CreateDirectory(book);                              // nothing can be written there
        Scenes.Load("MenuAndroid");
        play.Frame();
        SignUp(play);
        play.Until(() => play.Sees("Is there room left on the disk?"), 5);
    }

    /// <summary>
    /// Signing up rewrites the whole book. The field "Children" belongs to somebody else's entry
    /// and must come through the rewriting unharmed.
    /// </summary>
    [Fact]
    public void What_a_newer_program_has_written_into_the_book_stays()
    {
        string book = Path.Combine(folder, "accounts.json");
        File.WriteAllText(book, """[{ "Email": "eva@example.org", "Children": [3, 5] }]""");
        using Play play = Start(AtHome);
        SignUp(play);
        play.Until(() => play.CanTap("OK"), 5);
        string kept = File.ReadAllText(book);
        Assert.True(kept.Contains(Email) && kept.Contains("Children"));
    }

    /// <summary>An older edition kept a parent out who had copied a blank along; so she has made another account.</summary>
    [Fact]
    public void Of_two_accounts_that_only_a_blank_tells_apart_each_takes_its_own_password()
    {
        // The first account is made under another address and renamed in the file, because the two
        // have to differ in nothing but the blank at the end.
        string book = Path.Combine(folder, "accounts.json");
        var told = new List<string>();
        using Play play = Start(AtHome);
        ClientService client = ClientService.Instance;
        foreach (var (email, password) in new[] { ("first@example.org", "first"), (Email, Password) })
            client.CreateAccount(new SignupForm("Ana", email, password, "", ""), _ => { }, error => told.Add($"{error.code}"));
        File.WriteAllText(book, File.ReadAllText(book).Replace("first@example.org", Email + " "));
        foreach (var (email, password) in new[] { (Email, Password), (Email + " ", "first") })
            client.Login(new LoginForm(email, password), () => told.Add("in"), error => told.Add($"{error.code}"));
        // Errors go into the same list, so this also says that both accounts could be made. No
        // frame has passed, so the answers must come within the calls.
        Assert.Equal(["in", "in"], told);
    }

    /// <summary>
    /// No mail can be sent here, so a forgotten password can't be replaced by letter. Before the
    /// parent says that she forgot it, the address is taken; afterwards the same sign-up succeeds.
    /// </summary>
    [Fact]
    public void Without_letters_a_new_account_takes_the_place_of_a_forgotten_one()
    {
        using Play play = Start(() => { });
        void SignUpAnew(string message)
        {
            Scenes.Load("MenuAndroid");
            play.Frame();
            // Another password than the first time, as from somebody who no longer knows the old
            // one.
            SignUp(play, password: "another", passwordAgain: "another");
            play.Until(() => play.Sees(Texts.Get(message)), 5);
        }
        SignUp(play);
        play.Until(() => play.CanTap("OK"), 5);
        SignUpAnew("WarnsNErrors/Error_EmailExist");
        Scenes.Load("MenuAndroid");
        play.Frame();
        OpenForm(play, "forgot-password");
        play.Type(Email);
        play.Press(Key.Enter);
        play.Until(() => play.Sees(Texts.Get("no-mail")), 5);
        SignUpAnew("WarnsNErrors/Warn_SignupSuccess");
    }

    /// <summary>
    /// The counterpart to the test above: a log-in after "forgot" withdraws it, so the address is
    /// protected again and Eva can't take it over.
    /// </summary>
    [Fact]
    public void Who_logs_in_after_all_keeps_the_account()
    {
        var told = new List<string>();
        using Play play = Start(() => { });
        ClientService client = ClientService.Instance;
        void Note(RequestError error) => told.Add(error.Tell((108, "creation-error")));
        client.CreateAccount(new SignupForm("Ana", Email, Password, "", ""), _ => { }, Note);
        client.ForgotPassword(Email, _ => { }, Note);
        client.Login(new LoginForm(Email, Password), () => told.Add("in"), Note);
        client.CreateAccount(new SignupForm("Eva", Email, "another", "", ""), _ => { }, Note);
        client.ForgotPassword("eva@example.org", _ => { }, Note);
        play.Wait(1);
        // In the order of the calls; the first one, which makes the account, succeeds and adds
        // nothing.
        Assert.Equal([Texts.Get("no-mail"), "in", Texts.Get("WarnsNErrors/Error_EmailExist"), Texts.Get("no-account")], told);
    }

    [Theory]
    [InlineData("kelmo://social-media/123", "Open social media with video: 123")]
    [InlineData("kelmo://capelim/77", "Open capelim with video: 77")]
    [InlineData("kelmo://other/1", "No custom link to load social media")]
    [InlineData("social-media", "No custom link to load social media")]
    [InlineData("", null)]
    public void A_link_to_the_program_is_noted(string link, string? noted)
    {
        using Play play = Start(() => LaunchLink.Given = link);
        Assert.Equal(link == "" ? "[none]" : link, AppManager.DeeplinkURL);
        // Find gives null when no line fits, which is what the row without a link expects.
        Assert.Equal(noted, log.Find(line => line.Contains("ideo: ") || line.Contains("custom link")));
        Scenes.Load("MenuAndroid");                                   // brings a second manager, which goes again
        play.Wait(1);
        log.Clear();
        LaunchLink.Tell("kelmo://capelim/5");
        // Exactly one line: if the second manager were still listening, the link would be noted
        // twice.
        Assert.Single(log, "Open capelim with video: 5");
    }

    /// <summary>
    /// Opens the sheets of both scenes one by one and measures them in three languages, since
    /// longer words need more room.
    /// </summary>
    [Theory]
    [InlineData(LocalizationLanguage.Portuguese)]
    [InlineData(LocalizationLanguage.English)]
    [InlineData(LocalizationLanguage.Spanish)]
    public void On_a_parent_s_paper_nothing_lies_on_anything_else(LocalizationLanguage language)
    {
        using Play play = Play.Start(language, () =>
        {
            // Everything that shows only under some condition is switched on, so the sheets are as
            // full as they get in this test.
            Services.Set("site", "https://example.org");              // with all links
            Services.Set("support-chat", "https://example.org/talk");
            FullScreen.Window = (() => { }, () => false);
            Preferences.SetString("email", "ana@example.org");
            Preferences.SetInt("has-account", 1);
        });
        const float Shadow = 14;
        int papers = 0;
        foreach (string scene in new[] { "MenuAndroid", "SelectAccount" })
        {
            Scenes.Load(scene);
            play.Wait(1);
            // Hidden ones are searched too, as the sheets are closed at first. The array fixes the
            // list before the loop begins to switch them on and off.
            foreach (SceneObject sheet in Scenes.FindAll<Art.Panel>(hiddenToo: true).Select(panel => panel.Object).Where(it => it.Name == "Sheet").ToArray())
            {
                // What has to be switched on is the parent of the sheet, or the one above it where
                // a "Form" lies between.
                SceneObject paper = sheet.Parent!.Name == "Form" ? sheet.Parent.Parent! : sheet.Parent;
                (paper.Active, paper.Alpha) = (true, 1);
                play.Wait(1);
                SceneObject[] seen = [.. sheet.Children.Where(it => Room.Of(it).Size.X > 0)];
                Assert.InRange(sheet.Get<Art.Panel>().Bounds.Height, 0, Camera.ScreenSize.Y);
                // Neighbours may overlap by up to the 14 of the shadow, which is part of their
                // measured size. Each pair is looked at from both sides.
                Assert.Empty(from it in seen from other in seen where it != other && Room.Of(it).Touches(Room.Of(other), gap: -Shadow) select $"{it.Path} lies on {other.Path}");
                paper.Active = false;
                papers++;
            }
        }
        // If the search found no sheets, nothing would be compared and the test would pass.
        // Whoever adds or removes a sheet has to change this number.
        Assert.Equal(10, papers);
    }

    /// <summary>
    /// xUnit calls this after each case. By then the tests have closed their games, so none still
    /// writes into the folder.
    /// </summary>
    public void Dispose()
    {
        server.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>Neither the line nor the key store is slower than the game.</summary>
    Play Start(Action prepare)
    {
        // The log is caught before the test's own preparation runs, so its lines are there too.
        // They may come from other threads, hence the lock.
        Play play = Play.Start(prepare: () =>
        {
            World.Current.Log.Sink = line => { lock (log) log.Add(line); };
            prepare();
        });
        // Before a frame the game stands still in real time until server and key store have done
        // their work. So the seconds in the tests are game time and don't depend on how busy the
        // machine is.
        play.BeforeFrame = () =>
        {
            server.Settle();
            Beside.Until(() => StoredAccount.IsReady);
        };
        return play;
    }

    /// <summary>
    /// The same key store object is handed out at each launch, so a later one finds the password of
    /// an earlier one.
    /// </summary>
    void AtHome()
    {
        UserFiles.KeepIn(folder);
        StoredAccount.KeepIn(() => safe);
    }

    /// <summary>
    /// Begins on the first screen. The form's name is that of its button on the parents' sheet.
    /// </summary>
    static void OpenForm(Play play, string form)
    {
        play.Until(() => play.CanTap("Parents"), 5);
        play.Tap("Parents");
        play.Wait(0.5f);                                              // the sheet swells up
        play.Tap(form);
        play.Wait(0.5f);
    }

    /// <summary>
    /// The lines are filled in the order in which Tab visits them, which is not that of the
    /// parameters: the phone comes second. An empty text leaves its line blank.
    /// </summary>
    static void SignUp(Play play, string name = "Ana", string email = Email, string emailAgain = Email, string password = Password, string passwordAgain = Password, string phone = "")
    {
        OpenForm(play, "sign-up");
        foreach (string words in new[] { name, phone, email, emailAgain, password, passwordAgain })
        {
            play.Type(words);
            play.Press(Key.Tab);
        }
        play.Press(Key.Enter);
    }

    static void LogIn(Play play, string password)
    {
        play.Tap("Email");
        play.Type(Email + " ");                                       // copied from a letter, with what stood behind it
        play.Press(Key.Tab);
        play.Type(password);
        play.Press(Key.Enter);
    }

    /// <summary>
    /// Waits until the message is both readable and can be closed, but leaves it open; the caller
    /// has to take it away. The button is written in two ways.
    /// </summary>
    static void Read(Play play, string row) => play.Until(() => play.Sees(RequestError.Row(row)) && (play.CanTap("OK") || play.CanTap("Ok")), 5);

    static void EnterCorner(Play play)
    {
        play.Tap("Enter");
        play.Until(() => play.CanTap("Age 4"), 5);
        OpenCorner(play);
    }

    /// <summary>
    /// Which of the two buttons shows depends on whether an account is known; either means that the
    /// corner is open.
    /// </summary>
    static void OpenCorner(Play play)
    {
        play.Tap("Parents");
        play.PassGate();
        play.Until(() => play.CanTap("log-out") || play.CanTap("log-in"), 5);
    }
}
