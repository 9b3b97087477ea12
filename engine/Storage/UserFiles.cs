using System.Text.Json;
using System.Threading;

namespace Engine;

/// <summary>The folder in which the running program keeps what shall last: settings, accounts, spoken texts.</summary>
public static class UserFiles
{
    /// <summary>Who looks at a screen ahead reads what lies there, too: the same tune is the same clip in both worlds.</summary>
    static readonly PerRun<string?> folder = new() { Copy = it => it };

    static readonly PerRun<string?> pictures = new();

    /// <summary>Nothing while a test or a tour runs: then everything lasts for that run only.</summary>
    public static string? Folder => folder.Value;

    /// <summary>Where a family finds the pictures that its children have made; nothing while a test or a tour runs.</summary>
    public static string? Pictures => pictures.Value;

    /// <summary>Where this system has the files of a program's user; nothing if the user has no place at all.</summary>
    public static string? OfThisUser =>
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify) is { Length: > 0 } place
            ? Path.Combine(place, "kelmo") : null;

    /// <summary>Where this user looks for pictures.</summary>
    public static string? PicturesOfThisUser =>
        Environment.GetFolderPath(Environment.SpecialFolder.MyPictures, Environment.SpecialFolderOption.DoNotVerify) is { Length: > 0 } place
            ? Path.Combine(place, "Kelmo") : null;

    /// <summary>Takes the settings from that folder and keeps everything there from now on.</summary>
    /// <param name="picturesIn">Left out, pictures are kept there too.</param>
    public static void KeepIn(string where, string? picturesIn = null)
    {
        pictures.Value = Path.GetFullPath(picturesIn ?? Path.Combine(where, "pictures"));
        folder.Value = Path.GetFullPath(where);
        World.Current.Preferences = new PreferenceFile(Path.Combine(folder.Value, "settings.json"));
    }

    /// <summary>
    /// Two programs that change a file at the same moment do it one after the other, or one would undo the other. Nobody
    /// waits for ever: a slow disk gets two seconds, then it is done without a turn.
    /// </summary>
    /// <returns>To be held from reading to writing.</returns>
    public static IDisposable? TakeTurn(string path)
    {
        const int Tries = 400, Pause = 5;
        for (int i = 0; i < Tries; i++)
        {
            try
            {
                Directory.CreateDirectory(Path.GetDirectoryName(path)!);
                return new FileStream(path + ".turn", FileMode.OpenOrCreate, FileAccess.Write, FileShare.None);
            }
            catch (IOException) when (File.Exists(path + ".turn")) { Thread.Sleep(Pause); }
            catch (Exception fault) when (fault is IOException or UnauthorizedAccessException) { return null; }     // storing will tell why
        }
        return null;
    }

    /// <summary>Begins a file that nobody else on this machine can read: e-mails and names stand in it.</summary>
    public static FileStream CreateForThisUser(string path)
    {
        var how = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows()) how.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        return new FileStream(path, how);
    }

    /// <summary>A damaged file may still hold what somebody needs: it gets another name, and its place is free.</summary>
    /// <returns>Whether it could be moved. Who only looks ahead moves nothing: the log would not hear of it.</returns>
    public static bool KeepAside(string path)
    {
        if (World.IsHere && World.Current.IsAhead) return false;
        string aside = path;
        for (int i = 1; Path.Exists(aside); i++) aside = $"{path}.damaged-{i}";
        try
        {
            if (Directory.Exists(path)) Directory.Move(path, aside);
            else File.Move(path, aside);
            return true;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException) { return false; }
    }

    /// <summary>Throws away copies of damaged files that hold these words: what a parent has deleted must not live on there.</summary>
    public static void ForgetDamaged(string words)
    {
        if (Folder is not string mine || words == "" || !Directory.Exists(mine)) return;
        string[] forms = [words, JsonEncodedText.Encode(words).ToString()];
        bool HoldsThem(string file)
        {
            string text = File.ReadAllText(file);
            return forms.Any(form => text.Contains(form, StringComparison.OrdinalIgnoreCase));
        }
        try
        {
            foreach (string file in Directory.GetFiles(mine).Where(file => Path.GetFileName(file).Contains(".damaged-") && HoldsThem(file))) File.Delete(file);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException) { World.Current.Log.Write($"A damaged copy stays: {fault.Message}"); }
    }

    /// <summary>
    /// A program that was killed while it wrote has left the beginning of a file. One that still writes is never so slow. Those of other
    /// numbers go too: whoever starts again at once writes the same card while its beginning is still fresh, and later other ones. Nothing
    /// else does, for the folder may be the family's own.
    /// </summary>
    static void ForgetUnfinished(string path)
    {
        const int Minutes = 10;
        static string WithoutNumbers(string file) => string.Concat(Path.GetFileName(file).Where(sign => !char.IsAsciiDigit(sign)));
        string kind = WithoutNumbers($"{path}.0.new");
        try
        {
            foreach (string left in Directory.GetFiles(Path.GetDirectoryName(path)!, "*.new").Where(file => WithoutNumbers(file) == kind))
                if (File.GetLastWriteTimeUtc(left) < DateTime.UtcNow.AddMinutes(-Minutes)) File.Delete(left);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException) { }       // it stays until the next time
    }

    /// <summary>Writes a file whole or not at all. When that fails, the log tells why, and what was there before stays.</summary>
    /// <param name="log">For who writes beside the game, where there is no world.</param>
    public static bool Write(string path, ReadOnlySpan<byte> content, Log? log = null)
    {
        string fresh = $"{path}.{Environment.ProcessId}.new";
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            using (FileStream file = File.Create(fresh))
            {
                file.Write(content);
                file.Flush(flushToDisk: true);
            }
            File.Move(fresh, path, overwrite: true);
            ForgetUnfinished(path);
            return true;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            (log ?? World.Current.Log).Warn($"{path} can't be written: {fault.Message}");
            try { File.Delete(fresh); }
            catch (Exception other) when (other is IOException or UnauthorizedAccessException) { }
            return false;
        }
    }
}
