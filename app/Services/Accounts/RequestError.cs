namespace Dravon.Services.Backend;

/// <summary>Why a request to the account service failed.</summary>
/// <param name="context">The stage that failed; nothing for a form that was never sent.</param>
/// <param name="message">Words for the parent, if the code alone doesn't say enough.</param>
public sealed class RequestError(int code, string? context = null, string? message = null)
{
    /// <summary>For a form with something missing.</summary>
    public const int IncompleteForm = 2;

    /// <summary>The stage of a service that has understood the request and says no.</summary>
    public const string Refusal = "Client Error";

    /// <summary>
    /// What the program's own account book answers: it can send no letters, and may find no room on the disk. A server also says with
    /// the last one that there is no account; its older codes for that only lead to "This email doesn't look right".
    /// </summary>
    internal const int NoMail = 900, NoRoom = 901, NoAccount = 902;

    static readonly IReadOnlyDictionary<int, string> ofTheBook = new Dictionary<int, string> { [NoMail] = "no-mail", [NoRoom] = "no-room", [NoAccount] = "no-account" };

    public int code { get; } = code;

    public string? context { get; } = context;

    public string? message { get; } = message;

    /// <summary>What the parent reads: the error's own words, else those for its code.</summary>
    /// <param name="rows">Codes with the keys of their messages; any other code is an unknown error.</param>
    public string Tell(params ReadOnlySpan<(int Code, string Row)> rows)
    {
        if (message is not null) return message;
        if (ofTheBook.TryGetValue(code, out string? term)) return Texts.Get(term);
        foreach (var (known, row) in rows)
            if (known == code) return Row(row);
        return Row("unknownerror");
    }

    /// <summary>The message of an error's key, in the language that is spoken now.</summary>
    public static string Row(string key) => Texts.Get(AppConstants.ERROR_DICTIONARY[key]);
}
