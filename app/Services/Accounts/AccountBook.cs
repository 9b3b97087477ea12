using System.Security.Cryptography;
using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.Json.Serialization;
using System.Threading;
using Dravon.Services.Backend;

namespace Kelmo.App;

/// <summary>
/// What the program answers when it asks itself for an account: without a server the accounts of this machine's parents lie
/// in its user's folder. Of a password only a salted hash is kept. That takes long to compute, so it is done beside the game
/// and before anything is locked.
/// </summary>
sealed class AccountBook
{
    const int Iterations = 210_000, HashBytes = 32, LongestCode = 12;
    const string Name = "accounts.json";

    /// <summary>Refusals as the account service words them.</summary>
    enum Refusal
    {
        WrongPassword = 102, BadEmail = 106, BadPartner = 107, EmailIsTaken = 108, DeleteWithWrongPassword = 110, OtherEmailIsTaken = 115,
        NoMail = RequestError.NoMail, NoRoom = RequestError.NoRoom, NoAccount = RequestError.NoAccount,
    }

    sealed class Account
    {
        public string Email { get; set; } = "";
        public string Name { get; set; } = "";
        public string Phone { get; set; } = "";
        public string Partner { get; set; } = "";
        public string Code { get; set; } = "";
        public string Salt { get; set; } = "";
        public string Hash { get; set; } = "";
        public int Rounds { get; set; }

        /// <summary>Nobody can send a letter from here, so a new account may take its place.</summary>
        public bool IsForgotten { get; set; }

        /// <summary>What a newer program keeps here stays.</summary>
        [JsonExtensionData] public Dictionary<string, JsonElement>? More { get; set; }

        public bool Is(string email) => Email.Equals(email, StringComparison.OrdinalIgnoreCase);
    }

    static readonly JsonSerializerOptions readable = new() { WriteIndented = true, RespectNullableAnnotations = true };

    readonly string? folder;
    readonly ContentStore files;
    readonly Log log;
    readonly Lock gate = new();
    List<Account> accounts = [];

    AccountBook(string? folder, Log log)
    {
        this.folder = folder;
        files = new ContentStore(folder);
        this.log = log;
    }

    /// <summary>Somebody has made an account on this computer.</summary>
    public static bool IsBegun => new ContentStore(UserFiles.Folder).Has(Name);

    /// <summary>Answers from now on, unless the settings name a service.</summary>
    public static void Open()
    {
        AccountBook? book = null;
        Services.PlaySlowly("accounts", ask =>
        {
            AccountBook mine = book ??= new AccountBook(UserFiles.Folder, World.Current.Log);
            string owner = StoredAccount.Email;
            return () => mine.Answer(ask, owner);
        });
    }

    /// <param name="owner">The e-mail of the account that this machine uses.</param>
    WebAnswer Answer(WebAsk ask, string owner)
    {
        string Field(string name) => ask.Form?.GetValueOrDefault(name) ?? "";
        try
        {
            return ask.Address.Segments[^1] switch
            {
                "login" => Login(Field("email"), Field("senha")),
                "signup" => SignUp(Field("fullname"), Field("email"), Field("password"), Field("phone"), Field("partnercode")),
                "forgotpassword" => Forget(Field("email")),
                "deleteaccount" => Delete(Field("email"), Field("password")),
                "update_user" => Update(owner, Field("username"), Field("email"), Field("phone")),
                "CodPartner" => Partner(Field("sigla")),
                _ => new WebAnswer(404),
            };
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException or FormatException)
        {
            log.Write($"The accounts can't be read or stored: {fault.GetType().Name}");
            return Refuse(Refusal.NoRoom);
        }
    }

    WebAnswer Login(string email, string password)
    {
        if (Look(email) is not Account account) return Refuse(Refusal.NoAccount);
        if (!Matches(account, password)) return Refuse(Refusal.WrongPassword);
        if (account.IsForgotten) Remember(email);
        return Success(new JsonObject
        {
            ["username"] = "", ["email"] = account.Email, ["fullname"] = account.Name, ["phone"] = account.Phone,
            ["partnercode"] = account.Partner, ["usercode"] = account.Code,
        });
    }

