/*
 * Drives the account client through a running play session against a local HTTP server, and checks
 * both what is sent and how each call ends. The constructor ties the session to the server, and a
 * test then sets the answer, makes its calls and runs frames through WaitFor. Callbacks append
 * short texts to one shared list, so comparing that list checks the number and order of outcomes
 * as well as their content. xUnit builds a new instance for each case, so no answers or outcomes
 * carry over.
 */
using Dravon.Services.Backend;

namespace Kelmo.Tests.App;

/// <summary>The way to the account service, against a real one on this machine.</summary>
public sealed class ClientServiceTests : IDisposable
{
    /// <summary>
    /// Percent-encoded as it stands in the query; the APIKEY header must carry the decoded form,
    /// with plain spaces.
    /// </summary>
    const string Key = "k3y%20of%20the%20program";

    readonly AccountServer server = new();
    readonly Play play;
    /// <summary>
    /// Outcomes in order of arrival: "in" for a login, the result text for other successes, code
    /// and context for errors. An error without context leaves a trailing space, as in "2 ".
    /// </summary>
    readonly List<string> told = [];

    public ClientServiceTests()
    {
        play = Play.Start(prepare: server.Use);
        play.BeforeFrame = server.Settle;
    }

    /// <summary>
    /// Looked up when a row's call runs, not when the static table of requests is built.
    /// </summary>
    static ClientService Client => ClientService.Instance;

    /// <summary>
    /// Address, call and exact form body. The rows pin the encoding ("p&amp;ss 1" becomes p%26ss+1)
    /// and the differences between calls: signup sends ab1 as AB1 and drops its empty argument,
    /// while the update sends ab1 unchanged.
    /// </summary>
    public static TheoryData<string, Action<ClientServiceTests>, string> Requests => new()
    {
        { $"/API/login?Authorization={Key}", t => t.Login("ana@x.org", "p&ss 1"), "email=ana%40x.org&senha=p%26ss+1" },
        {
            $"/API/signup?Authorization={Key}",
            t => Client.CreateAccount(new SignupForm("Ana", "ana@x.org", "secret", "", "ab1"), t.Tell, t.Tell),
            "fullname=Ana&email=ana%40x.org&password=secret&partnercode=AB1"
        },
        { $"/API/forgotpassword?Authorization={Key}", t => Client.ForgotPassword("ana@x.org", t.Tell, t.Tell), "email=ana%40x.org" },
        { "/API/update_user", t => Client.UpdateAccount(new UpdateForm("ana@x.org", "Ana", "1199", "ab1"), t.Tell, t.Tell), "username=Ana&email=ana%40x.org&phone=1199&partnerCode=ab1" },
        { "/API/RegisterApple", t => Client.SignupApple(new RegisterApple("Ana", "ana@x.org", "11987654321"), t.Tell, t.Tell), "fullname=Ana&email=ana%40x.org&phone=11987654321" },
        { "/API/CodPartner", t => Client.GetPartnerCode("ab1", t.Tell, t.Tell), "sigla=ab1" },
    };

    [Theory]
    [MemberData(nameof(Requests))]
    public void A_request_is_sent_as_the_service_reads_it(string address, Action<ClientServiceTests> ask, string form)
    {
        ask(this);
        WaitFor(1);
        string asked = Assert.Single(server.Asked);
        Assert.StartsWith($"POST {address} HTTP", asked);
        Assert.Contains("APIKEY: k3y of the program", asked);
        Assert.Contains("Content-Type: application/x-www-form-urlencoded; charset=UTF-8", asked);
        // Including the blank line that ends the headers proves the body is the form and nothing
        // more.
        Assert.EndsWith("\r\n\r\n" + form, asked);
    }

    /// <summary>
    /// Success may be a boolean or the text "TRUE", in an object or an array. A refusal without an
    /// error number counts as 0, and success without a result is a formatting error, as are
    /// repeated names and lone surrogates. Status 201 is accepted but 202 is not.
    /// </summary>
    [Theory]
    [InlineData(200, """{"success":true,"result":{"email":"ana@x.org","usercode":"7"}}""", "in")]
    [InlineData(201, """[{"success":"TRUE","result":{"email":"ana@x.org"}}]""", "in")]
    [InlineData(200, """{"success":false,"error":102}""", "102 Client Error")]
    [InlineData(200, """{"success":"no"}""", "0 Client Error")]
    [InlineData(200, """{"success":true}""", "400 Formatting")]
    [InlineData(200, """{"success":{}}""", "400 Formatting")]
    [InlineData(200, """{"success":true,"success":true}""", "400 Formatting")]
    [InlineData(200, """{"success":true,"result":{"email":"ana@x.org","email":"eva@x.org"}}""", "400 Formatting")]
    [InlineData(200, """{"success":true,"result":{"email":"\ud800"}}""", "400 Formatting")]
    [InlineData(200, """{"success":"\ud800"}""", "400 Formatting")]
    [InlineData(200, "", "400 Formatting")]
    [InlineData(200, "<html>", "400 Formatting")]
    [InlineData(202, "{}", "202 HTTP")]
    [InlineData(500, "{}", "3 EngineWebRequest")]
    [InlineData(200, AccountServer.Cut, "2 EngineWebRequest")]
    [InlineData(200, AccountServer.Silence, "2 EngineWebRequest")]
    [InlineData(200, AccountServer.Drip, "2 EngineWebRequest")]
    [InlineData(200, AccountServer.Endless, "2 EngineWebRequest")]
    public void Whatever_comes_back_ends_in_one_call(int status, string body, string expected)
    {
        server.Answer = _ => (status, body);
        Login("ana@x.org", "secret");
        WaitFor(1);
        // WaitFor returns at the first callback, so a second one needs this extra time to show up.
        play.Wait(1);
        Assert.Equal([expected], told);
        Assert.Equal(expected == "in", StoredAccount.IsThere);
        Assert.True(Client.IsFree);                                   // for the next try
    }

