using System.Text.Json.Nodes;

namespace Dravon.Services.Backend;

/// <summary>
/// Holds what the configuration service last sent: which games and film a theme offers, how many themes are open. It is
/// empty until a fetch succeeds, and again from the moment a new one starts; screens wait for it frame by frame.
/// </summary>
public abstract class RemoteDataService : Singleton<RemoteDataService>
{
    static readonly PerRun<bool> initialized = new();

    static readonly PerRun<JsonObject?> data = new() { Copy = it => (JsonObject?)it?.DeepClone() };

    /// <summary>What a fetch sets to nothing when it starts and fills when it succeeds.</summary>
    protected static ref JsonObject? _remoteData => ref data.Value;

    /// <summary>The service is ready to be asked.</summary>
    public static bool Initialized { get => initialized.Value; protected set => initialized.Value = value; }

    /// <summary>Nothing while there is no service or no answer. Reading it makes neither.</summary>
    public static JsonObject? RemoteData => data.Value;

    /// <summary>Told of each new configuration.</summary>
    public Action<JsonObject>? OnDataFetched { get; set; }

    /// <summary>Starts a fetch; its result arrives in a later frame.</summary>
    public abstract void Fetch();

    protected abstract IEnumerator<Wait> Initialize();

    /// <summary>Runs once, from the first frame on.</summary>
    protected virtual IEnumerator<Wait> StartUp()
    {
        yield return Run(Initialize());
    }

    protected override void OnFirstFrame() => Run(StartUp());
}
