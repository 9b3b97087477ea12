using System.Globalization;

namespace Dravon.Mekto;

/// <summary>Keeps what one step wants to tell another, such as the hits for the result. It lives as long as its scene.</summary>
public class MinigameSaveManager : Component
{
    public sealed record MinigameSaveData(string key, object? value)
    {
        public object? Value => value;
    }

    static readonly PerRun<MinigameSaveManager?> live = new();

    public List<MinigameSaveData> saveData = [];

    static MinigameSaveManager? _instance => live.Value.Alive() ? live.Value : null;

    /// <summary>Without a live manager the value is dropped.</summary>
    public static void SetValue(string key, object? value)
    {
        if (_instance is not MinigameSaveManager manager) return;
        int there = manager.saveData.FindIndex(data => data.key == key);
        if (there < 0) manager.saveData.Add(new MinigameSaveData(key, value));
        else manager.saveData[there] = new MinigameSaveData(key, value);
        manager.SaveData();
    }

    public static Dictionary<string, object?> GetSavedData() => _instance?.saveData.ToDictionary(data => data.key, data => data.value) ?? [];

    /// <summary>The value as a text, or nothing.</summary>
    public static string? GetValue(string key) =>
        Convert.ToString(_instance?.saveData.Find(data => data.key == key)?.value, CultureInfo.InvariantCulture) is { Length: > 0 } text ? text : null;

    /// <summary>For who keeps the values over runs.</summary>
    public virtual void LoadData() { }

    public virtual void SaveData() { }

    protected override void OnCreated()
    {
        live.Value = this;
        LoadData();
    }

    protected override void OnDestroyed() => live.Value = null;
}
