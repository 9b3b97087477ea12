using System.Text.Json;

namespace Kelmo;

/// <summary>
/// Where the outside services are. The addresses, and the keys that go with them, stand in "services.json" beside the
/// program: <c>{ "accounts": "https://...", "content": "https://..." }</c>. A service without an address is played by the
/// program itself, through the same requests and without a connection.
/// </summary>
public static class Services
{
    const string OwnHost = ".kelmo.invalid";                          // a name that can never lead to another machine

    static readonly PerRun<Dictionary<string, string>> settings = new(Read);
    static readonly PerRun<Dictionary<string, Func<WebAsk, WebAnswer>>> own = new(() => new() { ["probe"] = _ => new WebAnswer(200) });

    /// <summary>The base address of a service, without a slash at its end.</summary>
    public static string Address(string service) => (Setting(service) ?? $"https://{service}{OwnHost}").TrimEnd('/');

    public static string? Setting(string name) => settings.Value.GetValueOrDefault(name);

    /// <summary>For this run only.</summary>
    public static void Set(string name, string value) => settings.Value[name] = value;

    /// <summary>Says how the program plays a service that has no address.</summary>
    public static void Play(string service, Func<WebAsk, WebAnswer> answer) => own.Value[service] = answer;

    internal static bool IsOwn(Uri address) => address.Host.EndsWith(OwnHost, StringComparison.Ordinal);

    internal static WebAnswer Answer(WebAsk ask) =>
        own.Value.TryGetValue(ask.Address.Host[..^OwnHost.Length], out Func<WebAsk, WebAnswer>? answer) ? answer(ask) : new WebAnswer(404);

    static Dictionary<string, string> Read()
    {
        string file = Path.Combine(AppContext.BaseDirectory, "services.json");
        if (!File.Exists(file)) return [];
        try { return JsonSerializer.Deserialize<Dictionary<string, string>>(File.ReadAllBytes(file)) ?? []; }
        catch (Exception fault) when (fault is JsonException or IOException or UnauthorizedAccessException)
        {
            World.Current.Log.Error("services.json can't be read", fault);
            return [];
        }
    }
}
