using System.Threading;

namespace Kelmo.App;

/// <summary>Where a system keeps secrets. It may be slow, ask the user or fail, so it is called beside the game.</summary>
public interface IKeyStore
{
    string? Read();

    /// <param name="secret">Nothing takes away what is there.</param>
    void Write(string? secret);
}

/// <summary>
/// The account that this machine logs in with. The e-mail stands in the settings; the password only in the system's key
/// store, or where there is none, in memory until the program ends.
/// </summary>
public static class StoredAccount
{
    const string EmailKey = "email", AccountKey = "has-account", CodeKey = "usercode", ServiceKey = "account-service";
    const string ThisComputer = "this computer";

    sealed class Keys
    {
        public Func<IKeyStore>? Open;
        public Task Work = Task.CompletedTask;
        public string? Password;
        public bool IsNew;                                            // typed in this run: what the store had no longer matters
    }

    static readonly PerRun<Keys> keys = new(() => new Keys());

    public static string Email => Preferences.GetString(EmailKey);

    public static string? Password => keys.Value.Password;

    /// <summary>E-mail and password are there, so that nobody has to type.</summary>
    public static bool IsThere => Preferences.Has(EmailKey) && Password is not null && IsOfThisService;

    /// <summary>There is an account, though its password may be missing. Without one, the e-mail was only written into the contact data.</summary>
    public static bool IsKnown => IsThere || Preferences.Has(AccountKey) || Preferences.Has(CodeKey);      // older editions kept only the code

    /// <summary>
    /// A password that was given to one service, or to this computer alone, goes to no other that the settings name later. Older
    /// editions didn't note which it was, but where there is a book of accounts, it was this computer.
    /// </summary>
    static bool IsOfThisService => Preferences.GetString(ServiceKey, AccountBook.IsBegun ? ThisComputer : Service) == Service;

    static string Service => Services.Setting("accounts")?.TrimEnd('/') ?? ThisComputer;

    /// <summary>The key store has answered, or has nothing to do.</summary>
    public static bool IsReady => keys.Value.Work.IsCompleted;

    public static void Keep(string email, string password)
    {
        Preferences.SetString(EmailKey, email);
        Preferences.SetInt(AccountKey, 1);
        Preferences.SetString(ServiceKey, Service);
        Preferences.Delete(CodeKey);                                  // it may be another account's; a log-in tells the right one
        Write(password);
    }

    public static void Forget()
    {
        if (!Preferences.Has(EmailKey) && Password is null && !IsKnown) return;
        foreach (string key in new[] { EmailKey, AccountKey, CodeKey, ServiceKey }) Preferences.Delete(key);
        Write(null);
    }

    /// <summary>Takes the password from there and keeps it there from now on. A family without an account never opens it.</summary>
    public static void KeepIn(Func<IKeyStore> open)
    {
        Keys mine = keys.Value;
        mine.Open = open;
        if (!Preferences.Has(EmailKey)) return;
        Then(mine, () =>
        {
            string? found = open().Read();
            lock (mine) if (!mine.IsNew) mine.Password = found;
        });
    }

    /// <summary>Waits a moment for what is still being written: for the end of the program.</summary>
    public static void Finish() => keys.Value.Work.Wait(TimeSpan.FromSeconds(2));

    static void Write(string? password)
    {
        Keys mine = keys.Value;
        lock (mine) (mine.Password, mine.IsNew) = (password, true);
        if (mine.Open is { } open) Then(mine, () => open().Write(password));
    }

    /// <summary>One after the other, so that the last one counts. A store that fails is none: the password lasts for this run.</summary>
    static void Then(Keys mine, Action work)
    {
        Log log = World.Current.Log;
        mine.Work = mine.Work.ContinueWith(_ =>
        {
            try { work(); }
            catch (Exception fault) { log.Write($"No key store here ({fault.GetType().Name}): the password is kept until the program ends"); }
        }, CancellationToken.None, TaskContinuationOptions.None, TaskScheduler.Default);
    }
}
