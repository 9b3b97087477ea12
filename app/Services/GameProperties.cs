using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.Json.Serialization;

namespace Kelmo.App;

/// <summary>What the configuration says of a slot: where its content comes from and how it is opened.</summary>
public sealed class GameProperties
{
    static readonly JsonSerializerOptions anyCase = new(JsonSerializerDefaults.Web) { IncludeFields = true };

    /// <summary>Fetched as loose files under a label, else as a package.</summary>
    public bool isAddressable;

    /// <summary>The label, or the game's name in the list of packages; for a film the address of its folder.</summary>
    public string bundleAddress = "";

    /// <summary>The label that is asked for and cleared, or a part of the first scene's name; for a film its story.</summary>
    public string mainScene = "";

    public string orientation = "landscape";

    [JsonIgnore]
    public ScreenOrientation Orientation => orientation == "portrait" ? ScreenOrientation.Portrait : ScreenOrientation.LandscapeLeft;

    [JsonIgnore]
    public bool UsingRemoteContent => isAddressable;

    /// <summary>Nothing when the configuration holds something else.</summary>
    public static GameProperties? Read(JsonNode? node)
    {
        try
        {
            GameProperties? read = (node as JsonObject)?.Deserialize<GameProperties>(anyCase);
            if (read is null) return null;
            (read.bundleAddress, read.mainScene, read.orientation) = (read.bundleAddress ?? "", read.mainScene ?? "", read.orientation ?? "landscape");
            return read;
        }
        catch (JsonException) { return null; }
    }
}
