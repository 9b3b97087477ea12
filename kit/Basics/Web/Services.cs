using System.Text.Json;

namespace Kelmo;

/// <summary>
/// Where the outside services are. The addresses, and the keys that go with them, stand in "services.json" beside the
/// program or its starter: <c>{ "accounts": "https://...", "content": "https://..." }</c>. A service without an address is played by the
/// program itself, through the same requests and without a connection.
/// </summary>
public static class Services
{
    const string OwnHost = ".kelmo.invalid";                          // a name that can never lead to another machine

    /// <summary>A screen that is only looked at ahead asks nobody outside.</summary>
    static readonly PerRun<Dictionary<string, string>> settings = new(() => Read(AppContext.BaseDirectory)) { Copy = _ => [] };

    static readonly PerRun<Dictionary<string, Func<WebAsk, Task<WebAnswer>>>> own = new(() => new() { ["probe"] = _ => Task.FromResult(new WebAnswer(200)) });
    static readonly PerRun<bool> beside = new();

    /// <summary>The base address of a service, without a slash at its end.</summary>
    public static string Address(string service) => (Setting(service) ?? $"https://{service}{OwnHost}").TrimEnd('/');

    public static string? Setting(string name) => settings.Value.GetValueOrDefault(name);

    /// <summary>For this run only.</summary>
    public static void Set(string name, string value) => settings.Value[name] = value;

    /// <summary>
    /// What takes long is computed beside the game, so that its window never stands still. Without a window it is done at
    /// once, and one run is like the other.
    /// </summary>
    public static ref bool WorkBeside => ref beside.Value;

    /// <summary>Long work that needs no world, done as <see cref="WorkBeside"/> says. What fails, fails when its result is asked for.</summary>
    public static Task<T> Work<T>(Func<T> work)
    {
        var task = new Task<T>(work);
        if (WorkBeside) task.Start(TaskScheduler.Default);
        else task.RunSynchronously(TaskScheduler.Default);
        return task;
    }

    /// <summary>Says how the program plays a service that has no address.</summary>
    public static void Play(string service, Func<WebAsk, WebAnswer> answer) => own.Value[service] = ask => Task.FromResult(answer(ask));

    /// <summary>Says how the program plays a service that has no address and whose answers take long.</summary>
    /// <param name="prepare">Is called by the game; what it returns may run on another thread, where there is no world.</param>
    public static void PlaySlowly(string service, Func<WebAsk, Func<WebAnswer>> prepare) => own.Value[service] = ask => Work(prepare(ask));

    internal static bool IsOwn(Uri address) => address.Host.EndsWith(OwnHost, StringComparison.Ordinal);

    internal static Task<WebAnswer> Answer(WebAsk ask) =>
        own.Value.TryGetValue(ask.Address.Host[..^OwnHost.Length], out var answer) ? answer(ask) : Task.FromResult(new WebAnswer(404));

    /// <summary>What stands in the program's folder, or else in the one above. There is the starter, and what a family has from an older release.</summary>
    public static Dictionary<string, string> Read(string program)
    {
        const string Name = "services.json";
        string[] places = [Path.Combine(program, Name), Path.Combine(program, "..", Name)];
        if (Array.Find(places, File.Exists) is not string file) return [];
        try { return JsonSerializer.Deserialize<Dictionary<string, string>>(File.ReadAllText(file)) ?? []; }
        catch (Exception fault) when (fault is JsonException or IOException or UnauthorizedAccessException)
        {
            World.Current.Log.Error("services.json can't be read", fault);
            return [];
        }
    }
}
