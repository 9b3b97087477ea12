namespace Engine;

/// <summary>The folder in which the running program keeps what shall last: settings, accounts, spoken texts.</summary>
public static class UserFiles
{
    static readonly PerRun<string?> folder = new();

    /// <summary>Nothing while a test or a tour runs: then everything lasts for that run only.</summary>
    public static string? Folder => folder.Value;

    /// <summary>Where this system has the files of a program's user; nothing if the user has no place at all.</summary>
    public static string? OfThisUser =>
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify) is { Length: > 0 } place
            ? Path.Combine(place, "kelmo") : null;

    /// <summary>Takes the settings from that folder and keeps everything there from now on.</summary>
    public static void KeepIn(string where)
    {
        folder.Value = Path.GetFullPath(where);
        World.Current.Preferences = new PreferenceFile(Path.Combine(folder.Value, "settings.json"));
    }
}
