namespace Kelmo;

/// <summary>
/// Pages, letters and talks that another program of this system opens. Their addresses stand in the settings, beside those
/// of the services; only safe ones are opened.
/// </summary>
public static class WebPages
{
    static readonly PerRun<Action<string>> opener = new(_ => { });

    /// <summary>Hands an address to the system. The window says how; without one nothing is opened.</summary>
    public static ref Action<string> Opener => ref opener.Value;

    /// <summary>Where parents can write to, "mailto:...".</summary>
    public static string? SupportMail => Services.Setting("support-mail");

    /// <summary>Where parents can talk to somebody, in the messaging service of their choice.</summary>
    public static string? SupportChat => Services.Setting("support-chat");

    public static bool HasSite => Services.Setting("site") is not null;

    /// <summary>A page of the maker's site; nothing without a site.</summary>
    public static string? Page(string path) => Services.Setting("site") is string site ? $"{site.TrimEnd('/')}/{path}" : null;

    public static void Open(string? address)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out Uri? known)) return;
        if (known.Scheme == Uri.UriSchemeHttps || known.Scheme == Uri.UriSchemeMailto || address == SupportChat) Opener(known.AbsoluteUri);
        else World.Current.Log.Write($"An address that begins with {known.Scheme} is not opened");
    }
}
