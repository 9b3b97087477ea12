/*
 * Asks one service for the device's public address and another for the place of that address, then
 * sets the language from the first tag in the reply. SetCountry drives it as a coroutine: it waits
 * for each request in turn, lets Read parse the second reply and passes the result to Take. The
 * country name goes to Preferences, while the tags last only for the run.
 */
using System.Text.Json;
using AAASettings;
using Kelmo;
using Kelmo.Utils.Localization;
using IPAddress = System.Net.IPAddress;

/// <summary>Guesses the language from the place of the device's public address. Two services help: "public-ip" and "geolocation".</summary>
public sealed record GeoAddressData(string? country_name, string? languages)
{
    static readonly PerRun<string[]> tags = new([]);

    /// <summary>What is spoken there, the most common first: "pt-BR", "es-419".</summary>
    public static string[] Languages { get => tags.Value; private set => tags.Value = value; }

    public static string? CountryName
    {
        get => Preferences.Has("CountryName") ? Preferences.GetString("CountryName") : null;
        set
        {
            Preferences.SetString("CountryName", value ?? "");
            Preferences.Save();
        }
    }

    static Log Log => World.Current.Log;

    public static GeoAddressData CreateFromJSON(string jsonString) =>
        JsonSerializer.Deserialize<GeoAddressData>(jsonString) ?? throw new JsonException("no address data");

    /// <summary>Changes nothing when one of the services doesn't answer as it should.</summary>
    public static IEnumerator<Wait> SetCountry()
    {
        using WebRequest own = WebRequest.Get(Services.Address("public-ip"));
        yield return Wait.Until(() => own.IsDone);
        // The reply must parse as an address before it becomes part of the next request's path; an
        // error page or other text ends the routine here.
        if (own.Error is not null || !IPAddress.TryParse(own.Text.Trim(), out IPAddress? address))
        {
            Log.Write("Request during bad connection");
            yield break;
        }
        using WebRequest place = WebRequest.Get($"{Services.Address("geolocation")}/{address}/json/");
        yield return Wait.Until(() => place.IsDone);
        if (place.Error is null && Read(place.Text) is GeoAddressData found) Take(found);
    }

    static GeoAddressData? Read(string reply)
    {
        // Malformed JSON and the literal null, for which CreateFromJSON throws the same exception,
        // both come back as null, so SetCountry never reaches Take.
        try { return CreateFromJSON(reply); }
        catch (JsonException) { return null; }
    }

    static void Take(GeoAddressData found)
    {
        CountryName = found.country_name;
        // "pt-BR, es-419," gives two tags: blanks are trimmed and the empty last entry is dropped.
        // A missing list gives an empty array, and the language then stays as it is.
        Languages = found.languages?.Split(',', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries) ?? [];
        Log.Write($"{found.country_name} Geo Address Code.");
        if (Languages.Length == 0) return;
        LocalizationLanguage? known = LanguageTag.Read(Languages[0]);
        LocalizationLanguage language = known ?? LocalizationLanguage.English;
        LocalizationManager.Instance.SetLanguage(language);
        if (LanguageSave.instance is LanguageSave save) save.selectedLanguage = (int)language;
        Log.Write($"Changed APP language to {language}." + (known is null ? " WARNING: CountryName not found, language set by default." : ""));
        LocalizationManager.Instance.UpdateComponents();
    }
}