    WebAnswer SignUp(string name, string email, string password, string phone, string partner)
    {
        if (!email.Contains('@')) return Refuse(Refusal.BadEmail);
        if (partner != "" && !IsPartner(partner)) return Refuse(Refusal.BadPartner);
        byte[] salt = RandomNumberGenerator.GetBytes(16);
        var account = new Account
        {
            Email = email, Name = name, Phone = phone, Partner = partner, Code = Guid.NewGuid().ToString("N"),
            Salt = Convert.ToBase64String(salt), Hash = Convert.ToBase64String(Hash(password, salt, Iterations)), Rounds = Iterations,
        };
        Refusal? refusal = Change(() =>
        {
            Account? old = Find(email);
            if (old is { IsForgotten: false }) return Refusal.EmailIsTaken;
            accounts.RemoveAll(each => each == old);
            accounts.Add(account);
            return null;
        });
        return refusal is Refusal why ? Refuse(why) : Success(JsonValue.Create("created"));
    }

    WebAnswer Forget(string email) => Refuse(Change(() =>
    {
        if (Find(email) is not Account account) return Refusal.NoAccount;
        account.IsForgotten = true;
        return null;
    }) ?? Refusal.NoMail);

    /// <summary>The parent knows the password after all, so nobody else may take the e-mail.</summary>
    void Remember(string email)
    {
        try
        {
            Change(() =>
            {
                if (Find(email) is Account account) account.IsForgotten = false;
                return null;
            });
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException) { log.Write("A full disk keeps no parent out"); }
    }

    WebAnswer Delete(string email, string password)
    {
        if (Look(email) is not Account account) return Refuse(Refusal.NoAccount);
        if (!Matches(account, password)) return Refuse(Refusal.DeleteWithWrongPassword);
        Change(() =>
        {
            accounts.RemoveAll(each => each.Code == account.Code);
            return null;
        });
        return Success(null);
    }

    /// <summary>Contact data don't say whose they are. Those of a parent without an account lie in the settings alone.</summary>
    WebAnswer Update(string owner, string name, string email, string phone)
    {
        Refusal? refusal = Change(() =>
        {
            Account? account = Find(owner);
            if (Find(email) is Account other && other != account) return Refusal.OtherEmailIsTaken;
            if (account is not null) (account.Name, account.Email, account.Phone) = (name, email, phone);
            return null;
        });
        return refusal is Refusal why ? Refuse(why) : Success(null);
    }

    /// <summary>Nobody can be asked here, so every code that looks like one will do.</summary>
    static WebAnswer Partner(string code) => code == "" ? Success(new JsonObject())
        : IsPartner(code) ? Success(new JsonObject { ["codigo"] = code.ToUpperInvariant() }) : Refuse(Refusal.BadPartner);

    static bool IsPartner(string code) => code.Length <= LongestCode && code.All(char.IsAsciiLetterOrDigit);

    static bool Matches(Account account, string password) => CryptographicOperations.FixedTimeEquals(
        Hash(password, Convert.FromBase64String(account.Salt), account.Rounds), Convert.FromBase64String(account.Hash));

    static byte[] Hash(string password, byte[] salt, int rounds) => Rfc2898DeriveBytes.Pbkdf2(password, salt, rounds, HashAlgorithmName.SHA512, HashBytes);

    static WebAnswer Success(JsonNode? result) => new(200, new JsonObject { ["success"] = true, ["result"] = result }.ToJsonString());

    static WebAnswer Refuse(Refusal why) => new(200, new JsonObject { ["success"] = false, ["error"] = (int)why }.ToJsonString());

    /// <summary>
    /// Older editions let a blank be copied along behind an e-mail. Whom that kept out may have made another account without it: that
    /// one goes first.
    /// </summary>
    Account? Find(string email) => accounts.Find(account => account.Is(email)) ?? accounts.Find(account => account.Email.Trim().Equals(email.Trim(), StringComparison.OrdinalIgnoreCase));

    /// <summary>As it stands now: another window may have written meanwhile.</summary>
    Account? Look(string email)
    {
        lock (gate)
        {
            Read();
            return Find(email);
        }
    }

    /// <param name="change">May refuse; then nothing is written.</param>
    Refusal? Change(Func<Refusal?> change)
    {
        lock (gate)
        {
            using IDisposable? turn = folder is null ? null : UserFiles.TakeTurn(Path.Combine(folder, Name));
            Read();
            if (change() is Refusal refusal) return refusal;
            files.Write(Name, JsonSerializer.SerializeToUtf8Bytes(accounts, readable));
            return null;
        }
    }

    void Read()
    {
        accounts = [];
        if (!files.Has(Name)) return;
        try { accounts = [.. (JsonSerializer.Deserialize<List<Account?>>(Utf8.Read(files.Read(Name)), readable) ?? []).OfType<Account>()]; }
        catch (JsonException) { files.LayAside(Name); }
    }
}