    [Theory]
    [InlineData(302)]
    [InlineData(307)]
    public void A_password_and_the_key_go_to_no_other_address(int status)
    {
        // A followed 307 would repeat the POST with its form, so the second server must hear
        // nothing and the redirect status itself becomes the error.
        using var other = new AccountServer();
        server.Answer = _ => (status, AccountServer.Moved + other.Address + "/API/login");
        Login("ana@x.org", "secret");
        WaitFor(1);
        Assert.Equal([$"{status} HTTP"], told);
        Assert.Empty(other.Asked);
    }

    [Fact]
    public void A_page_that_has_moved_is_followed_on_safe_ways()
    {
        using var other = new AccountServer { Answer = _ => (200, "here") };
        // The first target is followed to its text. The second is plain http to a foreign host, so
        // the request must end at the 302 with an error and no text.
        foreach (var (place, text) in new[] { (other.Address, "here"), ("http://elsewhere.invalid/", "") })
        {
            server.Answer = _ => (302, AccountServer.Moved + place);
            using WebRequest page = WebRequest.Get(server.Address + "/page");
            Beside.Until(() => page.IsDone);
            Assert.Equal((text, text != "", text == "" ? 302 : 200), (page.Text, page.Error is null, page.Status));
        }
    }

    [Fact]
    public void What_is_incomplete_is_never_sent()
    {
        Login("ana@x.org", "");
        Client.UpdateAccount(new UpdateForm("", "Ana", "", ""), Tell, Tell);
        Client.SignupApple(new RegisterApple("Ana", "ana@x.org", "011"), Tell, Tell);
        // Checked without running a frame: the refusals arrive inside the calls themselves.
        Assert.Equal(["2 ", "2 ", "2 "], told);
        Assert.Empty(server.Asked);
    }

    /// <summary>Not every service tells names and phones. What its parent has typed stays, what another one has typed goes.</summary>
    [Theory]
    [InlineData("Ana@x.org", "", "Ana 1199")]
    [InlineData("Ana@x.org", ""","fullname":"Anna","phone":"1188" """, "Anna 1188")]
    [InlineData("eva@x.org", "", " ")]
    [InlineData("eva@x.org", ""","fullname":"Eva","phone":"" """, "Eva ")]
    public void Nobody_sees_the_details_of_another_parent(string email, string details, string expected)
    {
        StoredAccount.Keep("ana@x.org", "secret");
        Preferences.SetString("fullname", "Ana");
        Preferences.SetString("phone", "1199");
        server.Answer = _ => (200, $$$"""{"success":true,"result":{"email":"{{{email}}}"{{{details}}} }}""");
        Login(email, "secret");
        WaitFor(1);
        Assert.Equal(expected, $"{Preferences.GetString("fullname")} {Preferences.GetString("phone")}");
    }

    /// <summary>The second one hears how the first one ended, and the password that was sent is the one that is kept.</summary>
    [Fact]
    public void A_login_during_a_login_is_not_sent()
    {
        Login("ana@x.org", "first");
        // No frame runs between the two calls, so the first login is still under way here.
        Login("ana@x.org", "second");
        WaitFor(1);
        Assert.Single(server.Asked);
        Assert.Equal("first", StoredAccount.Password);
    }

    [Fact]
    public void Who_logs_out_during_a_login_stays_out()
    {
        // Holding the answer back makes the logout fall between request and reply; the late reply
        // must then neither store the account nor report "in".
        server.IsHeldUp = true;
        Login("ana@x.org", "secret");
        play.Wait(1);
        ClientService.Logout();
        server.IsHeldUp = false;
        WaitFor(1);
        Assert.Equal(["2 "], told);
        Assert.False(StoredAccount.IsThere);
    }

    [Fact]
    public void A_login_during_a_look_up_waits_for_its_end()
    {
        Client.GetPartnerCode("ab1", Tell, Tell);
        Login("ana@x.org", "secret");
        Client.GetPartnerCode("ab2", Tell, Tell);                     // this one is not wanted any more
        WaitFor(2);
        // "1" is the first look-up's result. The login follows it, and the look-up for ab2 leaves
        // neither an outcome nor a request.
        Assert.Equal(["1", "in"], told);
        Assert.Equal(2, server.Asked.Count);
    }

    /// <summary>
    /// Punctuation is ignored and an empty phone passes. Eight digits are enough, seven are too few
    /// and sixteen too many; a leading zero fails even with ten digits.
    /// </summary>
    [Theory]
    [InlineData("", true)]
    [InlineData("+55 (11) 98765-4321", true)]
    [InlineData("12345678", true)]
    [InlineData("1234567", false)]
    [InlineData("0123456789", false)]
    [InlineData("1234567890123456", false)]
    [InlineData("call me", false)]
    public void A_phone_is_judged_by_its_digits(string phone, bool expected) => Assert.Equal(expected, ClientService.ValidatePhone(phone));

    public void Dispose()
    {
        // The session ends before the server it talks to.
        play.Dispose();
        server.Dispose();
    }

    void Login(string email, string password) => Client.Login(new LoginForm(email, password), () => told.Add("in"), Tell);

    /// <summary>
    /// A null result still adds an entry, because WaitFor counts entries.
    /// </summary>
    void Tell(string? result) => told.Add(result ?? "");

    void Tell(RequestError error) => told.Add($"{error.code} {error.context}");

    /// <summary>
    /// Counts callbacks, not requests; surplus ones are left for the assertions to catch.
    /// </summary>
    void WaitFor(int answers) => play.Until(() => told.Count >= answers, seconds: 21);
}
