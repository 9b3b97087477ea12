namespace Kelmo.Utils;

public enum LANGUAGE { ENGLISH = 1, PORTUGUESE = 2, SPANISH = 3 }

/// <summary>Texts from a table "strings.txt" in the running game's folder: a heading, then lines of id, English, Portuguese, Spanish.</summary>
public static class StringsManager
{
    static readonly PerRun<Dictionary<string, string>> _strings = new(() => []), _userStrings = new(() => []);

    public static void LoadStrings(LANGUAGE lang)
    {
        ClearStrings();
        if (!GameFiles.Here.Has("strings.txt")) return;
        foreach (string line in GameFiles.Here.Lines("strings.txt").Skip(1))
        {
            string[] columns = line.Split(',');
            _strings.Value.Add(columns[0], columns[(int)lang]);
        }
    }

    /// <summary>Texts that are given directly are not taken.</summary>
    public static void LoadStrings(string text) { }

    public static string GetString(string id) => _strings.Value.GetValueOrDefault(id, "#INVALID_STRING#");

    public static string GetUserString(string id) => _userStrings.Value.GetValueOrDefault(id, "#INVALID_USER_STRING#");

    public static void ClearStrings() => _strings.Value.Clear();

    public static void ClearUserStrings() => _userStrings.Value.Clear();
}
