namespace Dravon.Services.Insight;

/// <summary>
/// Stands in for a service that counts what is used. It writes into the program's own log and nowhere else: what a child plays
/// is nobody's business.
/// </summary>
static class AnalyticsService
{
    public static void CustomData(string name, IReadOnlyDictionary<string, object> parameters) =>
        World.Current.Log.Write($"Event: {name} {string.Join(", ", parameters.Select(it => $"{it.Key} = {it.Value}"))}");
}

/// <summary>Marks where a counting service would be set up.</summary>
public sealed class InsightSetup : Component;
