using System.Security.Cryptography;
using System.Text;
using System.Text.RegularExpressions;

namespace Sound;

/// <summary>A folder with sounds that can be made again. A family may have files of its own there, which are left alone.</summary>
public static partial class SoundFolder
{
    /// <summary>A file's name for all that decides how it sounds.</summary>
    public static string NameOf(string key) => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(key)))[..32];

    /// <summary>The sound was needed today.</summary>
    public static void Touch(string file)
    {
        try { File.SetLastWriteTimeUtc(file, DateTime.UtcNow); }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { }       // it is heard all the same
    }

    /// <summary>Throws away what was left half written, and the sounds used longest ago until the folder holds no more than so many bytes.</summary>
    public static void Tidy(string folder, long most = 200_000_000)
    {
        if (!Directory.Exists(folder)) return;
        try
        {
            foreach (FileInfo file in new DirectoryInfo(folder).GetFiles().Where(f => Ours().IsMatch(f.Name)).OrderByDescending(f => f.LastWriteTimeUtc))
                if ((most -= file.Length) < 0 || IsLeftOver(file)) file.Delete();
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { }       // another time
    }

    /// <summary>A name that this program gave, also to what it has only begun.</summary>
    [GeneratedRegex(@"^[0-9a-f]{32}\.(wav|pcm)(\.|$)")] private static partial Regex Ours();

    /// <summary>A sound gets its last name when it is whole. Another program may just be writing this one.</summary>
    static bool IsLeftOver(FileInfo file) => file.Extension is not (".wav" or ".pcm") && file.LastWriteTimeUtc < DateTime.UtcNow.AddHours(-1);
}
